using static Kelu.Game.MOVE_MULTI027_FUTA_ANIM_;

namespace Kelu.Game;

public enum MOVE_MULTI027_FUTA_ANIM_ { STOP, ANIM }

/// <summary>Lets a lid ("futa") rattle on its pot: it hops along a vector, and rolls from side to side if asked.</summary>
public sealed class MG027_Steam_FutaAnim : Component
{
    float s_OneAnimCnt;
    Vector3 s_MoveVec;
    int s_HopAnimMax;
    bool s_bAutoRelease;
    Vector3 s_BasePos;
    Vector3 s_BaseAngle;
    float s_Cnt;
    int s_HopAnimNum;
    float s_RollZMax;
    float s_RollCnt;
    float s_RollCntMax;
    MOVE_MULTI027_FUTA_ANIM_ s_MoveFlag;
    SE s_SE = SE.SE_MAX;

    public static MG027_Steam_FutaAnim AddComp(SceneObject in_AddObj) =>
        in_AddObj.Add(new MG027_Steam_FutaAnim { s_BasePos = in_AddObj.LocalPosition });

    /// <summary>Hops from where the lid rests; called again while it hops, from the same place.</summary>
    /// <param name="in_OneAnimCnt">The frames of a hop.</param>
    /// <param name="in_HopAnimMax">How many hops; without end below 1.</param>
    public void SetHopAnim(float in_OneAnimCnt, Vector3 in_MoveVec, int in_HopAnimMax, bool in_bAutoRelease)
    {
        (s_OneAnimCnt, s_MoveVec, s_HopAnimMax, s_bAutoRelease) = (in_OneAnimCnt, in_MoveVec, in_HopAnimMax, in_bAutoRelease);
        (s_Cnt, s_HopAnimNum, s_RollZMax) = (0, 0, 0);
        if (s_MoveFlag == STOP) (s_BasePos, s_BaseAngle) = (Object.LocalPosition, Object.LocalAngles);
        s_MoveFlag = ANIM;
    }

    public void SetMoveVec(Vector3 in_MoveVec) => s_MoveVec = in_MoveVec;

    public void SetOneAnimCnt(float in_OneAnimCnt)
    {
        s_OneAnimCnt = in_OneAnimCnt;
        if (s_Cnt >= in_OneAnimCnt) s_Cnt = 0;
    }

    /// <summary>Rolls by so many degrees to each side. To be called after <see cref="SetHopAnim"/>, which ends a roll.</summary>
    public void SetRollZMax(float in_RollZMax, float in_RollCntMax) => (s_RollZMax, s_RollCntMax) = (in_RollZMax, in_RollCntMax);

    /// <summary>The sound of each landing.</summary>
    public void SetSE(SE in_SE) => s_SE = in_SE;

    public void SetStop()
    {
        (Object.LocalPosition, Object.LocalAngles) = (s_BasePos, s_BaseAngle);
        s_MoveFlag = STOP;
    }

    public void Release()
    {
        SetStop();
        RemoveAtOnce();
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag == STOP) return;
        float frames = qzSysDef.qzCOUNT_UP();
        s_Cnt = MathF.Min(s_Cnt + frames, s_OneAnimCnt);
        bool lands = s_Cnt >= s_OneAnimCnt;
        Object.LocalPosition = s_BasePos + s_MoveVec * (lands ? 0 : Maths.Sin(180 * s_Cnt / s_OneAnimCnt));
        if (s_RollZMax != 0) Roll(frames);
        if (lands) Land();
    }

    void Roll(float frames)
    {
        s_RollCnt += frames;
        if (s_RollCnt >= s_RollCntMax) s_RollCnt -= s_RollCntMax;
        Object.LocalAngles = Object.LocalAngles with { Z = s_RollZMax * Maths.Sin(360 * s_RollCnt / s_RollCntMax) };
    }

    void Land()
    {
        s_Cnt = 0;
        if (s_SE != SE.SE_MAX) SoundManager.playSEone(s_SE);
        if (s_HopAnimMax < 1 || ++s_HopAnimNum < s_HopAnimMax) return;
        s_MoveFlag = STOP;
        if (s_bAutoRelease) Release();
    }
}
