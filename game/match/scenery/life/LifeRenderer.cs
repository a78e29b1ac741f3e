/// <summary>Draws the life of one hour of a place in one batch.</summary>
public sealed class LifeRenderer : MeshRenderer
{
    /// <summary>The places were composed at this moment: flocks are in sight and lamps look well.</summary>
    const double FirstMoment = 8.7;

    readonly LifeBatch batch = new();
    Life[] lives = [];
    double begun;

    protected override void OnCreated()
    {
        Enabled = false;
        begun = Clock.Time - FirstMoment;
        Mesh = LifeBatch.NewMesh();
        Material = new Material("Scenery/Life");
    }

    protected override void OnDestroyed() => Mesh!.Release();

    public void Show(Life[] life, Texture sheet, float strength)
    {
        lives = life;
        Material.Texture = sheet;
        Material.Colour = new Colour(strength, strength, strength, strength);
        Enabled = strength > 0;
    }

    protected override void Prepare()
    {
        batch.Begin((float)(Clock.Time - begun));
        foreach (var life in lives)
            life.Draw(batch, batch.Time);
        batch.WriteTo(Mesh!);
    }
}
