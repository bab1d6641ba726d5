using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG017;

enum Tip { Down, Up, Hit }

enum MG017_MOVE { COMMAND, NG_ANIM, END_WAIT, END }

/// <summary>
/// Foods hop onto the board one by one, and the knife that hangs above is dragged down to halve each. It must be up again when
/// the next one comes, or it knocks that off. Twenty cuts end the game; in a challenge it goes on until the time is up.
/// </summary>
sealed partial class MG017_DivideCut : CookingGame
{
    public const int CLEAR_MAX = 20;

    const string s_MENUGameSelectManaitaName = "MENU_GameSelect_Manaita00";
    const int CHALLENGE_TIME = 1800, p_TimeLimit = 10800;

    /// <summary>Only the blade's upper part knocks food off, so that a raised knife never does.</summary>
    static readonly Vector3 HOCHO_COLLIS_DEV = new(0, -3, 0);

    public SceneObject p_StartBowl = null!;

    /// <summary>Where the halves gather.</summary>
    public SceneObject PlatterPlace = null!;

    /// <summary>The foods of each variant in the order of their coming.</summary>
    public SceneObject[][] p_FileData = [];

    Camera p_Camera = null!;
    SceneObject p_HouchouObj = null!, p_MaruData = null!, p_GushaData = null!;
    SceneObject? s_objTool_Bowl_MENU;
    SceneObject[] p_IngredData = [];
    tool_hotyo_00 s_Knife = null!;
    eff_PT_LightEx s_EffectTask = null!;
    MG_Line s_YajiData = null!;
    Gathering _platter = null!;
    FruitFace _face = null!;
    int s_Variant;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is MG017_MOVE.NG_ANIM or MG017_MOVE.END_WAIT;

    protected override SceneObject[] Pictured => [_platter.Pieces[0].Active ? PlatterPlace : p_StartBowl];

    protected override bool EndsAside => true;

    public SceneObject Knife => p_HouchouObj;

    public Tip? Advice => s_MoveFlag switch
    {
        not MG017_MOVE.COMMAND => null,
        _ when IsReadyToCut => Tip.Down,
        _ => IsKnifeUp ? null : Tip.Up,
    };

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG).When(
            () => s_MoveFlag <= MG017_MOVE.NG_ANIM && (IsReadyToCut ? Done < 2 || !s_TouchCommandFlag : !IsKnifeUp),
            isReminder: true);
        s_Variant = VariantUpTo(p_FileData.Length - 1);
        p_IngredData = p_FileData[s_Variant];
        MG_Count.Load(m_objMainParent2D);
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        s_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        p_HouchouObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy(Object).At(0, P_Y_HOUCHOU_TOP, 0).Hidden();
        s_Knife = p_HouchouObj.Get<tool_hotyo_00>()!;
        s_Knife.Set_Hand(false);
        KnifeReach.Widen(p_HouchouObj);
        _face = KnifeFace.Build(p_HouchouObj);
        _platter = Platter.Build(PlatterPlace, p_IngredData, s_Variant);
        Basket.Fill(p_StartBowl, p_IngredData);
        s_objTool_Bowl_MENU = PutOutItem(ItemName(s_Variant), p_StartBowl);
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(m_objMainParent).At(0, 0, 0);
        PutOutItem(s_MENUGameSelectManaitaName, board);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        p_HouchouObj.Active = true;
        SetHouchouCollis(true);
        s_Knife.Set_ColliderScale(HOCHO_COLLIS_DEV);
        MG_IngredMove.Entry(p_HouchouObj, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH)!.SetAutoKill();
        return true;
    }

    protected override void JustStart()
    {
        var touch = s_Knife.Get_Locater(eTOOL_HOTYO_00_LOCATER.TOUCH);
        s_YajiData.Line360_MdlFollowOfs_3D(touch, new(0, DIV_Y_YAJI, 0), MG_LINE_PAT_DRAG, Downwards);
        SetIngred();
    }
}
