using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG277;

enum Tip { Stack, LetGo, Wrong, Beside }

/// <summary>
/// Stacking burgers: layers are dragged from the dishes around onto the bun, where a see-through one shows which comes next.
/// Their order is another one for each burger, but the top comes last.
/// </summary>
sealed partial class MG277_Burger : CookingGame
{
    const int CLEAR_MAX = 3, p_TimeLimit = 10800;
    const float ANIM_FADE_CNT = 60, SHADOW_ALPHA = 0.75f, SHADOW_ALPHA_MIN = 0.3f;

    /// <summary>Above a dish, where the arrow begins.</summary>
    const float FoodHeight = 1.4f;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(119.6f, new(0, 4.7f, 0), new(330, 0, 0));
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(80, new(0, 10, 0), new(342.5f, 0, 0));
    static readonly Vector3 START_POS = new(0, 0, -4);

    public MG277_Burger_Data s_GameData = null!;
    public SceneObject p_Main2D = null!;

    /// <summary>The ring of sparkles, and how much higher than the bun it is.</summary>
    public float END_KIRA_W, END_KIRA_H, DIV_Y_2D_KIRAKIRA;

    SceneObject p_MaruData = null!, p_GushaData = null!, p_KiraParticle = null!, p_IngredMoveEffctData = null!;
    SceneObject? _item;
    SceneObject[] s_SetIngredObj = [], s_ShadowModel = [];
    MG_Line s_YajiData = null!, s_YajiAfterData = null!;
    MG277_Burger_BaseIngred s_BaseIngredTask = null!;

    /// <summary>The last one that was finished.</summary>
    [NullIfNeverSet] SceneObject? _burger;

    /// <summary>Which kind belongs into each layer.</summary>
    int[] s_AnsNo = [];

    protected override SceneObject[] Pictured => [_burger ?? s_BaseIngredTask.Object];

    public SceneObject Expected => s_SetIngredObj[s_AnsNo[s_SetIngredNum]];

    /// <summary>Where the next layer belongs.</summary>
    public SceneObject Gap => s_ShadowModel[s_SetIngredNum];

    public static int ChosenVariant() => VariantUpTo(2);

    protected override void Load()
    {
        s_GameData.Load();
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG).When(() => CanPick);
        s_YajiAfterData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG_POINT).When(() => HoldsExpected);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_IngredMoveEffctData = MG_IngredMove.Load()!;
        MG_Count.Load(p_Main2D);
    }

    protected override void InitSet()
    {
        s_SetIngredObj = [.. s_GameData.p_IngredData.Select((food, i) =>
            s_GameData.Serve(food, m_objMainParent, s_GameData.p_IngredSetPos[i]))];
        foreach (var dish in s_SetIngredObj)
        {
            dish.Add(new BoxCollider { Center = new(0, 2, 0), Size = new(15, 4, 14), IsTrigger = true });
            task_ToolIn.EntryKill(dish, SE.SE_MAX);
        }
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        SetBaseModel();

        var bun = s_BaseIngredTask.Object;
        _item = Menu_GameSelect_Item.EntryObjItem(
            ItemName(ChosenVariant()), 1, Menu_GameSelect_Item.LoadObjItem(ItemName(ChosenVariant())));
        Menu_GameSelect_Item.SetObjItem_Start(_item, 0, bun);
        Menu_GameSelect_Item.RunObjItem(_item, bun.Position);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc() => HasArrived(_item);

    protected override void JustStart() => ShowNext();

    protected override void ResultSet()
    {
        base.ResultSet();
        foreach (var shadow in s_ShadowModel) shadow.Active = false;
    }

    /// <summary>A new bun, with a see-through copy of each layer that is to come.</summary>
    void SetBaseModel()
    {
        s_AnsNo = NewOrder(s_GameData.Count);
        s_BaseIngredTask = MG277_Burger_BaseIngred.Init(s_GameData, m_objMainParent, START_POS);
        s_ShadowModel = [.. s_AnsNo.Select(kind => Shadow(s_GameData.p_IngredData[kind]))];
        s_IngredSetY = s_GameData.p_BaseSetOnY;
        s_SetIngredNum = 0;
    }

    /// <summary>Any order, but for the last one.</summary>
    static int[] NewOrder(int count)
    {
        List<int> pool = [.. Enumerable.Range(0, count - 1)];
        var order = new int[count];
        for (int i = 0; i < count - 1; i++)
        {
            int drawn = Chance.Range(0, pool.Count);
            order[i] = pool[drawn];
            pool.RemoveAt(drawn);
        }
        order[^1] = count - 1;
        return order;
    }

    SceneObject Shadow(SceneObject food)
    {
        var shadow = food.Copy(s_BaseIngredTask.Object).WithoutShadow();
        qzModel_Material.SetShaderAuto_Alpha(shadow, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask(
            shadow, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, ANIM_FADE_CNT, -1, SHADOW_ALPHA, SHADOW_ALPHA_MIN);
        return shadow.Hidden();
    }

    void ShowNext()
    {
        Gap.At(0, s_IngredSetY, 0).Active = true;
        SetYaji();
    }

    /// <summary>Points from the dish that is asked for to the layer's place.</summary>
    void SetYaji()
    {
        var (from, to) = (Expected.Position + FoodHeight * Vector3.UnitY, Gap.Position);
        MG_Line.DragPointLine_3D(s_YajiData, s_YajiAfterData, from, to, rot1: new(90, 0, 0));
        s_YajiData.PointAcross(from, to);
    }
}
