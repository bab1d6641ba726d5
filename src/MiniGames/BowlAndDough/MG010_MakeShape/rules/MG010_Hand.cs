using static Kelu.Game.qzModelAnim_Mecanim;
using static Kelu.MiniGames.MG010.MG010_HAND_ANIM_NO;

namespace Kelu.MiniGames.MG010;

/// <summary>
/// One of the two hands. At rest it is open and catches; early in a throw it hits an arriving lump straight back; in the
/// rest of a throw the lump bounces off.
/// </summary>
sealed class MG010_Hand : Component, IContactListener
{
    public const string ColliderName = "HandCollider_00";

    const float WAVE_DIV = 1, ONE_WAVE_CNT = 30, HAND_THROW_MOVE_DIV = 2;

    /// <summary>The share at each end of a throw in which the hand is of use.</summary>
    const float CHACH_OK_ANIM_RATIO = 0.3f;

    /// <summary>By hand, the states in the order of <see cref="MG010_HAND_ANIM_NO"/>.</summary>
    public static readonly string[][] States =
    [
        ["hand_02_000_01", "hand_02_000_02", "hand_02_000_00", "hand_02_000_03"],
        ["hand_01_000_03", "hand_01_000_04", "hand_01_000_02", "hand_01_000_05"],
    ];

    /// <summary>The animated model, and the point on it where the lump sits.</summary>
    public SceneObject p_HandData = null!, p_HandPosData = null!;
    public MG010_HAND_KIND p_HandKind;

    /// <summary>A throw turns back half-way, instead of playing its two states in turn.</summary>
    public bool p_HalfAnimFlag;

    Animator s_AnimData = null!;
    Collider s_comColl = null!;
    int[] s_AnimNo = [];
    MG010_HAND_ANIM_NO s_NowPlayAnimNo;
    bool s_HandOpenFlag, s_ReThrowOKFlag, s_HitFlag;
    bool s_SetAnimFlag, s_ThrowAnimFlag, s_FirstThrowAnimFlag, s_ReturnFlag, s_HandMoveFlag;
    Vector3 s_HitNormalVec;
    float s_StartY, s_EndY;
    float? s_BaseX;

    bool IsRight => p_HandKind == MG010_HAND_KIND.R;

    /// <summary>The x direction towards the other hand.</summary>
    float Inwards => IsRight ? 1 : -1;

    bool IsInThrowState => s_NowPlayAnimNo is THROW or THROW_RETURN;

    float Played => GetNowNormalizeTime(s_AnimData, 0);

    public Vector3 GetHandPos() => p_HandPosData.Position;

    public Vector3 GetHandPosRot() => p_HandPosData.Angles;

    public SceneObject GetHandPosObj() => p_HandPosData;

    public float GetHandAnimFrameMax() => MaxFrame_Direct(s_AnimData, (int)IN) * qzSysDef._FPS_UPDATE;

    public bool Get_HandOpenFlag() => s_HandOpenFlag;

    public bool Get_SetAnimFlag() => s_SetAnimFlag;

    public bool Get_HitFlag() => s_HitFlag;

    public bool Get_ReThrowOKFlag() => s_ReThrowOKFlag;

    public Vector3 Get_HitNormalVec() => s_HitNormalVec;

    public void SetHitFlagOFF() => s_HitFlag = false;

    public void SetHitCheckFlag(bool solid) => s_comColl.IsTrigger = !solid;

    public void SetBaseX() => s_BaseX = Object.Position.X;

    public void SetAnimStop() => SetStop(s_AnimData);

    public bool CheckTouch() => qzCommon.chkTPcellJust(p_HandData);

    public void SetWave() =>
        task_ModelWarning.EntryPlay(p_HandData, new(Inwards * WAVE_DIV, 0, 0), ONE_WAVE_CNT)!.Set_SE(SE.SE_MAX);

    /// <summary>Shows that something has landed in the hand.</summary>
    public void Give() => SetTime_String(s_AnimData, HandClips.CatchState, HandClips.CatchLayer, 0, 0);

    public void SetAnim(MG010_HAND_ANIM_NO state, float? endY = null)
    {
        Play(state, start: 0, speed: 1);
        (s_ReturnFlag, s_ThrowAnimFlag) = (false, false);
        MoveToHeight(endY);
    }

