namespace Kelu.MiniGames.MG337;

enum MOVE_BURN_GYOUZA_INGRED { START_WAIT, MOVE_PAN, WAIT }

/// <summary>A dumpling: it waits on the tray for a click, and jumps into the pan.</summary>
sealed class MG337_BurnGyouza_Ingred : Component
{
    const float BURN_GYOUZA_INGRED_MOVE_CNT = 30, BOFUN_CNT = 0.2f, P_Y_BURN_GYOUZA_INGRED_TOP = 15;

    static readonly Vector3 BOFUN_SIZE_MIN = new(0.9f), BOFUN_SIZE_MAX = new(1.1f);

    SceneObject s_AfterObj = null!;
    SceneObject s_FallSetSmokeParticle = null!;
    float s_Cnt;
    Vector3 s_StartPos, s_StartRot;
    SceneObject _place = null!;
    MOVE_BURN_GYOUZA_INGRED s_MoveFlag;

    public bool IsOnTray => s_MoveFlag == MOVE_BURN_GYOUZA_INGRED.START_WAIT;

    /// <param name="in_AfterObj">The places in the pan.</param>
    public static MG337_BurnGyouza_Ingred SetInit(
        SceneObject in_AddObj, SceneObject in_AfterObj, SceneObject in_FallSetSmokeParticle) =>
        in_AddObj.Add(new MG337_BurnGyouza_Ingred { s_AfterObj = in_AfterObj, s_FallSetSmokeParticle = in_FallSetSmokeParticle });

    public void SetBoxCollider() => func_HeslipLocal.SetObj_MeshBoxCollider(Object);

    public bool CheckTouchJust(Camera? in_Camera) => IsOnTray && qzCommon.chkTPcellJust_Camera(Object, in_Camera);

    public void SetJunpStart(int in_PosNo)
    {
        s_Cnt = 0;
        Object.SetParent(s_AfterObj, keepWorldPose: true);
        (s_StartPos, s_StartRot) = (Object.LocalPosition, Object.LocalAngles);
        _place = s_AfterObj.Descendant($"pos_food_{in_PosNo + 1:00}")!;
        s_MoveFlag = MOVE_BURN_GYOUZA_INGRED.MOVE_PAN;
    }

    public bool CheckMove() => s_MoveFlag == MOVE_BURN_GYOUZA_INGRED.MOVE_PAN;

    public bool CheckMoveEnd() => s_MoveFlag == MOVE_BURN_GYOUZA_INGRED.WAIT;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (!CheckMove()) return;
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), BURN_GYOUZA_INGRED_MOVE_CNT);
        float share = s_Cnt / BURN_GYOUZA_INGRED_MOVE_CNT;
        var end = _place.LocalPosition;
        float ground = share <= 0.5f ? s_StartPos.Y : end.Y;
        Object.LocalPosition = Vector3.Lerp(s_StartPos, end, share)
            .WithY(ground + (P_Y_BURN_GYOUZA_INGRED_TOP - ground) * Maths.Sin(180 * share));
        Object.LocalAngles = s_StartRot with { Y = float.Lerp(s_StartRot.Y, _place.LocalAngles.Y + 360, share) };
        if (share == 1) Land();
    }

    void Land()
    {
        s_FallSetSmokeParticle.Copy().At(Object.Position);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        SoundManager.playSEone(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        task_Bofun.Entry_Relative(Object, Object, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, BOFUN_CNT, SE.SE_MAX, cnt: 1, bKill: true);
        s_MoveFlag = MOVE_BURN_GYOUZA_INGRED.WAIT;
    }
}
