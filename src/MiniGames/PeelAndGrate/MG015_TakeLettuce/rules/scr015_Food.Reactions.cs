/*
 * Turns a flick into a taken leaf, a sway or a tumble. The Play routine runs AwaitFlick, which
 * leaves the speed in m_eSpeed; then Judge sets the tip and Sway, Take or Tumble answers. Only
 * Take calls Advance, so after the other two the same piece or leaf is still next. The listener
 * and the arrow stay in fields while a flick is awaited, and EndGuide clears both before a
 * reaction moves the head.
 */
using static Kelu.Game.SPD_LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG015;

// Waiting for a flick, and what follows from its speed.
sealed partial class scr015_Food
{
    const SE SE_TAKE = SE.SE_CHIGIRU_CHIGIRERU, SE_FRY = SE.SE_KYOTSU_TOBUOTO_HANYOU, SE_WEAK = SE.SE_MARUKUMAGERU;
    const float LINE_ROT_RIGHT = 0, LINE_ROT_LEFT = 180;
    const float TILT_ROT = 15, FRY_DISTANCE = -28;

    static readonly float TILT_FRAME = qzSysDef.qzCHG_FPS(10), SWAY_FRAME = qzSysDef.qzCHG_FPS(60);
    static readonly float TAKE_FRAME = qzSysDef.qzCHG_FPS(10);
    /// <summary>
    /// For a leaf on the right. The player's right is towards negative X, so Side turns −150 into
    /// 150 for a left leaf.
    /// </summary>
    static readonly Vector3 TAKE_FORCE = new(-150, 40, 0);
    static readonly Vector3 EFF_GUSHA_POS = new(170, 80, 0), EFF_KIRA_OFS = new(0, 150, 0);
    static readonly Vector3 c_vec3Pos_ShibukiRight = new(-10, 7.5f, 0), c_vec3Pos_ShibukiLeft = new(10, 7.5f, 0);

    qzTouchCheck_SpdLine? m_scrTouchLine;
    task_LineMove? m_scrLineMove;
    eTPSPEED_SIMPLE m_eSpeed;
    /// <summary>
    /// Set by Sway after a flick of normal speed; Play then clears it and goes straight to Take
    /// without another AwaitFlick.
    /// </summary>
    bool _hasFlickedAgain;

    /// <summary>A flick counts at present.</summary>
    public bool IsAwaitingFlick => m_scrTouchLine != null;

    /// <summary>1 for a leaf on the right, −1 for one on the left.</summary>
    float Side => IsLeft ? -1 : 1;

    /// <summary>The head leans after the finger that pulls a leaf.</summary>
    protected override void OnUpdate()
    {
        const float Most = 8;
        // Without this, the lean would overwrite the angles that Tilt sets during a reaction.
        if (m_scrTouchLine == null) return;

        OBJ_FOOD.LocalAngles = OBJ_FOOD.LocalAngles.WithZ(Side * Most * m_scrTouchLine.Pull);
        if (m_scrTouchLine.WentAstray) Mistake = null;
    }

