/// <summary>
/// Writes a small model to a file and checks what a copy of the read template holds and does. The
/// constructor builds it for each test with a mesh, a material, a spring tied to the root's body, a
/// hidden emitter and a clip. Read gives a template, and the tests work on copies of it.
/// </summary>
public class ModelTests : FreshStage
{
    readonly string file;

    public ModelTests()
    {
        var root = ModelFile.NewRoot("thing");
        var material = new Material("Lit") { Queue = 3050, Colour = new(1, 0.5f, 0), Texture = new Texture(1, 1, [1, 2, 3, 4]) };
        material.Set("_Sheet", Texture.Shared(ParticleEmitter.SheetResource));
        var part = new Node("part", root) { Position = new(1, 2, 3), Angles = new(-8, 0, 0) };
        part.Add(new MeshRenderer { Mesh = Mesh.Plane(2, 4), Shared = material });
        part.Add(new Spring { Other = root.Add(new Body { Kinematic = true }) });
        new Node("glow", part) { Active = false }.Add(new ParticleEmitter { Cell = ParticleCell.Star, OtherColour = Colour.Black });
        root.Add(new ClipPlayer { Clips = [new("grow", 1, false, new Track("part", "scale", Curve.Linear(0, 1, 1, 3)))] });
        ModelFile.Write(file = Path.Combine(Folder, "thing.model"), root);
    }

    /// <summary>
    /// The own texture comes back by its pixels, but the shared sheet must be the very instance
    /// that Resources holds. The spring has to point to the copy's body, not the template's. The
    /// clip starts by itself and takes the scale from 1 to 3 in 60 steps.
    /// </summary>
    [Fact]
    public void Comes_back_as_it_was_written()
    {
        var copy = ModelFile.Read(file).Copy();
        var renderer = copy.Get<MeshRenderer>("part");
        var glow = copy.Get<ParticleEmitter>("part/glow");

        Assert.Equal((new Vector3(1, 2, 3), -8), (renderer.Node.Position, renderer.Node.PlainAngles.X));
        Assert.Equal(Mesh.Plane(2, 4).Positions, renderer.Mesh!.Positions);
        Assert.Equal((3050, new Colour(1, 0.5f, 0)), (renderer.Queue, renderer.Material.Colour));
        Assert.Equal([1, 2, 3, 4], renderer.Material.Texture!.Pixels());
        Assert.Same(Resources.Load<Texture>(ParticleEmitter.SheetResource), renderer.Material.GetTexture("_Sheet"));
        Assert.Same(copy.Get<Body>(), copy.Get<Spring>("part").Other);
        Assert.Equal((false, ParticleCell.Star, Colour.Black), (glow.Node.Active, glow.Cell, glow.OtherColour!.Value));
        Stage.Step(60);
        Assert.Equal(3, renderer.Node.Scale.X);
    }

    [Fact]
    public void Plays_without_reading_vertices_or_pixels()
    {
        var template = ModelFile.Read(file);
        // With the file gone, any later reading of it would fail. The bounds must therefore be
        // known from Read alone: a plane of 2 by 4 reaches to (1, 0, 2).
        File.Delete(file);

        var renderer = template.Copy().Get<MeshRenderer>("part");
        Stage.Step(5);

        Assert.Equal(new Vector3(1, 0, 2), renderer.Mesh!.High);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Each_renderer_has_its_own_material_but_keeps_one_that_it_was_given()
    {
        var first = ModelFile.Read(file).Copy().Get<MeshRenderer>("part");
        var second = first.Node.Copy().Get<MeshRenderer>();
        var given = new Material("Unlit");

        // Changing the queue through Material must touch this renderer only, so the copy keeps
        // 3050. An assigned material is returned itself, not as a private copy.
        first.Material.Queue = 3500;
        first.Material = given;

        Assert.Equal(3050, second.Queue);
        Assert.Same(given, first.Material);
    }
}
