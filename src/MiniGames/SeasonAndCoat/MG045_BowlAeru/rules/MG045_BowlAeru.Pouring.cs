using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.MG_IngredMove;

namespace Kelu.MiniGames.MG045;

// What comes before the tosses: hands, the next bowl, and what is poured into it.
sealed partial class MG045_BowlAeru
{
    /// <summary>The colour of the small bottle for the second bowl, and so on.</summary>
    static readonly int[] BottleColors = [0, 5, 9, 2];

    void FillBowl() => _food = BowlFood.Build(s_BowlObj, s_GameData.Bowls, s_ClearNum);

    IEnumerator<Wait> TakeForks()
    {
        yield return BringTools();
    }

    /// <summary>The first ingredient is poured before the count-down.</summary>
    IEnumerator<Wait> HoldBowl()
    {
        MG_IngredName.SetIngredName_RecpeTbl();
        var hand = HoldingHand.Build(s_BowlObj);
        Tween.MoveToLocal(hand.At(HAND_L_START_POS), Vector3.Zero, PRE_HAND_MOVE_CNT / qzSysDef._FPS_UPDATE, Ease.Linear);
        yield return FrameCounter.Frames(PRE_WAIT_CNT);
        MG_IngredName.SetIngredName_RecpeTbl();
        yield return Wait.For(StartRoutine(Pour()));
    }

    IEnumerator<Wait> Pour()
    {
        foreach (var (i, pour) in s_GameData.Bowls.Pours.Index())
        {
            if (i > 0 && s_ClearNum == 0) break;
            if (i > 0) MG_IngredName.SetIngredName_RecpeTbl();
            var container = MG_InIngredAnim.Entry(MG_InIngredAnim.Load(pour), MG_InIngredAnim.BOWL_IN_INGRED_POS)!;
            container.Set_ParticleSortingLayer();
            if (i > 0) Color(container.Get_Tool()!, BottleColors[s_ClearNum - 1]);
            yield return Wait.Until(() => container.Poured > 0);
            _food.Pour(i);
            yield return Wait.Until(container.IsEnd);
            container.Release();
        }

        yield return BringTools();
    }

    static void Color(SceneObject bottle, int color)
    {
        tool_bin_07a.GetComponentSub(bottle)!.SetColor(color);
        bottle.Get<tool_bin_00>()!.EffectResources = SceneObject.Template(() =>
            Particles.Effect("Drops", Particles.Fall(ParticleSprites.Bead, tool_bin_07a.Colors[color], 1.1f, 7)));
    }

    Wait BringTools()
    {
        var hop = Bring(_right, MOVE_WIDTH);
        if (_left != null) Bring(_left, -MOVE_WIDTH).SetAutoKill();
        return Wait.For(StartRoutine(Land(hop)));
    }

    static MG_IngredMove Bring(Utensil tool, float width)
    {
        tool.Object.At(0, 0, 0).Active = true;
        return Entry(tool.Object, IN, null, width, 2 * MOVE_HEIGHT, MOVE_FRAME)!;
    }

    static IEnumerator<Wait> Land(MG_IngredMove hop)
    {
        yield return Wait.Until(hop.Finish);
        SoundManager.playSE(SE.SE_KYOTSU_CHAKUCHI1);
    }

    /// <summary>The full bowl hops to its place, and the hand that held it brings the next one.</summary>
    IEnumerator<Wait> ChangeBowl()
    {
        var tool = Entry(_right.Object, OUT, null, -MOVE_WIDTH, MOVE_HEIGHT, MOVE_FRAME)!;
        var full = Mixture.Finished(s_ClearNum - 1);
        full.SetParent(Object, keepWorldPose: false);
        Finished.Take(full, p_IngredMoveEffect).SetAutoKill();
        ShowBowl(false);
        s_BowlObj.Moving = true;
        var bowl = Entry(s_BowlObj, OUT)!;
        yield return Wait.Until(bowl.Get_End);
        tool.Release();
        bowl.Release();
        _right.Object.Active = false;
        ShowBowl(true);
        _food.Object.Destroy();
        FillBowl();
        s_OneCommandNum = 0;
        bowl = Entry(s_BowlObj.At(0, 0, 0), IN, null, -MOVE_WIDTH, MOVE_HEIGHT, MOVE_FRAME)!;
        yield return Wait.Until(bowl.Finish);
        s_BowlObj.Moving = false;
    }

    /// <summary>All but the hand that holds it.</summary>
    void ShowBowl(bool isThere)
    {
        foreach (var part in s_BowlObj.Children)
            if (part.Name != HoldingHand.Name) part.Active = isThere;
    }
}
