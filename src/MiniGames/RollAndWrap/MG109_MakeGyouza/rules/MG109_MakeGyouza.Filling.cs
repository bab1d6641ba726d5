/*
 * Runs the steps from an open wrapper to one that is ready for PressEdge. FillDumpling drops leaf
 * and filling, has the edge wetted and the skin folded by a swipe; FillPie drops filling and lid.
 * Both are routines that wait at a Command until its check comes true, and both end with the push
 * animation at ratio 0. Wet is such a check, called again and again, and keeps its progress in
 * _isWetting and the wrapper's Wetness. Counts are in the units of qzCOUNT_UP, not in calls.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG109.MG109_MOVE;

namespace Kelu.MiniGames.MG109;

// What comes into a wrapper, and how it is shut.
sealed partial class MG109_MakeGyouza
{
    const float GYOUZA_SISO_ANIM_CNT = 30, DIV_Y_GYOUZA_SAKURA_FALL_START = 10;
    const float GYOUZA_WATER_SOUND_CNT = 10, GYOUZA_WATER_FADE_CNT = 20;
    const float GYOUZA_PRE_EDGE_COMMAND_CNT = 20, DIV_Z_GYOUZA_SKIN_AFTER_FOLD = 3;

    /// <summary>Of the ring on which water counts, and how far beside it.</summary>
    const float WetRadius = 6.25f, WetTolerance = 1.98f, DIV_Y_GYOUZA_WATER = 1.5f;

    /// <summary>The way around the far side, in degrees from +x towards +z, and how far before it one may begin.</summary>
    const float R_GYOUZA_WATER_COMMAND_LEFT = -25, R_GYOUZA_WATER_COMMAND_RIGHT = -160, R_GYOUZA_WATER_COMMAND_OUT = 30;

    const float V_Z_WATER_YAJI = -4.5f, V_X_WATER_YAJI_SIZE = 1.8f;

    /// <summary>On the screen, around the near edge: who folds it may take hold of it anywhere there.</summary>
    const int NearHalf = 200;

    /// <summary>
    /// True from a valid beginning at the first end until the finger strays or arrives, so that Wet
    /// can tell a start from a continuation.
    /// </summary>
    bool _isWetting;
    float s_WaterSoundCnt;

    Vector3 WetCenter => Wrapper.Object.Position + new Vector3(0, DIV_Y_GYOUZA_WATER, 0);

    IEnumerator<Wait> FillDumpling()
    {
        yield return Tap(SISO_COMMAND);
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        // Hangs from the skin itself and is kept, unlike the filling's copy, because
        // SetBaseSkin_FoldAnim has it folded in with the skin.
        var leaf = s_GameData.p_OnIngredData.Copy(Wrapper.p_BaseSkinModel!.Object);
        yield return Wait.For(StartRoutine(Drop(leaf, s_GameData.OnIngredY)));
        yield return Wait.For(StartRoutine(DropFilling()));

        _waterYaji.Line360_3D(
            Wrapper.Object.Position + new Vector3(0, 0, V_Z_WATER_YAJI), MG_LINE_PAT_HANEN, Vector3.Zero);
        _waterYaji.CellLineScale_Per(V_X_WATER_YAJI_SIZE, 1, V_X_WATER_YAJI_SIZE);
        yield return Command(WATER_COMMAND, Wet);
        SpreadTask.EntryPTLightEx(Wrapper.Object);
        yield return Frames(GYOUZA_WATER_FADE_CNT);

        var place = qzModel_Matrix.Get_ScreenTranse(Wrapper.p_FoldPosObj!, bTouch: true);
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, place.X, place.Y, 90, StartJustTouchFlag: true);
        // Widens the place where the swipe may begin, so the near edge needn't be hit at its
        // middle.
        swipe.qzSetCheckLineCommandStartTouchWid(NearHalf);
        swipe.qzSetLineCommandYaji(_swipeYaji);
        yield return Command(FOLD_COMMAND, () => swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
        swipe.qzReleaseLineCommandTask();
        SoundManager.playSEone(SE.SE_KIJI_NOBASU);
        Wrapper.SetBaseSkin_FoldAnim(leaf);
        yield return Wait.Until(Wrapper.Check_FoldAnimEnd);

        // Changes from the end of Fold to the start of Push, which holds the same folded pose.
        Wrapper.SetPushSkin_AnimRatio(0);
        SpreadTask.EntryPTLightEx(Wrapper.Object);
        var rest = Wrapper.Object.LocalPosition;
        for (float count = 0; count < GYOUZA_PRE_EDGE_COMMAND_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            Wrapper.Object.LocalPosition =
                rest + new Vector3(0, 0, DIV_Z_GYOUZA_SKIN_AFTER_FOLD * count / GYOUZA_PRE_EDGE_COMMAND_CNT);
            yield return Wait.Frame;
        }

        // The loop can stop short of its goal: with steps of 3 the last count is 18, which gives
        // 2.7 of 3. This sets the exact end.
        Wrapper.Object.LocalPosition = rest + new Vector3(0, 0, DIV_Z_GYOUZA_SKIN_AFTER_FOLD);
    }

    IEnumerator<Wait> FillPie()
    {
        yield return Tap(MEAT_COMMAND);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        yield return Wait.For(StartRoutine(DropFilling()));

        yield return Tap(SISO_COMMAND);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        var lid = s_GameData.p_OnIngredData.Copy(Wrapper.Object);
        yield return Wait.For(StartRoutine(Drop(lid, s_GameData.OnIngredY)));
        SpreadTask.EntryPTLightEx(Wrapper.Object);
        // The copy goes and the push animation shows the wrapper's own lid without a wait between
        // them, so there is no frame without a lid.
        lid.Destroy();
        Wrapper.SetPushSkin_AnimRatio(0);
    }

    /// <summary>Waits for a click on the wrapper.</summary>
    Wait Tap(MG109_MOVE step)
    {
        _tapYaji.Line_MdlPos(Wrapper.Object, MG_LINE_PAT_TOUCH);
        return Command(step, () => qzCommon.chkTPcellJust_Camera(Wrapper.Object, p_Camera));
    }

    IEnumerator<Wait> DropFilling()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        // Copied under the same parent as the wrapper's own filling, so that the local height at
        // which it lands is the same. SetMeat then shows that one in the copy's stead.
        var filling = s_GameData.p_OnMeatData.Copy(Wrapper.p_OnMeatModel.Parent);
        yield return Wait.For(StartRoutine(Drop(filling, Wrapper.p_OnMeatModel.LocalPosition.Y)));
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        filling.Destroy();
        Wrapper.SetMeat();
        SpreadTask.EntryPTLightEx(Wrapper.Object);
    }

    static IEnumerator<Wait> Drop(SceneObject food, float height)
    {
        food.AsMover();
        for (float count = 0; count < GYOUZA_SISO_ANIM_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            float share = count / GYOUZA_SISO_ANIM_CNT;
            food.LocalPosition = new(0, height + DIV_Y_GYOUZA_SAKURA_FALL_START * (1 - share), 0);
            // Fully opaque at half the time: at count 15 of 30 the food is still 5 above its
            // place.
            qzModel_Material.SetAlpha_AllRendersEx(food, MathF.Min(2 * share, 1));
            yield return Wait.Frame;
        }

        food.LocalPosition = new(0, height, 0);
        qzModel_Material.SetAlpha_AllRendersEx(food, 1);
    }

    /// <summary>Water follows the finger along the edge. Whoever leaves it begins anew.</summary>
    bool Wet()
    {
        float step = qzSysDef.qzCOUNT_UP();
        // No time has passed, so neither the sound's count nor the progress may change.
        if (step == 0) return false;

        s_WaterSoundCnt = MathF.Max(s_WaterSoundCnt - step, 0);
        if (TouchOnEdge() is not { } angle)
        {
            if (_isWetting) Stray();
            return false;
        }

        if (!_isWetting)
        {
            // A start is valid from 30 down to -25 degrees; TouchOnEdge has already turned away
            // what lies above 30. A touch at -90 without a start gets the tip and wets nothing.
            if (angle < R_GYOUZA_WATER_COMMAND_LEFT)
            {
                // Who has let go half-way and goes on from there is still to read that he mustn't.
                Caption.Mention(Tip.Strayed);
                return false;
            }
            _isWetting = true;
        }
        // Who has started again isn't to read on that he must.
        if (angle < R_GYOUZA_WATER_COMMAND_LEFT) Caption.ReportSuccess();

        // Comes before the check for the end, so that the last stretch is wet too. At -165, for
        // instance, the share grows to 0.92 and the step is done.
        Splash(angle);
        if (angle > R_GYOUZA_WATER_COMMAND_RIGHT) return false;
        _isWetting = false;
        return true;
    }

    /// <summary>
    /// Forgets the progress. The tip is chosen first, because it depends on how far the water had
    /// come: beyond a share of 25 / 180, about 0.14. To may only be set to 0 after that.
    /// </summary>
    void Stray()
    {
        _isWetting = false;
        // Who has only clicked the left end is still told to drag.
        if (Wrapper.Wetness!.To > WetShare(R_GYOUZA_WATER_COMMAND_LEFT))
            Caption.Say(qzInput.IsTpDat() ? Tip.Strayed : Tip.Broken);
        Wrapper.Wetness.To = 0;
    }

    static float WetShare(float angle) => Maths.InverseLerp(0, -180, angle);

    void Splash(float angle)
    {
        var place = WetCenter + WetRadius * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle));
        var mark = p_WaterData.Copy(Object).At(Object.PointFromWorld(place)).AsMover();
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, GYOUZA_WATER_FADE_CNT, killObject: true);
        // Max keeps what is wet when the finger goes back a little.
        Wrapper.Wetness!.To = MathF.Max(Wrapper.Wetness.To, WetShare(angle));
        // The mark is made at each call, but the sound only once its count has run out, or it
        // would start anew with every step.
        if (s_WaterSoundCnt > 0) return;
        s_WaterSoundCnt = GYOUZA_WATER_SOUND_CNT;
        SoundManager.playSEoneShot(SE.SE_KYOTSU_MIZU_NI_HAIRU);
    }

    /// <summary>At which angle a finger is on the wrapper's edge.</summary>
    float? TouchOnEdge()
    {
        // Takes the first touch on the far part of the ring, between 4.27 and 8.23 from the
        // middle. Angles run from -180 to 180, so the near side, above 30, is passed over. Null
        // means that no finger is on the edge.
        foreach (var touch in qzInput.Candidates())
        {
            var hit = qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, WetCenter);
            var offset = hit.m_vec3HitPosition - WetCenter;
            float angle = Maths.Atan2(offset.Z, offset.X);
            if (!hit.m_bResult || angle > R_GYOUZA_WATER_COMMAND_OUT || MathF.Abs(offset.Length() - WetRadius) > WetTolerance)
                continue;
            // Makes this the selected touch, on which later questions to qzInput and qzTouchCheck
            // depend.
            qzInput.SetTouchSelect(touch);
            return angle;
        }

        return null;
    }
}
