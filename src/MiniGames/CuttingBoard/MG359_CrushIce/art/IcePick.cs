namespace Kelu.MiniGames.MG359;

static class IcePick
{
    /// <summary>Upright, with its tip at the origin. It stabs as soon as it is there.</summary>
    public static void Build(SceneObject root)
    {
        var pick = root.AddChild("Pick").AsMover();
        Tools.IcePick.Build(pick).Turned(-90, 0, 0);
        root.Animate(Clip.Once("Stab", 0.13f).MoveY("Pick", 4, (0.07f, -0.5f, Ease.InQuad), (0.13f, 0, Ease.OutQuad)));
    }
}
