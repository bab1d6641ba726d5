/*
 * Runs a spill from the first blob to the optional crush mark. SetTask creates the object, and the
 * caller then sets the start place, food colour and mark data before OnStarted reads the first two
 * to build the blobs. Each update advances at most one step: Blobs until all have ended,
 * MarkPending while the mark is held back, Mark until it has shrunk, then Ended. Callers poll
 * CheckEnd and call Release themselves, as nothing here destroys the object on its own.
 */
namespace Kelu.Game;

/// <summary>The splats, one for each kind of food.</summary>
public enum BICHA_TYPE_
{
    B00, B01, B02, B03, B04, B05, B06, B07, B08, B09, B10, B11, B12, B13, B14, B15, B16, B17, B18, B19, B20, B21, B22, B23, B24,
    B25, B26, B27, B28, B29, B30, B31, B32, MAX,
}

/// <summary>A bad spill: blobs fly at the screen, hit it and slide off. A crush mark may follow.</summary>
public sealed class MG_RecoveryWipe : Component
{
    public const int ONE_WAVE_NUM = 3;
    public const float ONE_WAVE_CNT = 20;
    public const float BICHA_FALL_CNT = 72;

    const float p_MoveRMin_X = 10, p_MoveRMax_X = 500, p_MoveRMin_Y = 10, p_MoveRMax_Y = 350;
    const float p_EndSize = 5, s_RandSize = 0.5f;
    const int p_ModelNum = 3;
    const float ShakeRatio = 0.8f;

    public float p_StartPosX;
    public float p_StartPosY;
    public SceneObject? s_EffGushaData;
    public Vector3 s_GushaPos;
    public bool s_JustGushaStopFlag;

    /// <summary>Of what is spilt, where that changes; else each kind of splat has its own.</summary>
    public Color? FoodColor;

    Camera? s_Camera;
    SceneObject s_WipeModelDataOne = null!;
    /// <summary>
    /// Filled in OnStarted. Array.TrueForAll is true for an empty array, so an update before that
    /// would take the blobs as finished.
    /// </summary>
    MG_RecoveryWipe_BichaModel[] s_WipeModel = [];
    Step s_MoveFlag;
    bool s_HitAnimFlag;
    qzMoveCamera? s_CameraTask;
    eff_Gusha? s_EffGusha;

    enum Step { Blobs, MarkPending, Mark, Ended }

    /// <summary>
    /// The enum's position is the file number, padded to two digits: B07 gives
    /// Heslip/_Bicha/Bicha_07. Reordering the members would load other pictures.
    /// </summary>
    public static string GetFileName(BICHA_TYPE_ TypeNo) => $"Heslip/_Bicha/Bicha_{(int)TypeNo:00}";

    public static SceneObject? Load(BICHA_TYPE_ TypeNo) => EffectSpawn.Load(GetFileName(TypeNo));

    public static SceneObject?[] Load(BICHA_TYPE_[] TypeNoTlb) => Array.ConvertAll(TypeNoTlb, Load);

    /// <param name="in_Camera">The camera to shake, if any.</param>
    public static MG_RecoveryWipe SetTask(Camera? in_Camera, SceneObject? in_AddCompObj, SceneObject in_WipeKindModel) =>
        new SceneObject("RecoveryWipe", in_AddCompObj) { Position = Vector3.Zero }
            .Add(new MG_RecoveryWipe { s_Camera = in_Camera, s_WipeModelDataOne = in_WipeKindModel });

    public void SetStartPos(float x, float y) => (p_StartPosX, p_StartPosY) = (x, y);

    public void SetGushaEffectData(SceneObject? EffGushaData) => s_EffGushaData = EffGushaData;

    public void SetGushaEffectPos(Vector3 GushaPos) => s_GushaPos = GushaPos;

    /// <summary>Holds the crush mark back until it is given its place.</summary>
    public void SetGushaJustStart_Stop() => s_JustGushaStopFlag = true;

