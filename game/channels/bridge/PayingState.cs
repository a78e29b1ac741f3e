/// <summary>How far a payment through one of the older stores has come.</summary>
public enum PayingState { Nil, Ready, SDKPaySuccess, SDKPayFail, Reward, Clear }
