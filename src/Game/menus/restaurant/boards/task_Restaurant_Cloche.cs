using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>
/// The row of covered dishes that shows the stock. Each recipe that was ever stocked belongs to one of its five places, from
/// which guests get their dishes.
/// </summary>
public sealed partial class task_Restaurant_Cloche : Component
{
    public const int TABLE_NUM = 5;

    const float m_fStockTableDis = 10;

    static readonly float FRAME_FADE_INOUT = qzSysDef.qzCHG_FPS60(5);

    static readonly Color32[] TABLE_COL =
        [new(255, 64, 64), new(64, 255, 64), new(64, 191, 255), new(255, 255, 64), new(255, 127, 255)];

    /// <summary>The first recipe of each place, and an end. A place has all recipes up to the first of the next one.</summary>
    readonly RECIPE_NO_DEF[] m_eRecipeNo_Array = new RECIPE_NO_DEF[TABLE_NUM + 1];

    readonly StockPlace[] m_oStock = new StockPlace[TABLE_NUM];

    task_Restaurant_Cloche_Data m_tkData = null!;
    Sprite[] m_pfbRecipeIcon = [];
    SceneObject? m_pfbCircleStar;
    task_CellFade? m_tkFade_Recipe;
    int m_iTouchClocheNo = -1;

    public static task_Restaurant_Cloche Entry(
        SceneObject template, SceneObject parent, Vector3 position, Vector3 scale, Vector3 rotation)
    {
        var row = parent.AddChild("Cloche", position).Turned(rotation.X, rotation.Y, rotation.Z);
        row.LocalScale = scale;
        return row.Add(new task_Restaurant_Cloche { m_tkData = template.Get<task_Restaurant_Cloche_Data>()! });
    }

    public void SetRecipeIcon(Sprite[] icons) => m_pfbRecipeIcon = icons;

    public void SetStarPrefab(SceneObject? star) => m_pfbCircleStar = star;

    /// <summary>Shows what is in stock now.</summary>
    public void SetCheckStock()
    {
        for (int place = 0; place < TABLE_NUM; place++) SetCheckStock(place);
    }

    public void SetCheckStock(int place)
    {
        if (m_eRecipeNo_Array[place] == RECIPE_NO_DEF.MAX) return;
        List<short> stocks = [];
        for (var recipe = m_eRecipeNo_Array[place]; recipe < m_eRecipeNo_Array[place + 1]; recipe++)
            stocks.Add(GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe));
        m_oStock[place].Show(stocks);
    }

    /// <summary>The place from which a recipe is served; it clatters.</summary>
    public SceneObject? SetOpenCloche(RECIPE_NO_DEF recipe)
    {
        if (PlaceOf(recipe) is not { } place) return null;
        SoundManager.playSE(SE.SE_MIXER_FUTA_TOJIRU, 0.6f);
        Bounce(place);
        return place.Object;
    }

    public SceneObject? GetClocheObjInRecipe(RECIPE_NO_DEF recipe) => PlaceOf(recipe)?.Object;

    /// <summary>The marked place that the player touched in this frame, or -1.</summary>
    public int GetTouch_ClocheNo() => m_iTouchClocheNo;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        CheckCloche();
        for (int place = 0; place < TABLE_NUM; place++)
        {
            bool hasRecipes = m_eRecipeNo_Array[place] != RECIPE_NO_DEF.MAX;
            m_oStock[place] = StockPlace.Build(
                Object, new(-m_fStockTableDis * place, 0, 0), m_tkData, hasRecipes ? TABLE_COL[place] : null);
        }
        SetCheckStock();
    }

    protected override void OnUpdate() => m_iTouchClocheNo =
        IsAnimEnd() && qzInput.IsTpDatJust_Ended() ? Array.FindIndex(m_oStock, IsTouched) : -1;

    static bool IsTouched(StockPlace place) => place.HasMark
        && qzCommon.chkTPcellJustEnded_Camera(place.Object, SceneCameras.Main)
        && qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_COM) == 0
        && qzCommon.chkTPCellCnt(SceneCameras.Main, place.Object.Name) == 0;

    /// <summary>Deals the recipes out to the places.</summary>
    void CheckCloche()
    {
        Array.Fill(m_eRecipeNo_Array, RECIPE_NO_DEF.MAX);
        int perPlace = (keluRecipeTbl.Get_RecipeMax() + TABLE_NUM - 1) / TABLE_NUM;
        int stocked = 0;
        for (var recipe = RECIPE_NO_DEF.NONE + 1; recipe < RECIPE_NO_DEF.MAX; recipe++)
        {
            if (GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe) < 0) continue;
            if (stocked % perPlace == 0 && stocked / perPlace < TABLE_NUM) m_eRecipeNo_Array[stocked / perPlace] = recipe;
            stocked++;
        }
    }

    StockPlace? PlaceOf(RECIPE_NO_DEF recipe)
    {
        for (int place = 0; place < TABLE_NUM; place++)
        {
            if (m_eRecipeNo_Array[place + 1] > recipe) return m_oStock[place];
        }
        qzDebug.Error($"task_Restaurant_Cloche : there is no place for the recipe {recipe}.");
        return null;
    }

    void Bounce(StockPlace place)
    {
        m_tkFade_Recipe?.ReleaseTask(restore: true);
        m_tkFade_Recipe = task_CellFade.EntryTask(place.Object, eCELLFADE_TYPE.SCALE_Y, eCELLFADE_MODE.INOUT, FRAME_FADE_INOUT, 2,
            1.5f, 1, useBase: true);
    }
}
