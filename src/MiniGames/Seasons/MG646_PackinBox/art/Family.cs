namespace Kelu.MiniGames.MG646;

/// <summary>Father and child at the table: beside it where there is room, and else behind it.</summary>
sealed class Family
{
    const float ActSeconds = 1.4f;

    static readonly Color Felt = Palette.Rgb(0x5B6FC4), Hair = Palette.Rgb(0x6B4230);

    readonly LivingModel _dad, _child;

    public Family(SceneObject place)
    {
        _dad = Animal("Dad", Palette.Mint, (new(-15.4f, -8, -14), 0.46f), (new(-19.9f, -4, -0.5f), 0.7f));
        _child = Animal("Child", Palette.Sunshine, (new(-10.8f, -8, -14), 0.4f), (new(20, -4, 4), 0.58f));
        var head = _dad.Object.Descendant("Gaze")!;
        head.Part("Hat", Materials.Clay, Hat).At(0, 7.6f, 0).Turned(-6, 0, 8);
        head.Part("Moustache", Materials.Clay, Moustache).At(0, 2.7f, 5.5f);

        LivingModel Animal(string name, Color clothes, (Vector3 Feet, float Size) behind, (Vector3 Feet, float Size) beside)
        {
            var bear = LivingModel.Build(place, name, Animals.Bear(clothes));
            var (feet, size) = MiniGameStage.HasRoomAtSides ? beside : behind;
            bear.Object.At(feet).Scaled(size).WithoutShadow();
            return bear;
        }
    }

    /// <param name="place">On the screen.</param>
    public void Watch(Vector2 place) => _dad.LooksAt = _child.LooksAt = FlatStage.Under(place.X, place.Y, LivingRoom.Pitch);

    public void Enjoy() => _child.Do(Gesture.Cheer, Mood.Laughing, ActSeconds);

    public void Regret() => _child.Do(Gesture.Refuse, Mood.Surprised, ActSeconds);

    public void Thank()
    {
        _dad.Do(Gesture.Cheer, Mood.Loving, ActSeconds);
        _child.Do(Gesture.Cheer, Mood.Proud, ActSeconds);
    }

    static Shape Hat() => Shape
        .Lathe(28, (0, 0), (5.2f, 0, 0.4f), (5, 0.8f, 0.3f), (3.3f, 0.9f, 0.3f), (3, 3.6f, 0.9f), (0, 3.8f))
        .Paint(Felt).Add(Shape.Torus(3.25f, 0.42f).Move(0, 1.3f, 0).Paint(Palette.Sunshine));

    static Shape Moustache() => Shape.Sweep([new(0, 0.2f, 0.2f), new(1.5f, -0.1f, 0), new(3, 0.9f, -0.9f)],
        static along => 0.85f - 0.65f * along).AndMirrored().Paint(Hair);
}
