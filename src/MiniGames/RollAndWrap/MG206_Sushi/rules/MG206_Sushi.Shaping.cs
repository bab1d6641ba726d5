/*
 * Holds the routines that Steps runs for each piece, and PutAway, which ends it. Each routine
 * waits for what was set moving before, takes the player's taps or strokes through Command, and
 * sends off what is no longer needed. s_IngredObj tells how far the piece is: it is null while the
 * rice is shaped, set by TakeTopping, and cleared together with s_RiceObj by PutAway.
 */
namespace Kelu.MiniGames.MG206;

// Rice jumps into the left hand and then a topping onto the rice, and each is squeezed three times.
sealed partial class MG206_Sushi
{
    const int NIGIRI_MAX = 3, HAND_COMMAND_ANGLE = 270;
    const float DIV_Y_HAND_MOVE = 10, HAND_IN_ANIM_CNT = 15, NIGIRI_ANIM_CNT = 24, CAMERA_NEAR_RATIO = 0.95f;

    /// <summary>The palm of the left hand.</summary>
    const string LOCATER_NAME = "Model/Palm";

    static readonly Vector3 POS_HAND_START_R = new(-5, 10, 50), POS_HAND_END_R = new(0, 11.26f, 0);
    static readonly Vector3 DIV_HAND_COMMAND = new(0, 4, 2), SCALE_HAND_COMMAND = new(10, 10, 10);

    SceneObject s_HandL = null!, s_HandR = null!, s_HandCommandPos = null!, s_RiceOyaObj = null!;
    MG206_Sushui_Ingred? s_RiceObj, s_IngredObj;
    MG_IngredMove? _handMove;
    [NullIfNeverSet] task_ModelCircleJump? _tubJump, _trayJump;

    IEnumerator<Wait> TakeRice()
    {
        // PreMainFunc has already brought the tub for the first piece; for later ones the field is
        // null, and the tub is called here.
        yield return Until(_tubJump ?? Bring(s_Tub));
        _tubJump = null;
        // The hand's return, begun at the end of the piece before; there is none for the first.
        if (_handMove is { } move) yield return Until(move);
        _handMove = null;
        s_YajiData.Line_MdlFollow(s_RiceBase, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        yield return Command(Tip.Rice, () => qzCommon.chkTPcellJust_Camera(s_RiceBase, p_Camera));

        s_RiceObj = p_RiceData.Copy(s_RiceBase.Parent).At(0, 0, 0).Get<MG206_Sushui_Ingred>()!;
        // Taken out of the tub, which leaves while the rice stays in the hand.
        s_RiceObj.Object.SetParent(Object);
        // The same offset that the rice keeps when it follows the palm, so it does not jerk when
        // that begins.
        var palm = Object.PointFromWorld(s_RiceOyaObj.Position) + MG206_Sushui_Ingred.DIV_COPY_PLUS_POS;
        yield return FlyTo(s_RiceObj, palm);

        // Set only after landing: following overwrites the position in each late update, and would
        // fight the jump.
        s_RiceObj.s_PosCopyObj = s_RiceOyaObj;
        Leave(s_Tub);
    }

    /// <summary>Any of those that are left will do.</summary>
    IEnumerator<Wait> TakeTopping()
    {
        // Squeeze has started this jump after shaping the rice, so it must have run before.
        yield return Until(_trayJump!);
        // The hint points at the middle one of those left: index 3 of six, index 0 of the last
        // one.
        var topping = s_SetIngredList[s_SetIngredList.Count / 2].GetInTree<Renderer>()!;
        var middle = s_IngredPad.AddChild("Middle", s_IngredPad.PointFromWorld(topping.Bounds.Center));
        s_YajiData.Line_MdlFollow(middle, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SceneObject? chosen = null;
        yield return Command(Tip.Topping, () =>
        {
            // Kept in chosen, which is therefore not null once the command is through.
            chosen = s_SetIngredList.Find(food => qzCommon.chkTPcellJust_Camera(food, p_Camera));
            return chosen is not null;
        });

        s_SetIngredList.Remove(chosen!);
        s_IngredObj = chosen!.Get<MG206_Sushui_Ingred>()!;
        // As a child of the rice it follows the palm too, and its place is simply the rice's
        // origin.
        chosen.SetParent(s_RiceObj!.Object);
        yield return FlyTo(s_IngredObj, Vector3.Zero);

        Leave(s_IngredPad);
    }

    Wait FlyTo(MG206_Sushui_Ingred food, Vector3 place)
    {
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        MoveCamera(NIGIRI_CAMERA_DATA);
        var jump = Jump(food.Object, place);
        // Food comes from a tub or tray scaled by 0.86, and grows to full size on the way.
        jump.SetScale(Vector3.One);
        return Wait.Until(() =>
        {
            // What follows happens once, when the jump is over.
            if (!jump.Finish()) return false;
            SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
            food.Land();
            return true;
        });
    }

    /// <summary>Presses the topping, or the rice while there is none.</summary>
    IEnumerator<Wait> Squeeze()
    {
        s_HandR.Active = true;
        yield return Until(Jump(s_HandR, POS_HAND_END_R, DIV_Y_HAND_MOVE, HAND_IN_ANIM_CNT));

        s_HandCommandPos.Active = true;
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            s_HandCommandPos, s_HandCommandPos, HAND_COMMAND_ANGLE, StartJustTouchFlag: false);
        swipe.s_pCamera = p_Camera;
        swipe.qzSetLineCommandYaji(s_LineYajiData);
        var tip = s_IngredObj == null ? Tip.Squeeze : Tip.Press;
        for (int number = 1; number <= NIGIRI_MAX; number++)
        {
            yield return Command(tip, () => swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
            // One swipe check serves all three strokes, so it must be made to listen again after
            // the first and second; after the third it is released.
            if (number < NIGIRI_MAX) swipe.ListenOn();
            foreach (var hand in (ReadOnlySpan<SceneObject>)[s_HandL, s_HandR])
                hand.Get<Animator>()!.Play(NigiriHands.Squeeze, start: 0);
            SoundManager.playSEone(SE.SE_ONIGIRI_NIGIRU);
            qzMoveCamera.Entry_DivRatioF(p_Camera, CAMERA_NEAR_RATIO, NIGIRI_ANIM_CNT / 2);
            // Half of the 24 frames pass before the food changes, so that happens when the camera
            // is nearest.
            yield return FrameCounter.Frames(NIGIRI_ANIM_CNT / 2);

            (s_IngredObj != null ? s_IngredObj : s_RiceObj!).Press(number, isLast: number == NIGIRI_MAX);
            qzMoveCamera.Entry_Kill(p_Camera, NIGIRI_CAMERA_DATA, NIGIRI_ANIM_CNT / 2);
            yield return FrameCounter.Frames(NIGIRI_ANIM_CNT / 2);
        }

        swipe.qzReleaseLineCommandTask();
        s_HandCommandPos.Active = false;
        // Only after the rice: the tray comes while the right hand goes aside, and TakeTopping
        // waits for it.
        if (s_IngredObj == null) _trayJump = Bring(s_IngredPad);
        yield return Until(Jump(s_HandR, POS_HAND_START_R, DIV_Y_HAND_MOVE));
        s_HandR.Active = false;
    }

    void PutAway(MG206_Sushui_Ingred sushi)
    {
        // Let go of the palm first, or the next late update would pull the piece back from the
        // board.
        sushi.s_PosCopyObj = null;
        Finished.Take(sushi.Object).SetAutoKill();
        // With no topping set, the next Squeeze presses rice again.
        s_RiceObj = s_IngredObj = null;
    }
}
