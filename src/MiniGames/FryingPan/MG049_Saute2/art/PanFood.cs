namespace Kelu.MiniGames.MG049;

/// <summary>
/// Loose food that lies in a heap, is turned over by a shake, and comes apart in the air. It browns, and takes the colour of
/// the sauce that is poured over it.
/// </summary>
sealed class PanFood : Component
{
    /// <summary>By the look from fresh to done, and burnt: where it stands among the looks of <see cref="Browning"/>.</summary>
    static readonly int[] Stages = [1, 2, 3, 4];

    /// <summary>After so many frames a third of the old look is left.</summary>
    const float MeltingFrames = 14;

    const float StirAngle = 70, StirHeight = 2.6f, FlightWidth = 0.75f, FlightHeight = 9;
    const float CoverFrames = 2 * qzSysDef._FPS_UPDATE;

    static readonly Color Crust = new(0.78f, 0.56f, 0.38f);

    readonly List<Piece> _pieces = [];
    readonly List<Ingredient> _ingredients = [];
    SceneObject _heap = null!;
    SceneObject? _cover;
    Jelly _jelly = null!;
    Sizzle _sizzle = null!;
    float _turned;

    /// <summary>How many times something was mixed in.</summary>
    int _additions;

    /// <summary>From 0, fresh, over 2, done, to burnt.</summary>
    public int Look { get; set; }

    public static PanFood Build(SceneObject food, PanDish dish)
    {
        var heap = food.AddChild("Heap", new(0, dish.Floor, 0)).AsMover();
        var model = food.Add(new PanFood { _heap = heap, _jelly = heap.Add<Jelly>(), _sizzle = Sizzle.Over(food, 5.5f) });
        foreach (var portion in dish.Portions) model.Add(portion);
        if (dish.Cover is { } color)
        {
            var cover = Meshes.Of(color, it => Garnish.Coat(it, 5.6f, 2.6f, 5.6f, runs: 0.7f));
            model._cover = heap.Part("Cover", Materials.Wet, cover).At(0, 0.2f, 0).Hidden();
        }

        return model;
    }

    /// <summary>Turns the heap over, from 0 to 1.</summary>
    public void Stir(float share)
    {
        float turn = Maths.SmoothStep(0, 1, share), spin = 360 * turn;
        _heap.LocalAngles = new(0, _turned + StirAngle * turn, 0);
        if (share == 1) _turned += StirAngle;
        foreach (var piece in _pieces)
        {
            float hop = Maths.Sin(180 * Maths.Clamp01(1.6f * share - 0.6f * piece.Luck));
            piece.Place(piece.Home + new Vector3(0, StirHeight * (0.4f + piece.Luck) * hop, 0), spin);
        }
    }

    /// <summary>Lets the pieces fly apart and come together again, from 0 to 1.</summary>
    public void Loosen(float share)
    {
        float apart = Maths.Sin(180 * share);
        foreach (var piece in _pieces)
        {
            var place = piece.Home * new Vector3(1 + FlightWidth * apart, 1, 1 + FlightWidth * apart);
            piece.Place(place + new Vector3(0, FlightHeight * (piece.Luck - 0.4f) * apart, 0), 720 * share);
        }
    }

    public void Land()
    {
        foreach (var piece in _pieces) piece.Place(piece.Home, 0);
        _jelly.Slap(0.25f);
        _sizzle.Splash();
    }

    /// <summary>Shows the egg or the sauce that runs over the food.</summary>
    public void Cover()
    {
        if (_cover == null || _additions > 0) return;

        _cover.Active = true;
        Tween.Value(_cover, 0, 1, CoverFrames / qzSysDef._FPS_UPDATE, Ease.Linear, share =>
        {
            float width = Maths.SmoothStep(0, 0.35f, share), height = 1 - Maths.SmoothStep(0.55f, 1, share);
            _cover.LocalScale = new(0.2f + 0.85f * width, 0.15f + 0.9f * width * height, 0.2f + 0.85f * width);
        }).Then(() => _cover.Active = false);
    }

    /// <summary>The pieces that come with the next addition fall among the others.</summary>
    /// <param name="share">Of them, from 0 to 1.</param>
    public void Join(float share)
    {
        foreach (var ingredient in _ingredients) ingredient.Join(_additions + 1, share);
    }

