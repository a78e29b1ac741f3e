/// <summary>
/// Checks that the event list stays consistent when subscribers join, leave or are dropped.
/// </summary>
public class EventTests : FreshStage
{
    [Fact]
    public void Who_leaves_during_a_delivery_is_not_called_and_who_joins_waits_for_the_next()
    {
        string heard = "";
        ISubscriber? leaver = null;
        U.OL("bite", _ =>
        {
            heard += "once ";
            leaver!.Unsubscribe();
            U.L("bite", _ => heard += "joiner ");
        });
        leaver = U.L("bite", _ => heard += "leaver ");

        EventManager.Notify("bite");
        EventManager.Notify("bite");
        // The first delivery removes the leaver before its turn and adds the joiner, who is first
        // called in the second.
        Assert.Equal("once joiner ", heard);
    }

    [Fact]
    public void A_dropped_subscriber_cannot_harm_the_new_list()
    {
        int heard = 0;
        var old = U.L("bite", _ => heard += 100);
        U.D("bite");
        U.L("bite", _ => heard++);
        // This handle belongs to the dropped list; the new subscriber must still be called.
        old.Unsubscribe();

        EventManager.Notify("bite");
        Assert.Equal(1, heard);
    }
}
