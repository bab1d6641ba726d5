using static Kelu.Game.eDEBUG_MENU_CHANGE;

namespace Kelu.Game;

/// <summary>
/// The developers' menu. It starts scenes and mini-games, in normal, challenge or dojo play, and a normal play comes back to it.
/// <c>./play --scene keluDBMenu</c> opens it; nothing in the game leads here.
/// </summary>
public sealed partial class keluDBMenu : Component, IButtonReceiver
{
    enum Step
    {
        Begin = 0,
        OpenCurtain = 1,
        WaitForCurtain = 2,
        Choose = 10,
        TurnPage = 20,
        Leave = 90,
        CloseDoors,
        Load,
        WaitForGame,
        Done = 100,
    }

    /// <summary>The play mode, for the whole run. Without either it is normal play.</summary>
    static bool s_bMode_Challenge, s_bMode_Doujyou;

    // Units of the anchor. A column is full after so many buttons.
    public float BUTTON_SCALE_X = 1.5f, BUTTON_SCALE_Y = 3, BUTTON_SCALE_Z = 1;
    public int DEBUG_MENU_HEIGHT = 7;
    public float BUTTON_TOP_X = 320, BUTTON_TOP_Y = -45, BUTTON_TOP_W = 480, BUTTON_TOP_H = 90;

    /// <summary>A text button: a <see cref="keluButton"/> and, as the first text in its tree, its title.</summary>
    public SceneObject s_obj_Button_Res = null!;
    public SceneObject s_obj_Anchor = null!;
    public task_SpriteButton m_compButtonChallenge = null!;

    readonly List<SceneObject> m_listButton = [];
    Step m_sProc;
    eDEBUG_MENU_CHANGE _request;
    string m_strScene = "";
    int m_iTblIndex;

    public static string SceneName => _MenuSystem.SceneOf(MENUCHOICE_MODE.DEBUGMENU);

    /// <summary>Puts the buttons of a page in place of the last one's.</summary>
    public void entryButton(int iTblIndex)
    {
        m_listButton.ForEach(static button => button.Destroy());
        m_listButton.Clear();
        foreach (var (i, row) in debugMenuTable.GetDebugTbl(iTblIndex).Index())
            m_listButton.Add(AddButton(i, row, iTblIndex == debugMenuTable.DeveloperPage));
    }

    public void OnButton(SceneObject claGameObj_Button)
    {
        // The buttons' own faces are called Quad: anything else under the finger lies over them.
        if (qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_COM, DebugMenuScene.FaceName) > 0) return;

        var row = debugMenuTable.GetDebugTbl(m_iTblIndex)[qzSystem.GetStringToNo(claGameObj_Button.Name)];
        if (row.m_eMenu == NONE) return;
        _request = row.m_eMenu;
        if (_request == MENU) m_iTblIndex = row.m_iTblNo;
        else m_strScene = SceneOf(row);
    }

    void IButtonReceiver.OnButtonMessage(string functionName, SceneObject button)
    {
        if (functionName == nameof(OnButton)) OnButton(button);
    }

    protected override void OnStarted()
    {
        qzModel_Camera.Set_BackgroundColor_First();
        delFileLoad();
        SoundManager.playBGM(BGM.MENU);
        ApplyPlayMode();
    }

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.Begin => Begin(),
        Step.OpenCurtain => OpenCurtain(),
        Step.WaitForCurtain when _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN => Step.Choose,
        Step.Choose => Choose(),
        Step.TurnPage => TurnPage(),
        Step.Leave => PrepareScene(),
        Step.CloseDoors when _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE => Step.Load,
        Step.Load => LoadScene(),
        Step.WaitForGame => LetGameTakeOver(),
        _ => m_sProc,
    };

    static Step OpenCurtain()
    {
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        return Step.WaitForCurtain;
    }

    static void SetMode(MENU_MODE_DEF mode, MENU_MODE_SUB_DEF sub = MENU_MODE_SUB_DEF.NONE)
    {
        keluGameInfo.SET_MENU_MODE(mode);
        keluGameInfo.SET_MENU_MODE_SUB(sub);
    }

    static void delFileLoad()
    {
        if (_MenuSystem.GET_MM_LOADING_DONTDESTROY() != null) _MenuSystem.CLR_MM_LOADING_DONTDESTROY();
    }

    Step Begin()
    {
        m_iTblIndex = _MenuSystem.GET_MENU_DEBUG_NO();
        entryButton(m_iTblIndex);
        return Step.OpenCurtain;
    }

    Step Choose()
    {
        if (m_compButtonChallenge.IsButtonTouch()) ChangePlayMode();
        return _request switch { MENU => Step.TurnPage, SCENE => Step.Leave, _ => Step.Choose };
    }

    Step TurnPage()
    {
        entryButton(m_iTblIndex);
        _request = NONE;
        return Step.Choose;
    }

    SceneObject AddButton(int index, DEBUG_MENU_TBL row, bool isColored)
    {
        var (column, place) = Math.DivRem(index, DEBUG_MENU_HEIGHT);
        var button = s_obj_Button_Res.Copy(s_obj_Anchor)
            .At(BUTTON_TOP_X + BUTTON_TOP_W * column, BUTTON_TOP_Y - BUTTON_TOP_H * place, 0)
            .Scaled(BUTTON_SCALE_X, BUTTON_SCALE_Y, BUTTON_SCALE_Z);
        button.Name = $"{index}";
        DebugMenuScene.Label(button, row, isColored ? index : null);
        var sender = button.GetInTree<keluButton>()!;
        (sender.target, sender.functionName) = (Object, nameof(OnButton));
        return button;
    }

    void ChangePlayMode()
    {
        (s_bMode_Challenge, s_bMode_Doujyou) = (!s_bMode_Challenge && !s_bMode_Doujyou, s_bMode_Challenge);
        ApplyPlayMode();
    }

    void ApplyPlayMode()
    {
        var (mode, sub, name) = s_bMode_Challenge ? (MENU_MODE_DEF.CHALLENGE, MENU_MODE_SUB_DEF.NONE, "Challenge")
            : s_bMode_Doujyou ? (MENU_MODE_DEF.RECIPE, MENU_MODE_SUB_DEF.DOUJYOU, "Dojo")
            : (MENU_MODE_DEF.DEBUG, MENU_MODE_SUB_DEF.NONE, "Normal");
        SetMode(mode, sub);
        m_compButtonChallenge.SetText(name);
    }
}
