namespace Kelu.Game;

/// <summary>
/// The board that closes a mini-game: stops clock and sounds, says that it is over, starts the result's music, and sets the
/// mini-game state REP_BEF when it has gone.
/// </summary>
public sealed class MG_End : Component
{
    enum Step
    {
        StopMusic = 0,
        Linger = 1,
        StopSounds = 2,
        Show = 3,
        ComingIn = 4,
        StartMusic = 5,
        Hold = 6,
        Hide = 10,
        GoingOut = 90,
        Done = 99,
    }

    const float GAME_FINISH_BGM_STOP_CNT = 6, GAME_FINISH_ANIM_CNT = 16;
    const float GAME_FINISH_SIZE_MOVE_CNT = 6, GAME_FINISH_BGM_RESTART_CNT = 12;
    const float FPS_OSHIMAI_WAIT = 16, OSHIMAI_FADE_OUT_FRAME = 8;
    const float FPS_DOUJOU_WAIT = 16, F_TIME_DOUJOU_ALPHA = 4, F_PER_DOUJOU_TEXT_IN = 0.7f;
    const float DIV_Y_FONT_HINDI = 8;

    static readonly Vector3 VEC_POS_BOARD = new(0, 0, -1), VEC_SCA_FONT = new(2.2f, 2, 1);
    static readonly Vector3 VEC_ROT_SHOP_CLOSE = new(0, 180, 4), VEC_SCA_SHOP_CLOSE = new(1.8f, 1.8f, 1);

    public SceneObject m_prefab_Board = null!, BoardOfSuccess = null!, BoardOfFailure = null!;
    public SceneObject m_prefab_TextFont = null!;
    public SceneObject m_prefab_ShopClose = null!;
    public SceneObject m_spDoujouEnd = null!;

    Step m_sProc;
    float m_fFrame;
    task_CellFade _fade = null!;
    SceneObject _dojoWord = null!;
    task_ModelEffect_In _slam = null!;

    static bool IsDojo => keluGameInfo.CHK_MENU_MODE_DOUJYOU();

    public static void LoadSE() => SoundManager.loadSE(SE.SE_JYOUCHU_COUNT_END);

    protected override void OnCreated() =>
        Object.Position = Object.Position.WithZ(IsDojo ? defineApl.LAST_Z_DOUJYOU_TEXT : defineApl.LAST_Z_OSIMAI);

    protected override void OnUpdate() => m_sProc = m_sProc switch
    {
        Step.StopMusic when Waited(GAME_FINISH_BGM_STOP_CNT) => StopMusic(),
        Step.Linger when Waited(GAME_FINISH_ANIM_CNT) => Step.StopSounds,
        Step.StopSounds => StopSounds(),
        Step.Show => IsDojo ? ShowDojoWord() : ShowBoard(),
        Step.ComingIn when (IsDojo ? _slam.IsAnimEnd() : _fade.Get_End()) => Settle(),
        Step.StartMusic when Waited(GAME_FINISH_BGM_RESTART_CNT) => StartMusic(),
        Step.Hold when Waited(IsDojo ? FPS_DOUJOU_WAIT : FPS_OSHIMAI_WAIT) => Step.Hide,
        Step.Hide => Hide(),
        Step.GoingOut when _fade.Get_End() => Finish(),
        _ => m_sProc,
    };

    static Step StopMusic()
    {
        MoveClock.Pause();
        SoundManager.stopBGM();
        return Step.Linger;
    }

    static Step StopSounds()
    {
        SoundManager.stopSeAll();
        return Step.Show;
    }

    static Step StartMusic()
    {
        SoundManager.playBGM(BGM.MGRESULT);
        return Step.Hold;
    }

    bool Waited(float frames) => FrameCounter.Reaches(ref m_fFrame, frames);

    (SceneObject Board, string Words) Verdict()
    {
        // In a game for points the grade only tells of a record, and the result announces that.
        if (!keluGameInfo.CHK_MENU_MODE_CHALLENGE())
        {
            var grade = keluGameInfo.GET_GAME_SCORE();
            if (grade == MINIGAMESCORE.GOOD) return (BoardOfSuccess, keluMgNameText.Shared("WellDone"));
            if (grade == MINIGAMESCORE.BAD_ZERO || keluGameInfo.GET_MG_ENDCOND() == MINIGAME_ENDCOND_DEF.KOGE)
                return (BoardOfFailure, keluMgNameText.Shared("NeverMind"));
        }
        return (m_prefab_Board, keluTextTable.Get(eKELU_TEXT.MG_OSHIMAI));
    }

    Step ShowBoard()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_COUNT_END);
        if (_MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP())
        {
            LastLayer.Place(m_prefab_ShopClose.Copy(Object), VEC_POS_BOARD, VEC_SCA_SHOP_CLOSE).LocalAngles = VEC_ROT_SHOP_CLOSE;
        }
        else
        {
            var (board, words) = Verdict();
            LastLayer.Place(board.Copy(Object), VEC_POS_BOARD);
            var place = new Vector3(0, qzLanguage.GetSysLanguage() == LANGUAGE_CODE.HINDI ? DIV_Y_FONT_HINDI : 0, 0);
            LastLayer.Text(m_prefab_TextFont, Object, words, FONTTEXT_COLOR.PURPLE, place, VEC_SCA_FONT);
        }
        _fade = task_CellFade.EntryTask(
            Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, GAME_FINISH_SIZE_MOVE_CNT, useBase: true);
        return Step.ComingIn;
    }

    Step ShowDojoWord()
    {
        _dojoWord = m_spDoujouEnd.Copy(Object);
        _slam = DojoWord.Slam(_dojoWord);
        _slam.SetSpeedPer(F_PER_DOUJOU_TEXT_IN);
        return Step.ComingIn;
    }

    Step Settle()
    {
        if (IsDojo) _slam.Release();
        else _fade.ReleaseTask();
        return Step.StartMusic;
    }

    Step Hide()
    {
        _fade = IsDojo
            ? task_CellFade.EntryTask(_dojoWord, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_DOUJOU_ALPHA)
            : task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, OSHIMAI_FADE_OUT_FRAME, useBase: true);
        return Step.GoingOut;
    }

    Step Finish()
    {
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.REP_BEF);
        Object.Destroy();
        return Step.Done;
    }
}
