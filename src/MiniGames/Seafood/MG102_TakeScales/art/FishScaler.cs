namespace Kelu.MiniGames.MG102;

/// <summary>The tool in the player's hand, which follows the finger over the fish while it is down.</summary>
sealed class FishScaler : Component
{
    /// <summary>How far towards the belly, as a share of the way, it follows the curve of the fish.</summary>
    const float Size = 0.8f, Lowest = 0.8f;

    /// <summary>How far it is above the skin, so that it lies on the scales.</summary>
    const float Above = 1.3f;

    /// <summary>Enough to find the point of the skin that is seen below the finger.</summary>
    const int Steps = 6;

    SceneObject _tool = null!;

    public static FishScaler Build(SceneObject fish)
    {
        var tool = fish.AddChild("Scaler").Scaled(Size).AsMover().Hidden().Add<ReachingHand>().Object;
        PlayerHand.Gripping(Tools.FishScaler.Build(tool), Tools.FishScaler);
        return fish.Add(new FishScaler { _tool = tool, Enabled = false });
    }

    protected override void OnDisabled() => _tool.Active = false;

    protected override void OnLateUpdate()
    {
        _tool.Active = qzInput.IsTpDat();
        if (!_tool.Active) return;

        var fish = ScaledFish.Kind;
        var ray = SceneCameras.Main!.ScreenRay(qzInput.GetTpDat().Point);
        var (place, height, aside) = (Vector3.Zero, 0f, 0f);
        for (int i = 0; i < Steps; i++)
        {
            float distance = (Object.Position.Y + height - ray.Origin.Y) / ray.Direction.Y;
            place = Object.PointFromWorld(ray.Origin + distance * ray.Direction);

            // Over the back it stays level, or else its handle would go through the fish.
            aside = Math.Clamp(place.Z / fish.Breadth, 0, Lowest);
            height = float.Lerp(height, fish.TopAt(place.X, aside * fish.Breadth) + Above, 0.6f);
        }

        float slope = fish.Thickness / fish.Breadth * aside / MathF.Sqrt(1 - aside * aside);
        _tool.At(place).Turned(Maths.Atan2(slope, 1), 0, 0);
    }
}
