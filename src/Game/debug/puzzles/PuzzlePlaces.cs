namespace Kelu.Game;

/// <summary>
/// The places that the pictures of the picture puzzle show, each with a light and colours of its own. <c>tools/make-puzzles</c>
/// takes the pictures here; the game only shows them, since such a place is dear to build. They are full to the edges, so that
/// every tile can be told from the others.
/// </summary>
sealed class PuzzlePlaces : IContent
{
    /// <summary>In the order of <see cref="PuzzlePictures"/>.</summary>
    static readonly View[] All =
    [
        new(CookingTogether.Build, new(0, 19.5f, 0), Pitch: 13, Width: 68),
        new(FullHouse.Build, new(0, 9, -3), Pitch: 32, Width: 76),
        new(AnglersDream.Build, Vector3.Zero, Pitch: 0, Width: 100),
        new(FairAtSunset.Build, new(0, 20, 0), Pitch: 13, Width: 80),
        new(WinterNight.Build, new(0, 22, 0), Pitch: 11, Width: 72),
        new(Feast.Build, Vector3.Zero, Pitch: 62, Width: 86),
    ];

    public void Register(Catalogue catalogue)
    {
        foreach (var (name, view) in PuzzlePictures.Names.Zip(All)) catalogue.Scene($"Puzzle_{name}", view.Show);
    }

    /// <param name="Target">What the camera looks at.</param>
    /// <param name="Width">How much is seen there from side to side.</param>
    sealed record View(Action<SceneObject> Build, Vector3 Target, float Pitch, float Width) : IShared
    {
        public void Show()
        {
            Build(new SceneObject("Place"));
            var camera = new SceneObject("Camera").Turned(Pitch, 180, 0).Add(new Camera { Near = 10, Far = 2000 });
            camera.Object.Position = Target + camera.Object.Rotation * new Vector3(0, 0, -Width / 2 / camera.HalfSizeAt(1).Y);
        }
    }
}
