namespace Kelu.MiniGames.MG112;

/// <summary>The moulds on a tray behind the one that is being filled. They are filled as the player goes on.</summary>
sealed class OtherMoulds : Component
{
    const float Size = 0.42f, Spacing = 9.6f, TrayHeight = 0.9f;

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

    /// <summary>The one whose place the next full mould takes.</summary>
    public SceneObject Next => _moulds[_filled];

    /// <summary>What has been poured well is seen here from now on.</summary>
    public void Take(Filling filling)
    {
        filling.Object.SetParent(_moulds[_filled++], keepWorldPose: false);
        foreach (var part in filling.Object.Tree()) part.Moving = false;
    }
}
