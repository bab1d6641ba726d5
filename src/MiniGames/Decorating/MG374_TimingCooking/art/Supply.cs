namespace Kelu.MiniGames.MG374;

/// <summary>The next pieces of food, which wait behind the place where they are treated.</summary>
sealed class Supply : Component
{
    /// <summary>Wider pots would stand inside each other.</summary>
    public const float Size = 0.38f;

    const float JumpSeconds = 0.3f, ComeSeconds = 0.35f, OutOfView = 34;

    int _next;

    /// <summary>At the back, to the left of the food.</summary>
    public static Vector3[] Spots => [new(float.Lerp(9.8f, 12.5f, MiniGameStage.RoomAtSides), 0, -12.5f), new(20.5f, 0, -9)];

    public static Supply Build(SceneObject parent, SceneObject food)
    {
        var supply = new SceneObject("Supply", parent).Add<Supply>();
        foreach (var spot in Spots)
            food.Copy(supply.Object).At(spot).Scaled(Size).GetInTree<MG374_TimingCooking_IngredKakigoori>()?.SetColor(0);
        return supply;
    }

    /// <summary>One of them jumps up, to drop onto its place. Another one takes its turn, if so many are still needed.</summary>
    public void Send(int needed)
    {
        var piece = Object.Children[_next];
        _next = (_next + 1) % Object.Children.Length;
        var spot = piece.LocalPosition;
        Tween.MoveToLocal(piece, new(Y: OutOfView), JumpSeconds, Ease.InQuad).Then(() =>
        {
            piece.At(spot).Scaled(0);
            if (needed > Object.Children.Length) Tween.ScaleTo(piece, new Vector3(Size), ComeSeconds, Ease.OutBack);
        });
    }
}
