namespace Kelu.MiniGames.MG008;

/// <summary>What is grated, and what becomes of it.</summary>
static class Gratables
{
    /// <summary>How many looks the food has on its way from whole to a stump.</summary>
    const int Stages = 13;

    const float Stump = 2.6f;

    const float FallSeconds = 1, FallsFrom = 0.6f, Landed = 0.9f, FallWay = 6;

    /// <summary>By variant.</summary>
    public static SceneObject[] BuildAll() =>
    [
        Build("Bread", Materials.Clay, Foods.TinLoaf, Foods.Breadcrumbs, new(9.4f, 9, 8), eEFF_POWDER_COLOR.BEIGE),
        Build("Radish", Materials.Wet, Foods.RadishEnd, Foods.GratedRadish, new(8, 10, 8), eEFF_POWDER_COLOR.DEF),
    ];

    static SceneObject Build(
        string name, Material material, Func<float, Shape> shapeAt, Func<Vector3, Shape> heap, Vector3 size,
        eEFF_POWDER_COLOR powder) =>
        SceneObject.Template(() => new SceneObject(name).Add(new MG008_Suriorosu_Data
        {
            p_IngredData = SceneObject.Template(() => Food(name, material, shapeAt, size)),
            p_FallIngredData = SceneObject.Template(() => Hanging(name, material, heap)),
            p_ClearIngredData = SceneObject.Template(() => Heap(name, material, heap)),
            PowderColor = powder,
            p_AllMoveLength = 900,
            p_BeatPlayNum = 3,
            p_BeatOnePlayNum = 2,
            p_MoveEdgeDiv = 6.4f,
        }).Object);

    static SceneObject Food(string name, Material material, Func<float, Shape> shapeAt, Vector3 size)
    {
        var root = new SceneObject(name).AsMover();
        root.Add(new BoxCollider { Center = size / 2 * Vector3.UnitY, Size = size, IsTrigger = true });
        var body = root.AddChild("Body").AsMover().Add<Jelly>().Object;
        root.Add(new task_ModelDispChange
        {
            p_ModelObj = [.. Enumerable.Range(0, Stages).Select(stage => body.Part($"Stage {stage}", material,
                Meshes.Of((name, stage), _ => shapeAt(float.Lerp(Foods.GratableHeight, Stump, stage / (Stages - 1f))))))],
            p_SaveDefShader = true,
        });
        return root.NeverShaded();
    }

    /// <summary>Clings to the plate from below and grows; then it drops into the box.</summary>
    static SceneObject Hanging(string name, Material material, Func<Vector3, Shape> heap)
    {
        var root = new SceneObject("Hanging").AsMover();
        var mesh = Meshes.Of((name, "hanging"), _ => heap(new(6.5f, 3, 3.8f)).Scale(1, -1, 1));
        root.AddChild("Lump", new(0, -0.9f, 0)).Part("Gratings", material, mesh).NeverShaded();
        return Animated(root, Clip.Once("Fall", FallSeconds, Ease.Linear)
            .Stretch("Lump", new Vector3(0.3f, 0.05f, 0.4f), (FallsFrom, Vector3.One))
            .MoveY("Lump", 0, (FallsFrom, 0), (Landed, -FallWay, Ease.InQuad))
            .Show("Lump", true, (Landed, false)));
    }

    static SceneObject Heap(string name, Material material, Func<Vector3, Shape> heap)
    {
        var root = new SceneObject("Heap").AsMover();
        var soft = root.AddChild("Soft", new(0, GraterBox.Floor, 0)).AsMover().Add<Jelly>().Object;
        var mesh = Meshes.Of((name, "heap"), _ => heap(new(9, 5.4f, 4.8f)));
        soft.AddChild("Grated").Part("Gratings", material, mesh).NeverShaded();
        return Animated(root, Clip.Once("Fill", 1, Ease.Linear).Stretch("Grated", new Vector3(0.5f, 0.08f, 0.6f), Vector3.One));
    }

    static SceneObject Animated(SceneObject root, Clip clip)
    {
        root.Animate(clip);
        root.Add(new func_SaveAnimID { p_Model = root, p_AnimName = [clip.Name] });
        return root;
    }
}
