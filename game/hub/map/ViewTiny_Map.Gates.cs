// The buttons of what only an edition opens. Their screens lie over the map.
public partial class ViewTiny_Map
{
    /// <param name="IsNew">While it holds, a hand points at the button.</param>
    sealed record Gate(string Icon, string Text, Func<bool> IsOpen, Action Enter, Func<bool>? IsNew = null);

    /// <summary>A line for each; there is room for five.</summary>
    static readonly Gate[] gates =
    [
        new("icons/medal", "_Gate_Championship", () => Player.championshapeIsOpen, () => UI_MainMenu.Instance.GoChampionshapes(),
            IsNew: () => Player.championshapeFirstOpen),

        new("icons/charm", "_Gate_Chip", () => Player.championshapeIsOpen, () => UI_MainMenu.Instance.GoChip()),

        new("icons/achievement", "_Gate_Contest", () => DebugSwitch.GameEntryLog && GoUtil.HasAddress(GoProtocol.gameEntry), () => UI_MainMenu.Instance.GoContests()),

        new("icons/npc_otter", "_Gate_Friends", () => FriendCtrl.Instance != null, FriendCtrl.TryShowFriend),
        new("art/red-cap", "_Gate_Christmas", () => AutumnActivityData.AO(AutumnActivityData.ChristmasActivities), () => TUI_WorldSphere.Instance.ChristmasGoFishing()),
    ];

    public Grid m_gates;
    public Node m_gateTemplate;

    /// <param name="text">The key of its caption.</param>
    public OnclickEnhance GateButton(string text) => m_gates.Node.Get<OnclickEnhance>(text);

    /// <summary>A full screen that lay over the map has closed.</summary>
    public void Uncover()
    {
        LendTopBar();
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Map);
        ShowGates();
    }

    void MakeGates()
    {
        foreach (var gate in gates)
        {
            var button = m_gateTemplate.Copy(m_gates.Node).Get<OnclickEnhance>();
            button.Node.Name = gate.Text;
            button.Node.Get<Sprite>("icon").SpriteName = gate.Icon;
            button.SetText(gate.Text);
            button.onClick = _ => gate.Enter();
        }
    }

    void ShowGates()
    {
        foreach (var gate in gates)
        {
            var node = GateButton(gate.Text).Node;
            node.Active = gate.IsOpen() && !PreStart.FirstGuide;
            node.FindBelow("hand").Active = gate.IsNew?.Invoke() == true;
        }
        m_gates.Node.GetAbove<Panel>().Depth = bg.Panel.Depth + 1;
        m_gates.Arrange();
    }
}
