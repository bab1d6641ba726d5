namespace Kelu.MiniGames.MG015;

/// <summary>Lets the torn leaves come down beside the head, on the side where they were torn.</summary>
sealed class LeafPile : Component
{
    const float Height = 16, FallSeconds = 0.35f, DelaySeconds = 0.3f;

    /// <summary>Torn leaves, as shares of their size on the head and of a sheet.</summary>
    const float WholeSize = 0.66f, PieceSize = 0.85f;

    /// <summary>Where the first, second … leaf of a side comes to lie, and how it is turned.</summary>
    static readonly (Vector3 Place, float Yaw)[] Fan =
        [(new(14.5f, 1.1f, -1), 70), (new(11.5f, 1.3f, 7), -20), (new(16.5f, 1.7f, 5.5f), 30), (new(13.5f, 2.4f, 4), 50)];

    /// <summary>The frilly tip of a leaf, and its crisp foot.</summary>
    static readonly Layer Frill = Foods.CabbageLeaf with
    {
        Width = 12, Depth = 10, Unevenness = 2,
        Top = Palette.Leaf, Rim = Color.Lerp(Palette.Leaf, Palette.DarkLeaf, 0.45f),
    };

    static readonly Layer Foot = Foods.CabbageLeaf with
    {
        Width = 8.5f, Depth = 10, Unevenness = 1.4f, Top = Palette.PaleLeaf.Lighter(0.3f), Rim = Palette.Leaf.Lighter(0.2f),
    };

    public MG015_TakeLettuce Game = null!;

    int _fallen;

    protected override void OnUpdate()
    {
        if (Game.m_scrFood is { } food && _fallen < food.Torn) Drop(food);
    }

    void Drop(scr015_Food food)
    {
        bool isWhole = food.E_FOOD_MODE == eMG015_FOOD_MODE.ONE;
        float side = food.IsLeft ? 1 : -1;
        int number = isWhole ? _fallen / 2 : 2 * (_fallen / 4) + _fallen % 2;
        var (place, yaw) = Fan[number % Fan.Length];
        place *= new Vector3(side, 1, 1);
        var leaf = isWhole
            ? Object.Part("Leaf", Materials.Vegetable, Meshes.Of(_fallen, Heads.TornCabbage)).Scaled(WholeSize)
            : (_fallen % 2 == 0 ? Frill : Foot).Build(Object, "Leaf", Materials.Vegetable).Scaled(PieceSize);
        if (!isWhole) place.Y += 0.5f * number;
        leaf.At(place + Height * Vector3.UnitY).Turned(0, side * yaw, 0);
        leaf.Active = false;
        Tween.MoveToLocal(leaf, place, FallSeconds, Ease.OutBounce).After(DelaySeconds);
        After(DelaySeconds, () => leaf.Active = true);
        _fallen++;
    }
}