    public void SetThrowAnim(float speed)
    {
        if (p_HalfAnimFlag)
        {
            // A tap during a throw goes on from the same pose, so that quick taps don't make the hand jump.
            var outwards = IsRight ? THROW : THROW_RETURN;
            Play(outwards, !IsInThrowState ? 0 : s_NowPlayAnimNo == outwards ? Played : 1 - Played, speed);
        }
        else
        {
            Play(s_FirstThrowAnimFlag ? THROW_RETURN : THROW, start: 0, speed);
            s_FirstThrowAnimFlag = !s_FirstThrowAnimFlag;
        }

        (s_HandOpenFlag, s_HitFlag, s_ReturnFlag) = (false, false, false);
        (s_ReThrowOKFlag, s_ThrowAnimFlag) = (true, true);
    }

    public void SetThrowReturn(float speed) =>
        Play(s_NowPlayAnimNo == THROW ? THROW_RETURN : THROW, IsInThrowState ? 1 - Played : 0, speed);

    /// <summary>Comes back from bowl or plate into the holding pose.</summary>
    public void SetThrowRestart(float? endY = null)
    {
        if (IsRight) Play(IN, start: 0, speed: 1);
        else Play(THROW, start: 1, speed: 1, fade: 1);

        s_FirstThrowAnimFlag = s_ReturnFlag = !IsRight;
        (s_HandOpenFlag, s_HitFlag, s_ThrowAnimFlag) = (false, false, false);
        MoveToHeight(endY);
    }

    public void OnContactEnter(in Contact contact) => (s_HitFlag, s_HitNormalVec) = (true, -contact.Normal);

    protected override void OnStarted()
    {
        s_AnimData = p_HandData.Get<Animator>()!;
        s_AnimNo = [.. States[(int)p_HandKind].Select(state => GetStateHashID(s_AnimData, 0, state))];
        s_comColl = p_HandPosData.Child(ColliderName)!.Get<Collider>()!;
        Play(IsRight ? THROW : OUT, start: IsRight ? 0 : 1, speed: 0);
        (s_FirstThrowAnimFlag, s_SetAnimFlag, s_HandOpenFlag) = (!IsRight, false, true);
        SetHitCheckFlag(true);
    }

    protected override void OnUpdate()
    {
        if (!s_SetAnimFlag) return;

        bool hasEnded = IsEnd(s_AnimData, 0);
        if (s_HandMoveFlag) Object.LocalPosition = Object.LocalPosition.WithY(Maths.Lerp(s_StartY, s_EndY, Played));
        if (p_HalfAnimFlag) Swing(hasEnded);
        if (!hasEnded) return;

        s_HandOpenFlag |= p_HalfAnimFlag || s_FirstThrowAnimFlag != IsRight;
        (s_SetAnimFlag, s_ReturnFlag, s_HandMoveFlag) = (false, false, false);
    }

    void Swing(bool hasEnded)
    {
        if (IsInThrowState && !s_ReturnFlag && !hasEnded)
        {
            s_ReThrowOKFlag &= Played < CHACH_OK_ANIM_RATIO;
            s_ReturnFlag = Played > 0.5f;
            if (s_ReturnFlag) SetThrowReturn(s_AnimData.Speed);
        }

        s_HandOpenFlag |= s_ReturnFlag && Played >= 1 - CHACH_OK_ANIM_RATIO;
        float swing = hasEnded ? 0 : s_ReturnFlag ? 1 - Played : Played;
        if (s_ThrowAnimFlag && s_BaseX is { } x)
        {
            Object.Position = Object.Position.WithX(x + swing * Inwards * HAND_THROW_MOVE_DIV);
        }
    }

    void Play(MG010_HAND_ANIM_NO state, float start, float speed, float fade = 0)
    {
        SetTime(s_AnimData, s_AnimNo[(int)state], 0, fade, start);
        SetSpeed(s_AnimData, speed);
        (s_NowPlayAnimNo, s_SetAnimFlag) = (state, true);
    }

    void MoveToHeight(float? endY)
    {
        s_StartY = Object.LocalPosition.Y;
        s_EndY = endY ?? s_StartY;
        s_HandMoveFlag = s_EndY != s_StartY;
    }
}
