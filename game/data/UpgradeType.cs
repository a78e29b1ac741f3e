/// <summary>Paid in gold, paid in jewels, or many stages in one go.</summary>
public enum UpgradeType { Normal, High, YiJian }
