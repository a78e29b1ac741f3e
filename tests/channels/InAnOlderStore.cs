/*
 * Starts a game for one older store against simulated partners and turns what happens into short
 * strings that tests can compare. Open must run first, since it sets partners and game and wraps
 * the phone's layer to note calls to the activity. CallsOf then gives the calls made during an
 * action, and AnswerTo gives what callbacks put into told during the action and the wait after it.
 * Both clear their list first, so a result covers one action.
 */
using System.Text.RegularExpressions;
using Partner;

/// <summary>A game built for one of the older stores, with every call to the phone's activity written down.</summary>
public abstract class InAnOlderStore : IDisposable
{
    /// <summary>By then the phone has answered, and what that has asked of a server is back.</summary>
    protected const float AnswerSeconds = 1.1f;
    const string Invoker = "com.qv.fishing.android.allv3.invoke.MethodInvoker";

    protected Partners partners = null!;
    protected Session game = null!;
    /// <summary>What the game's callbacks have heard.</summary>
    protected readonly List<string> told = [];
    readonly List<string> calls = [];

    protected static HttpPaymentCtrl Till => HttpPaymentCtrl.Instance;
    protected OrderBook Book => partners.Party<OrderBook>();

    protected static PayAttr Order => new()
    {
        strOrderId = "o1",
        price = 650,
        strProductId = "jewel_6_ol",
        productTitle = "Buy",
        productDescription = "Gems",
        index = 2,
        amount = 2,
        strVivoOrderId = "v1",
        strVivoSignature = "s1",
        fPrice = 6.5f,
    };

    protected static TPayMsg Wish => new() { m_strProductId = "jewel_6_ol", m_iBuyRMB = 6.5f, m_strProductDesc = "Gems", m_nPayType = 2 };

    public void Dispose()
    {
        game?.Dispose();
        partners?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Open(string sdkType, Func<Edition, Edition>? change = null)
    {
        // A test may open more than once; the null checks in Dispose let the first Open pass.
        Dispose();
        var edition = new Edition { name = "older", sdkType = sdkType, companyName = "Lake Ltd" };
        partners = Partners.Start(change?.Invoke(edition) ?? edition);
        game = Session.Boot("angler", partners).Settle();
        var phone = Phone.Layer!;
        // The wrapper goes on after the boot, so calls of the boot are not noted. It hands the
        // call on to the layer it replaced, or the phone would stop answering.
        Phone.Layer = (target, method, args) =>
        {
            if (target == Phone.Activity)
                calls.Add(Written(method, args));
            return phone(target, method, args);
        };
    }

    protected void Hear(int state, string text) => told.Add($"{state} {text}".Trim());

    protected int Heard(string name) => partners.HeardOf(name).Length;

    /// <summary>How often the back end has been told of that event.</summary>
    protected int Events(string key) => partners.HeardOf("evt").Count(call => call.Text.Contains($"\"{key}\""));

    protected string CallsOf(Action act)
    {
        calls.Clear();
        act();
        return string.Join("; ", calls);
    }

    /// <summary>What the callbacks hear within the time of an answer.</summary>
    protected string AnswerTo(Action act)
    {
        told.Clear();
        act();
        game.Wait(AnswerSeconds);
        return string.Join("; ", told);
    }

    protected void AssertToldAndClose(string key)
    {
        Assert.Equal(LocalizationFish.Get(key), game.Notice());
        game.ClosePopups();
    }

    /// <summary>
    /// Cuts the long class prefix and unescapes the JSON, so invokeAsync with "[]" reads "async
    /// UcPayment.showInterstitialAd []" and Chinese titles stay legible.
    /// </summary>
    string Written(string method, object?[] args) => (method, args) switch
    {
        ("registerAsync", [string name, "PreStart", "onResponse"]) => name.Replace(Invoker, ""),
        ("invoke" or "invokeAsync", [string name, string json]) => $"{(method == "invoke" ? "sync" : "async")} {name.Replace(Invoker, "")} {Regex.Unescape(json)}",
        _ => string.Join(' ', [method, .. args.Select(Written)]),
    };

    /// <summary>
    /// The notify address becomes "~", so expected texts need not contain it; a float 650 reads
    /// "650f".
    /// </summary>
    string Written(object? value) => value switch
    {
        string text => $"\"{text.Replace(partners.Edition.addresses.payNotify, "~")}\"",
        float number => $"{number}f",
        _ => $"{value}",
    };
}
