namespace Kelu.MiniGames.MG102;

/// <summary>The tool in the player's hand, which follows the finger over the fish while it is down.</summary>
sealed class FishScaler : Component
{
    /// <summary>It leans less over the back, where the hand would rise in front of the fish.</summary>
    const float Size = 0.8f, LeanOnBelly = 50, LeanOnBack = 8;

    /// <summary>Enough to find the point of the skin that is seen below the finger.</summary>
    const int Steps = 4;

    SceneObject _tool = null!;

    public static FishScaler Build(SceneObject fish)
    {
        var tool = fish.AddChild("Scaler").Scaled(Size).AsMover().Hidden();
        PlayerHand.Gripping(Tools.FishScaler.Build(tool), Tools.FishScaler);
        return fish.Add(new FishScaler { _tool = tool, Enabled = false });
    }

    protected override void OnDisabled() => _tool.Active = false;

    protected override void OnLateUpdate()
    {
        _tool.Active = qzInput.IsTpDat();
        if (!_tool.Active) return;

        var ray = SceneCameras.Main!.ScreenRay(qzInput.GetTpDat().Point);
        var (place, height) = (Vector3.Zero, 0f);
        for (int i = 0; i < Steps; i++)
        {
            float distance = (Object.Position.Y + height - ray.Origin.Y) / ray.Direction.Y;
            place = Object.PointFromWorld(ray.Origin + distance * ray.Direction);
            height = ScaledFish.Kind.TopAt(place.X, place.Z);
        }

        float aside = Math.Clamp(place.Z / ScaledFish.Kind.Breadth, -1, 1);
        _tool.At(place).Turned((aside > 0 ? LeanOnBelly : LeanOnBack) * aside * aside * aside, 0, 0);
    }
}
