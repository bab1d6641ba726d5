using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// The board that announces one thing: a present, a season's game, the weekly contest, the social network, trial play or the
/// restaurant. It tells whether the player wants to go there; its owner does the rest and releases it.
/// </summary>
public sealed partial class task_PresentNewsDisp : Component
{
    const float IN_ANIM_CNT = 5, OUT_ANIM_CNT = 5;
    const float SIZE_RATIO_BASE = 0.9f, SIZE_RATIO_LARGE = 1.2f;
    const float F_KELUCOIN_SIZE = 2.8f;

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 2), VEC_POS_KELUCOIN = new(0, -40, -10);

    SceneObject p_Main = null!;
    SceneObject? m_prefabBlackBoard;
    bool m_bBlackBoardOn, m_bFadeOut_On, s_OKFlag;
    SE s_StartSE = SE.SE_WD1_KYOTSU_BOFUN;
    task_SpriteButton? _action;
    task_SpriteButton _close = null!;
    Routine? _show;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_PresentNewsDisp)).Add<task_PresentNewsDisp>().Object);

    public static task_PresentNewsDisp SetInit(SceneObject template, SceneObject? objOya, Vector3 vec3Pos) =>
        Placing.Copy<task_PresentNewsDisp>(template, objOya, vec3Pos);

    /// <summary>Darkens the screen behind the board.</summary>
    public void SetBlackBoard() => m_bBlackBoardOn = true;

    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    /// <summary>Lets the board shrink away also when its offer has been taken. Else it stays until it is released.</summary>
    public void SetFadeOutOn() => m_bFadeOut_On = true;

    public void SetStartSE(SE eSE) => s_StartSE = eSE;

    /// <summary>Whether the board has ended because its offer was taken.</summary>
    public bool CheckOKEnd() => s_OKFlag && CheckEnd();

    public bool CheckEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    IEnumerator<Wait> Show()
    {
        if (Announced is not { } news) yield break;
        p_Main = Build(news);
        SoundManager.playSEone(s_StartSE);
        var dark = Darken();
        if (dark != null) yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        yield return Scale(IN_ANIM_CNT, static share => share <= 0.5f
            ? SIZE_RATIO_LARGE * Maths.Sin(180 * share)
            : Maths.Lerp(SIZE_RATIO_BASE, SIZE_RATIO_LARGE, Maths.Sin(180 * share)));

        SetTouch(true);
        yield return Wait.Until(() => _close.IsButtonTouch() || (s_OKFlag = _action != null && _action.IsButtonTouch()));
        SetTouch(false);
        if (s_OKFlag && !m_bFadeOut_On) yield break;
        if (s_OKFlag && news.IsChallenge && !keluSaveData.IS_SAVE_PLAY_GET_KELUCOIN_FLG())
            yield return Wait.For(StartRoutine(PayFirstCoins()));
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Scale(OUT_ANIM_CNT, static share => SIZE_RATIO_BASE * Maths.Sin(90 + 90 * share));
    }

    SceneObject? Darken() =>
        m_prefabBlackBoard != null ? keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM)
        : m_bBlackBoardOn ? keluFunc_Menu.EntryKelu_BlackBoardEx(Object, VEC_POS_BLACKBOARD, eL_2D_COM)
        : null;

    Wait Scale(float frames, Func<float, float> sizeAt)
    {
        float count = 0;
        return Wait.Until(() =>
        {
            count = Math.Min(count + qzSysDef.qzCOUNT_UP(), frames);
            p_Main.LocalScale = new Vector3(Math.Max(sizeAt(count / frames), 0)).WithZ(1);
            return count >= frames;
        });
    }

    void SetTouch(bool on)
    {
        _close.SetButtonTouchOn(on);
        if (_action != null) _action.SetButtonTouchOn(on);
    }

    /// <summary>The first coins of a player come for the first way to the challenges.</summary>
    IEnumerator<Wait> PayFirstCoins()
    {
        var coins = task_DispCoin.SetInit_Auto(
            eKELUCOIN.COIN_GO_CHALLENGE, task_DispCoin.Template, Object, VEC_POS_KELUCOIN, F_KELUCOIN_SIZE, eL_2D_COM)!;
        yield return Wait.Until(coins.CheckAnimEnd);
        coins.Release();
    }
}
