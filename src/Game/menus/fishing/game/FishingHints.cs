using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Game;

/// <summary>
/// Tells the player what to do next: a hand points at the fishing button, and a strip says it in words. Beginners get each hint
/// at once; whoever has a level and has answered a hint before gets it only after hesitating.
/// </summary>
sealed class FishingHints : Component
{
    const int Kinds = 4;

    /// <summary>So that the strip stays clear of the buttons at its sides.</summary>
    const float MessageSize = 0.88f;

    static readonly Vector3 INFO_MESS_POS = new(0, -260, -40), ArrowOffset = new(0, 20, 0);
    static readonly float DERAY_IN_FRM = qzSysDef.qzCHG_FPS60(120), DERAY_IN_FRM_MESS = qzSysDef.qzCHG_FPS60(120);

    readonly TOUCH_FLG[] m_infoFlg = new TOUCH_FLG[Kinds];

    /// <summary>One that asks to hold the button, and one that asks to click it.</summary>
    readonly MG_Line?[] m_YajiData = new MG_Line?[2];

    Menu_FishingGame _game = null!;
    SceneObject _messages = null!;
    task_DispTips? m_compTipsMess;
    Action? _pending;
    float _pendingFrames;
    bool _isPaused;

    enum TOUCH_FLG { NONE, DISP, OK }

    public static bool IsBeginner => keluSaveData.GET_SAVE_FISHING_LV() == 0;

    /// <summary>For how much of its time the hand that shows to hold the button has held it; 0 while there is none.</summary>
    public float HoldShown => m_YajiData[0] is { } hand && hand != null && hand.Object.GetInTree<TapGuide>() is { } guide
        ? guide.HeldSoFar : 0;

    public static FishingHints Build(Menu_FishingGame game)
    {
        var holder = Ui.Group(game.Object, "Hints");
        var messages = Ui.Group(holder, "Messages").At(INFO_MESS_POS).Scaled(MessageSize, MessageSize, 1);
        return holder.Add(new FishingHints { _game = game, _messages = messages });
    }

    public void Show(Menu_FishingGame.TOUCH kind)
    {
        if (kind != Menu_FishingGame.TOUCH.HIT_MESS && m_YajiData[SlotOf(kind)] != null) return;
        if (_pending != null && m_infoFlg[(int)kind] != TOUCH_FLG.NONE) return;
        _pending = null;
        if (m_infoFlg[(int)kind] == TOUCH_FLG.OK)
        {
            Later(DERAY_IN_FRM, () => Give(kind));
            return;
        }
        m_infoFlg[(int)kind] = TOUCH_FLG.DISP;
        Give(kind);
    }

    /// <param name="isAnswered">The player did what the hint asks for.</param>
    public void Cancel(Menu_FishingGame.TOUCH kind, bool isAnswered, bool keepMessage = false)
    {
        _pending = null;
        if (!keepMessage) Hush();
        int slot = SlotOf(kind);
        m_YajiData[slot]?.Release();
        m_YajiData[slot] = null;
        ref var flag = ref m_infoFlg[(int)kind];
        if (isAnswered && !IsBeginner) flag = TOUCH_FLG.OK;
        else if (kind == Menu_FishingGame.TOUCH.HIT || flag == TOUCH_FLG.DISP) flag = TOUCH_FLG.NONE;
    }

    /// <summary>Hides all hints for a while, or shows them again.</summary>
    public void SetActive(bool on, bool keepMessage = false)
    {
        _isPaused = !on;
        foreach (var arrow in m_YajiData) arrow?.Object.Active = on;
        if (!keepMessage) m_compTipsMess?.Object.Active = on;
    }

    /// <summary>What is being said already goes on standing.</summary>
    public void Say(task_DispTips.TIPS_TYPE words)
    {
        if (m_compTipsMess?.GetTipsType() == words) return;
        Hush();
        m_compTipsMess = task_DispTips.SetInit_Message(task_DispTips.Template, _messages, Vector3.Zero, words);
    }

    public void Hush()
    {
        if (m_compTipsMess == null) return;
        m_compTipsMess.Object.Active = true;
        m_compTipsMess.AutoKill();
        m_compTipsMess.SetMessAnimOut();
        m_compTipsMess = null;
    }

    protected override void OnUpdate()
    {
        if (_pending == null || _isPaused || (_pendingFrames -= qzSysDef.qzCOUNT_UP()) > 0) return;
        var due = _pending;
        _pending = null;
        due();
    }

    static int SlotOf(Menu_FishingGame.TOUCH kind) =>
        kind is Menu_FishingGame.TOUCH.HIT or Menu_FishingGame.TOUCH.HIT_MESS ? 1 : 0;

    void Give(Menu_FishingGame.TOUCH kind)
    {
        switch (kind)
        {
            case Menu_FishingGame.TOUCH.CASTING:
                PointAtButton(0, MG_LINE_PAT_PRESS);
                Hush();
                if (IsBeginner) Say(MESS_FISHING_TUTO_01);
                else Later(DERAY_IN_FRM_MESS, () => Say(MESS_FISHING_TUTO_01));
                break;
            case Menu_FishingGame.TOUCH.HIT: PointAtButton(1, MG_LINE_PAT_TOUCH); break;
            case Menu_FishingGame.TOUCH.TGT:
                PointAtButton(0, MG_LINE_PAT_PRESS);
                Say(MESS_FISHING_TUTO_01);
                break;
            case Menu_FishingGame.TOUCH.HIT_MESS: Say(MESS_FISHING_TUTO_02); break;
        }
    }

    void PointAtButton(int slot, MG_LINE_PAT_NO pattern)
    {
        var arrow = m_YajiData[slot] ??= MG_Line.EntryWithObject(Object, MG_Line.Load(pattern), eSYS_LAYER_DEF.eL_2D_LAST);
        arrow.UseFreePass();
        arrow.Line_MdlFollowOfsEx(_game.FishingButton.Object, ArrowOffset, pattern);
    }

    void Later(float frames, Action action) => (_pendingFrames, _pending, _isPaused) = (frames, action, false);
}
