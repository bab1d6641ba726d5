using static Kelu.Game.FishMotion;

namespace Kelu.Game;

// The ten stages, one after the other. Times are in seconds, those of the camera in frames.
public abstract partial class FishFilleting
{
    const float HeadCameraFrames = 20, CameraFrames = 30, CameraReach = 1.5f, Pause = 0.5f, PartTime = 0.1f, PartGap = 0.5f;
    const float MoveOffFrames = 60, LiftTime = 0.3f, Lift = 1.6f;

    /// <summary>At last one sees the fillets on the ice.</summary>
    static readonly MOVE_CAMERA_PARA BothFillets = new(66, new(0, 3, -16), new(308, 0, 0));

    /// <summary>How far each of them lies from the middle, as a share of its length.</summary>
    const float FilletAside = 0.52f;

    /// <summary>Out of the picture, to the player's left and right.</summary>
    const float ToTheLeft = MG_IngredMove.MOVE_WIDTH, ToTheRight = -MG_IngredMove.MOVE_WIDTH;

    /// <summary>How the head and the tail are sawn off.</summary>
    protected abstract (Sawing Head, Sawing Tail) Saws { get; }

    /// <summary>The four cuts along the fish: above the bones in front and behind, and below them behind and in front.</summary>
    protected abstract (Tracing FrontTop, Tracing BackTop, Tracing BackBottom, Tracing FrontBottom) Traces { get; }

    /// <summary>Where fillet and bones are taken hold of: a little before their middle, so that the arrow lies on them.</summary>
    Vector3 PullPlace => PlaceOf(s_Model.Middle) - new Vector3(3, 0, 0);

    Func<IEnumerator<Wait>>[] Stages =>
    [
        MainFuncHead, MainFuncTail, MainFuncFrontTop, MainFuncTurnTop, MainFuncBackTop, MainFuncRight,
        MainFuncBackBottom, MainFuncTurnBone, MainFuncFrontBottom, MainFuncBone,
    ];

    protected override IEnumerator<Wait> Steps()
    {
        s_Model.changeObj();
        foreach (var stage in Stages)
        {
            yield return Wait.For(StartRoutine(stage()));
            _stage++;
        }
    }

    IEnumerator<Wait> MainFuncHead()
    {
        MoveCamera(HEAD_CAMERA, PlaceOf(s_Model.HEAD).X, HeadCameraFrames);
        yield return entryHoutyouTate(s_Model.HEAD, Saws.Head);
        yield return Wait.For(StartRoutine(Saw(FilletTip.Head, s_Model.HEAD, Saws.Head, HEAD_CUT_NUM, Head)));

        s_Result = MINIGAMESCORE.BAD;
        Part(s_Model.head, -PartGap);
        m_FaseKira.EntryPTLightEx(s_Model.HEAD);
        yield return Wait.Seconds(Pause);
        MoveOff(s_Model.head, ToTheRight);
        yield return exitHoutyouTate();
    }

    IEnumerator<Wait> MainFuncTail()
    {
        MoveCamera(TAIL_CAMERA, PlaceOf(s_Model.TAIL).X, CameraFrames);
        yield return entryHoutyouTate(s_Model.TAIL, Saws.Tail);
        yield return Wait.For(StartRoutine(Saw(FilletTip.Tail, s_Model.TAIL, Saws.Tail, TAIL_CUT_NUM, Tail)));

        Part(s_Model.tail, PartGap);
        yield return Wait.Seconds(Pause);
        m_FaseKira.EntryPTLightEx(s_Model.TAIL);
        MoveOff(s_Model.tail, ToTheLeft);
        yield return exitHoutyouTate();
    }

    IEnumerator<Wait> MainFuncFrontTop() => Trace(FilletTip.Top, s_Model.TOP, Traces.FrontTop, FRONT_CAMERA, FrontTop);

    IEnumerator<Wait> MainFuncTurnTop() => Turn();

    IEnumerator<Wait> MainFuncBackTop()
    {
        yield return Wait.For(StartRoutine(Trace(FilletTip.Top, s_Model.TOP, Traces.BackTop, BACK_CAMERA, BackTop)));
        yield return Wait.Seconds(Pause);
    }

    /// <summary>The fillet above the bones.</summary>
    IEnumerator<Wait> MainFuncRight()
    {
        yield return Wait.For(StartRoutine(Pull(FilletTip.Fillet, s_Model.top, MINIGAMESCORE.NORMAL)));
        yield return Wait.Seconds(Pause);
        m_FaseKira.EntryPTLightEx(IngredObj);
        yield return MoveOff(s_Model.top, ToTheLeft);
        _iced.Active = true;
    }

    IEnumerator<Wait> MainFuncBackBottom() => Trace(FilletTip.Bottom, s_Model.BOTTOM, Traces.BackBottom, BACK_CAMERA, BackBottom);

    IEnumerator<Wait> MainFuncTurnBone() => Turn();

    IEnumerator<Wait> MainFuncFrontBottom() =>
        Trace(FilletTip.Bottom, s_Model.BOTTOM, Traces.FrontBottom, FRONT_CAMERA, FrontBottom);

