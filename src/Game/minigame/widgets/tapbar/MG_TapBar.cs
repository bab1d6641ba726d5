using static Kelu.Game.MG_TAPBAR_MODE;

namespace Kelu.Game;

/// <summary>The steps of a tap bar; in STOP it refuses taps.</summary>
public enum MG_TAPBAR_MODE { WAIT, MOVE, STOP, END_WAIT, END }

public enum MG_TAPBAR_JUDGE { NONE, OK, NG }

public enum MG_TAPBAR_STAT { NONE, OK_NOW }

/// <summary>
/// A lane on which icons slide to a target; the player taps the button when one is there. The game sends the icons and asks
/// for the judgement in each frame. In a challenge, taps right on time make the next icons faster.
/// </summary>
public sealed class MG_TapBar : Component
{
    public const float ICON_SCALE = 1.5f;

    internal const string TemplatePath = _dulo_Folder.TAPBAR + nameof(MG_TapBar);

    const float OUT_TIME = 4 / 60f, ACCEL_MAX = 0.05f, TOUCH_JUST = 0.1f;

    /// <summary>So many seconds after an icon has gone, nobody taps for it any more.</summary>
    const float LatestTap = 0.5f;

    public SceneObject m_IconFile = null!;
    public task_SpriteButton SpriteButton = null!;

    /// <summary>While set by the game, taps are refused; the icons move on.</summary>
    public bool bStop;

    readonly List<MG_TapBar_Icon> myList = [];
    MG_TAPBAR_JUDGE Judge;
    float fAccel = 1, fFrameMax, _droppedAt;

    /// <summary>A tap was judged since the last icon left the queue.</summary>
    bool bPush;

    /// <summary>The player has let the last icon go by.</summary>
    bool _hasMissedOne;

    bool s_JustCommandFlag, isClosing;

    public MG_TAPBAR_MODE Mode { get; private set; }

    /// <summary>Rather too late than too soon, even if the next icon is nearer.</summary>
    public bool MayBeLate => _hasMissedOne && Time.Now < _droppedAt + LatestTap;

    /// <summary>A tap now was meant for the icon that has gone, since the next one is further off.</summary>
    public bool HasJustMissedOne =>
        _hasMissedOne && myList is [var next, ..] && Time.Now - _droppedAt < next.FramesToGo / qzSysDef._FPS_UPDATE;

    static float fAccelAdd => (1 - ACCEL_MAX) / task_ChallengeCombo.GetMaxComboNum();

    /// <param name="set">The number of the icons' looks.</param>
    public static MG_TapBar LoadEntry(float x, float y, float z, int set)
    {
        var bar = Widget.CopyAt(Widget.Load(TemplatePath), new Vector3(x, y, z)).Get<MG_TapBar>()!;
        bar.m_IconFile = Widget.Load(IconPath(set));
        bar.Object.LocalScale = new Vector3(ICON_SCALE, ICON_SCALE, 1);
        return bar;
    }

    /// <summary>Sends an icon, which travels for so many frames and then stays for some more.</summary>
    public void EntryIcon(Vector3 start, float frames, float wait)
    {
        myList.Add(MG_TapBar_Icon.Entry(m_IconFile, Object, start, fAccel * frames, wait));
        fFrameMax = frames;
    }

    public void SetStop(bool on) => bStop = on;

    /// <summary>The judgement of a tap, once.</summary>
    public MG_TAPBAR_JUDGE GetJudge()
    {
        var judge = Judge;
        Judge = MG_TAPBAR_JUDGE.NONE;
        return judge;
    }

    public MG_TAPBAR_STAT GetStat() =>
        myList is [var front, ..] && front.GetStat_TouchOk() ? MG_TAPBAR_STAT.OK_NOW : MG_TAPBAR_STAT.NONE;

    /// <summary>Whether the last good tap was right on time; if not, the icons are back at their normal speed.</summary>
    public bool GetWaitJust()
    {
        if (!s_JustCommandFlag)
            ResetSpeed();
        return s_JustCommandFlag;
    }

    public void SetEnd()
    {
        if (isClosing)
            return;
        isClosing = true;
        SpriteButton.SetButtonTouchOn(false);
        Tween.ScaleTo(Object, new Vector3(ICON_SCALE, 0, 1), OUT_TIME).Then(() => Mode = END_WAIT);
        myList.ForEach(static icon => icon.SetClose());
        myList.Clear();
    }

    /// <summary>Whether it has closed, once; then it removes itself.</summary>
    public bool IsEnd()
    {
        if (Mode != END_WAIT)
            return false;
        Mode = END;
        return true;
    }

    internal static string IconPath(int set) => $"{_dulo_Folder.TAPBAR}MG_TapBar_icon_{set:00}";

    protected override void OnStarted() => SpriteButton.SetButtonAnimIn();

    protected override void OnUpdate()
    {
        FollowFinger();
        switch (Mode)
        {
            case WAIT when _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE): SwitchTo(MOVE); break;
            case STOP when !bStop: SwitchTo(MOVE); break;
            case MOVE when bStop: SwitchTo(STOP); break;
            case MOVE when SpriteButton.IsButtonTouch() && myList.Count > 0: JudgeTap(myList[0]); break;
            case END: Object.Destroy(); break;
        }
        if (myList is [var front, ..] && front.GetStat_EndOk())
            DropFront(front);
    }

    /// <summary>A tap counts when the finger is lifted. An icon that it came down for in time waits for that.</summary>
    void FollowFinger()
    {
        if (myList is not [var front, ..]) return;
        front.IsPressed = SpriteButton.GetButtonTouchStatus() switch
        {
            TOUCH_STATE_DEF.BEGAN => front.GetStat_TouchOk(),
            TOUCH_STATE_DEF.NONE => false,
            _ => front.IsPressed,
        };
    }

    void SwitchTo(MG_TAPBAR_MODE mode)
    {
        Mode = mode;
        SpriteButton.SetButtonTouchOn_Col(mode == MOVE);
    }

    void JudgeTap(MG_TapBar_Icon icon)
    {
        bool isGood = icon.GetStat_TouchOk();
        Judge = isGood ? MG_TAPBAR_JUDGE.OK : MG_TAPBAR_JUDGE.NG;
        if (keluGameInfo.CHK_MENU_MODE_CHALLENGE())
        {
            bPush = true;
            bool isJust = isGood && icon.CheckStat_Execute() && icon.GetWaitPercent() <= TOUCH_JUST;
            if (isGood)
                s_JustCommandFlag = isJust;
            if (isJust)
                fAccel = Math.Max(fAccel - fAccelAdd, ACCEL_MAX);
            else
                ResetSpeed();
        }
        if (isGood)
            icon.SetOk();
    }

    // An icon that nobody tapped ends the series as well.
    void DropFront(MG_TapBar_Icon front)
    {
        if (keluGameInfo.CHK_MENU_MODE_CHALLENGE() && !bPush)
            ResetSpeed();
        bPush = false;
        _hasMissedOne = Mode == MOVE && Judge != MG_TAPBAR_JUDGE.OK;
        _droppedAt = Time.Now;
        front.SetClose();
        myList.RemoveAt(0);
    }

    void ResetSpeed()
    {
        fAccel = 1;
        foreach (var icon in myList)
            icon.SetAccel(fFrameMax);
    }
}
