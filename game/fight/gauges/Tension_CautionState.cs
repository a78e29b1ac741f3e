/// <summary>
/// SubCtrl_TensionCaution acts on these each frame; at Nil it does nothing.
/// </summary>
public enum Tension_CautionState { Nil, Safety, Low, High, Out }
