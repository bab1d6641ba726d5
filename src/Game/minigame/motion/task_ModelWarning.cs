using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Idle, one fading shake, frozen, or shaking without end.</summary>
public enum eMODELWARNING_MODE { NONE, START, STOP_ABSOLUTE, LOOP, MAX }

/// <summary>
/// Jiggles a model along a vector to warn the player, with a sound and, if asked, shake lines. A model has one at most.
/// </summary>
public sealed class task_ModelWarning : Component
{
    public const float WARNING_MOVE_FRAME = 30;
    public const float EF_BURUBURU_WIDTH = 200;
    public const SE s_eSENo_Def = SE.SE_WD1_MG536_BURUBURU;

    public static readonly Vector3 WARNING_MOVE_LEN = Vector3.UnitX;

    const float WARNING_MOVE_ONE = 10;
    const int Pending = 0, Running = 10;

    public eMODELWARNING_MODE m_eMode;

    Camera? MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera();
    int m_iProc;
    float m_fCount;
    float m_fCountSpeed = 1;
    bool m_bAutoRelease;
    Vector3 m_vec3Pos;
    float m_fMoveFrame;
    Vector3 m_vec3MoveLen;
    float m_fMoveMax;
    SceneObject? m_resEffect;
    SceneObject? m_resEffParent;
    float m_fWidth = EF_BURUBURU_WIDTH;
    Vector3 m_vec3EffOfs;
    float m_fEffRot;
    Vector3 m_vec3EffScale = Vector3.One;
    SE m_eSENo = s_eSENo_Def;
    bool m_bLoop;
    float m_fVol = 1;
    float m_fPitch = 1;

    public static void LoadSEDef() => LoadSE(s_eSENo_Def);

    public static void LoadSE(SE eSe) => SoundManager.loadSE(eSe);

    /// <summary>
    /// Prepares a shake that waits for <see cref="Set_Mode"/>. Whatever the flag says, it stays until released.
    /// </summary>
    [return: NotNullIfNotNull(nameof(in_objModel))]
    public static task_ModelWarning? Entry(SceneObject? in_objModel, bool in_bAutoRelease = false)
    {
        if (!Given.Model(in_objModel)) return null;
        var shake = in_objModel.Get<task_ModelWarning>()
            ?? in_objModel.Add(new task_ModelWarning { m_vec3Pos = in_objModel.LocalPosition });
        (shake.m_fCount, shake.m_vec3MoveLen, shake.m_eMode) = (0, WARNING_MOVE_LEN, eMODELWARNING_MODE.NONE);
        shake.Set_Frame(WARNING_MOVE_FRAME);
        return shake;
    }

    /// <summary>Shakes at once; a single shake removes itself.</summary>
    [return: NotNullIfNotNull(nameof(in_objModel))]
    public static task_ModelWarning? EntryPlay(
        SceneObject? in_objModel, Vector3? in_vec3MoveLen = null, float in_fFrame = WARNING_MOVE_FRAME,
        eMODELWARNING_MODE in_eMode = eMODELWARNING_MODE.START)
    {
        if (Entry(in_objModel) is not { } shake) return null!;
        (shake.m_vec3MoveLen, shake.m_bAutoRelease, shake.m_resEffParent) =
            (in_vec3MoveLen ?? WARNING_MOVE_LEN, true, in_objModel);
        shake.Set_Frame(in_fFrame);
        shake.Set_Mode(in_eMode);
        return shake;
    }

    /// <summary>A frozen or looping shake goes on from where it is; any other starts afresh.</summary>
    public void Set_Mode(eMODELWARNING_MODE in_eMode)
    {
        if (m_eMode is eMODELWARNING_MODE.NONE or eMODELWARNING_MODE.START) (m_iProc, m_fCount) = (Pending, 0);
        m_eMode = in_eMode;
    }

    public void Set_MoveLen(float x, float y, float z) => m_vec3MoveLen = new(x, y, z);

