/// <summary>What a hooked fish is doing.</summary>
public enum FIGHTING_LOOPSTATE
{
    Nil = -1,
    Fighting1StepCycle,
    Fighting2StepCycle,
    Fighting3StepCycle,
    DizzyCycle,
    TempGroggyCycle,
    StunCycle,
    JerkingFail1Cycle,
    JerkingFail2Cycle,
    RunAwayCycle,
    DirectionalJumpCycle,
}