    /// <summary>From now on it has the colour of what was poured in, and the pieces that came with it.</summary>
    public void Mix()
    {
        _additions++;
        foreach (var ingredient in _ingredients) ingredient.Show(_additions);
    }

    /// <summary>When it burns, it will only get browner than it is.</summary>
    public void KeepFromCharring()
    {
        foreach (var ingredient in _ingredients) ingredient.KeepFromCharring();
    }

    protected override void OnUpdate()
    {
        float share = 1 - MathF.Exp(-qzSysDef.qzCOUNT_UP() / MeltingFrames);
        foreach (var ingredient in _ingredients) ingredient.Approach(Stages[Look], share);
        bool isBurnt = Look == MG049_Ingred.Burnt;
        _sizzle.Bubbles = isBurnt ? 0 : 14;
        _sizzle.Spatter = isBurnt ? 0 : 5;
        _sizzle.Smoke = isBurnt ? 9 : 0;
    }

    void Add(Portion portion)
    {
        var ingredient = new Ingredient(portion);
        _ingredients.Add(ingredient);
        for (int i = 0; i < portion.Count; i++)
        {
            // Turned, so that no two portions lie in the same places.
            var home = Rotations.Euler(0, 75 * _ingredients.Count, 0) * Shape.Spread(i, portion.Count, portion.Radius);
            home.Y = portion.Height * (1 - home.LengthSquared() / (portion.Radius * portion.Radius + 0.01f)) + portion.Lift;
            var angles = new Vector3(portion.Tilt * (2 * Shape.Jitter(i, 1) - 1), 360 * Shape.Jitter(i, 2), 0);
            var model = _heap.Part(portion.Name, ingredient.Shown, portion.Shapes[i % portion.Shapes.Length]).At(home);
            model.LocalAngles = angles;
            ingredient.Pieces.Add(model);
            _pieces.Add(new(model, home, angles, Shape.Jitter(i, 3)));
        }

        ingredient.Show(_additions);
    }

    readonly record struct Piece(SceneObject Model, Vector3 Home, Vector3 Angles, float Luck)
    {
        /// <param name="spin">By whole turns it comes to lie as it lay.</param>
        public void Place(Vector3 place, float spin)
        {
            Model.LocalPosition = place;
            Model.LocalAngles = Angles + new Vector3(Luck > 0.5f ? spin : -spin, 0, 0);
        }
    }

    /// <summary>All pieces of a portion, which share one material.</summary>
    sealed class Ingredient(Portion portion)
    {
        public readonly List<SceneObject> Pieces = [];
        public readonly Material Shown = portion.Looks[0].Clone();

        Material[] _looks = portion.Looks;

        public void Show(int additions)
        {
            if (additions > 0) _looks = portion.MixedLooks ?? portion.Looks;
            foreach (var piece in Pieces) piece.Active = additions >= portion.Joins;
        }

        public void Join(int addition, float share)
        {
            if (addition != portion.Joins) return;
            for (int i = 0; i < Pieces.Count; i++) Pieces[i].Active = i < share * Pieces.Count;
        }

        public void KeepFromCharring()
        {
            var crisp = _looks[^2].Clone();
            (crisp.Color, crisp.MottleColor) = (crisp.Color * Crust, crisp.MottleColor * Crust);
            _looks = [.. _looks[..^1], crisp];
        }

        public void Approach(int stage, float share) => Shown.Approach(_looks[stage], share);
    }
}

/// <summary>Equal pieces of food in a heap.</summary>
/// <param name="Looks">From raw to burnt: see <see cref="Browning"/>.</param>
sealed record Portion(string Name, int Count, float Radius, float Height, Material[] Looks, params Func<Shape>[] Shapes) : IShared
{
    public float Lift { get; init; }

    /// <summary>How far the pieces lean, in degrees.</summary>
    public float Tilt { get; init; } = 16;

    /// <summary>The looks that it gets with the first addition.</summary>
    public Material[]? MixedLooks { get; init; }

    /// <summary>With which addition it comes; 0 if it is there from the start.</summary>
    public int Joins { get; init; }
}

/// <summary>All that lies in the pan for one dish.</summary>
/// <param name="Cover">The sauce that is poured over it.</param>
sealed record PanDish(float Floor, Color? Cover, params Portion[] Portions) : IShared;
