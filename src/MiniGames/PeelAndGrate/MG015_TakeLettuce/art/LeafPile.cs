namespace Kelu.MiniGames.MG015;

/// <summary>Lets the torn leaves come down beside the head, on the side where they were torn.</summary>
sealed class LeafPile : Component
{
    const float Height = 24, FallSeconds = 0.35f, DelaySeconds = 0.3f;

    /// <summary>Torn leaves, and pieces of one, as shares of their size on the head.</summary>
    const float WholeSize = 0.66f, PieceSize = 0.7f;

    /// <summary>Where the first, second … leaf of a side comes to lie, and how it is turned. Two nest in two others.</summary>
    static readonly (Vector3 Place, float Yaw)[] Fan =
        [(new(14.5f, 1.1f, -4.5f), 70), (new(12.5f, 1.1f, 7.5f), -20), (new(14.8f, 2, -4.2f), 74), (new(12.8f, 2, 7.8f), -16)];

    public MG015_TakeLettuce Game = null!;

    int _fallen;

    /// <summary>In a narrow window they lie closer, and are smaller.</summary>
    static float Spread => float.Lerp(0.78f, 1, MiniGameStage.RoomAtSides);

    protected override void OnUpdate()
    {
        if (Game.m_scrFood is { } food && _fallen < food.Torn) Drop(food);
    }

    void Drop(scr015_Food food)
    {
        var look = food.Look;
        float side = food.IsLeft ? 1 : -1;
        int number = look.PiecesOfLeaf * (_fallen / (2 * look.PiecesOfLeaf)) + _fallen % look.PiecesOfLeaf;
        var (place, yaw) = Fan[number % Fan.Length];
        place *= new Vector3(side * Spread, 1, 1);
        var leaf = Object.Part("Leaf", Materials.Vegetable,
            Meshes.Of((look, _fallen), static it => Heads.Torn(it.look, it._fallen)))
            .Scaled(Spread * (look.PiecesOfLeaf > 1 ? PieceSize : WholeSize))
            .At(place + Height * Vector3.UnitY).Turned(0, side * yaw, 0);
        leaf.Active = false;
        After(DelaySeconds, () =>
        {
            leaf.Active = true;
            Tween.MoveToLocal(leaf, place, FallSeconds, Ease.OutBounce);
        });
        _fallen++;
    }
}
