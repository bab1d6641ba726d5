namespace Kelu.MiniGames.MG297;

/// <summary>What is topped in one variant, and with what. It sits on the variant's template.</summary>
sealed class MG297_Softcream_Data : Component
{
    public int p_TimeLimit;

    /// <summary>The piping bag, and what the cream goes on: a "cone", though it may be a cake.</summary>
    public SceneObject ItemData = null!, IngredBaseData = null!;

    /// <summary>A turn of cream, and the last one with the peak.</summary>
    public SceneObject IngredBottomData = null!, IngredTopData = null!;

    /// <summary>The drop that forms while nobody turns.</summary>
    public SceneObject IngredSlowNGData = null!;

    /// <summary>How many turns there are, the peak included.</summary>
    public int IngredSetNum;

    public float DivY = SoftSwirl.Rise;

    /// <summary>The width of the last turn below the peak, as a share of the first one's.</summary>
    public float MinSize = 0.55f;

    public string p_FoodLocatorName = "pos_food_00";

    /// <summary>The bag's filling, or the first of those that take turns.</summary>
    public int Filling;

    /// <summary>Each has a cream of another colour.</summary>
    public bool p_TexChangeFlag;

    /// <summary>Lays what is around the serving.</summary>
    public Action<SceneObject> LayTable = null!;

    /// <summary>How far the servings in the background are apart, and their size.</summary>
    public float Spacing = 7.6f, OthersSize = 0.63f;

    /// <summary>Adds a turn of cream, whole. The last one is the peak.</summary>
    public SceneObject AddTurn(SceneObject food, int turn, Color filling)
    {
        bool isTip = turn > 0 && turn >= IngredSetNum - 1;
        var layer = (isTip ? IngredTopData : IngredBottomData).Copy(food).At(0, DivY * turn, 0);
        float size = isTip ? 1 : SoftSwirl.SizeOf(turn, IngredSetNum, MinSize);
        layer.LocalScale = new(size, 1, size);
        qzModel_Material.SetColor_AllRendersEx(layer, filling);
        return layer;
    }

    /// <summary>What the bag holds after so many servings.</summary>
    public int FillingOf(int done) => Filling + (p_TexChangeFlag ? done % MG297_Softcream.COLOR_PATTERN_NUM : 0);
}
