/*
 * Runs a pop-up through five states, at most one step per update: it grows in, stands still, then
 * fades while rising, and ends. The static entries copy the prefab, add the clock and the text and
 * leave the object at scale 0, so nothing shows until the first update calls Appear. The fields
 * _fade and _rise are set on entering the states that read them, so the order of the states must
 * hold.
 */
using System.Globalization;

namespace Kelu.Game;

/// <summary>A small clock that pops up with the seconds that a player has won back.</summary>
public sealed class task_PushAddTime : Component
{
    public const string TemplatePath = "Qv/MG/_common/task_PushAddTime";

    enum TK_PAT_PUSH_CMD { INIT = 0, PUSH = 10, STONE = 20, EXIT = 30, END = 99999 }

    /// <summary>For the digits, before they are scaled.</summary>
    const float DialWidth = 43;

    const float APPEAR_TIME = 20, STONE_TIME = 40, EXIT_TIME = 30;

    public static readonly Vector3 ADD_TIMER_POS = new(-260, 265, -1);

    static readonly Vector3 EXIT_ADD_POSY = new(0, 10, 0), CLOCK_TEXT_POS = new(0, -2, -1), CLOCK_TEXT_SCA = new(0.7f, 0.7f, 1);

    public Sprite p_sprClock = null!;
    public bool m_bAutoRelease = true;

    TK_PAT_PUSH_CMD m_ePushFunc;
    float m_fStone;
    float m_fScale = 2;
    task_CellFade _fade = null!;
    task_ModelCircleJump _rise = null!;

    /// <summary>Shows the seconds; the caller gives them back to the clock.</summary>
    public static task_PushAddTime? Entry(SceneObject prefab, SceneObject? objOya, float fSeconds) =>
        Entry_Offset(prefab, objOya, ADD_TIMER_POS, Vector3.Zero, fSeconds);

    /// <summary>Gives frames back to the clock and shows them, in whole tenths of a second.</summary>
    public static task_PushAddTime? EntryEx(SceneObject prefab, SceneObject? objOya, int iFrames)
    {
        // Set before the pop-up is asked for, so the frames are handed over even when Entry
        // returns null.
        MoveClock.m_AddTimeEx = iFrames;
        // Integer division drops what is below a tenth: at 60 frames a second, 100 frames would
        // give 1000 / 60 = 16, shown as 1.6.
        return Entry(prefab, objOya, iFrames * 10 / (int)qzSysDef._FPS_UPDATE / 10f);
    }

    /// <summary>Shows nothing once the time is up.</summary>
    public static task_PushAddTime? Entry_Offset(
        SceneObject prefab, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Offset, float fSeconds)
    {
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK)) return null;
        var popUp = prefab.Copy(objOya).Get<task_PushAddTime>()!;
        Ui.Image(popUp.Object, popUp.p_sprClock);
        var text = _GameMainCommon.EntryFontText(popUp.Object);
        // The invariant culture keeps the decimal sign a point in every language.
        text.SetText(fSeconds.ToString(CultureInfo.InvariantCulture));
        text.SetColor(FONTTEXT_COLOR.BLUE_WATER);
        text.SetPosition(CLOCK_TEXT_POS);
        text.SetScale(CLOCK_TEXT_SCA);
        text.SetBox(DialWidth);
        qzModelUtil.SetLayer(popUp.Object.At(vec3Pos + vec3Offset).Scaled(0), eSYS_LAYER_DEF.eL_2D_COM);
        return popUp;
    }

    public bool isEnd() => m_ePushFunc == TK_PAT_PUSH_CMD.END;

    public void Release() => Object.Destroy();

    /// <summary>
    /// Takes effect only before the first update, when Appear hands the scale to the fade.
    /// </summary>
    public void SetScale(float fScale) => m_fScale = fScale;

    protected override void OnUpdate()
    {
        // Tested before the switch, so END lasts until the next update and isEnd can be seen as
        // true before the object goes. With m_bAutoRelease off, the owner must call Release.
        if (isEnd() && m_bAutoRelease) Release();
        m_ePushFunc = m_ePushFunc switch
        {
            TK_PAT_PUSH_CMD.INIT => Appear(),
            TK_PAT_PUSH_CMD.PUSH when _fade.Get_End() => TK_PAT_PUSH_CMD.STONE,
            TK_PAT_PUSH_CMD.STONE when FrameCounter.Reaches(ref m_fStone, STONE_TIME) => Leave(),
            TK_PAT_PUSH_CMD.EXIT when _fade.Get_End() && _rise.IsEnd() => TK_PAT_PUSH_CMD.END,
            _ => m_ePushFunc,
        };
    }

    TK_PAT_PUSH_CMD Appear()
    {
        _fade = task_CellFade.EntryTask(
            Object.Scaled(1), eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, APPEAR_TIME, 1, m_fScale, useBase: true);
        return TK_PAT_PUSH_CMD.PUSH;
    }

    TK_PAT_PUSH_CMD Leave()
    {
        // The growing fade is released before another one takes its place on the same object.
        _fade.ReleaseTask();
        _fade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, EXIT_TIME);
        _rise = task_ModelCircleJump.Entry(Object, Object.LocalPosition + EXIT_ADD_POSY, 0, EXIT_TIME)!;
        return TK_PAT_PUSH_CMD.EXIT;
    }
}
