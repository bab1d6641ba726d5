namespace Kelu.Game;

/// <summary>Pictures of the fishing tackle, taken of its models.</summary>
static class FishingPictures
{
    const int Levels = 3;

    /// <summary>Leaning, as on the board of the equipment, with its reel.</summary>
    public static Sprite Rod(int level, float size) => Photos.Of("rod", size, size, place =>
    {
        var rod = place.AddChild("Rod").Turned(0, 0, 38);
        rod.Part("Blank", Materials.Wet, Meshes.Of(level, Tackle.Rod)).Scaled(1.7f, 0.62f, 1.7f);
        rod.Part("Reel", Materials.Wet, Meshes.Of(level, Tackle.Reel)).At(0, 6.5f, 2).Scaled(0.8f);
    }, level, pitch: 0);

    public static Sprite Reel(int level, float size) => Photos.Of("reel", size, size, place =>
    {
        place.Part("Reel", Materials.Wet, Meshes.Of(level, Tackle.Reel)).Turned(0, 24, 0);
        place.Part("Handle", Materials.Wet, Meshes.Of(level, Tackle.Handle)).At(0, 0, 3.6f).Turned(0, 0, -130);
    }, level, pitch: 10);

    public static Sprite Hook(int level, float size) =>
        Photos.Of("hook", size, size, place => place.Part("Hook", Materials.Steel, Meshes.Of(level, Tackle.Hook)), level,
            pitch: 0);

    public static Sprite Float(float size) =>
        Photos.Of("float", size, size, static place => place.Part("Float", Materials.Wet, Tackle.Float).Turned(0, 0, -8),
            pitch: 6);

    /// <summary>A bucket full of chum.</summary>
    public static Sprite Bait => Photos.Of("bait", 110, 104, static place =>
        place.Part("Bucket", Materials.Clay, Tackle.BaitBucket), pitch: 22);

    public static Sprite Truck => Photos.Of("fish truck", 330, 190, static place =>
        place.Part("Truck", Materials.Clay, FishTruck.Build), pitch: 12);

    /// <summary>One picture for each level.</summary>
    public static Sprite[] Icons(Func<int, float, Sprite> pictureOf, float size) =>
        [.. Enumerable.Range(0, Levels).Select(level => pictureOf(level, size))];
}
