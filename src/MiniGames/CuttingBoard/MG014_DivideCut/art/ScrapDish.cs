namespace Kelu.MiniGames.MG014;

/// <summary>The dish beside the board in which ends and skins gather.</summary>
public sealed class ScrapDish : Component
{
    const int Most = 10;
    const float Width = 3, Height = 2.6f, Largest = 3.6f;

    int _count;

    public static ScrapDish Build(SceneObject parent, Vector3 place)
    {
        var dish = Tools.SmallBowl.Build(parent, Palette.Bowl).At(place);
        return dish.Add<ScrapDish>();
    }

    /// <summary>Shows a small copy of what was thrown away. Once the dish is full, it stays as it is.</summary>
    /// <param name="isSeen">It lies on the board, and hops over from there.</param>
    public void Take(SceneObject piece, bool isSeen = false)
    {
        if (!Object.ActiveInTree || _count == Most) return;
        if (piece.GetInTree<MeshRenderer>(includeInactive: true) is not { Mesh: { } mesh } renderer) return;

        var scrap = Object.AddChild("Scrap", Shape.Spread(_count, Most, Width) + new Vector3(0, Height + 0.16f * _count, 0))
            .Turned(50 * Shape.Jitter(_count) - 25, 137 * _count, 60 * Shape.Jitter(_count, 1) - 30);
        var size = mesh.Bounds.Size;
        var lying = scrap.AddChild("Lying");
        if (isSeen && size.X < size.Y)
        {
            // A cut-off end would stand on edge. Its cut face, which looked left on the board, comes to lie upwards.
            lying.At(0, (size.X - size.Y) / 2, 0).Turned(0, 0, 90 * Math.Sign(piece.Right.X));
        }

        lying.AddChild("Mesh", -mesh.Bounds.Center).Showing(mesh, renderer.SharedMaterial);
        scrap.Scaled(Math.Min(Largest / Math.Max(size.X, Math.Max(size.Y, size.Z)), 0.6f));
        _count++;
        if (!isSeen)
        {
            Gathering.Pop(scrap);
            return;
        }

        Gathering.Hop(scrap, renderer.Object.AddChild("Middle", mesh.Bounds.Center));
        renderer.Enabled = false;
    }
}
