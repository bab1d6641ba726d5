namespace Kelu.MiniGames.MG357;

/// <summary>Herbs on the board: tufts that hop aside under the blade, and are whole at first and fine at last.</summary>
sealed class HerbHeap : Component
{
    /// <summary>The share of its width by which the heap has spread in the end.</summary>
    const float Spreading = 0.22f;

    /// <summary>So far from the edge the herbs still hop.</summary>
    const float Reach = 6;

    const float JumpHeight = 12.5f, RiseSeconds = 0.32f, FallSeconds = 0.2f, BowlFrames = 18, Filled = 5.9f;

    static readonly Vector3 InBowl = new(0.64f, 1.15f, 0.88f);

    public Tuft[] Tufts = [];

    /// <summary>From 0 for whole herbs to 1 for finely chopped ones.</summary>
    public float Fineness
    {
        get;
        set
        {
            field = value;
            foreach (var tuft in Tufts) tuft.Show((int)MathF.Round(value * (Tuft.Looks - 1)), 1 + Spreading * value);
        }
    }

    /// <param name="x">Where the edge comes down.</param>
    public void Toss(float x)
    {
        foreach (var tuft in Tufts)
            if (MathF.Abs(tuft.Object.LocalPosition.X - x) is var away and < Reach) tuft.Hop(1 - away / Reach);
    }

    /// <summary>The bowl hops onto the board, and the herbs jump into it.</summary>
    public void JumpInto(SceneObject bowl) => StartRoutine(Jump(bowl));

    IEnumerator<Wait> Jump(SceneObject bowl)
    {
        bowl.Active = true;
        Tween.MoveToLocal(Object, new(Y: JumpHeight), RiseSeconds, Ease.OutQuad);
        Tween.ScaleTo(Object, InBowl, RiseSeconds);
        task_ModelCircleJump.Entry(bowl, bowl.Parent!.PointFromWorld(Object.Parent!.PointToWorld(Vector3.UnitY)), 2, BowlFrames);
        yield return Wait.Seconds(RiseSeconds);
        Tween.MoveToLocal(Object, new(Y: Filled), FallSeconds, Ease.InQuad);
        yield return Wait.Seconds(FallSeconds);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        foreach (var tuft in Tufts) tuft.Hop(0.4f);
        bowl.Get<Jelly>()!.Slap(0.3f);
        Gathering.Pop(bowl.Child("Sprig")!);
    }
}
