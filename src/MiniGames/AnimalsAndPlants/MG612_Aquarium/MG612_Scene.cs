/*
 * Registers the mini-game's icon and its scene, and builds the scene when the catalogue calls for
 * it. The weeds and the cat are made before the game, which takes them as properties, and the
 * caption comes last because it asks the game for its advice.
 */
namespace Kelu.MiniGames.MG612;

/// <summary>A tank of goldfish, with a row of biscuits to click below them.</summary>
sealed class MG612_Scene : IContent
{
    public const string Name = "MG612_Aquarium";

    /// <summary>The icons stand where captions usually do.</summary>
    const float CaptionHeight = -184;

    /// <summary>Half of what it will be on an icon.</summary>
    const float PictureSize = 64;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(612), static () => Photos.Of("Goldfish", 84, 84, IconFish, pitch: 0));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._NO_KITCHEN, new(0, Tank.MiddleHeight, 0), pitch: 0, Tank.CameraDistance);
        var weeds = Tank.Build(stage.Root);
        var cat = Bystanders.Cat(stage.Root);
        // Moves from x = -28 to -38 as the room at the sides goes from 0 to 1. At z = -44 it sits
        // between the water and the painted room, so it is seen through the water's tint.
        cat.Object.At(-float.Lerp(28, 38, MiniGameStage.RoomAtSides), 8, -44).Scaled(1.35f).WithoutShadow();
        cat.HoldsStill = true;
        // The half turn about x makes y grow downwards in the tank, and the scale makes 44 of its
        // units 11 on the stage.
        var game = stage.Add(new MG612_Aquarium
        {
            p_oField = stage.Root.AddChild("Tank", new(0, Tank.MiddleHeight, 0)).Turned(180, 0, 0).Scaled(Tank.Size),
            p_oEsa = SceneObject.Template(FishArt.Food),
            p_resIcon = TapIconTemplates.Popping(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_PUSH_TO_REVIVE,
                Photos.Of("Fish biscuit", 120, 120, FishArt.Picture, pitch: 0) with { Size = new(PictureSize) }),
            p_weed = weeds,
            Onlooker = cat,
        });
        Caption<Tip>.Build(stage.Root2D, game: 612, () => game.Advice, warnings: [Tip.Sank], y: CaptionHeight);
    }

    static void IconFish(SceneObject parent) => Goldfish.Build(parent, GoldfishBreed.Comet);
}