    public void SetGushaJustStart_Restart() => s_JustGushaStopFlag = false;

    /// <summary>
    /// Lasts at least until the next update, which gives the caller a chance to set the place even
    /// when the mark is not held back.
    /// </summary>
    public bool CheckGushaJustStart() => s_MoveFlag == Step.MarkPending;

    public void SetGushaPos_AutoFunc(Camera? CameraData, SceneObject Obj3D, Vector3 Offset2D)
    {
        // Outside the pending step this does nothing, so it can be called every frame.
        if (!CheckGushaJustStart()) return;
        var seen =
            qzModel_Matrix.Get_ScreenTranse(CameraData, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST), Obj3D.Position);
        // X is mirrored before the offset is added, so Offset2D itself keeps its sign.
        s_GushaPos = seen.WithX(-seen.X) + Offset2D;
        SetGushaJustStart_Restart();
    }

    public bool CheckEnd() => s_MoveFlag == Step.Ended;

    public void Release()
    {
        StopShake();
        s_EffGusha?.Release();
        Object.Destroy();
    }

    protected override void OnStarted()
    {
        s_WipeModel = new MG_RecoveryWipe_BichaModel[p_ModelNum];
        for (int i = 0; i < p_ModelNum; i++)
        {
            // Spreads the blobs evenly, at 0, 120 and 240 degrees.
            float angle = 360f * i / p_ModelNum;
            s_WipeModel[i] =
                MG_RecoveryWipe_BichaModel.SetInit(Object, s_WipeModelDataOne, p_StartPosX, p_StartPosY, defineApl.Z_MG_BICHA);
            if (FoodColor is { } color) s_WipeModel[i].Paint(color);
            // The end place is measured from the origin, not from the start place. At 120 degrees
            // the cosine is -0.5, so X falls between -5 and -250; the end size falls between 4.5
            // and 5.5.
            s_WipeModel[i].SetPosData(p_StartPosX, p_StartPosY, Chance.Range(p_MoveRMin_X, p_MoveRMax_X) * Maths.Cos(angle),
                Chance.Range(p_MoveRMin_Y, p_MoveRMax_Y) * Maths.Sin(angle), p_EndSize + Chance.Range(-s_RandSize, s_RandSize));
        }
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag == Step.Blobs) WatchBlobs();
        else if (s_MoveFlag == Step.MarkPending && !s_JustGushaStopFlag) ShowMark();
        else if (s_MoveFlag == Step.Mark && s_EffGusha!.IsEnd()) s_MoveFlag = Step.Ended;
    }

    void WatchBlobs()
    {
        // The flag lets only the first impact play the sounds and start the shake, although
        // CheckHit stays true afterwards.
        if (!s_HitAnimFlag && Array.Exists(s_WipeModel, static blob => blob.CheckHit())) Hit();
        if (!Array.TrueForAll(s_WipeModel, static blob => blob.CheckEnd())) return;
        StopShake();
        // Without mark data the spill is over here. MarkPending is entered only with data present,
        // which ShowMark and the later IsEnd check rely on.
        s_MoveFlag = s_EffGushaData != null ? Step.MarkPending : Step.Ended;
    }

    void Hit()
    {
        s_HitAnimFlag = true;
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA);
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        if (s_Camera != null) s_CameraTask = qzMoveCamera.Entry_Shake_DivRatio(s_Camera, ShakeRatio, ONE_WAVE_CNT, ONE_WAVE_NUM);
    }

    void StopShake()
    {
        if (s_CameraTask != null) s_CameraTask.Release();
        // Cleared so that Release, coming after the blobs have ended, does not release the same
        // shake twice.
        s_CameraTask = null;
    }

    void ShowMark() => (s_EffGusha, s_MoveFlag) = (eff_Gusha.Entry(s_EffGushaData, s_GushaPos), Step.Mark);
}
