using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// The older, lighter title, which stands before a flat picture in place of the kitchen. That picture outlasts changes of scene
/// until the title lets it go.
/// </summary>
public sealed class Menu_Title_Canvas : Menu_Title
{
    const float TipSize = 0.85f;

    static SceneObject? s_objTitleBG;

    public SceneObject m_objTitle_Base = null!, m_prefabTitleBG_Canvas = null!, m_prefabLight = null!;
    public SceneObject m_prefabInfoJSON = null!, m_prefabtask_DispTips = null!;
    public Vector3 POS_TIPS;

    protected override MENUCHOICE_MODE OwnChoice => MENUCHOICE_MODE.TITLE_CANVAS;

    protected override bool StartsWhite => false;

    protected override bool IsMusicLate => false;

    protected override bool ThanksForUpdate => false;

    /// <summary>Shows the picture behind all scenes, until it is released. There is only one.</summary>
    public static SceneObject? EntryTitleBG(SceneObject prefabTitleBG)
    {
        if (s_objTitleBG != null)
        {
            qzDebug.Warning("Menu_Title_Canvas : the picture is there already.");
            return null;
        }

        s_objTitleBG = prefabTitleBG.Copy();
        s_objTitleBG.KeptAcrossScenes = true;
        return s_objTitleBG;
    }

    /// <summary>
    /// A new player reads kanji until he chooses otherwise; whoever played before is asked. Call it before the first label is
    /// made.
    /// </summary>
    public static void ChooseKanji()
    {
        if (!IsFirstStart || !GET_MM_FIRSTEVENT() || qzLanguage.GetSysLanguage() != LANGUAGE_CODE.JAPANESE) return;
        qzLanguage.SetSysLanguage_Kanji(true);
        _MainSystem.LoadApplicationCanvas(bLoadText: true);
    }

    public static void ReleaseTitleBG()
    {
        if (s_objTitleBG != null) s_objTitleBG.Destroy();
        s_objTitleBG = null;
    }

    protected override void TellServices() { }

    protected override SceneObject MakeLogo(SceneObject place)
    {
        m_objTitle_Base.Active = true;
        return m_objTitle_Base;
    }

    protected override void OnStarted()
    {
        if (s_objTitleBG == null) EntryTitleBG(m_prefabTitleBG_Canvas);
        eff_PT_LightEx.SetLightType_Prefab(EFF_PT_LIGHT_EX.COLORFUL_01, m_prefabLight);
        base.OnStarted();
    }

    // There is no kitchen to show it in.
    protected override IEnumerator<Wait> ShowNewWall()
    {
        yield break;
    }

    protected override IEnumerator<Wait> ShowInformation()
    {
        var board = task_InfoJson.EntryInfoBoard(m_prefabInfoJSON, Object, new(0, 0, -5));
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    protected override void ShowButtons()
    {
        SetLanguage(m_compButton_Language);
        base.ShowButtons();
        task_DispTips.SetInit_DispOnly(m_prefabtask_DispTips, Object, POS_TIPS, task_DispTips.TIPS_TYPE.TIPS_SP_CHANCE)
            .SetScale(new(TipSize, TipSize, 1));
    }

    protected override void ConnectServices(bool isStarting)
    {
        if (m_bFirstStart) keluEveryPlay.SetRecordingSupported();
    }

    protected override void Leave()
    {
        eff_PT_LightEx.ClearLightType_Prefab();
        ReleaseTitleBG();
        base.Leave();
    }
}
