using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.MiniGames.MG305.MG305_DRAG;

namespace Kelu.MiniGames.MG305;

/// <summary>What a shake comes to.</summary>
enum MG305_DRAG { WEAK, GOOD, OVER }

// The way of one cake: shaken, it stays in its ring, lands on the dish or flies off.
sealed partial class MG305_PutOut
{
    public const int DRAG_MAX = 10, DRAG_MAX_OVER = 14;

    const float DRAG_UNDER = -90, DRAG_UP = 90;
    const float SHAKE_HEIGHT = 10, SHAKE_FRAME_MAX = 70, SHAKE_FRAME_MAX_OVER = 45;
    const float TOUCHDOWN_ANIM = 65, WEAK_ANIM = 60, HEART_FRAME_MAX = 60;
    const float CAMERA_SPD = 20, CAMERA_SHAKE_RATIO = 0.7f, CAMERA_SHAKE_FRAME = 60;
    const float REACH_FRAMES = 42, LIFT_FRAMES = 18;
    const float FallSpeed = 2, RiseSpeed = 3, SpinSpeed = 17;

    /// <summary>How far each swipe loosens the cake, so that more of it shows below the ring.</summary>
    const float LoosenedBy = 0.3f;

    /// <summary>In design units, so that shaking the ring itself counts as well.</summary>
    const int TouchWidth = 700;

    static readonly MOVE_CAMERA_PARA Beside = new(28, new(0, 10.5f, 70), new(0, 0, 0));
    static readonly MOVE_CAMERA_PARA Near = new(28, new(0, 24.5f, 54), new(341, 0, 0));
    static readonly Vector3 HeartPlace = new(-330, -34, 0), MarkPlace = new(0, -180, 0);

    MG305_DRAG nResult = GOOD;

    task_ModelCircleJump? _jerk;
    int s_ClearNum;

    /// <summary>The swipes of this shake.</summary>
    public int nDragPast { get; private set; }

    /// <summary>Cakes that stand on their dishes.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    /// <summary>The clock cuts a shake short, but not what comes of it.</summary>
    protected override bool IsBusy => !_play.IsDone && (!IsCharging || nDragPast > 0);

    public bool IsCharging { get; private set; }

    public Tip? Advice =>
        IsCharging ? nDragPast >= DRAG_MAX ? Tip.Stop : Tip.Shake
        : nDragPast == 0 && nResult == OVER && task_DekitayoIconAnim.ComesInGames ? Tip.TooMuch
        : null;

    IEnumerator<Wait> PutOutCakes()
    {
        while (s_ClearNum < CLEAR_MAX)
        {
            yield return Wait.For(StartRoutine(Shake()));
            yield return Wait.For(StartRoutine(nResult switch { WEAK => Sag(), GOOD => Land(), _ => FlyOff() }));
        }
    }

