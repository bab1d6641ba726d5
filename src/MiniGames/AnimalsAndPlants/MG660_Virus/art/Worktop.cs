/*
 * Builds the scenery round the game and lets it react. Build lays out floor, counter and board,
 * adds the sponge as a flat picture and the cook as a model, and returns the component that holds
 * on to both. The game then calls Watch at each kill, Shudder at each merge and Celebrate at each
 * cleaned level. Places given on the screen are turned into places on the stage by Under with the
 * same Pitch that the stage was made with.
 */
using static Kelu.Art.Figure;
using static Kelu.Game.FlatStage;

namespace Kelu.MiniGames.MG660;

/// <summary>The worktop from above: a large board, and a sponge and a little cook who hope for a clean one.</summary>
sealed class Worktop : Component
{
    public const float Pitch = 60;

    /// <summary>The board's top is y = 0.</summary>
    const float BoardThickness = 1.5f, BoardWidth = 25.4f, BoardDepth = 28.4f, CounterEdge = -17.4f, FloorY = -14;

    static readonly Color Tile = Palette.Rgb(0x8286DA), Board = Palette.Rgb(0xFFDFA6), Trim = Palette.Rgb(0xFFF3E2),
        Boards = Palette.Rgb(0xF0A08A);

    /// <summary>
    /// All of them lie below the green strip, which begins at y = 18 (29 less half of 22).
    /// </summary>
    static readonly (float X, float Y, float Size)[]
        Pores = [(-34, 4, 5), (-30, -22, 4), (34, -20, 5), (36, 6, 3.5f), (6, -27, 3.5f)];

    static readonly (Food Food, float X, float Y, float Turn, float Size)[] Vegetables =
    [
        (Foods.Pumpkin, -484, 141, 0, 0.5f), (Foods.Tomato, -372, 150, 30, 0.66f), (Foods.Carrot, -484, -150, 64, 0.62f),
        (Foods.Pepper, -428, -236, 20, 0.74f),
    ];

    LivingFace _sponge = null!;
    Animator _motion = null!;
    LivingModel _cook = null!;

    /// <summary>Then there is only room for a sponge and a tiny cook between the board and the window's edge.</summary>
    static bool IsNarrow => !MiniGameStage.HasRoomAtSides;

    public static Worktop Build(SceneObject place, SceneObject root)
    {
        BuildCounter(place);
        // From -372 without room at the sides to -476 with all of it; halfway it is -424.
        float x = float.Lerp(-372, -476, MiniGameStage.RoomAtSides);
        var sponge = Ui.Group(root, "Sponge", x, 40, 310);
        // Picture and face both hang in Looks, and the clips move Looks, so they hop as one while
        // the sponge itself keeps its place.
        var looks = Ui.Group(sponge, "Looks");
        Ui.Image(looks, Sponge);
        return sponge.Add(new Worktop
        {
            _sponge = LivingFace.Build(looks, 0, 2, 1.1f),
            _motion = sponge.Animate(new AnimationController(
                Clip.Loop("Rest", 2.6f).Squash("Looks", 1, 1.03f, 1),
                Clip.Once("Hop", 0.7f).MoveY("Looks", 0, (0.25f, 40), (0.45f, 0), 0).Squash("Looks", 0.8f, 1.15f, 0.85f, 1))
                .Then("Hop", "Rest")),
            _cook = Cook(place),
        });
    }

    public void Celebrate()
    {
        // The controller goes back to Rest by itself after the hop.
        _motion.Play("Hop");
        _sponge.Feel(Mood.Singing, 1.5f);
        _cook.Do(Gesture.Cheer, Mood.Laughing, 1.5f);
    }

    /// <summary>Two germs have grown together.</summary>
    /// <param name="place">On the screen.</param>
    public void Shudder(Vector2 place)
    {
        // The cook looks at the spot as well as being startled.
        Watch(place);
        _cook.Do(Gesture.Startle, Mood.Surprised, 1.2f);
    }

