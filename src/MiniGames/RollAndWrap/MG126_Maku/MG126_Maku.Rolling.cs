using static Kelu.Game.eINGRED_MOVE_MODE;

namespace Kelu.MiniGames.MG126;

// From sheet to sheet: the hands come, the player swipes, and what becomes of it is carried away.
sealed partial class MG126_Maku
{
    const float HAND_IN_CNT = 20, EFFECT_WAIT_CNT = 30, OK_CAMERA_CNT = 60, NG_CAMERA_CNT = 20, END_WAIT_CNT = 60;
    const float LAST_MOVE_ANIM_CNT = 60, DIV_Y_LAST_JUNP = 6, RY_INGRED_DISH_ON = 25;

    const float LandingWobble = 0.22f;

    static readonly Vector3 INGRED_DISH_ON_POS = new(3.6f, 0, 8);

    /// <summary>On the screen.</summary>
    static readonly Vector3 BesideDish = new(-310, 0, 0);

    static readonly MOVE_CAMERA_PARA OK_CAMERA_DATA = new(120.7f, new(0, 0, -6), new(300, 0, 0));
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(120.7f, new(0, 6, -6), new(320, 0, 0));
    static readonly MOVE_CAMERA_PARA NG_CAMERA_DATA = new(101.1719f, new(-0.3f, 4.8f, -5.2f), new(320.6f, 47.4f, 0));

    static void Wind(SceneObject model, float share)
    {
        var animator = model.Get<Animator>()!;
        animator.Speed = 0;
        animator.Play(SpongeSheet.Roll, start: share);
    }

    static void Run(SceneObject model, string animation, float start)
    {
        var animator = model.Get<Animator>()!;
        animator.Speed = 1;
        animator.Play(animation, start: start);
    }

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            WindAll(0);
            MoveHands(Cake.LocalPosition);
            yield return FrameCounter.Frames(HAND_IN_CNT);

            AwaitSwipe();
            yield return Command(Tip.Roll, () => TakeSwipe() != eTPSPEED.NONE);
            yield return Wait.For(StartRoutine(s_NgFlag ? Ruin() : Finish()));
            yield return FrameCounter.Frames(END_WAIT_CNT);
            if (s_ClearNum == CLEAR_MAX) yield break;

            yield return Wait.For(StartRoutine(ChangeSheets()));
        }
    }

    void MoveHands(Vector3 place)
    {
        foreach (var hand in (ReadOnlySpan<SceneObject>)[p_HandL, p_HandR])
            task_ModelCircleJump.Entry(hand, place, 0, HAND_IN_CNT, in_bAutoRelease: true);
    }

    void RunAll(string animation, float start)
    {
        Run(Cake, animation, start);
        Run(p_HandL, animation, start);
        Run(p_HandR, animation, start);
    }

    Wait CakeAtRest() => Wait.Until(() => qzModelAnim_Mecanim.IsEnd(Cake.Get<Animator>(), 0));

    IEnumerator<Wait> Ruin()
    {
        RunAll(SpongeSheet.Tear, SpongeSheet.TearShareOf(Rolled));
        qzMoveCamera.Entry_Kill(p_Camera, NG_CAMERA_DATA, NG_CAMERA_CNT);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        yield return CakeAtRest();
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(GushaPos), eff_Gusha.UntilTakenAway);
    }

    /// <summary>The sheet is rolled up, and a dish slides in under the roll.</summary>
    IEnumerator<Wait> Finish()
    {
        RunAll(SpongeSheet.Roll, SpongeSheet.RollShareOf(Rolled));
        qzMoveCamera.Entry_Kill(p_Camera, OK_CAMERA_DATA, OK_CAMERA_CNT);
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        yield return CakeAtRest();
        p_EffectTask.EntryPTLightEx(GushaPos);
        yield return FrameCounter.Frames(EFFECT_WAIT_CNT);

        MoveHands(HAND_START_POS);
        p_DishObj.Active = true;
        MG_IngredMove.Entry(
            p_DishObj, IN, null, MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT, LAST_MOVE_ANIM_CNT)!.SetAutoKill();
        var start = func_HeslipLocal.GetObj_ParentWorldTrans(Cake, p_DishObj);
        Cake.Destroy();
        _served?.Destroy();
        Cake = _served = p_IngredAfterData[s_ClearNum].Copy(p_DishObj).At(start);
        var jump = task_ModelCircleJump.Entry(Cake, INGRED_DISH_ON_POS, DIV_Y_LAST_JUNP, LAST_MOVE_ANIM_CNT)!;
        jump.SetRotate(new(0, RY_INGRED_DISH_ON, 0));
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA, LAST_MOVE_ANIM_CNT);
        yield return Wait.Until(jump.Finish);
        Cake.GetInTree<Jelly>()!.Slap(LandingWobble);
        Gathering.Pop(Cake.Descendant(RollFruit.Slice)!);
        eff_PT_ox.EntryEff_Heart(p_MaruData, p_DishObj, BesideDish);
        MG_Count.plusMgCnt();
        s_ClearNum++;
    }

    IEnumerator<Wait> ChangeSheets()
    {
        MG_IngredMove leaving;
        if (s_NgFlag)
        {
            MoveHands(HAND_START_POS);
            leaving = MG_IngredMove.Entry(Cake, OUT)!;
            SoundManager.playSEone(SE.SE_JYOUCHU_CANCEL);
        }
        else
        {
            var slice = Cake.Descendant(RollFruit.Slice)!;
            Slices.Add(slice);
            slice.Active = false;
            leaving = MG_IngredMove.Entry(p_DishObj, OUT, p_IngredMoveEffect)!;
        }

        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, MG_IngredMove.MOVE_FRAME);
        yield return Wait.Until(leaving.Finish);
        // The result may show the dish again, with the roll and its slice.
        if (s_NgFlag) Cake.Destroy();
        else Cake.Descendant(RollFruit.Slice)!.Active = true;
        s_NgFlag = false;
        p_DishObj.At(DISH_POS).Active = false;
        SetKiji();
        yield return Wait.Until(MG_IngredMove.Entry(Cake, IN, null, -MG_IngredMove.MOVE_WIDTH)!.Finish);
    }
}
