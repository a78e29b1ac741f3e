/// <summary>A state of a lesson: a test that may fire a rule, and what it does in every frame. Misuse is logged and ignored.</summary>
public abstract class VeMu_TutorialFSM(VeMu_TutorialEvent VeMu_tutorialEvent)
{
    readonly Dictionary<VeMu_TutorialRule, VeMu_TutorialEvent> VeMu_Tutorial_RE_FSM = [];

    public VeMu_TutorialEvent VeMu_TutorialEvent => VeMu_tutorialEvent;

    public abstract void Change_Rule();
    public abstract void Execute_Event();

    public void AddTutorialRuleAndEvent(VeMu_TutorialRule rule, VeMu_TutorialEvent next)
    {
        if (rule == VeMu_TutorialRule.VeMu_NullTutorialRule)
            Refuse("NullTutorialRule is not allowed for a real TutorialRule");
        else if (next == VeMu_TutorialEvent.VeMu_NullTutorialEvent)
            Refuse("NullTutorialEvent is not allowed for a real TutorialEvent");
        else if (!VeMu_Tutorial_RE_FSM.TryAdd(rule, next))
            Refuse($"States {VeMu_tutorialEvent} already has TutorialRule {rule}Impossible to assign to another state");
    }

    public void DeleteTutorialRule(VeMu_TutorialRule rule)
    {
        if (rule == VeMu_TutorialRule.VeMu_NullTutorialRule)
            Refuse("NullTutorialRule is not allowed");
        else if (!VeMu_Tutorial_RE_FSM.Remove(rule))
            Refuse($"TutorialRule {rule} passed to {VeMu_tutorialEvent} was not on the state's TutorialRule list");
    }

    /// <summary>The null event for a rule that it does not hold.</summary>
    public VeMu_TutorialEvent GetOutputState(VeMu_TutorialRule rule) => VeMu_Tutorial_RE_FSM.GetValueOrDefault(rule);

    static void Refuse(string why) => Journal.Write("TutorialFSM ERROR: " + why, Severity.Error);
}
