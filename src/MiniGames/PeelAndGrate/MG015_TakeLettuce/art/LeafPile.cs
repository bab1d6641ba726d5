namespace Kelu.MiniGames.MG015;

/// <summary>Lets the torn leaves come down beside the head, on the side where they were torn.</summary>
sealed class LeafPile : Component
{
    const float Height = 16, FallSeconds = 0.35f, DelaySeconds = 0.3f;

    /// <summary>Torn leaves, as shares of their size on the head and of a sheet.</summary>
    const float WholeSize = 0.74f, PieceSize = 0.75f;

    /// <summary>Lays the leaves of both sides with their tips outwards.</summary>
    const float WholeYaw = 40;

    /// <summary>From the middle of the board to the middle of a pile.</summary>
    static readonly Vector3 Place = new(15.5f, 1.1f, 5);

    static readonly Layer Lettuce = Foods.CabbageLeaf with
    {
        Width = 12, Depth = 10, Unevenness = 2,
        Top = Palette.Leaf.Lighter(0.35f), Rim = Color.Lerp(Palette.Leaf, Palette.Pea, 0.4f),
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
        var strewn = new Vector3(1.6f * Shape.Jitter(_fallen, 1), 0.45f * (_fallen / 2), 4 * Shape.Jitter(_fallen, 2) - 2);
        var place = Place * new Vector3(side, 1, 1) + strewn;
        var leaf = isWhole
            ? Object.Part("Leaf", Materials.Vegetable, Meshes.Of(_fallen, Heads.TornCabbage)).Scaled(WholeSize)
            : Lettuce.Build(Object, "Leaf", Materials.Vegetable).Scaled(PieceSize);
        leaf.At(place + Height * Vector3.UnitY).Turned(0, isWhole ? side * WholeYaw + 8 * strewn.X : 80 * _fallen, 0);
        leaf.Active = false;
        Tween.MoveToLocal(leaf, place, FallSeconds, Ease.OutBounce).After(DelaySeconds);
        After(DelaySeconds, () => leaf.Active = true);
        _fallen++;
    }
}