    /// <summary>A hand reaches for the ring on the dish, and lifts it with the cake.</summary>
    IEnumerator<Wait> PickUpRing()
    {
        _hand.At(HAND_POS).Active = true;
        yield return Arc(_hand, new(0, RING_POS.Y, 0), 5, REACH_FRAMES);

        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_MOTU);
        _ring.SetParent(_hand);
        yield return Arc(_hand, HAND_POS_STANDBY, 0, LIFT_FRAMES);
    }

    /// <summary>Counts the swipes until the player pauses, has made too many, or the clock runs out.</summary>
    IEnumerator<Wait> Shake()
    {
        var command = task_ChargeCommand.EntryTask_XRoll(MainCamera, LineRocateObj, DRAG_UNDER, DRAG_UP, DRAG_MAX, Drag_Charge,
            Drag_Slide2, s_ChargeCommandEffectData, DRAG_MAX_OVER);
        command.SetYubi(Drag_Yubi);
        command.GetCheckTask()!.qzSetCheckLineCommandStartTouchWid(TouchWidth);
        IsCharging = true;
        while (nDragPast == 0 || !(command.CheckAnimEnd() || HasTimeRunOut))
        {
            yield return Wait.Frame;
            if (command.GetCommandNum() > nDragPast) Jerk(command.GetCommandNum());
        }

        IsCharging = false;
        nResult = nDragPast switch { < DRAG_MAX => WEAK, < DRAG_MAX_OVER => GOOD, _ => OVER };
        command.ReleaseTask(withEndAnimation: nResult != WEAK);
        if (nResult != OVER) MoveCamera(nResult == WEAK ? Beside : Near);
        yield return Wait.Until(_jerk!.IsEnd);

        _jerk.Release();
        nDragPast = 0;
    }

    /// <summary>The hand throws the ring up, higher with every swipe, and the cake slips a little.</summary>
    void Jerk(int swipes)
    {
        nDragPast = swipes;
        if (_jerk != null) _jerk.Release();
        _hand.At(HAND_POS_STANDBY);
        _jerk = task_ModelCircleJump.Entry(_hand, HAND_POS_STANDBY, SHAKE_HEIGHT * swipes / DRAG_MAX,
            swipes >= DRAG_MAX_OVER ? SHAKE_FRAME_MAX_OVER : SHAKE_FRAME_MAX);
        _food.At(0, -LoosenedBy * swipes, 0);
        _food.GetInTree<Jelly>()!.Slap(0.05f);
        CakeRing.Feel(_ring, swipes >= DRAG_MAX ? Mood.Surprised : Mood.Happy);
    }

    /// <summary>The cake hangs out of its ring, and slips back.</summary>
    IEnumerator<Wait> Sag()
    {
        SoundManager.playSEone(SE.SE_KATA_OTOSU_BOUND);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA);
        CakeRing.Feel(_ring, Mood.Grumpy);
        _food.Get<Animator>()!.Play(Cakes.Sag);
        Tween.MoveToLocal(_food, Vector3.Zero, Cakes.SagSeconds);
        yield return FrameCounter.Frames(WEAK_ANIM);

        MoveCamera(Normal);
        yield return FrameCounter.Frames(CAMERA_SPD);
        if (!HasTimeRunOut) Caption.Say(Tip.TooWeak);
    }

    IEnumerator<Wait> Land()
    {
        CakeRing.Feel(_ring, Mood.Laughing);
        _food.SetParent(_dish);
        while (_food.LocalPosition.Y > DISH_POS_ON.Y)
        {
            _food.LocalPosition -= new Vector3(0, FallSpeed * qzSysDef.qzCOUNT_UP(), 0);
            yield return Wait.Frame;
        }

        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA);
        _food.At(DISH_POS_ON).Get<Animator>()!.Play(Cakes.Land);
        for (float frames = 0; frames < TOUCHDOWN_ANIM; frames += qzSysDef.qzCOUNT_UP())
        {
            Rise(_hand);
            _hand.Active = _hand.LocalPosition.Y < HAND_EXIT.Y;
            yield return Wait.Frame;
        }

        MG_Count.plusMgCnt();
        s_ClearNum++;
        _served = _dish;
        eff_PT_ox.EntryEff_Heart(SpredHeart, HeartPlace);
        Cakes.Decorate(_food);
        yield return FrameCounter.Frames(HEART_FRAME_MAX);
        if (s_ClearNum == CLEAR_MAX) yield break;

        MoveCamera(Normal);
        Finished.Take(_served = _dish.Copy(_dish.Parent), MoveObjEff).SetAutoKill();
        _dish.Active = false;
        yield return FrameCounter.MoreThan(MG_IngredMove.MOVE_FRAME + 1);

        yield return Wait.For(StartRoutine(BringNext()));
    }

    /// <summary>Ring and cake whirl up and away, and the cake comes down in pieces.</summary>
    IEnumerator<Wait> FlyOff()
    {
        SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
        _ring.SetParent(Object);
        var shake = qzMoveCamera.Entry_Shake_DivRatio(MainCamera, CAMERA_SHAKE_RATIO, CAMERA_SHAKE_FRAME)!;
        while (_ring.LocalPosition.Y < HAND_EXIT.Y || !shake.Get_End())
        {
            Rise(_ring);
            _ring.LocalAngles += new Vector3(0, 0, SpinSpeed * qzSysDef.qzCOUNT_UP());
            yield return Wait.Frame;
        }

        shake.Release();
        _ring.At(HAND_EXIT).Turned(0, 0, 0).Active = false;
        _mess.Active = true;
        var mark = eff_Gusha.Entry(MojyaMojya, MarkPlace);
        mark.Set_AutoRelease(false);
        yield return Wait.Until(mark.IsEnd);

        mark.Release();
        MoveCamera(Normal);
        task_ModelCircleJump.Entry(_hand, HAND_POS, 1, LIFT_FRAMES, in_bAutoRelease: true);
        yield return Hop(_dish, OUT);
        yield return FrameCounter.Frames(CAMERA_SPD);
        yield return Wait.For(StartRoutine(BringNext()));
    }

    IEnumerator<Wait> BringNext()
    {
        FillRing();
        _hand.Active = false;
        _dish.At(DISH_POS).Active = true;
        yield return Hop(_dish, IN);
        yield return Wait.For(StartRoutine(PickUpRing()));
    }

    /// <summary>Puts the ring on the dish with the cake in it, as new.</summary>
    void FillRing()
    {
        _mess.Active = false;
        _ring.SetParent(_dish);
        CakeRing.Feel(_ring, Mood.Happy);
        _ring.At(RING_POS).Turned(0, 0, 0).Active = true;
        Cakes.Undecorate(_food);
        _food.SetParent(_ring.Descendant(Cakes.FoodPlace)!);
        _food.At(0, 0, 0).Turned(0, 0, 0).Get<Animator>()!.Play(Cakes.Rest);
    }

    static void Rise(SceneObject model) => model.LocalPosition =
        model.LocalPosition.WithY(MathF.Min(model.LocalPosition.Y + RiseSpeed * qzSysDef.qzCOUNT_UP(), HAND_EXIT.Y));

    static Wait Arc(SceneObject model, Vector3 place, float height, float frames)
    {
        task_ModelCircleJump.Entry(model, place, height, frames, in_bAutoRelease: true);
        return FrameCounter.MoreThan(frames);
    }

    static Wait Hop(SceneObject model, eINGRED_MOVE_MODE mode, SceneObject? effect = null)
    {
        MG_IngredMove.Entry(model, mode, effect, MG_IngredMove.MOVE_WIDTH, in_fHeight: 0)!.SetAutoKill();
        return FrameCounter.MoreThan(MG_IngredMove.MOVE_FRAME + 1);
    }

    void MoveCamera(MOVE_CAMERA_PARA view) => qzMoveCamera.Entry_Kill(MainCamera, view, CAMERA_SPD);
}
