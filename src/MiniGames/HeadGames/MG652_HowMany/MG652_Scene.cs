namespace Kelu.MiniGames.MG652;

/// <summary>A playroom: toy blocks drop onto a round rug, and a teddy bear counts along.</summary>
sealed class MG652_Scene : IContent
{
    public const string Name = "MG652_HowMany";

    /// <summary>Towards a corner, and so steep that each box shows some of its top unless another stands on it.</summary>
    const float Yaw = 45, Pitch = 48;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(652), () => Photos.Of("Blocks", 84, 84, ToyBlocks.Heap, pitch: 30));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        // The numbers cover the foot of the picture, so the stack stands above its middle.
        var lookAt = Rotations.Euler(0, Yaw, 0) * new Vector3(0, 0, 2.5f);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, lookAt, Pitch, BoxLevel.All[0].Distance, Yaw);
        var room = Playroom.Build(stage.Root).Turned(0, Yaw, 0);
        float side = MiniGameStage.RoomAtSides;
        var teddy = Teddy.Build(room).At(float.Lerp(22, 26, side), 0, float.Lerp(2, -0.5f, side)).Turned(0, -8, 0);
        teddy.Scaled(float.Lerp(0.86f, 1, side));
        var game = stage.Add(new MG652_HowMany
        {
            Friend = teddy.Get<LivingModel>()!,
            p_Boxes = [.. Enumerable.Range(0, ToyBlocks.Count).Select(ToyBlocks.Template)],
            p_Grid = SceneObject.Template(ToyBlocks.Cell),
            p_Button = Buttons.Template(() => Buttons.Tile(null, "Number", 124, 42, colors: Slabs.Gold, corner: 20)
                .Captioned("0", size: 34, on: Slabs.Gold).Staying()),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 652, () => game.Advice, warnings: [Tip.MoreThanThat, Tip.MoreWereHidden, Tip.FewerThanThat],
            y: Caption.Lowest);
    }
}
