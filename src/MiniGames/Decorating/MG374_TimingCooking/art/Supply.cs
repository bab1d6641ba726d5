namespace Kelu.MiniGames.MG374;

/// <summary>The next pieces of food, which wait behind the place where they are treated.</summary>
sealed class Supply : Component
{
    const float Size = 0.5f, JumpSeconds = 0.3f, ComeSeconds = 0.35f, OutOfView = 34;

    /// <summary>At the back, to the left of the food.</summary>
    static readonly Vector3[] Spots = [new(12.5f, 0, -12.5f), new(20.5f, 0, -9)];

    int _next;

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
        _next = (_next + 1) % Spots.Length;
        var spot = piece.LocalPosition;
        Tween.MoveToLocal(piece, new(Y: OutOfView), JumpSeconds, Ease.InQuad).Then(() =>
        {
            piece.At(spot).Scaled(0);
            if (needed > Spots.Length) Tween.ScaleTo(piece, new Vector3(Size), ComeSeconds, Ease.OutBack);
        });
    }
}
