/// <summary>The states of one lesson. The first that is added is the one it begins in.</summary>
public sealed class VeMu_TutorialFSMSystem
{
    readonly List<VeMu_TutorialFSM> VeMu_states = [];

    /// <summary>
    /// Null until the first AddState, so Step and PerformTutorialRule need at least one state.
    /// </summary>
    public VeMu_TutorialFSM VeMu_CurrentTutorialFSM { get; private set; } = null!;
    public VeMu_TutorialEvent VeMu_CurrentTutorialEvent { get; private set; }

    public void AddState(VeMu_TutorialFSM? state)
    {
        if (state == null)
        {
            Refuse("Null reference is not allowed");
            return;
        }
        // Runs only while the list is empty, so the duplicate test below cannot refuse the state
        // made current here.
        if (VeMu_states.Count == 0)
            (VeMu_CurrentTutorialFSM, VeMu_CurrentTutorialEvent) = (state, state.VeMu_TutorialEvent);
        if (StateOf(state.VeMu_TutorialEvent) == null)
            VeMu_states.Add(state);
        else
            Refuse($"Impossible to add state {state.VeMu_TutorialEvent} because state has already been added");
    }

    /// <summary>
    /// Takes the state off the list only. If it is the current one it stays current until a rule
    /// leads to another listed state.
    /// </summary>
    public void DeleteState(VeMu_TutorialEvent name)
    {
        if (name == VeMu_TutorialEvent.VeMu_NullTutorialEvent)
            Refuse("NullTutorialEvent is not allowed for a real state");
        else if (StateOf(name) is { } state)
            VeMu_states.Remove(state);
        else
            Refuse($"Impossible to delete state {name}. It was not on the list of states");
    }

    /// <summary>A rule that the current state does not hold changes nothing.</summary>
    public void PerformTutorialRule(VeMu_TutorialRule rule)
    {
        if (rule == VeMu_TutorialRule.VeMu_NullTutorialRule)
        {
            Refuse("NullTutorialRule is not allowed for a real TutorialRule");
            return;
        }
        // The current state alone decides where a rule leads, so the same rule may lead elsewhere
        // from another state.
        var next = VeMu_CurrentTutorialFSM.GetOutputState(rule);
        if (next == VeMu_TutorialEvent.VeMu_NullTutorialEvent)
            return;
        VeMu_CurrentTutorialEvent = next;
        // When no listed state has the new name, the old state object goes on running, although
        // the event above already holds the new name.
        VeMu_CurrentTutorialFSM = StateOf(next) ?? VeMu_CurrentTutorialFSM;
    }

    /// <summary>One frame. A state that the test has just entered acts at once.</summary>
    public void Step()
    {
        // Change_Rule may replace the current state through PerformTutorialRule. The property is
        // therefore read again for the next call; a copy kept in a local would run the state just
        // left.
        VeMu_CurrentTutorialFSM.Change_Rule();
        VeMu_CurrentTutorialFSM.Execute_Event();
    }

    /// <summary>
    /// Returns null when no state has the name. AddState relies on this to keep names unique in the
    /// list.
    /// </summary>
    VeMu_TutorialFSM? StateOf(VeMu_TutorialEvent name) => VeMu_states.Find(state => state.VeMu_TutorialEvent == name);

    static void Refuse(string why) => Journal.Write("TutorialFSMSystem ERROR: " + why, Severity.Error);
}
