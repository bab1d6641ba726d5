namespace Kelu.MiniGames.MG007;

/// <summary>What waits on a little plate to crown the mash: mint, or a pat of butter that melts.</summary>
sealed class LastTouch : Component
{
    const float JumpFrames = 24, JumpHeight = 9, PlateSize = 0.46f, PoolRadius = 3.4f, MeltSeconds = 0.8f;

    static readonly Vector3 Plate = new(-9.8f, 0, -14.6f), OnPlate = Plate + new Vector3(0, 0.7f, 0);

    /// <summary>The top of the mash.</summary>
    public Vector3 Place;
    public SceneObject? Pool;

    public static void Build(SceneObject parent, Func<Shape> shape, float height, bool melts)
    {
        Tools.Plate.Build(parent, Palette.Coral).At(Plate).Scaled(PlateSize);
        var piece = parent.AddChild("Last touch", OnPlate).AsMover();
        piece.Part("Piece", Materials.Vegetable, shape);
        var last = piece.Add(new LastTouch { Place = new(0, height, 0.5f) });
        if (melts)
            last.Pool = piece.Part("Pool", MeltedButter.Look, static () => MeltedButter.Pool(1)).At(0, 0.12f, 0).Scaled(0);
    }

    public void Jump()
    {
        task_ModelCircleJump.Entry(Object, Place, JumpHeight, JumpFrames);
        if (Pool != null) After(JumpFrames / qzSysDef._FPS_UPDATE, Melt);
    }

    void Melt()
    {
        Tween.ScaleTo(Pool!, new Vector3(PoolRadius, 1, 0.85f * PoolRadius), MeltSeconds, Ease.OutQuad);
        Tween.ScaleTo(Object.Children[0], new Vector3(1.08f, 0.72f, 1.08f), MeltSeconds);
    }
}
