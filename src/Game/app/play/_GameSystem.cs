using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// Frames one mini-game from outside: marks a retry, and when the runner has a grade, shows the end board, photographs the
/// dish and changes to the result scene.
/// </summary>
public sealed class _GameSystem : Component
{
    /// <summary>The game system with the runner and the clock.</summary>
    public const string TemplatePath = "Qv/MG/_common/_GameSystemPrefab";

    enum Step
    {
        Begin = 0, WaitForEnd = 10, WaitForBonus = 20, WaitForEndBoard = 21, WaitForPicture = 90, Dissolve = 95,
        Report = 99, Done = 100,
    }

    static _GameSystem? s_compGameSystem;

    public SceneObject m_clsEndPrefab = null!;

    /// <summary>The corner of the screen that holds the pause button.</summary>
    public SceneObject m_objAnchor = null!;

    public SceneObject ClockCorner = null!;
    public Sprite m_spriteRetry = null!;

    Step m_sProc;
    bool m_bMode_Doujyou;
    RetryMark? _retryMark;

    static SceneObject[] Pictured => (_GameMainCommon.s_GameMainObj as MiniGame)?.Pictured ?? [];

    /// <summary>Starts loading the current mini-game's scene, or the placeholder if it has none.</summary>
    public static SceneLoad? RunLoadLevel()
    {
        string scene = keluGameInfo.MG_GET_GAMELEVEL() ?? "";
        bool exists = scene != "" && (qzSceneLoad_Bundle.s_objPrefab_MG != null || Scenes.Exists(scene));
        return qzFileIO.LoadLevelAsync_Server(exists ? scene : MG_Soon.SceneName);
    }

    public static SceneObject? GetAnchor() => s_compGameSystem?.m_objAnchor;

    /// <summary>Whether the retry mark has been shown and has gone.</summary>
    public bool IsRetryEnd() => _retryMark is { IsEnd: true };

    protected override void OnCreated() => s_compGameSystem = this;

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.Begin => Begin(),
        Step.WaitForEnd when keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.END =>
            keluGameInfo.IS_MG_FORCED_END() ? LeaveAtOnce() : Step.WaitForBonus,
        Step.WaitForBonus when _GameMainCommon.CheckBonusAnimEnd() => ShowEndBoard(),
        Step.WaitForEndBoard when keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.REP_BEF => TakePicture(),
        Step.WaitForPicture when m_bMode_Doujyou || qzScreenShot.IsScreenEnd() => FallSilent(),
        Step.Report => Report(),
        _ => m_sProc,
    };

    static Step LeaveAtOnce()
    {
        keluRecipeCntl.recipeProcCntl();
        task_Everyplay.ReleaseThumbnail();
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
        SoundManager.stopBGM(0);
        SoundManager.stopSeAll();
        qzSystem.ResumePause();
        return Step.Done;
    }

    Step FallSilent()
    {
        SoundManager.stopSeAll();
        if (m_bMode_Doujyou) return Step.Report;
        if (Pictured.Length == 0)
        {
            // Dissolving in, a picture of all that is to be seen would lie doubled over what still moves.
            qzScreenShot.RenderScreen();
            return Step.Report;
        }
        qzScreenShot.FadeIn(() => m_sProc = Step.Report);
        return Step.Dissolve;
    }

    Step Begin()
    {
        m_bMode_Doujyou = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        task_Everyplay.MakeThumbnail();
        if (keluGameInfo.GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY)
        {
            qzScreenShot.SetScreenFadeOut_Kill();
            entryRetry();
        }
        return Step.WaitForEnd;
    }

    void entryRetry() => _retryMark = RetryMark.Show(m_spriteRetry, Object);

    Step ShowEndBoard()
    {
        task_Everyplay.SetThumbnail();
        m_clsEndPrefab.Copy();
        if (m_bMode_Doujyou) _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        return Step.WaitForEndBoard;
    }

    Step TakePicture()
    {
        task_EveryplayRecMark.ReleaseRecMark(false);
        if (m_bMode_Doujyou) return Step.WaitForPicture;

        // The picture is of the dish: a clock that stands still and a button that does nothing would only puzzle.
        ClockCorner.Active = m_objAnchor.Active = false;
        _GameMainCommon.ClearViewOfFood();
        MG_NumberScore.GetComboDispTask()?.Object.Active = false;
        StartRoutine(qzScreenShot.WriteScreen(Pictured));
        return Step.WaitForPicture;
    }

    Step Report()
    {
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.REPORT);
        _MenuSystem.SetMenuChoiceMode(GO_GAME, MGRESULT);
        return Step.Done;
    }
}
