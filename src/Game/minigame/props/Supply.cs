namespace Kelu.Game;

/// <summary>The bowl of raw pieces beside the place of work. One hops out for each that drops in.</summary>
public sealed class Supply : Component
{
    const float HopHeight = 16, HopSeconds = 0.3f;

    public List<SceneObject> Pieces = [];

    public void Take()
    {
        if (Pieces.Count == 0) return;

        var piece = Pieces[^1];
        Pieces.RemoveAt(Pieces.Count - 1);
        Tween.MoveToLocal(piece, new(Y: piece.LocalPosition.Y + HopHeight), HopSeconds, Ease.OutQuad);
        Tween.ScaleTo(piece, Vector3.Zero, HopSeconds, Ease.InQuad).Then(() => piece.Destroy());
    }
}
