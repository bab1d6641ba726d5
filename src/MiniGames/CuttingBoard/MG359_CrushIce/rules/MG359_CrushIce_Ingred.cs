namespace Kelu.MiniGames.MG359;

/// <summary>The block of ice, and how it slides over the board, off it and back.</summary>
sealed class MG359_CrushIce_Ingred : Component
{
    /// <summary>Past these the board ends.</summary>
    public const float Edge = 13;

    const float OUT_MAX_SPD = 0.2f, PLUS_UP_SPD = 0.005f, MOVE_TIME = 30, MISS_TIME = 90, SidePlace = 30, ReturnPlace = 12;

    /// <summary>
    /// For each unit past the edge the block is seen so much further on, leans and sinks, so that it leaves the picture.
    /// </summary>
    const float Further = 0.8f, Lean = 2.2f, MostLean = 13, Drop = 0.3f, MostDrop = 1;

    /// <summary>The block's looks, each smaller than the one before.</summary>
    public SceneObject[] p_IngredModel = [];

    public SceneObject Mat = null!;

    /// <summary>All that is shown of the block.</summary>
    public Jelly Body = null!;

    float s_StartPos, s_GoalPos, s_Count;

    /// <summary>Units a frame.</summary>
    float s_MoveSpd;

    public float X => Object.LocalPosition.X;

    /// <summary>Where it will come to rest.</summary>
    public float Goal => s_IsMoving ? s_StartPos + s_GoalPos : X;

    public bool s_IsMoving { get; private set; }

    /// <summary>Frames since the slide began.</summary>
    public float Count => s_Count;

    public bool IsOffBoard => MathF.Abs(X) > Edge;

    /// <summary>Begins a slide from wherever the block is.</summary>
    /// <returns>Whether it will end on the board.</returns>
    public bool Knock(float knock)
    {
        (s_StartPos, s_Count, s_GoalPos, s_IsMoving) = (X, 0, 2 * knock, true);
        return MathF.Abs(Goal) <= Edge;
    }

    public void Slide()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (frames == 0) return;

        float before = X;
        s_Count = Math.Min(s_Count + frames, MOVE_TIME);
        MoveTo(s_StartPos + s_GoalPos * Maths.Sin(90 * s_Count / MOVE_TIME));
        s_MoveSpd = MathF.Abs(X - before) / frames;
        s_IsMoving = s_Count < MOVE_TIME;
    }

    /// <summary>It goes on to the side as fast as it was, or ever faster if that was slow.</summary>
    public IEnumerator<Wait> OutProduction()
    {
        float side = MathF.Sign(X);
        s_IsMoving = false;
        while (MathF.Abs(X) < SidePlace)
        {
            float frames = qzSysDef.qzCOUNT_UP();
            MoveTo(side * Math.Min(MathF.Abs(X) + s_MoveSpd * frames, SidePlace));
            if (s_MoveSpd < OUT_MAX_SPD) s_MoveSpd = Math.Min(s_MoveSpd + PLUS_UP_SPD * frames, OUT_MAX_SPD);
            yield return Wait.Frame;
        }
    }

    /// <summary>It comes back from the other side.</summary>
    public IEnumerator<Wait> InProduction()
    {
        float from = -X, to = -MathF.Sign(X) * ReturnPlace;
        for (s_Count = 0; s_Count < MISS_TIME; s_Count += qzSysDef.qzCOUNT_UP())
        {
            MoveTo(float.Lerp(from, to, s_Count / MISS_TIME));
            yield return Wait.Frame;
        }

        MoveTo(to);
    }

    void MoveTo(float x)
    {
        Object.LocalPosition = Object.LocalPosition.WithX(x);
        var (past, side) = (Math.Max(MathF.Abs(x) - Edge, 0), MathF.Sign(x));
        Body.Object.At(side * Further * past, -Math.Min(Drop * past, MostDrop), 0)
            .Turned(0, 0, -side * Math.Min(Lean * past, MostLean));
    }
}
