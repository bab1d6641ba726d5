namespace Kelu.MiniGames.MG606;

/// <summary>
/// A fruit in its crate. The crate rides the belt and rocks while it waits at the end. Then the fruit drops into the juicer, or
/// bounces off its rim.
/// </summary>
sealed class MG606_JuiceShop_Ingred : Component
{
    const float FALL_FRAME_INGRED = 30, FALL_FRAME_BOX = 20, FALL_JUMP_HIGHT_INGRED = 7, FALL_JUMP_HIGHT_BOX = 2;
    const float REPELL_JUMP_HIGHT_INGRED = 15, SHAKE_SPD_DEF = 3, SHAKE_BOX_X = 20, SHAKE_SPD_ADD = 4;

    /// <summary>A fruit hops over the front of its crate.</summary>
    const float HopHeight = 6, HopFrames = 12;

    /// <summary>The crate rocks on the edges of its foot, and the fruit stays in its middle.</summary>
    const float HalfFoot = 4.4f, FruitMiddle = 4.5f;

    static readonly Vector3 REPEL_POS_OFFSET = new(0, 0, 20);

    SceneObject m_oBox = null!, m_oIngred = null!;
    task_ModelCircleJump? _ride;
    float m_fShakeBoxSinCnt, m_fShakeBoxSpd = SHAKE_SPD_DEF;

    public MG606_INGRED_TYPE m_eType { get; private set; }

    public SceneObject Fruit => m_oIngred;

    public bool IsRiding => _ride?.IsEnd() == false;

    /// <summary>It has got as far as the juicer's rim.</summary>
    public bool HasDropped { get; private set; }

    /// <summary>It is gone.</summary>
    public bool IsEnd { get; private set; }

    public static MG606_JuiceShop_Ingred Entry(SceneObject parent, MG606_INGRED_TYPE type, Vector3 place)
    {
        var root = parent.AddChild($"{type}", place);
        var box = FruitArt.Crate(root);
        return root.Add(new MG606_JuiceShop_Ingred { m_eType = type, m_oBox = box, m_oIngred = FruitArt.Fruit(box, type) });
    }

    /// <summary>Rides on. What was left of the last ride is made up for.</summary>
    public void Ride(Vector3 to, float frames)
    {
        if (_ride != null)
        {
            frames += MathF.Max(_ride.GetMaxFrame() - _ride.GetNowFrame(), 0);
            _ride.Release();
        }
        _ride = Jump(Object, to, 0, frames);
    }

    /// <summary>Every frame in which it waits at the end of the belt: the longer, the faster it rocks.</summary>
    public void Shake()
    {
        m_fShakeBoxSinCnt += m_fShakeBoxSpd * qzSysDef.qzCOUNT_UP();
        if (m_fShakeBoxSinCnt >= 360)
        {
            m_fShakeBoxSinCnt -= 360;
            m_fShakeBoxSpd += SHAKE_SPD_ADD;
        }
        float tilt = SHAKE_BOX_X * Maths.Sin(m_fShakeBoxSinCnt);
        (m_oBox.LocalAngles, m_oIngred.LocalAngles) = (new(tilt, 0, 0), new(-tilt, 0, 0));
        float lean = Maths.Sin(tilt);
        (m_oBox.LocalPosition, m_oIngred.LocalPosition) = (new(0, HalfFoot * MathF.Abs(lean), 0), new(0, 1, FruitMiddle * lean));
    }

    /// <param name="juicer">Its foot.</param>
    /// <param name="rim">The height of its rim.</param>
    public void Drop(Vector3 juicer, float rim, bool fits) => StartRoutine(Fall(juicer, rim, fits));

    static task_ModelCircleJump Jump(
        SceneObject thing, Vector3 to, float height, float frames,
        eCIRCLE_JUMP_DIR side = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y) =>
        task_ModelCircleJump.Entry(thing, to, height, frames, side, in_bAutoRelease: false);

    IEnumerator<Wait> Fall(Vector3 juicer, float rim, bool fits)
    {
        var falling = Object.Parent!.AddChild("Falling");
        falling.Position = m_oIngred.Position;
        m_oIngred.SetParent(falling, keepWorldPose: true);
        Jump(m_oIngred, Vector3.Zero, HopHeight, HopFrames);
        m_oBox.SetParent(Object.Parent!, keepWorldPose: true);
        var fall = Jump(falling, juicer, FALL_JUMP_HIGHT_INGRED, FALL_FRAME_INGRED, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Z);
        Jump(m_oBox, m_oBox.LocalPosition with { Y = 0 }, FALL_JUMP_HIGHT_BOX, FALL_FRAME_BOX).SetScale(new(0.5f, 0.5f, 0.5f));
        while (falling.LocalPosition.Y > rim) yield return Wait.Frame;

        HasDropped = true;
        if (!fits)
        {
            fall.Release();
            SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
            fall = Jump(falling, juicer + REPEL_POS_OFFSET, REPELL_JUMP_HIGHT_INGRED, FALL_FRAME_INGRED);
        }
        yield return Wait.Until(fall.IsEnd);
        falling.Destroy();
        m_oBox.Destroy();
        IsEnd = true;
    }
}