    IEnumerator<Wait> MainFuncBone()
    {
        yield return Wait.For(StartRoutine(Pull(FilletTip.Bones, s_Model.bone, MINIGAMESCORE.GOOD)));
        yield return Wait.Seconds(Pause);
        MoveCamera(BothFillets, PlaceOf(_iced).X, MoveOffFrames);
        var bonesAreOff = MoveOff(s_Model.bone, ToTheLeft);
        PutOnIce(s_Model.Middle);
        yield return bonesAreOff;
        eff_PT_CircleKira.Entry(PART_KIRA, 0, 0, 200, 200, qzSysDef.qzCHG_FPS(15), 15);
        yield return Wait.Seconds(Pause);
    }

    /// <summary>Cuts along an edge of the fish, from the player's right to the left.</summary>
    IEnumerator<Wait> Trace(FilletTip tip, SceneObject place, Tracing way, MOVE_CAMERA_PARA view, FishMotion motion)
    {
        var entry = PlaceOf(place) + new Vector3(way.Entry, 0, TraceDepth);
        float step = CUT_MOVE_LENGTH / CUT_NUM, x = PlaceOf(s_Model.TOP).X + way.Camera;
        Follow(0);
        yield return entryHoutyouYoko(entry - new Vector3(0, tip == FilletTip.Bottom ? UnderBones : 0, 0));
        for (int cut = 0; cut < CUT_NUM; cut++)
        {
            yield return Wait.For(StartRoutine(Swipe(entry + new Vector3(cut * step, 0, 0), tip)));
            SoundManager.playSE(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO);
            Tween.MoveToLocal(p_Tool, new(X: entry.X + (cut + 1) * step), KnifeTime, Ease.InSine);
            Tween.Value(Object, cut, cut + 1, KnifeTime, Ease.InSine, done => s_Model.play(motion, done / CUT_NUM));
            yield return Follow((cut + 1) * step);
        }

        m_FaseKira.EntryPTLightEx(p_Tool);
        exitHoutyouYoko();

        // The camera goes along, but never leaves the fish.
        Wait Follow(float cut)
        {
            float middle = PlaceOf(s_Model.Middle).X;
            return MoveCamera(view, Math.Clamp(x + cut, middle - CameraReach, middle + CameraReach), CameraFrames);
        }
    }

    IEnumerator<Wait> Turn()
    {
        yield return LookAtAll();
        yield return Wait.For(StartRoutine(Circle()));
        SoundManager.playSE(SE.SE_MARUKUMAGERU);
        Tween.TurnBy(s_Model.obj, new(0, 180, 0), Pause, Ease.InSine);

        // The trunk swings to the other side of the place about which it turns.
        MoveCamera(TURN_CAMERA, 2 * PlaceOf(s_Model.obj).X - PlaceOf(s_Model.Middle).X, CameraFrames);
        yield return Wait.Seconds(Pause);
        m_FaseKira.EntryPTLightEx(IngredObj);
    }

    /// <summary>Lifts a part that has been cut free.</summary>
    IEnumerator<Wait> Pull(FilletTip tip, SceneObject part, MINIGAMESCORE grade)
    {
        yield return LookAtAll();
        yield return Wait.For(StartRoutine(Swipe(PullPlace, tip)));
        s_Result = grade;
        SoundManager.playSE(SE.SE_SURIOROSU1);
        Tween.MoveToLocal(part, new(Y: Lift), LiftTime, Ease.OutBack);
    }

    Wait LookAtAll() => MoveCamera(TURN_CAMERA, PlaceOf(s_Model.Middle).X, CameraFrames);

    /// <summary>Shows that a part is off.</summary>
    void Part(SceneObject part, float aside)
    {
        Tween.MoveToLocal(part, new(X: part.LocalPosition.X + aside), PartTime, Ease.InSine);
        func_Effect.Entry_TRS(RES_EFF_CUT, p_Tool.Position, new(270, 0, 0), new(5));
    }

    Wait MoveOff(SceneObject part, float width)
    {
        Splash(part == s_Model.head || part == s_Model.tail ? p_Tool.Position : part.Position);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);

        // The fish may have been turned.
        part.SetParent(Object, keepWorldPose: true);
        var hop = MG_IngredMove.Entry(
            part, eINGRED_MOVE_MODE.OUT, null, width, MG_IngredMove.MOVE_HEIGHT, MoveOffFrames)!;
        return Wait.Until(hop.Get_End);
    }

    /// <summary>The last fillet hops to the first one.</summary>
    void PutOnIce(SceneObject fillet)
    {
        fillet.SetParent(_iced, keepWorldPose: true);
        task_ModelCircleJump.Entry(
            fillet, new(FilletAside * s_Model.Fish.Trunk, 0, 0), MG_IngredMove.MOVE_HEIGHT, MoveOffFrames, in_bAutoRelease: true)
            .SetScale(Vector3.One);
    }

    Wait MoveCamera(MOVE_CAMERA_PARA view, float x, float frames)
    {
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, view.m_fDistance, view.m_Vec3Pos.WithX(x), view.m_Vec3Rot, frames);
        return FrameCounter.MoreThan(frames);
    }

    protected Vector3 PlaceOf(SceneObject place) => Object.PointFromWorld(place.Position);
}