    public void Set_MoveLen(Vector3 vector) => m_vec3MoveLen = vector;

    public void Set_Frame(float in_fFrame) => Set_Frame(in_fFrame, in_fFrame / WARNING_MOVE_ONE);

    /// <param name="in_fMoveMax">How often it swings to and fro in that time.</param>
    public void Set_Frame(float in_fFrame, float in_fMoveMax) => (m_fMoveFrame, m_fMoveMax) = (in_fFrame, in_fMoveMax);

    public void Set_CountSpeed(float in_fSpeed) => m_fCountSpeed = in_fSpeed;

    public void Set_BasePos(Vector3 vector) => m_vec3Pos = vector;

    public void Set_EffDisp(SceneObject? in_resEffect) => m_resEffect = in_resEffect;

    public void Set_EffOfs(Vector3 in_vec3EffOfs) => m_vec3EffOfs = in_vec3EffOfs;

    public void Set_EffWhidth(float in_fWidth) => m_fWidth = in_fWidth;

    public void Set_EffRot(float in_fRot) => m_fEffRot = in_fRot;

    public void Set_EffParent(SceneObject? in_resEffParent) => m_resEffParent = in_resEffParent;

    public void Set_EffScale(float x, float y) => m_vec3EffScale = new(x, y, 0);

    public void Set_EffScale(Vector3 vector) => m_vec3EffScale = vector;

    public void Set_Camera(Camera? camera) => MAIN_CAMERA = camera;

    public void Set_SE(SE se, bool loop = false, float volume = 1, float pitch = 1) =>
        (m_eSENo, m_bLoop, m_fVol, m_fPitch) = (se, loop, volume, pitch);

    public bool IsEnd() => m_eMode == eMODELWARNING_MODE.NONE;

    /// <param name="in_bKill">True ends it at once; false lets it die down first.</param>
    public void Release(bool in_bKill)
    {
        (m_eMode, m_bAutoRelease) = (in_bKill ? eMODELWARNING_MODE.NONE : eMODELWARNING_MODE.START, true);
        if (!in_bKill) return;
        Object.LocalPosition = m_vec3Pos;

        // At once, so that a shake entered in the same frame does not reuse this one.
        RemoveAtOnce();
    }

    protected override void OnUpdate()
    {
        if (m_eMode is not (eMODELWARNING_MODE.START or eMODELWARNING_MODE.LOOP)) return;
        bool loops = m_eMode == eMODELWARNING_MODE.LOOP;
        m_fCount += qzSysDef.qzCOUNT_UP() * (loops ? m_fCountSpeed : 1);
        if (m_iProc == Pending) Announce(withLines: !loops);
        if (m_fCount >= m_fMoveFrame && !loops)
        {
            End();
            return;
        }
        if (m_fCount >= m_fMoveFrame) m_fCount -= m_fMoveFrame;
        float share = m_fCount / m_fMoveFrame;
        Object.LocalPosition =
            m_vec3Pos + m_vec3MoveLen * Maths.Sin(share * qzSysDef.QZ_ROT_ONE * m_fMoveMax) * (loops ? 1 : 1 - share);
    }

    void Announce(bool withLines)
    {
        m_iProc = Running;
        SoundManager.playSEone(m_eSENo, m_bLoop, m_fVol, m_fPitch);
        if (!withLines || m_resEffect == null) return;
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        var seen = qzModel_Matrix.Get_ScreenTranse(MAIN_CAMERA, flatCamera, Object.LocalPosition + m_vec3EffOfs);
        eff_EF_BuruBuru.SetTask(m_resEffParent, m_resEffect, seen, m_fWidth, m_fEffRot).SetScale(m_vec3EffScale);
    }

    void End()
    {
        Object.LocalPosition = m_vec3Pos;
        m_eMode = eMODELWARNING_MODE.NONE;
        if (m_bAutoRelease) Release(true);
    }
}
