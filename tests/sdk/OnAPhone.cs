/// <summary>The store layer alone on the pretend phone, with every call that it makes written down.</summary>
public abstract class OnAPhone : FreshStage
{
    protected readonly Partners partners = Partners.Start();
    /// <summary>What the game's callbacks have heard.</summary>
    protected readonly List<string> told = [];
    readonly List<string> calls = [];

    protected static NuSdkManager Sdk => NuSdkManager.Instance;

    public override void Dispose()
    {
        string[] errors = [.. Errors];
        base.Dispose();
        partners.Dispose();
        Assert.Empty(errors);
    }

    protected static void Wait(float seconds) => Stage.Step((int)MathF.Ceiling(seconds * Clock.StepsPerSecond));

    /// <summary>Begins without plug-ins, and with ads allowed.</summary>
    protected void Start(Func<Edition, Edition> change)
    {
        Outside.InStep = true;
        // Every text stands for itself.
        LocalizationFish.LoadFont("{}");
        partners.Attach();
        Edition.Current = change(partners.Edition with { plugins = [] });
        var phone = Phone.Layer!;
        Phone.Layer = (target, method, args) =>
        {
            if (!method.StartsWith("DebugLog"))
                calls.Add($"{method}({string.Join(", ", args.Select(Written))})");
            return phone(target, method, args);
        };
        new Node(nameof(NuSdkManager)).Add<NuSdkManager>();
        NuSdkManager.isShowAd = true;
        NuSdkManager.loginResult = (ok, text) => told.Add($"login {ok} {text}".Trim());
    }

    /// <summary>The calls since the last time, with blanks between them.</summary>
    protected string Calls()
    {
        string all = string.Join(' ', calls);
        calls.Clear();
        return all;
    }

    protected string CallsOf(Action act)
    {
        calls.Clear();
        act();
        return Calls();
    }

    protected void Pay(string order = "o1", int fen = 650) => Sdk.Pay(new()
    {
        price = fen,
        productId = order,
        goodsId = "goods",
        description = "about",
        productName = "name",
        callBack = (state, id) => told.Add($"{id} {state}"),
    });

    static string Written(object? value) => value switch
    {
        string text => $"'{text}'",
        float number => $"{number}f",
        _ => $"{value}",
    };
}
