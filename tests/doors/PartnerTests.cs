/*
 * Drives Web, Phone, SocketLine and Device with simulated partners, where an answer falls on an
 * exact frame. The constructor registers an echo on the web, a ring on the phone and an echo on
 * the socket, then attaches them. A test picks a fault with Obey or Next, makes the call, steps
 * the stage and compares told, whose entries mostly begin with the frame number. The expected
 * frames reckon with 60 steps to a second.
 */
using System.Text;

/// <summary>The doors in lockstep, with partners that misbehave on the game's clock.</summary>
public class PartnerTests : FreshStage
{
    readonly Partners partners = Partners.Start();
    readonly List<string> told = [];

    public PartnerTests()
    {
        Outside.InStep = true;
        partners.OnWeb("trial", "echo", call => call.RawQuery + call.Body);
        // The answer goes by name to the method Hear on the node "ear", so a test has to put an
        // Ear there to notice it. Outcome picks one of the three words by the fault in force.
        partners.OnPhone("trial", "ring", call => call.Tell("ear", nameof(Ear.Hear), call.Outcome("yes", "no", "later")));
        partners.OnSocket(line => message => line.Answer("echo", "", _ => message));
        partners.Attach();
    }

    sealed class Ear(List<string> told) : Component
    {
        public void Hear(string text) => told.Add($"{Clock.Frame} {text}");
        public void Nod() => told.Add("nod");
    }

    public override void Dispose()
    {
        base.Dispose();
        partners.Dispose();
    }

    /// <summary>
    /// A reply 4 seconds late lands on step 240, and silence is given up at step 900, after 15
    /// seconds. The address escapes the blank and the fish but leaves "+" and "%2F" as they were
    /// typed.
    /// </summary>
    [Theory]
    [InlineData("well", "1 True a=b+c%2F%20%E9%B1%BC")]
    [InlineData("late 4", "240 True a=b+c%2F%20%E9%B1%BC")]
    [InlineData("says {}", "1 True {}")]
    [InlineData("status 500", "1 False")]
    [InlineData("cut", "1 False")]
    [InlineData("silent", "900 False")]
    public void A_request_is_answered_once_at_a_known_step(string fault, string expected)
    {
        Assert.True(partners.Obey($"echo {fault}"));
        Web.Get(partners.AddressOf("trial") + "/echo?a=b+c%2F 鱼", (ok, text) => told.Add($"{Clock.Frame} {ok} {(ok ? text : "")}".Trim()));
        // Goes past step 900, so that a second answer to any of the faults would show.
        Stage.Step(1000);
        Assert.Equal([expected], told);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Json_goes_without_a_charset_and_a_dropped_request_never_answers()
    {
        partners.OnWeb("trial", "head", call => $"{call.Protocol} {call.Headers["Content-Type"]} {call.Headers["Accept"]}");
        string address = partners.AddressOf("trial") + "/head";
        // Both posts go to the same address, but the dropped one's callback stays silent, so told
        // holds a single entry.
        Web.Post(address, Web.Json("{}"), (_, text) => told.Add(text)).Drop();
        Web.Post(address, Web.Json("{}"), (_, text) => told.Add(text), http10: true);
        Stage.Step(2);
        Assert.Equal(["HTTP/1.0 application/json application/json"], told);
    }

    [Fact]
    public void A_call_that_nobody_knows_is_an_error()
    {
        Web.Get(partners.AddressOf("trial") + "/other", (ok, _) => told.Add($"{ok}"));
        Phone.Call("trial", "other");
        Stage.Step();
        Assert.Equal(["False"], told);
        // The web request also gets its False, while the phone call has no callback and shows up
        // only among the errors.
        Assert.Equal(2, Errors.Count);
    }

    /// <summary>
    /// The phone's answer takes a second and a step: 60 + 1 = 61, and three seconds late 3 × 60 + 1
    /// = 181. A doubled answer arrives twice on the same step.
    /// </summary>
    [Theory]
    [InlineData("well", "61 yes")]
    [InlineData("refuse", "61 no")]
    [InlineData("late 3", "181 yes")]
    [InlineData("twice", "61 yes,61 yes")]
    [InlineData("silent", "")]
    public void The_phone_answers_by_a_message(string fault, string expected)
    {
        new Node("ear").Add(new Ear(told));
        partners.Obey($"ring {fault}");
        Phone.Call("trial", "ring", 1, "a");
        Stage.Step(600);
        Assert.Equal(expected, string.Join(',', told));
        // The arguments are recorded whatever the fault, even when no answer comes.
        Assert.Equal([1, "a"], partners.HeardOf("trial/ring").Single().Args);
    }

    [Fact]
    public void A_message_may_wait_for_the_next_start_or_have_no_text()
    {
        // The answer is held back over the clearing of the stage. Partners and Ear are therefore
        // set up again after ClearStage, and "yes" reaches the new Ear at step 481. Nod takes no
        // text, so null is passed and it is told at once.
        partners.Next("ring", Fault.AfterRestart);
        Phone.Call("trial", "ring");
        Session.ClearStage();
        partners.Attach();
        new Node("ear").Add(new Ear(told));
        Phone.Tell("ear", nameof(Ear.Nod), null);
        Stage.Step(600);
        Assert.Equal(["nod", "481 yes"], told);
    }

    [Fact]
    public void The_socket_carries_a_message_each_way_and_tells_a_cut_once()
    {
        var line = new SocketLine(partners.Edition.addresses.socketMain)
        {
            Opened = () => told.Add($"{Clock.Frame} opened"),
            Received = message => told.Add($"{Clock.Frame} {Encoding.UTF8.GetString(message)}"),
            Closed = _ => told.Add($"{Clock.Frame} closed"),
        };
        // Used up in order, one for each message. "one", sent at step 100, returns at 101; "two",
        // sent at 200 and a second late, at 261; "three", sent at 300, cuts the line at 301.
        // "four" goes out on a closed line and leaves no trace.
        partners.Next("echo", Fault.Well, Fault.Late(1), Fault.Cut);
        line.Connect();
        foreach (string word in new[] { "one", "two", "three", "four" })
        {
            Stage.Step(100);
            line.Send(Encoding.UTF8.GetBytes(word));
        }
        Stage.Step(100);
        Assert.Equal(["1 opened", "101 one", "261 two", "301 closed"], told);
        Assert.False(line.IsOpen);
    }

    [Fact]
    public void Pages_pings_and_reports_are_only_heard()
    {
        Assert.False(Device.OpenPage("file:///etc/passwd"));
        Assert.True(Device.OpenPage("https://example.invalid/a"));
        Analytics.Report("counter", "Event", "cast", 2);
        Device.Ping(partners.Edition.addresses.probeMain, there => told.Add($"{there}"));
        Stage.Step();
        // The refused file address is missing from what was heard. The ping carries no text, hence
        // the trailing blank.
        Assert.Equal(["page https://example.invalid/a", "Event cast|2", "ping "], partners.Heard.Select(one => $"{one.Name} {one.Text}"));
        Assert.Equal(["True"], told);
    }
}
