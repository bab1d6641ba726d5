namespace Kelu.MiniGames.MG112;

/// <summary>The moulds on a tray behind the one that is being filled. They are filled as the player goes on.</summary>
sealed class OtherMoulds : Component
{
    const float Size = 0.42f, Spacing = 9.6f, TrayHeight = 0.9f, GoSeconds = 0.1f;

    SceneObject[] _moulds = [];
    int _filled;

    public static OtherMoulds Build(SceneObject parent, SceneObject mould, int count)
    {
        float room = MiniGameStage.RoomAtSides;
        var tray = parent.AddChild("Tray", new(float.Lerp(8, 11, room), 0, -20)).Scaled(float.Lerp(0.85f, 1, room));
        tray.Part("Wood", Materials.Vegetable, Meshes.Of(count, static count =>
            Shape.Box(Spacing * count + 1.5f, TrayHeight, 9.5f, 0.4f).Move(0, TrayHeight / 2, 0).Paint(Palette.Pot)));
        return tray.Add(new OtherMoulds
        {
            _moulds = [.. Enumerable.Range(0, count).Select(i =>
                mould.Copy(tray).At(Spacing * ((count - 1) / 2f - i), TrayHeight, 0).Scaled(Size))],
        });
    }

    /// <summary>Lets the hop of a full mould end here. The empty one whose place it takes makes room.</summary>
    public void Await(MG_IngredMove hop)
    {
        var empty = _moulds[_filled];
        hop.EndAt(hop.Object.Parent!.PointFromWorld(empty.Position), empty.Scale);
        Tween.ScaleTo(empty, Vector3.Zero, GoSeconds, Ease.InQuad);
    }

    /// <summary>What has been poured well is seen here from now on.</summary>
    public void Take(Filling filling)
    {
        filling.Object.SetParent(_moulds[_filled++].Scaled(Size), keepWorldPose: false);
        foreach (var part in filling.Object.Tree()) part.Moving = false;
    }
}
