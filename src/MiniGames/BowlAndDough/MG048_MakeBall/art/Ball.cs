namespace Kelu.MiniGames.MG048;

/// <summary>What becomes a ball in so many stages. All shapes rest on the palm with their middle about the origin.</summary>
/// <param name="Shape">By stage, from 0 to 1.</param>
/// <param name="Supply">What is left in the bowl after so many portions.</param>
sealed record Ball(float Radius, Material Material, Func<float, Shape> Shape, Func<int, Shape> Supply) : IShared
{
    /// <summary>One at first, and one after each stroke.</summary>
    public const int Stages = 6;

    const float SupplySeconds = 6;

    /// <summary>A little before each full second, at which the rules look.</summary>
    const float Early = 0.05f;

    const float TouchRadius = 6;

    public Func<Shape>? Topping { get; init; }

    public SceneObject Build() => new SceneObject("Food").Add(new MG048_MakeBall_Data
    {
        p_BowlInData = SceneObject.Template(BowlContent),
        p_IngredData = SceneObject.Template(Portion),
        p_OnIngredData = Topping == null ? null : SceneObject.Template(Wrapped),
    }).Object;

    public SceneObject Stage(SceneObject parent, int stage) => parent.Part($"Stage {stage}", Material,
        Meshes.Of((this, stage), static it => it.Item1.Shape(it.stage / (Stages - 1f))));

    SceneObject Portion()
    {
        var root = new SceneObject("Portion").AsMover();

        // Circles are easily drawn too wide.
        root.Add(new SphereCollider { Radius = TouchRadius, IsTrigger = true });
        var body = root.AddChild("Body").AsMover().Add<Jelly>().Object;
        root.Add(new task_ModelDispChange
        {
            p_ModelObj = [.. Enumerable.Range(0, Stages).Select(stage => Stage(body, stage))], p_SaveDefShader = true,
        });
        return root;
    }

    SceneObject Wrapped()
    {
        var root = new SceneObject("Topping").AsMover();
        root.Part("Filling", Materials.Wet, Topping!);
        return root;
    }

    SceneObject BowlContent()
    {
        var root = new SceneObject("Supply");
        var clip = Clip.Once("Take", SupplySeconds);
        for (int taken = 0; taken <= MG048_MakeBall.CLEAR_MAX; taken++)
        {
            var left = root.Part(
                $"Left {taken}", Material, Meshes.Of((this, taken, "supply"), static it => it.Item1.Supply(it.taken)));
            clip.Show(left.Name, taken == 0, (Math.Max(taken - Early, 0), true), (taken + 1 - Early, false));
        }

        root.Animate(clip);
        root.Add(new func_StartAnimStop { p_Obj = root });
        root.Add(new func_SaveAnimID { p_Model = root, p_AnimName = [clip.Name] });
        return root;
    }
}
