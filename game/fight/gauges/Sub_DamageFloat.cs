/// <summary>The damage numbers that hop out of the fish's badge.</summary>
public sealed class Sub_DamageFloat : Component
{
    const float StrikeScale = 1.6f;

    /// <summary>Used in turn; there are more than can be in the air at once.</summary>
    public Label[] listFree = [];

    DamgeStyle[] listDamage = [];
    int next;

    protected override void OnCreated() => listDamage = [.. listFree.Select(label => new DamgeStyle(label))];

    protected override void OnFrame()
    {
        foreach (var number in listDamage)
            number.Update();
    }

    protected override void OnDisabled() => Array.ForEach(listDamage, static number => number.Stop());

    public void DamageOnce(long damage, bool strike = false)
    {
        if (!ActiveAndEnabled)
            return;
        listDamage[next].Begin(damage, strike ? StrikeScale : 1);
        next = (next + 1) % listDamage.Length;
    }

    /// <summary>One blow as a volley of equal numbers, after a moment.</summary>
    public void DamageMulti(float damage, int count) => StartRoutine(Volley((long)MathF.Round(damage / count), count));

    Steps Volley(long each, int count)
    {
        const float Delay = 1.5f, Gap = 0.1f;
        for (int i = 0; i < count; i++)
        {
            yield return Seconds(i == 0 ? Delay : Gap);
            DamageOnce(each);
        }
    }
}
