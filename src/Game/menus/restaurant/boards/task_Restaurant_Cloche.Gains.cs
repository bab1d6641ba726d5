namespace Kelu.Game;

// New dishes fly into their places, one recipe after the other.
public sealed partial class task_Restaurant_Cloche
{
    const float ICON_POS_Z = -1, CIRCLE_STAR_SIZE = 100, CIRCLE_STAR_SCALE_OBO = 0.5f, PopSeconds = 0.05f;
    const int CIRCLE_STAR_MAX = 10;

    static readonly Vector3 TEXT_OFFSET = new(-15, 5, 0), GET_ANIM_ICON_OFFSET = new(0, 50, 0),
        LidSwell = new(1.35f, 0.8f, 1.35f);

    static readonly float GET_ANIM_FRAME = qzSysDef.qzCHG_FPS60(30), CIRCLE_STAR_FRAME = qzSysDef.qzCHG_FPS60(20),
        CIRCLE_STAR_WAIT_FRAME = qzSysDef.qzCHG_FPS60(40);

    Routine? _gains;

    /// <summary>Shows dishes that have just been cooked, up to the first recipe that is none.</summary>
    public void SetGetRecipe(RECIPE_NO_DEF[] recipes, int[] counts) =>
        _gains = StartRoutine(ShowGains([.. recipes.TakeWhile(static recipe => recipe != RECIPE_NO_DEF.NONE)]));

    public bool IsAnimEnd() => _gains is null or { IsDone: true };

    IEnumerator<Wait> ShowGains(RECIPE_NO_DEF[] recipes)
    {
        foreach (var recipe in recipes)
        {
            if (PlaceOf(recipe) is { } place) yield return Wait.For(StartRoutine(ShowGain(recipe, place)));
        }
    }

    IEnumerator<Wait> ShowGain(RECIPE_NO_DEF recipe, StockPlace place)
    {
        var target = (qzModel_Matrix.Get_ScreenTranse(place.Hinge) + TEXT_OFFSET).WithZ(ICON_POS_Z);
        var icon = MakeIcon(recipe, target + GET_ANIM_ICON_OFFSET);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU, 0.8f);
        yield return Wait.Until(task_ModelEffect_In.Entry(icon, eME_IN_MODE._003_001).Finish);

        if (m_pfbCircleStar != null)
        {
            var ring = eff_PT_CircleKira.Entry(
                m_pfbCircleStar, 0, 0, CIRCLE_STAR_SIZE, CIRCLE_STAR_SIZE, CIRCLE_STAR_FRAME, CIRCLE_STAR_MAX);
            ring.SetPosion(icon.LocalPosition);
            ring.SetScale(CIRCLE_STAR_SCALE_OBO);
            yield return FrameCounter.Frames(CIRCLE_STAR_WAIT_FRAME);
        }

        var flight = task_ModelCircleJump.Entry(icon, target, 0, GET_ANIM_FRAME);
        flight.SetScale(Vector3.Zero);
        yield return Wait.Until(flight.IsEnd);
        icon.Destroy();

        SoundManager.playSE(SE.SE_WD1_MG052_KUTTSUKERU);
        var pop = task_Bofun.Entry_Relative(place.Hinge, place.Hinge, LidSwell, Vector3.One, PopSeconds, SE.SE_MAX, 0, false);
        Bounce(place);
        yield return Wait.Until(() => pop.isEnd() && m_tkFade_Recipe!.Get_End());
        pop.Release();
        SetCheckStock(Array.IndexOf(m_oStock, place));
    }

    /// <summary>The dish's picture, before all that is solid.</summary>
    SceneObject MakeIcon(RECIPE_NO_DEF recipe, Vector3 position)
    {
        var icon = new SceneObject("Icon") { LocalPosition = position };
        keluFunc_Menu.EntryKelu_RecipeIcon(m_pfbRecipeIcon, recipe, eSYS_LAYER_DEF.eL_2D_COM, icon).At(Vector3.Zero);
        icon.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        return icon;
    }
}
