using static Kelu.MiniGames.MG005.MG005_MOVE;

namespace Kelu.MiniGames.MG005;

// The bowl flies off and hits the wall; another one is filled.
sealed partial class MG005_Roll
{
    const float NG_CAMERA_CNT = 10, NG_RETURN_CAMERA_CNT = 60;
    const float FUTTOBI_ROT_MIN = 250, FUTTOBI_ROT_MAX = 270;

    /// <summary>The impulses of the throw and of the rebound, and where above its foot they take hold of the bowl.</summary>
    const float WAVE_OUT_FIXED = 75, WAVE_OUT_HIT_FIXED = 12, Grip = 7;

    /// <summary>A bowl that hits nothing in this time has still to come back.</summary>
    const float LongestFlight = 90;
    const float HIT_EFFECT_ROT = 270;

    /// <summary>How far to the player's right things move out of the bowl's way, and how fast.</summary>
    const float Aside = 24, AsideSeconds = 0.25f;

    /// <summary>The way to the player, and how fast the hand goes it.</summary>
    static readonly Vector3 OutOfSight = new(-16, 4, 16);
    const float DrawBackSeconds = 0.2f;

    static readonly MOVE_CAMERA_PARA NG_CAMERA_DATA = new(110.8634f, new(-4, 12, -13), new(305, 0, 0));

    MG005_MOVE_FIXED s_MoveFixedFlag;
    MOVE_CAMERA_PARA PLAY_CAMERA_DATA = null!;
    float s_FuttobiR;
    RigidBody s_BowlBody = null!;
    MG005_Roll_Bowl s_BowlTask = null!;
    qzMoveCamera s_CameraTask = null!;
    MG_RecoveryWipe s_BichaTask = null!;
    MG_IngredMove s_IngredMove = null!;

    /// <summary>What the next fixed step is to do with the bowl's body.</summary>
    enum MG005_MOVE_FIXED { NONE, OUT_MOVE, OUT_HIT_FUTTOBI, RESET }

    protected override void MainFunc_Fixed()
    {
        var request = s_MoveFixedFlag;
        s_MoveFixedFlag = MG005_MOVE_FIXED.NONE;
        switch (request)
        {
            case MG005_MOVE_FIXED.OUT_MOVE:
                s_BowlBody.IsKinematic = false;
                s_FuttobiR = Chance.Range(FUTTOBI_ROT_MIN, FUTTOBI_ROT_MAX);
                PushBowl(WAVE_OUT_FIXED, s_FuttobiR);
                break;
            case MG005_MOVE_FIXED.OUT_HIT_FUTTOBI:
                PushBowl(WAVE_OUT_HIT_FIXED, 360 - s_FuttobiR);
                break;
            case MG005_MOVE_FIXED.RESET:
                (s_BowlBody.Velocity, s_BowlBody.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
                s_BowlBody.IsKinematic = true;
                s_IngredMove = MG_IngredMove.Entry(p_Bowl, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH)!;
                s_MoveFlag = OUT_MOVE;
                break;
        }
    }

    void PushBowl(float impulse, float direction) => s_BowlBody.AddForceAt(
        impulse * new Vector3(Maths.Cos(direction), 0, Maths.Sin(direction)), p_Bowl.Position + Grip * Vector3.UnitY,
        ForceMode.Impulse);

    MG005_MOVE ThrowBowl()
    {
        s_Command.qzReleaseRollCommandTask();
        s_CommandNum = 0;
        p_MeterTask.Set(0, 2);
        DrawHandBack();
        p_Item.Active = false;
        SoundManager.playSE(SE.SE_EVENT_IKI_FUKU);
        PLAY_CAMERA_DATA = qzMoveCamera.GetCameraData(p_Camera);
        s_CameraTask = qzMoveCamera.Entry(p_Camera, NG_CAMERA_DATA, NG_CAMERA_CNT)!;
        s_MoveFixedFlag = MG005_MOVE_FIXED.OUT_MOVE;
        s_BowlTask.ResetHitFlag();
        MoveNextFood(-Aside);
        s_Cnt = 0;
        return OUT_FUTTOBI_PRE_BICHA;
    }

    /// <summary>The bowl doesn't take hand and tool along.</summary>
    void DrawHandBack()
    {
        var hand = HeldTool.Copy(Object);
        (hand.Position, hand.Rotation) = (HeldTool.Position, HeldTool.Rotation);
        hand.Get<StirringHand>()?.Remove();
        hand.Get<HeldChopsticks>()?.Remove();
        Tween.MoveTo(hand, hand.Position + OutOfSight, DrawBackSeconds, Ease.InQuad).Then(() => hand.Destroy());
    }

    MG005_MOVE AwaitCrash()
    {
        if (!s_BowlTask.CheckHit() && !FrameCounter.Reaches(ref s_Cnt, LongestFlight)) return OUT_FUTTOBI_PRE_BICHA;

        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST);
        var seen = qzModel_Matrix.Get_ScreenTranse(p_Camera, flatCamera, s_BowlTask.GetHitPos());
        eff_EF_Shock_00.SetInit_NotStar(p_ShockEffect, seen.WithX(-seen.X), HIT_EFFECT_ROT);
        SoundManager.playSE(SE.SE_EVENT_KOROBU_2);
        s_CameraTask.Release();
        s_BowlTask.ResetHitFlag();
        _contents.Object.Active = false;
        s_BichaTask = MG_RecoveryWipe.SetTask(p_Camera, Object, s_BichaData);
        s_BichaTask.FoodColor = _contents.Color;
        s_BichaTask.SetGushaEffectData(p_GushaData);
        s_MoveFixedFlag = MG005_MOVE_FIXED.OUT_HIT_FUTTOBI;
        return OUT_FUTTOBI;
    }

    MG005_MOVE ClearUp()
    {
        s_BichaTask.Release();
        s_CameraTask = qzMoveCamera.Entry(p_Camera, PLAY_CAMERA_DATA, NG_RETURN_CAMERA_CNT)!;
        s_MoveFixedFlag = MG005_MOVE_FIXED.RESET;
        return OUT_MOVE_WAIT;
    }

    MG005_MOVE BringNewBowl()
    {
        s_IngredMove.Release();
        _contents.Object.Destroy();
        FillBowl();
        (p_Bowl.Position, p_Bowl.Rotation) = (m_objMainParent.Position, Quaternion.Identity);
        p_Item.Active = true;
        s_IngredMove = MG_IngredMove.Entry(p_Bowl, eINGRED_MOVE_MODE.IN)!;
        return NEXT_IN;
    }

    void MoveNextFood(float way) =>
        Tween.MoveToLocal(NextFood, new(X: NextFood.LocalPosition.X + way), AsideSeconds, Ease.OutQuad);

    MG005_MOVE GoOn()
    {
        s_IngredMove.Release();
        s_CameraTask.Release();
        MoveNextFood(Aside);
        return AskForStirring();
    }
}
