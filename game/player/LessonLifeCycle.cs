/// <summary>The state of one lesson; Owarida is finished.</summary>
public enum LessonLifeCycle { Nil, Begin, Ready, Ready2, Owarida, Other }
