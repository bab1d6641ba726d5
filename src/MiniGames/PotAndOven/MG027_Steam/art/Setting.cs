/*
 * Holds the food, places and camera views of each variant, and builds the wine for the pan. Of
 * makes a new data object on each call; the scene uses it both for its camera and as the source of
 * the game's templates. InSteamer adds what the pudding and the rice have in common.
 */
namespace Kelu.MiniGames.MG027;

/// <summary>What each variant steams and shows.</summary>
static class Setting
{
    const float X = 74.04176f;

    static readonly LiquidLook WhiteWine = new(Color.Hex(0xFFE9A0), Color.Hex(0xFFF6D6)) { Opacity = 0.94f, StreakShare = 0.3f };

    /// <summary>A steamer stands on a pot of boiling water.</summary>
    public const float PotHeight = 8.2f;

    /// <summary>
    /// Any number other than 0 and 1 gives the rice, which has no named places.
    /// </summary>
    public static MG027_Steam_Data Of(int variant) => variant switch
    {
        0 => new()
        {
            p_IngredNum = 7,
            p_IngredData = SceneObject.Template(SteamedFood.Clam),
            p_LocatorData = SceneObject.Template(() => SteamedFood.Places(7, 5.8f, withMiddle: true, size: 1.14f)),
            p_InSuimenData = SceneObject.Template(Wine),
            p_MenuItemName = "MENU_GameSelect_Frypan00",
            p_NGKogeFlag = true,
            SmokeHeight = 8,
            UP_CAMERA_DATA = new(78, new(X, 5, 0.8f), new(303, 0, 0)),
            BASE_CAMERA_DATA = new(80, new(X, 7, 0), new(322, 0, 0)),
            NEAR_CAMERA_DATA = new(70, new(X, 7, 0), new(322, 0, 0)),
        },
        1 => InSteamer(new()
        {
            p_IngredNum = 3,
            p_IngredData = SceneObject.Template(SteamedFood.Pudding),
            p_LocatorData = SceneObject.Template(() => SteamedFood.Places(3, 4.8f, withMiddle: false)),
        }),
        _ => InSteamer(new() { p_IngredData = SceneObject.Template(SteamedFood.Rice) }),
    };

    /// <summary>
    /// Fills in the object it is given and returns that same one.
    /// </summary>
    static MG027_Steam_Data InSteamer(MG027_Steam_Data data)
    {
        (data.p_MenuItemName, data.p_NGKogeFlag) = ("MENU_GameSelect_mushiki00", true);
        (data.p_EXSmokeFlag, data.p_EXSmokeY, data.SmokeHeight) = (true, 6, 13);
        // The game starts with this view and comes back to it for taking off the lid.
        data.UP_CAMERA_DATA = new(84, new(X, 15.5f, 0), new(302, 0, 0));
        data.BASE_CAMERA_DATA = new(118, new(X, 16, 0), new(342, 0, 0));
        // It looks the same way as the base view but from 102 instead of 118, for a lid opened too
        // early or burnt food.
        data.NEAR_CAMERA_DATA = new(102, new(X, 16, 0), new(342, 0, 0));
        return data;
    }

    static SceneObject Wine()
    {
        var wine = new SceneObject("Wine");
        var surface = Liquid.In(wine, Tools.Pan, 0.3f, WhiteWine);
        // Lowers the surface by the height of the pan's hollow floor.
        surface.Object.At(0, -Tools.Pan.Hollow!.Floor, 0);
        return wine.Add(new Simmering { Wine = surface }).Object;
    }

    /// <summary>Lets the wine boil and burn as the game says.</summary>
    sealed class Simmering : Component
    {
        public Liquid Wine = null!;

        protected override void OnUpdate()
        {
            if (_GameMainCommon.s_GameMainObj is not MG027_Steam game) return;
            // Moves by at most 1 per second, so going from 0.4 to 1 when the food is done takes
            // 0.6 seconds.
            Wine.Boil = Maths.MoveTowards(Wine.Boil, game.Boil, Time.Delta);
            if (game.HasBurnt) Wine.Scorch = 1;
        }
    }
}
