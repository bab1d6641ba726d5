using static Kelu.MiniGames.MG018.MG018_MOVE;

namespace Kelu.MiniGames.MG018;

// The butter drops in, and is dragged around.
sealed partial class MG018_Butter
{
    /// <summary>The square of the distance at which a mark is greased.</summary>
    const float MARK_CHECK_DIV = 3.5f;

    /// <summary>How far above the pointer the butter is held, in design units.</summary>
    public const float DIV_Y_2D_TOUCH_INGRED = 40;
    const int SOUND_CNT_MAX = 5;

    /// <summary>The last of the butter can still be seen and held, until it melts away at once.</summary>
    const float SmallestLump = 0.25f, LastOfAll = 0.04f;

    /// <summary>The usual brown of frying bubbles would look dirty on butter.</summary>
    static readonly Color32 BubbleColor = Palette.Butter.Lighter(0.5f);

    bool s_TouchFlag;
    int s_GreasedNum, s_SoundCnt;
    float s_MoveDivCnt, s_PreIngredSize = 1;
    Vector3 s_PreIngredPos;
    SceneObject? s_BubbbleTask;

    float SeenSize => Maths.Lerp(SmallestLump, 1, s_PreIngredSize) * Math.Min(s_PreIngredSize / LastOfAll, 1);

    void Fall()
    {
        s_IngredObj.LocalPosition -= new Vector3(0, FALL_SPD * qzSysDef.qzCOUNT_UP(), 0);
        if (s_IngredObj.LocalPosition.Y > p_Flypan.LocalPosition.Y) return;

        s_IngredObj.SetParent(p_Flypan);
        s_IngredObj.LocalPosition = s_PreIngredPos = Vector3.Zero;
        SoundManager.playSEone(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        SoundManager.playSEone(SE.SE_KYOTSU_YAKU_LOOP_CHU, loop: true);
        s_YajiData.Line3D(p_Flypan.Position + GuideOffset);
        s_BubbbleTask = eff_PT_bubble.Entry(p_BubbleParticle, ePPT_BUBBLE_TYPE_DEF._BUTTER, Vector3.Zero, in_bKillFlag: false)!;
        s_BubbbleTask.SetParent(s_IngredObj.GetInTree<Sizzle>()!.Object, keepWorldPose: false);
        s_BubbbleTask.LocalPosition = Vector3.UnitY;
        qzParticle.ChangeColor(s_BubbbleTask, BubbleColor);
        s_MoveFlag = COMMAND;
    }

    void Melt()
    {
        HoldOrLetGo();
        if (s_TouchFlag) IngredMoveFunc_Touch();
        SetIngredPoint_AreaIn();

        var place = s_IngredObj.LocalPosition;
        var way = place - s_PreIngredPos;
        if (MathF.Abs(way.X) > 0.01f || MathF.Abs(way.Z) > 0.1f) Film.Smear(place);

        s_MoveDivCnt += way.WithY(0).Length();
        s_PreIngredSize = Math.Max(1 - s_MoveDivCnt / DIV_INGRED_MOVE_MAX, 0);
        s_IngredModelObj.LocalScale = new(SeenSize);
        GreaseMarks(s_PreIngredPos, place);
        s_PreIngredPos = place;
        if (s_GreasedNum == s_MarkTbl.Count)
        {
            s_Cnt = 0;
            qzMoveCamera.Entry(p_Camera, END_CAMERA_DATA, END_CAMERA_CNT);
            s_MoveFlag = END_CAMERA;
            return;
        }

        Hiss();
        if (s_PreIngredSize > 0) return;

        StopBubbles();
        s_MoveFlag = END;
    }

    void HoldOrLetGo()
    {
        if (s_TouchFlag && !qzInput.IsTpDat())
        {
            s_TouchFlag = false;
            PointAtDrySpots();
            SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_OKU);
        }
        else if (!s_TouchFlag && qzCommon.chkTPcell_Camera(s_IngredObj, p_Camera))
        {
            s_TouchFlag = true;
            SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_MOTU);
        }
    }

    /// <summary>
    /// Along the straight way that greases the most. The arrow lies between the way of the pointer and that of the butter, so that
    /// its head is seen at the dry spots and yet brings the butter there.
    /// </summary>
    void PointAtDrySpots()
    {
        var from = s_IngredObj.LocalPosition;
        var dry = s_MarkTbl.FindAll(static mark => !mark.GetHitFlag()).ConvertAll(static mark => mark.GetPos());
        var to = dry.MaxBy(goal => dry.Count(place => IsOnWay(place, from, goal)));
        var pan = p_Flypan.Position + GuideOffset / 2;
        _wayToDrySpots.PointAcross(pan + from, pan + to, waits: true);
    }

    /// <summary>Seen from above, for the marks lie a little higher than the butter moves.</summary>
    static bool IsOnWay(Vector3 place, Vector3 from, Vector3 to)
    {
        float distance = Flat(place).DistanceToWay(Flat(from), Flat(to));
        return distance * distance <= MARK_CHECK_DIV;

        static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
    }

    void IngredMoveFunc_Touch()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        float y = touch.Y + DIV_Y_2D_TOUCH_INGRED;
        var hit = qzScreenUtil.qzGetPointOnSquare(p_Camera, touch.X, y, p_TouchCollis);
        if (hit.m_bResult) s_IngredObj.Position = hit.m_vec3HitPosition;
    }

    void SetIngredPoint_AreaIn()
    {
        var place = s_IngredObj.LocalPosition.WithY(0);
        float distance = place.Length();
        s_IngredObj.LocalPosition = distance < FLYPAN_DIV ? place : place * (FLYPAN_DIV / distance);
    }

    /// <summary>All that it passes on its way, however fast it is.</summary>
    void GreaseMarks(Vector3 from, Vector3 to)
    {
        foreach (var mark in s_MarkTbl)
        {
            if (mark.GetHitFlag() || !IsOnWay(mark.GetPos(), from, to)) continue;

            mark.SetModel();
            s_GreasedNum++;
        }
    }

    /// <summary>At each sixth of its size that it loses.</summary>
    void Hiss()
    {
        if (s_PreIngredSize > 1 - s_SoundCnt / (SOUND_CNT_MAX + 1f)) return;

        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        s_SoundCnt++;
    }

    void StopBubbles()
    {
        qzParticle.Stop(s_BubbbleTask);
        s_BubbbleTask = null;
    }
}
