namespace Kelu.MiniGames.MG640;

/// <summary>The hedgehog on the middle of the bar. It raises an arm at each answer, and slides off a bar that tips.</summary>
sealed class MG640_Balance_task_Chara : Component
{
    const float F_TIME_FALL_IN = 30, F_TIME_UP_ARM = 10, F_TIME_SLIDE = 20, F_TIME_FALL_OUT = 20, F_TIME_FALL_ROT = 10;
    const float F_POS_END_SLIDE = 400, F_POS_FALL_AD = 200, HeightOfFallIn = 300, HeightOfFallOut = 200;
    const float F_ROT_BUTTON = 5, F_TIME_BUTTON = 20, RestingArm = -5, RaisedArm = 55;

    static readonly Vector3 VEC_POS_IN = new(0, 350, -1), VEC_POS_CENTER = new(0, 0, -1), VEC_SCA_CHARA = new(1.25f, 1.25f, 1);

    /// <summary>It lands out of sight.</summary>
    const float VEC_POS_FALL = -500;

    Hedgehog _looks = null!;
    task_ModelEffect_Yureru? m_compYureru;

    public static MG640_Balance_task_Chara Entry(SceneObject bar)
    {
        var chara = Ui.Group(bar, "Chara", VEC_POS_IN.X, VEC_POS_IN.Y, VEC_POS_IN.Z);
        chara.LocalScale = VEC_SCA_CHARA;
        return chara.Add(new MG640_Balance_task_Chara { _looks = Hedgehog.Build(chara) });
    }

    public void Watch(Vector3 place) => _looks.Figure.Face.LooksAt = place;

    /// <summary>It sways to keep its balance.</summary>
    public void SetYureru() => m_compYureru = task_ModelEffect_Yureru.Entry(
        _looks.Figure.Object, eMODELEFFECT_MODE_DEF.ROT_Z, F_TIME_BUTTON, qzRand.IsGetRandPer(50) ? -F_ROT_BUTTON : F_ROT_BUTTON);

    public void StopYureru() => m_compYureru?.Releas_Yureru();

    public IEnumerator<Wait> FallIn()
    {
        yield return Jump(VEC_POS_CENTER, HeightOfFallIn, F_TIME_FALL_IN);
        _looks.Figure.Do(Gesture.Startle, Mood.Happy);
    }

    public IEnumerator<Wait> Cheer()
    {
        _looks.Figure.Do(Gesture.Cheer, Mood.Laughing, 1.6f);
        yield return Raise(_looks.LeftArm, RestingArm, RaisedArm);
    }

    public IEnumerator<Wait> CalmDown()
    {
        yield return Raise(_looks.LeftArm, RaisedArm, RestingArm);
    }

    public IEnumerator<Wait> Despair()
    {
        _looks.Figure.Do(Gesture.Startle, Mood.Surprised, 4);
        yield return Raise(_looks.RightArm, RestingArm, RaisedArm);
    }

    /// <summary>Down the bar, and head over heels into the grass.</summary>
    /// <param name="side">−1 for the left, 1 for the right.</param>
    public IEnumerator<Wait> FallOff(int side)
    {
        yield return Jump(VEC_POS_CENTER.WithX(side * F_POS_END_SLIDE), 0, F_TIME_SLIDE);
        Object.SetParent(Object.Parent!.Parent);
        SoundManager.playSEone(SE.SE_EVENT_KOROBU_2);
        float slope = Maths.DeltaAngle(0, Object.LocalAngles.Z);
        StartRoutine(Turn(slope, -side * 180 - slope));
        yield return Jump(new(Object.LocalPosition.X + side * F_POS_FALL_AD, VEC_POS_FALL, 3), HeightOfFallOut, F_TIME_FALL_OUT);
        Object.Destroy();
    }

    static Wait Raise(SceneObject arm, float from, float to) =>
        FrameCounter.Over(F_TIME_UP_ARM, share => arm.LocalAngles = new(0, 0, float.Lerp(from, to, share)));

    IEnumerator<Wait> Turn(float from, float to)
    {
        yield return FrameCounter.Over(F_TIME_FALL_ROT, share => Object.LocalAngles = new(0, 0, float.Lerp(from, to, share)));
    }

    Wait Jump(Vector3 goal, float height, float frames)
    {
        var start = Object.LocalPosition;
        return FrameCounter.Over(frames, share =>
            Object.LocalPosition = Vector3.Lerp(start, goal, share) + new Vector3(0, height * Maths.Sin(180 * share), 0));
    }
}
