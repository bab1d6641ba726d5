namespace Kelu.MiniGames.MG125;

/// <summary>What becomes of the food on the mat: a sheet that folds over with it, and at last a roll.</summary>
sealed class MG125_SushiMaku_RecipeData : Component
{
    /// <summary>The animation in which the roll falls into pieces.</summary>
    public const string Cut = "Cut";

    public Supple Sheet = null!;
    public SceneObject Roll = null!;

    /// <summary>Takes over what lies on the mat.</summary>
    public void Wrap(SceneObject[] food)
    {
        foreach (var part in food)
        {
            part.SetParent(Sheet.Object);
            Sheet.Include(part);
        }
    }

    /// <summary>Folds over as far as the mat has, and moves on with it.</summary>
    public void Follow(SceneObject mat)
    {
        float curl = SushiMat.CurlOf(mat);
        Sheet[SushiMat.Fold] = Math.Max(Sheet[SushiMat.Fold], SushiMat.Over * Math.Min(curl, 1));
        Object.LocalPosition = new(0, 0, -SushiMat.Travel * Math.Max(curl - 1, 0));
    }

    /// <summary>Shows the finished roll.</summary>
    public void SetDispChange()
    {
        Sheet.Object.Active = false;
        Roll.Active = true;
    }

    public void Serve() => Roll.Get<Animator>()!.Play(Cut);
}
