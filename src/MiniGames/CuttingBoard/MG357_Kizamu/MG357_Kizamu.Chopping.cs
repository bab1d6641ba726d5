using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG357.MG357_MOVE;

namespace Kelu.MiniGames.MG357;

// The finger rocks the blade, and its strokes are counted.
sealed partial class MG357_Kizamu
{
    const float KIRA_CIRCLE_FRAME = 30, KIRA_CIRCLE_TAIL = 60, KIRA_CIRCLE_SIZE = 250;
    const float ROTATE_ADJUST = 2.7f, MostRoll = 30, MostYaw = 30, LeastYaw = -29;
    const float s_ParticleHeight = 2, ParticleSpread = 7.5f, BOFUN_ANIM_CNT = 0.01f;
    const float Stroke = Range / 2, Range = MG357_Kizamu_Data.Range;
    const int BigChop = 4;

    /// <summary>Where the edge meets the board.</summary>
    const float EdgeHeight = s_StartClothY + 1;

    /// <summary>After rocking for so many frames without a chop the player is told what is wrong.</summary>
    const float StuckFrames = 40;

    /// <summary>And after so many chops without a big one, what would be better.</summary>
    const int SmallChopsToAdvise = 4;

    /// <summary>So that who traces the arrow gets from one end to the other.</summary>
    const float ArrowStretch = 2.6f;

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.05f), BOFUN_MAX_SCALE2 = new(1.01f), BOFUN_MIN_SCALE = Vector3.One;
    static readonly Vector3 ArrowOffset = new(0, 15, 6), ArrowAngles = new(0, 90, 0);

    MG357_MOVE s_MoveFlag;
    SceneObject _rocker = null!;
    task_Bofun? m_scrBofun;

    /// <summary>
    /// Where the finger has the blade level. Few take hold of it in its middle, and at each end it slips along.
    /// </summary>
    float _level;

    /// <summary>How far the blade has been rocked to a side: where the stroke began, and a frame ago.</summary>
    float s_StartVec, s_PrevMousePos;

    /// <summary>The way that the stroke went a frame ago.</summary>
    int s_PrevDirection;

    /// <summary>The last end that was reached has given its chop.</summary>
    bool s_EndLinePointFlag;

    /// <summary>The next end that is reached gives a big chop. The side of the last one can't.</summary>
    bool s_BonusFlag;
    int s_BonusJudge;

    bool s_TouchFlag;
    float s_Increment, _idleFrames;
    int _smallChops, s_MeterCnt;

    /// <summary>The quarter of the meter at which the herbs get finer next.</summary>
    int s_ChangeAnimCnt = 1;

    /// <summary>The chops so far; a big one counts as four.</summary>
    public override int Done => s_MeterCnt;

    protected override int Goal => p_MeterCntMax;

    protected override bool IsBusy => s_MoveFlag is IN_CLEAR or IN_CLEARANIM;

    protected override SceneObject[] Pictured => [s_MoveFlag == END ? Bowl : _plate, s_MainIngred.Object];

    public Tip? Advice => s_MoveFlag != COMMAND ? null
        : _idleFrames > StuckFrames ? Tip.Further
        : _smallChops > SmallChopsToAdvise ? Tip.Swing : Tip.Rock;

    bool IsPopping => m_scrBofun != null && !m_scrBofun.m_bTerminate;

    protected override void JustStart()
    {
        s_YajiData.Line360_MdlPosOfs_3D(s_CutObj, ArrowOffset, MG_LINE_PAT_SLIDE, ArrowAngles);
        s_YajiData.CellLineScale_Per(1, 1, ArrowStretch);
    }

    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case COMMAND: CommandFunc(); break;
            case IN_CLEAR when !IsPopping:
                eff_PT_CircleKira.Entry(s_CircleKira, 0, 0, KIRA_CIRCLE_SIZE, KIRA_CIRCLE_SIZE, KIRA_CIRCLE_FRAME);
                MG_IngredMove.Entry(s_CutObj, eINGRED_MOVE_MODE.OUT)!.SetAutoKill();
                s_MainIngred.JumpInto(Bowl);
                s_MoveFlag = IN_CLEARANIM;
                break;
            case IN_CLEARANIM when FrameCounter.Reaches(ref s_Cnt, KIRA_CIRCLE_FRAME + KIRA_CIRCLE_TAIL):
                s_MoveFlag = END;
                break;
        }
    }

    void CommandFunc()
    {
        var touch = qzInput.GetTpDat();
        if (s_TouchFlag && !touch.m_bTouchOn)
        {
            s_TouchFlag = false;
            return;
        }

        if (s_TouchFlag) Rock(PlaceOf(touch.Point));
        else if (qzCommon.chkTPcell_Camera(s_CutObj, p_Camera)) Grip(PlaceOf(touch.Point));
        if (Done < Goal) return;

        s_GameData.ChangeAnim(s_MainIngred);
        s_MoveFlag = IN_CLEAR;
    }

    float PlaceOf(Vector2 touch) => qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.X, touch.Y, Vector3.Zero).m_vec3HitPosition.X;

    void Grip(float finger)
    {
        (s_TouchFlag, s_PrevDirection, s_StartVec) = (true, 0, s_PrevMousePos);
        _level = finger - s_PrevMousePos;
    }

    void Rock(float finger)
    {
        float x = finger - _level;
        bool isAtEnd = MathF.Abs(x) > Range;
        x = Math.Clamp(x, -Range, Range);
        _level = finger - x;
        int direction = MathF.Sign(x - s_StartVec);
        if (s_PrevDirection != 0 && direction != s_PrevDirection) s_StartVec = s_PrevMousePos;
        bool isStroke = !isAtEnd && MathF.Abs(x - s_StartVec) >= Stroke;
        if (isStroke) s_EndLinePointFlag = false;
        if (x != s_PrevMousePos) _idleFrames += qzSysDef.qzCOUNT_UP();
        if (isStroke || isAtEnd)
        {
            if (!s_EndLinePointFlag) Chop(x, isAtEnd);
            s_EndLinePointFlag = isAtEnd;
            s_BonusFlag |= x == 0 || MathF.Sign(x) != s_BonusJudge;
        }

        (s_PrevDirection, s_PrevMousePos) = (direction, x);
        Pose(x);
    }

    void Chop(float x, bool isAtEnd)
    {
        bool isBig = isAtEnd && s_BonusFlag;
        if (isBig) (s_BonusFlag, s_BonusJudge) = (false, MathF.Sign(x));
        s_MeterCnt += isBig ? BigChop : 1;
        s_MeterTask.Set(s_MeterCnt, 2);
        (s_StartVec, _idleFrames, _smallChops) = (x, 0, isBig ? 0 : _smallChops + 1);
        Turn();

        eff_PT_Common.EntryParticle(s_CutFragments, eRES_EFF_PT.PT_powder_20_08, Object,
            new(Chance.Range(0, ParticleSpread) * (x < 0 ? -1 : 1), s_ParticleHeight, 0));
        Pop(isBig);
        s_MainIngred.Toss(_rocker.Position.X);
        MG357_Kizamu_Data.PlaySound();
        if (p_MeterCntMax * 0.25f * s_ChangeAnimCnt >= s_MeterCnt) return;

        s_GameData.ChangeAnim(s_MainIngred);
        s_ChangeAnimCnt++;
    }

    void Pop(bool isBig)
    {
        if (IsPopping)
        {
            if (!isBig) return;
            m_scrBofun!.Release(true);
        }

        var herbs = s_MainIngred.Object;
        m_scrBofun = task_Bofun.Entry(
            herbs, herbs, isBig ? BOFUN_MAX_SCALE : BOFUN_MAX_SCALE2, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_MAX, 0, true);
    }

    /// <summary>Chop by chop the blade sways to one side and back.</summary>
    void Turn()
    {
        s_Increment += p_RotVector.Y;
        if (s_Increment is > MostYaw or < LeastYaw) p_RotVector.Y = -p_RotVector.Y;
    }

    /// <summary>Tilts the blade towards the finger, with its edge on the board.</summary>
    void Pose(float x)
    {
        float roll = -MostRoll * Math.Clamp(x / Range, -1, 1);
        s_CutObj.LocalAngles = new(0, s_Increment, roll);
        s_CutObj.LocalPosition = s_CutObj.LocalPosition.WithY(MathF.Abs(roll / ROTATE_ADJUST * 0.5f));
        _rocker.LocalPosition = new(0, Mezzaluna.Radius, 0);
        _rocker.Position = _rocker.Position.WithY(Mezzaluna.Radius + EdgeHeight);
    }
}
