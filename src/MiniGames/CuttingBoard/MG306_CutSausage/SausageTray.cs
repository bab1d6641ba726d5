namespace Kelu.MiniGames.MG306;

/// <summary>The tray in front of the string, on a little table. It fills up.</summary>
sealed class SausageTray : Component
{
    /// <summary>It is tipped towards the player, who so sees the sausages.</summary>
    const float Slope = 24;

    const float Height = 15, TraySize = 0.84f, SausageSize = 0.74f, Wobble = 0.1f;

    /// <summary>A sausage whose middle is so high above the tray's foot is taken up, and settles in its place.</summary>
    const float Reach = 9;

    const float SettleSeconds = 0.15f;

    const int InLowerLayer = 6;

    /// <summary>Two by two from the back to the front, and then aslant in the hollows between them.</summary>
    static readonly Vector3[] Places =
    [
        .. from z in new[] { -4.7f, 0, 4.7f } from x in new[] { -5, 5 } select new Vector3(x, 2.3f, z),
        .. from z in new[] { -2.35f, 2.35f } from x in new[] { 4.6f, -4.6f } select new Vector3(x, 6.2f, z),
    ];

    SceneObject[] _sausages = [];
    Jelly _tray = null!;
    int _count;

    public SceneObject Tray => _tray.Object;

    public static SausageTray Build(SceneObject parent)
    {
        var table = Tools.ServingTable(Height);
        table.SetParent(parent, keepWorldPose: false);
        var tray = table.At(0, Height, 13).AddChild("Tray", new(0, 3, 0)).Turned(Slope, 0, 0);
        Tools.Tray.Build(tray, Palette.Sunshine).Scaled(TraySize);
        return table.Add(new SausageTray
        {
            _tray = tray.Add<Jelly>(),
            _sausages = [.. Places.Select((place, i) => Lying(tray.AddChild($"Sausage {i}", place), i))],
        });
    }

    /// <summary>Takes up a sausage as soon as it has fallen so far.</summary>
    public void Catch(SceneObject sausage)
    {
        if (!sausage.Active || sausage.Position.Y > _tray.Object.Position.Y + Reach || _count == _sausages.Length) return;

        sausage.Active = false;
        var settled = _sausages[_count++];
        var place = settled.LocalPosition;
        settled.At(place + new Vector3(0, Reach / 2, 0)).Active = true;
        Tween.MoveToLocal(settled, place, SettleSeconds, Ease.InQuad);
        _tray.Slap(Wobble);
    }

    static SceneObject Lying(SceneObject place, int i)
    {
        float aslant = i < InLowerLayer ? 0 : i % 2 == 0 ? 16 : -16;
        place.Turned(90, 16 * Shape.Jitter(i, 1) - 8 + aslant, 0).Scaled(SausageSize);
        return Sausages.Build(place, isTied: false).Hidden();
    }
}
