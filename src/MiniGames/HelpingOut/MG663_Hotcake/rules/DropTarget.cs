namespace Kelu.MiniGames.MG663;

/// <summary>
/// The see-through hot cake above the tower that shows where the next one will fall. Once the first has fallen it swings from
/// side to side.
/// </summary>
sealed class DropTarget
{
    const float START_YURE_FRM = 180, CFADE_SCL_FRM = 6, SCALE_IN_FRM = 0.1f, MoveFrames = 15;
    const float FirstSwell = 1.75f, NextSwell = 1.5f, PulseFrames = 60, Bright = 0.95f, Dim = 0.75f;

    /// <summary>The seconds after which the cake that falls has made room for the next one.</summary>
    const float FallAway = 0.36f;

    static readonly Vector3 VEC3_FALL_START = new(0, 26, 0), Swing = new(10, 0, 0);

    readonly SceneObject s_BaseObj, _cake;
    readonly SceneObject[] _looks;
    task_ModelWarning? s_YureTsk;
    task_ModelCircleJump? _rise;

    /// <param name="cakes">The looks between which it changes.</param>
    public DropTarget(SceneObject plate, SceneObject[] cakes)
    {
        s_BaseObj = plate.AddChild("Target", VEC3_FALL_START);
        _cake = s_BaseObj.AddChild("Cake");
        _looks = Array.ConvertAll(cakes, cake =>
        {
            var looks = cake.Copy(_cake).WithoutShadow();
            looks.Add(new PopIn { Delay = FallAway });
            return looks;
        });
        task_CellFade.EntryTaskApplyAll(_cake, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, PulseFrames, -1, Bright, Dim);
        PopIn(FirstSwell);
    }

    /// <summary>The number of the cake that falls next.</summary>
    public int Next
    {
        set
        {
            for (int i = 0; i < _looks.Length; i++) _looks[i].Active = i == value;
        }
    }

    /// <summary>On the plate.</summary>
    public Vector3 Place => s_BaseObj.LocalPosition + _cake.LocalPosition;

    public void StartSwing()
    {
        if (s_YureTsk != null) return;
        s_YureTsk = task_ModelWarning.EntryPlay(_cake, Swing, START_YURE_FRM, eMODELWARNING_MODE.LOOP);
        s_YureTsk.Set_Frame(START_YURE_FRM, 1);
        s_YureTsk.Set_SE(SE.SE_NONE);
    }

    public void SetSpeed(float speed) => s_YureTsk?.Set_CountSpeed(speed);

    public void RiseTo(float height)
    {
        if (_rise != null) _rise.Release();
        _rise = task_ModelCircleJump.Entry(
            s_BaseObj, s_BaseObj.LocalPosition with { Y = height }, 0, MoveFrames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_X,
            in_bAutoRelease: true);
    }

    public void Hide() => task_CellFade.EntryTask_Kill(_cake, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, CFADE_SCL_FRM);

    public void Show()
    {
        _cake.LocalScale = Vector3.One;
        PopIn(NextSwell);
    }

    void PopIn(float swell)
    {
        task_Bofun.Entry_Relative(_cake, _cake, Vector3.Zero, new(swell), SCALE_IN_FRM, SE.SE_NONE, 0, bKill: true);
        _cake.LocalScale = Vector3.Zero;
    }
}
