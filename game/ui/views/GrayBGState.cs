public enum GrayBGState { Wait, Reset, Up, Down }