    /// <summary>The arrow comes and goes meanwhile.</summary>
    IEnumerator<Wait> AwaitFlick()
    {
        m_objLine.Position = Target.Position;
        m_scrTouchLine = Listen();
        m_scrTouchLine.qzSetLineCommandYaji(m_scrMGLine);
        m_scrLineMove =
            task_LineMove.Entry(m_scrMGLine, IsLeft ? eLINE_MOVE_TYPE.LEFT : eLINE_MOVE_TYPE.RIGHT, eLINE_MOVE_MODE.AUTO);
        m_scrLineMove.Set_LinePlane(m_objLine, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        while (m_scrTouchLine.qzCheckLineCommand() != SPD_LINE_MOVE_FLAG_COMMAND)
        {
            if (m_scrLineMove.IsEnd()) m_scrLineMove.Set_MoveIn();
            yield return Wait.Frame;
        }

        // The speed must be read before EndGuide, which releases the listener and drops it.
        m_eSpeed = m_scrTouchLine.GetCommandSpd_Simple();
        EndGuide();
    }

    qzTouchCheck_SpdLine Listen()
    {
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(
            Target, Target, IsLeft ? LINE_ROT_LEFT : LINE_ROT_RIGHT, false);
        flick.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        flick.SetStartSpdCheck();
        return flick;
    }

    /// <summary>
    /// A normal speed gives null, which clears the tip of the flick before.
    /// </summary>
    void Judge(eTPSPEED_SIMPLE speed) =>
        Mistake = speed switch { eTPSPEED_SIMPLE.AVOID => Tip.Weak, eTPSPEED_SIMPLE.MAX => Tip.Strong, _ => null };

    /// <summary>
    /// Set_End may call this at any moment, also when nothing is being awaited, hence the null
    /// checks.
    /// </summary>
    void EndGuide()
    {
        m_scrTouchLine?.qzReleaseLineCommandTask();
        m_scrLineMove?.Release();
        (m_scrTouchLine, m_scrLineMove) = (null, null);
    }

    /// <summary>Too gentle: the head only sways. Who flicks well meanwhile need not wait for its end.</summary>
    IEnumerator<Wait> Sway()
    {
        // Kept out of m_scrTouchLine, so that IsAwaitingFlick stays false and OnUpdate leaves the
        // head to Tilt.
        var next = Listen();
        var mark = eff_Gusha.Entry(Effects.Crush, EFF_GUSHA_POS);
        mark?.Set_AutoRelease(false);
        SoundManager.playSE(SE_WEAK);
        // Runs until both the sway and the mark have ended; without a mark the sway alone decides.
        for (float count = 0; count < SWAY_FRAME || mark?.IsEnd() == false; count += qzSysDef.qzCOUNT_UP())
        {
            // Held at 1, a full turn of the sine, so the head stays upright while the mark lasts
            // longer.
            Tilt(Math.Min(count / SWAY_FRAME, 1));
            yield return Wait.Frame;
            if (next.qzCheckLineCommand() != SPD_LINE_MOVE_FLAG_COMMAND) continue;

            _hasFlickedAgain = next.GetCommandSpd_Simple() == eTPSPEED_SIMPLE.NORMAL;
            if (_hasFlickedAgain) break;
            // Another bad flick changes only the tip; the sway goes on and the listener starts
            // afresh.
            Judge(next.GetCommandSpd_Simple());
            next.qzCheckLineRestart();
        }

        next.qzReleaseLineCommandTask();
        mark?.Release();
        OBJ_FOOD.LocalRotation = Quaternion.Identity;
    }

    /// <summary>The head leans after the leaf until that gives way, and swings back.</summary>
    IEnumerator<Wait> Take()
    {
        const float GivesWay = 0.25f;
        bool isTorn = false;
        for (float count = 0; count < TILT_FRAME; count += qzSysDef.qzCOUNT_UP())
        {
            float angle = Tilt(count / TILT_FRAME);
            if (!isTorn) OBJ_LEAVES[m_iLeavesNo].LocalAngles = new(0, 0, angle);
            // A quarter of the swing is where Tilt peaks at 15 degrees, so the leaf comes off at
            // the furthest lean.
            if (!isTorn && count >= GivesWay * TILT_FRAME)
            {
                isTorn = true;
                Set_Take();
            }

            yield return Wait.Frame;
        }

        // If one long frame skips the rest of the swing, the leaf still comes off before Advance
        // counts it.
        if (!isTorn) Set_Take();
        OBJ_FOOD.LocalRotation = Quaternion.Identity;
        // Comes last because it can change m_iLeavesNo and with it Side, which would flip the
        // swing midway.
        Advance();
    }

    void Set_Take()
    {
        var piece = E_FOOD_MODE == eMG015_FOOD_MODE.DIVIDE ? m_objPiece[m_iPieceNo] : OBJ_LEAVES[m_iLeavesNo];
        // LeafPile drops a copy when this rises and reads IsLeft for the side, so it must rise
        // before Advance.
        Torn++;
        // Off the head, or the piece would follow its swing instead of flying freely.
        piece.SetParent(null);
        piece.Add<RigidBody>().Velocity = TAKE_FORCE with { X = TAKE_FORCE.X * Side };
        task_Func.Entry_Frame(piece, TAKE_FRAME, _ => piece.Destroy(), null);
        var (splash, type, place) = IsLeft
            ? (Effects.SplashLeft, eEFF_SIBUKI_TYPE._03_01, c_vec3Pos_ShibukiLeft)
            : (Effects.SplashRight, eEFF_SIBUKI_TYPE._03_00, c_vec3Pos_ShibukiRight);
        effPT_Sibuki_EX.Entry(
            splash, Object.Parent, type, eEFF_SIBUKI_COLOR.DEF, eEFF_SIBUKI_MOVE_PAT.DEF, place, in_AutReleaseFlag: true);
        SoundManager.playSE(SE_TAKE);
        SoundManager.playSE(SE_FRY);
    }

    /// <summary>Too hard: the whole head flies aside and hops back.</summary>
    IEnumerator<Wait> Tumble()
    {
        // Each leaf number has a body of its own radius, so the head rolls at its present size.
        var collider = OBJ_COLLIDER[m_iLeavesNo];
        collider.Active = true;
        var bump = keluBumpMoveMdl.Entry(OBJ_FOOD, FRY_DISTANCE * Side)!;
        bump.Set_Resources(Effects.Stars, Effects.Puff);
        yield return Wait.Until(bump.IsEnd);

        bump.Release();
        collider.Active = false;
    }

    /// <param name="share">Of a swing to the leaf's side and back past the middle.</param>
    float Tilt(float share)
    {
        // For a right leaf, shares 0.25, 0.5, 0.75 and 1 give 15, 0, −15 and 0 degrees; for a left
        // one the signs are reversed.
        float angle = Side * TILT_ROT * Maths.Sin(360 * share);
        OBJ_FOOD.LocalAngles = OBJ_FOOD.LocalAngles.WithZ(angle);
        return angle;
    }
}
