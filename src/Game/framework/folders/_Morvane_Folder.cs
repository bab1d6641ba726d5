/*
 * Holds the path prefixes for Morvane's resources, nearly all of them under Morvane/, with the
 * mini-games' own folders named by number. Because they are constants, the compiler copies their
 * text into the code that uses them, so another assembly keeps the old path until it is rebuilt.
 */
namespace Kelu.Game;

/// <summary>The resource folders of the area "Morvane". A resource's path is one of these followed by its name.</summary>
public static class _Morvane_Folder
{
    public const string MG_PT = "Morvane/_Effect/";
    /// <summary>
    /// Starts at _files/, outside the Morvane tree.
    /// </summary>
    public const string SP_NUM = "_files/Common/number/Props/";
    public const string COM_PROP = "Morvane/Common/Props/";
    public const string COM_TOOL_PROP = "Morvane/_tools/";
    public const string COM_TOOL_TEXTURES = "Morvane/_tools/Textures/";
    /// <summary>
    /// Leads into Porlund's tree and has the same text as _Porlund_Folder.PUT_INGRED. The two are
    /// separate literals, so if that folder moves both must change together.
    /// </summary>
    public const string COM_IN_INGRED_PROP = "Porlund/_putIngred/Props/";
    /// <summary>
    /// Lies below MG_PT, but is written out in full and does not follow a change to that constant.
    /// </summary>
    public const string COM_RES_PT = "Morvane/_Effect/_Particle/Prefabs/";
    public const string COM_RES_EFS = "Morvane/_Effect/_Sprite/Prefabs/";
    public const string COM_RES_BOARD = "Morvane/_Board/Props/";
    public const string MG_FOODICON = "Morvane/foodIcon/";
    /// <summary>
    /// Built from MG_FOODICON at compile time, which gives "Morvane/foodIcon/_common/". This and
    /// the next two follow a change to MG_FOODICON by themselves; the other prefixes here are full
    /// literals and do not.
    /// </summary>
    public const string MGCOM_ICON = MG_FOODICON + "_common/";
    public const string MG003_ICON = MG_FOODICON + "MG003_itameru/Prefabs/";
    /// <summary>
    /// Ends at the mini-game's folder, while MG003_ICON goes one level deeper into Prefabs/, so a
    /// name that works after one does not fit the other.
    /// </summary>
    public const string MG059_ICON = MG_FOODICON + "MG059_HakatteIreru/";
    public const string MG003_INGRED = "Morvane/MG/MG003_Saute/Props/";
    public const string MG001_PROPS = "Morvane/MG/MG001_Burn/Props/";
    public const string MG004_PROPS = "Morvane/MG/MG004_Boil/Props/";
    public const string MG007_PROPS = "Morvane/MG/MG007_Mash/Props/";
    public const string MG020_PROPS = "Morvane/MG/MG020_Boil2/Props/";
    public const string MG024_PROPS = "Morvane/MG/MG024_MultiBlender/Props/";
    public const string MG030_PROPS = "Morvane/MG/MG030_CharcoalMaker/Props/";
    public const string MG032_PROPS = "Morvane/MG/MG032_Aku/Props/";
    public const string MG049_PROPS = "Morvane/MG/MG049_Saute2/Props/";
    public const string MG059_PROPS = "Morvane/MG/MG059_HakatteIreru/Props/";
    public const string MG090_PROPS = "Morvane/MG/MG090_BurnPanCake/Props/";
    public const string MG093_PROPS = "Morvane/MG/MG093_SkewerIngred_3/Props/";
    public const string MG102_PROPS = "Morvane/MG/MG102_TakeScales/Props/";
    public const string MG113_PROPS = "Morvane/MG/MG113_TemperatureControl/Props/";
    public const string MG114_PROPS = "Morvane/MG/MG114_AutoEggMaker/Props/";
    public const string MG115_PROPS = "Morvane/MG/MG115_PaintPaste/Props/";
    public const string MG118_PROPS = "Morvane/MG/MG118_PutFridge/Props/";
    public const string MG123_PROPS = "Morvane/MG/MG123_HotDog/Props/";
    public const string MG131_PROPS = "Morvane/MG/MG131_ShakeShaker/Props/";
    public const string MG139_PROPS = "Morvane/MG/MG139_BakeCrepe/Props/";
    public const string MG171_PROPS = "Morvane/MG/MG171_YuderuIppatu/Props/";
    public const string MG216_PROPS = "Morvane/MG/MG216_PutInKama/Props/";
    public const string MG230_PROPS = "Morvane/MG/MG230_Omelette/Props/";
    public const string MG246_PROPS = "Morvane/MG/MG246_FormDough/Props/";
    public const string MG295_PROPS = "Morvane/MG/MG295_SpreadCreamSide/Props/";
    public const string MG302_PROPS = "Morvane/MG/MG302_PickCherry/Props/";
    public const string MG306_PROPS = "Morvane/MG/MG306_CutSausage/Props/";
    public const string MG326_PROPS = "Morvane/MG/MG326_RollInStick/Props/";
    public const string MG353_PROPS = "Morvane/MG/MG353_OpenMilkBottle/Props/";
    public const string MG389_PROPS = "Morvane/MG/MG389_Kirikabu/Props/";
    /// <summary>
    /// The MGMulti folders stand beside the single ones, as MGMulti001_Burn does beside MG001_Burn,
    /// so a resource replaced in one is not replaced in the other. No underscore precedes the
    /// number here, unlike in Porlund's MGMulti_012_Knead.
    /// </summary>
    public const string MG_MULTI_001_PROPS = "Morvane/MG/MGMulti001_Burn/Props/";
    public const string MG_MULTI_003_PROPS = "Morvane/MG/MGMulti003_Saute/Props/";
    public const string MG071_PROPS = "Morvane/MG/MG071_Boil_CountDown/Props/";
    public const string MENU = "Morvane/Menu/";
    /// <summary>
    /// Below MENU: the same path comes from MENU followed by "icon_GC/Sprites/".
    /// </summary>
    public const string MENU_JISSEKI_ICON_SP = "Morvane/Menu/icon_GC/Sprites/";
    public const string TEST_PREFAB = "Morvane/Test/Props/";
}
