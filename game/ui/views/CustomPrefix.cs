/// <summary>The folder that holds a pop-up's view file.</summary>
public enum CustomPrefix { Nil, Aquarium, InAquarium, Charge, Friends, RankList, MailBox }
