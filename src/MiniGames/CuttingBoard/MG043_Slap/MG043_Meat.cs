using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG043;

/// <summary>The meat of each variant with its tool. Spots that are near to one another count less, so its measure is a rule too.</summary>
static class MG043_Meat
{
    const float BoardTop = 1, ToolSize = 0.7f;

    /// <summary>How many units of the board a unit of the model is.</summary>
    const float Size = 1 / 0.7f, LambSize = 1 / 0.9f;

    public static SceneObject Beef() => Pounded(Meats.Beef);

    public static SceneObject Pork() => Pounded(Meats.Pork);

    public static SceneObject Chicken() => Build(Meats.Chicken.Scaled(1.15f).Grounded(), Size, Palette.Chicken.Darker(0.75f), isPricked: true);

    public static SceneObject Lamb()
    {
        const float larger = 1.18f;
        var leg = Meats.LambLeg.Scaled(larger).Grounded();
        var root = Build(leg, LambSize, MeatRaw.Darker(0.8f), isPricked: true);
        var meat = root.Get<MG043_Food>()!;
        meat.Bone = meat.OBJ_FOOD.Part("Bone", Materials.Clay, Meats.Shank).At(0, leg.Bounds.Center.Y, 0).Scaled(larger);
        meat.Bone.Add(new MeshCollider { IsTrigger = true });
        return root;
    }

    static SceneObject Pounded(Carving meat) =>
        Build(meat.Slice(0.85f).Turned(0, 90, 0).Scaled(1.65f), Size, meat.Food.Face[0].Color.Darker(0.6f), isPricked: false);

    static SceneObject Build(Carving meat, float size, Color dent, bool isPricked)
    {
        var root = new SceneObject("Meat").At(0, BoardTop, 0).AsMover();
        var group = root.AddChild("Group").Scaled(size);
        var model = group.AddChild("Food").AsMover();
        var flesh = model.Part("Flesh", meat.Material, meat.ToMesh());
        flesh.Add(new MeshCollider { IsTrigger = true });
        return root.Add(new MG043_Food
        {
            OBJ_FOOD = model,
            m_objCollision = flesh,
            IsPricked = isPricked,
            Grows = !isPricked,
            RES_MARK = SceneObject.Template(() => Mark(size, dent, isPricked)),
        }).Object;
    }

    static SceneObject Mark(float size, Color dent, bool isPricked)
    {
        var root = new SceneObject("Mark").AsMover();
        return root.Add(new MG043_Mark
        {
            OBJ_MARK = root.Part("Dent", Materials.Clay, Meshes.Of((dent, isPricked), key => Dent(key.dent, key.isPricked))).Hidden(),
            RES_TOOL = SceneObject.Template(() => isPricked ? Fork(size) : Mallet(size)),
        }).Object;
    }

    static Shape Dent(Color color, bool isPricked) => isPricked
        ? Shape.Many(3, i => Shape.Ball(0.27f, 0.1f, 0.27f, segments: 8).Move(0.75f * (i - 1), 0, 0)).Paint(color)
        : Shape.Many(9, i => Shape.Ball(0.27f, 0.08f, 0.27f, segments: 8).Move(0.7f * (i % 3 - 1), 0, 0.7f * (i / 3 - 1))).Paint(color);

    static SceneObject Mallet(float size)
    {
        var root = new SceneObject("Tool").Scaled(ToolSize / size).AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_tataki_00)!.Copy(root).At(0, 0, 0);
        return root;
    }

    static SceneObject Fork(float size)
    {
        var root = new SceneObject("Tool").Scaled(ToolSize / size).AsMover();
        var stab = root.AddChild("Stab").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_fork_00)!.Copy(stab).At(0, 2.3f, 1).Turned(-68, 0, 0);
        return root;
    }
}
