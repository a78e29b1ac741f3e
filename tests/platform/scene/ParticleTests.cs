/// <summary>
/// Checks when emitters count as playing, by stepping to just before and just after their last
/// particle must be gone.
/// </summary>
public class ParticleTests : FreshStage
{
    [Fact]
    public void Plays_until_the_last_one_below_it_has_died_and_anew_when_activated()
    {
        var splash = new Node("splash").Add(new ParticleEmitter { Burst = 5, Life = new(0.2f, 0.5f) });
        new Node("spray", splash.Node).Add(new ParticleEmitter { Rate = 10, Duration = 1, Life = new(0.5f, 1) });

        // The splash itself is over after 0.5 s. The spray below it emits for 1 s and its
        // particles live up to 1 s more, so the end falls at step 120.
        Stage.Step(118);
        Assert.True(splash.IsPlaying);
        Stage.Step(3);
        Assert.False(splash.IsPlaying);

        splash.Node.Active = false;
        // Play has no effect on a hidden node; showing it starts the effect.
        splash.Play();
        Assert.False(splash.IsPlaying);
        splash.Node.Active = true;
        Assert.True(splash.IsPlaying);
    }

    [Fact]
    public void A_stopped_loop_lives_out()
    {
        var wake = new Node("wake").Add(new ParticleEmitter { Rate = 10, Loop = true });
        Stage.Step(600);

        wake.Stop();
        Stage.Step(58);
        Assert.True(wake.IsPlaying);
        Stage.Step(3);
        Assert.False(wake.IsPlaying);
    }
}