    /// <param name="place">On the screen.</param>
    public void Watch(Vector2 place) => _cook.LooksAt = Under(place.X, place.Y, Pitch);

    static void BuildCounter(SceneObject place)
    {
        place.Part("Floor", Materials.Clay.Patterned(Patterns.Boards, Boards), static () =>
            Shape.Ground(40, 70, cells: 6).MapFromAbove(24, turned: true)).At(CounterEdge - 14, FloorY, 0);
        // Half of its 60 units are added to the edge, so the counter begins just at CounterEdge.
        // It lies a board's thickness below zero.
        place.Part("Counter", Materials.Clay.Patterned(Patterns.Checks, Tile), static () =>
            Shape.Ground(60, 60, cells: 8).MapFromAbove(9.4f)).At(CounterEdge + 30, -BoardThickness, 0);
        place.Part("Edge", Materials.Enamel, static () => Shape.Box(1.6f, 2.4f, 60, 0.7f).Paint(Trim))
            .At(CounterEdge, -BoardThickness - 1, 0);
        // Only what has been built so far loses its shadow. The board and the vegetables come
        // later and keep theirs.
        foreach (var part in place.Children) part.WithoutShadow();

        // Nearly the middle of the nine places for germs, which is (80, -20). If those move, the
        // board has to follow.
        var board = place.AddChild("Board", Under(86, -22, Pitch));
        // The slab is centred on its height, so half the thickness down brings its top to y = 0.
        board.Part("Wood", Materials.Clay.Patterned(Patterns.WoodGrain, Board), static () =>
            Slab(0, BoardThickness).MapFromAbove(17)).At(0, -BoardThickness / 2, 0);
        // The lighter slab is a little smaller and higher than the darker one and covers it but
        // for a rim of 0.35, which looks like a groove.
        board.Part("Groove", Materials.Clay, static () => Slab(1, 0.02f).Paint(Board.Darker(0.3f))
            .Add(Slab(1.35f, 0.04f).Paint(Board.Lighter(0.2f)))).WithoutShadow();
        if (IsNarrow) return;
        // The vegetables lie on the counter, not at the height of the board's top.
        foreach (var (food, x, y, turn, size) in Vegetables)
            Foods.Whole(place, food).At(Under(x, y, Pitch).WithY(-BoardThickness)).Turned(0, turn, 0).Scaled(size);
    }

    /// <summary>As large as the board but for a margin.</summary>
    static Shape Slab(float margin, float thickness) => Shape.Extrude(
        Outline.Rectangle(BoardWidth - 2 * margin, BoardDepth - 2 * margin, 2.6f - margin), thickness);

    /// <summary>Beside the counter, or on it.</summary>
    static LivingModel Cook(SceneObject place)
    {
        var cook = LivingModel.Build(place, "Cook", Animals.Rabbit(Palette.Coral));
        // On a narrow screen the cook stands on the counter at about half the size. Otherwise its
        // place is left of CounterEdge and well below the counter's top.
        if (IsNarrow) cook.Object.At(Under(-345, 112, Pitch).WithY(-BoardThickness)).Scaled(0.42f);
        else cook.Object.At(-19.3f, -9, 5.5f).Scaled(0.8f).WithoutShadow();
        return cook;
    }

    static Sprite Sponge => Painter.Sprite("Sponge", 130, 110, p =>
    {
        var sponge = Box(92, 70, 20);
        p.Shadow(sponge, drop: 6, blur: 6, strength: 0.28f).Clay(sponge, Palette.Rgb(0xFFD95E))
            .Clay(Box(92, 22, 9).At(0, 29), Palette.Rgb(0x6FCF8E), shine: 0.3f);
        foreach (var (x, y, size) in Pores)
            p.Fill(Circle(size).At(x, y), Palette.Rgb(0xE5AC36));
    });
}
