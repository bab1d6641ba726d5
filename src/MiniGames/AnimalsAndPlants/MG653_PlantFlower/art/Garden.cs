namespace Kelu.MiniGames.MG653;

/// <summary>
/// What lies behind the flowers: a lawn with a high hedge, which goes by from bed to bed, and two gardeners. The bed itself is
/// flat, like the flowers.
/// </summary>
sealed class Garden : Component
{
    public const float Pitch = 8;

    const float GroundY = -10, ReactSeconds = 1.4f, CloudWay = 680;

    /// <summary>The one at the left of the view, the one in it, and the one at its right.</summary>
    readonly SceneObject[] _panels = new SceneObject[Hedges.Kinds];
    LivingModel _rabbit = null!, _pig = null!;

    public SceneObject Bed { get; private set; } = null!;

    /// <param name="place">The solid part.</param>
    /// <param name="root">The flat one.</param>
    public static Garden Build(SceneObject place, SceneObject root)
    {
        var view = FacingCamera.Group(null, "View", eSYS_LAYER_DEF.eL_2D_BEFORE);
        Ui.Backdrop(view, GardenArt.Sky);
        var clouds = task_BG_Cloud.Entry(SceneObject.Template(GardenArt.Cloud), view, eSYS_LAYER_DEF.eL_2D_BEFORE);
        clouds.SetPosXRange(-CloudWay, CloudWay);
        clouds.SetPosYRange(200, 270);
        clouds.SetPosZ(-1);
        place.At(0, GroundY, 0);
        place.Part("Lawn", Materials.Clay, Hedges.Lawn);
        var garden = place.Add<Garden>();
        for (int i = 0; i < Hedges.Kinds; i++) garden._panels[i] = Hedges.Build(place, i);
        garden.PlacePanels(0);

        float side = MiniGameStage.RoomAtSides, size = float.Lerp(0.42f, 0.64f, side), x = float.Lerp(14.9f, 19.6f, side);
        garden._rabbit = Gardener("Rabbit", Animals.Rabbit(Palette.Sky), -x);
        garden._pig = Gardener("Pig", Animals.Pig(Palette.Sunshine), x);
        place.WithoutShadow();

        garden.Bed = Ui.Group(root, "Bed");
        Ui.Image(garden.Bed, GardenArt.BedBack, y: GardenArt.BedHeight).Object.At(0, GardenArt.BedHeight, 40);
        Ui.Image(garden.Bed, GardenArt.BedFront, y: GardenArt.BedHeight).Object.At(0, GardenArt.BedHeight, -6);
        return garden;

        LivingModel Gardener(string name, ModelledFigure looks, float x)
        {
            var gardener = LivingModel.Build(place, name, looks);
            gardener.Object.At(x, 0, 0).Scaled(size);
            return gardener;
        }
    }

    /// <param name="place">Where on the screen a flower has been planted.</param>
    public void Enjoy(Vector3 place)
    {
        const float UnitSize = 24;
        _rabbit.LooksAt = _pig.LooksAt = new(-place.X / UnitSize, place.Y / UnitSize, 6);
        Do(Gesture.Munch, Mood.Laughing);
    }

    public void Regret() => Do(Gesture.Startle, Mood.Surprised);

    public void Celebrate() => Do(Gesture.Cheer, Mood.Singing);

    /// <param name="bed">Where the bed is.</param>
    /// <param name="share">How far the hedge has moved on to its next part.</param>
    public void Scroll(float bed, float share)
    {
        Bed.LocalPosition = new(bed, 0, 0);
        if (share >= 1)
        {
            var first = _panels[0];
            Array.Copy(_panels, 1, _panels, 0, _panels.Length - 1);
            _panels[^1] = first;
            share = 0;
        }
        PlacePanels(share);
    }

    void PlacePanels(float share)
    {
        for (int i = 0; i < _panels.Length; i++) _panels[i].LocalPosition = new((1 - i + share) * Hedges.Width, 0, 0);
    }

    void Do(Gesture gesture, Mood mood)
    {
        _rabbit.Do(gesture, mood, ReactSeconds);
        _pig.Do(gesture, mood, ReactSeconds);
    }
}
