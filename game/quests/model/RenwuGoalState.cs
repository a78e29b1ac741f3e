/// <summary>What a quest asks the player to do, named as in its table.</summary>
public enum RenwuGoalState { buyit, equipit, upgradeit, capture, getin, putin, extensionit, boxjewel, boxgold, boxkey, inversesuccess, success }
