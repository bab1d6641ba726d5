/*
 * Builds the three data objects of the grating game. Cheese, Ginger and Garlic each fill an
 * MG141_OrosiGane_Ingred with the grater, the whole food and the gratings, and Build adds what
 * they have in common. MG141_Scene registers them as templates, and MG141_OrosiGane loads one and
 * copies its parts into the scene.
 */
namespace Kelu.MiniGames.MG141;

/// <summary>The variants: each food with the grater that suits it, and what becomes of it.</summary>
static class Graters
{
    /// <summary>
    /// Has to match the templates 00 to 02 in MG141_Scene, as Load asks for numbers up to one less
    /// than this.
    /// </summary>
    public const int Variants = 3;
    const string Fill = "Fill";

    /// <summary>The looks of what has been grated, from the first piece to all.</summary>
    const int Looks = 5;

    /// <summary>There the gratings gather that fall into no bowl.</summary>
    static readonly Vector3 NearEnd = new(0, 0.4f, 8);

    /// <summary>Above the bowl, with its length from side to side and its face towards the player.</summary>
    public static SceneObject Cheese() => Build("Cheese", new MG141_OrosiGane_Ingred
    {
        p_BowlModelObj = Grated(look => Gratings.CheeseHeap(look)),
        p_ToolModelData = SceneObject.Template(() => Grater(Boards.Steel, new(0, 11, -1.5f), new(0, 90, 4), 2.5f, 11)),
        p_MainModelObj = SceneObject.Template(() => Food(Foods.CheeseBlock, new(8.4f, 6.6f, 8.4f))),
        p_FallModelObj = SceneObject.Template(Shred),
        p_BowlIngredY = 1,
        P_X_NG_OUT_SET = -17.5f,
        p_FallAnimFlag = true,
    });

    /// <summary>
    /// With no p_FallAnimFlag the gratings are hung on the grater itself, where NearEnd puts them
    /// at z = 8.
    /// </summary>
    public static SceneObject Ginger() => Build("Ginger", new MG141_OrosiGane_Ingred
    {
        p_BowlModelObj = Grated(look => Gratings.Pulp(Gratings.GingerFlesh, look)).At(NearEnd),
        p_ToolModelData = SceneObject.Template(() => Grater(Boards.Enamelled, new(0, 1.5f, -2), new(4, 0, 0), 5.5f, 6)),
        p_MainModelObj = SceneObject.Template(() => Food(Gratings.GingerRoot, new(12, 8, 8))),
        p_CameraNo = 1,
    });

    public static SceneObject Garlic() => Build("Garlic", new MG141_OrosiGane_Ingred
    {
        p_BowlModelObj = Grated(look => Gratings.Pulp(Gratings.GarlicFlesh, look)).At(NearEnd),
        p_ToolModelData = SceneObject.Template(() => Grater(Boards.Ceramic, new(0, 1.5f, -2), new(4, 0, 0), 6, 6)),
        p_MainModelObj = SceneObject.Template(() => Food(Gratings.GarlicBulb, new(8.6f, 9, 8.6f))),
        p_CameraNo = 1,
    });

    static SceneObject Build(string name, MG141_OrosiGane_Ingred data)
    {
        var root = new SceneObject(name).AsMover();
        // keepWorldPose is off so that the place set by At, such as NearEnd, counts from the new
        // root.
        data.p_BowlModelObj.SetParent(root, keepWorldPose: false);
        (data.p_AnimName, data.p_IngredSizeW, data.p_BasePosDev) = (Fill, 1, new(0, 0.4f, 0));
        return root.Add(data).Object;
    }

    static SceneObject Grated(Func<int, Shape> lookAt)
    {
        var model = new SceneObject("Grated");
        Mesh[] meshes = [.. Enumerable.Range(0, Looks).Select(look => Meshes.Of(look, lookAt))];
        model.Showing(meshes[0], Materials.Vegetable).NeverShaded();
        // Look number and key time are the same: five meshes at times 0 to 4, which is why the
        // clip is Looks - 1 long.
        CurveKey<Mesh?>[] looks = [.. meshes.Select((mesh, look) => (CurveKey<Mesh?>)(look, mesh))];
        return model.Animate(Clip.Once(Fill, Looks - 1).Set("", Animated.Mesh, looks)).Object;
    }

    /// <param name="place">From the middle of the table.</param>
    /// <param name="x">Half of the area in which the food moves.</param>
    static SceneObject Grater(Action<SceneObject> build, Vector3 place, Vector3 angles, float x, float z)
    {
        // For cheese, (0, 0, -6.6) plus (0, 11, -1.5) gives (0, 11, -8.1), above the bowl at
        // Middle.
        var root = new SceneObject("Grater").At(MG141_Scene.Middle + place).AsMover();
        root.LocalAngles = angles;
        // Reaches 20 to each side, well beyond the width of the boards, and as a trigger it pushes
        // nothing.
        root.Add(new BoxCollider { Center = new(0, 0.2f, 0), Size = new(40, 0.1f, 40), IsTrigger = true });
        build(root);
        return root.Add(new MG141_OrosiGane_Tool
        {
            p_MinPosObj = root.AddChild("Min", new(-x, 0, -z)),
            p_MaxPosObj = root.AddChild("Max", new(x, 0, z)),
        }).Object;
    }

    static SceneObject Food(Func<Shape> shape, Vector3 size)
    {
        var root = new SceneObject("Food").AsMover();
        root.Part("Model", Materials.Vegetable, shape);
        // Multiplying by UnitY keeps just the height: for cheese the centre is (0, 3.3, 0), so the
        // box stands with its foot on the origin.
        root.Add(new BoxCollider { Center = size / 2 * Vector3.UnitY, Size = size, IsTrigger = true });
        return root;
    }

    static SceneObject Shred() => new SceneObject("Shred").AsMover()
        .Showing(Meshes.Of(() => Gratings.CheeseShred(0)), Materials.Vegetable).NeverShaded()
        .Add(new MG141_OrosiGane_FallIngred()).Object;
}
