using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG043;

/// <summary>The meat of each variant with its tool. Spots that are near to one another count less, so its measure is a rule too.</summary>
static class MG043_Meat
{
    public const float ToolSize = 0.7f;

    const float BoardTop = 1;

    /// <summary>How many units of the board a unit of the model is.</summary>
    const float Size = 1 / 0.7f, LambSize = 1 / 0.9f;

    public static SceneObject Beef() => Pounded(Meats.Beef);

    public static SceneObject Pork() => Pounded(Meats.Pork);

    public static SceneObject Chicken() => Build(
        Meats.Chicken.Scaled(1.15f).Grounded(), Size, Color.Lerp(Palette.Chicken, MeatRaw, 0.45f), isPricked: true);

    public static SceneObject Lamb()
    {
        const float larger = 1.18f;
        var leg = Meats.LambLeg.Scaled(larger).Grounded();
        var root = Build(leg, LambSize, MeatRaw, isPricked: true);
        var meat = root.Get<MG043_Food>()!;
        meat.Bone = meat.OBJ_FOOD.Part("Bone", Materials.Clay, Meats.Shank).At(0, leg.Bounds.Center.Y, 0).Scaled(larger);
        meat.Bone.Add(new MeshCollider { IsTrigger = true });
        return root;
    }

    static SceneObject Pounded(Carving meat) =>
        Build(meat.Slice(0.85f).Turned(0, 90, 0).Scaled(1.65f), Size, meat.Food.Face[0].Color, isPricked: false);

    static SceneObject Build(Carving meat, float size, Color flesh, bool isPricked)
    {
        var root = new SceneObject("Meat").At(0, BoardTop, 0).AsMover();
        var group = root.AddChild("Group").Scaled(size);
        var model = group.AddChild("Food").AsMover();
        var body = model.Part("Flesh", meat.Material, meat.ToMesh());
        body.Add(new MeshCollider { IsTrigger = true });
        return root.Add(new MG043_Food
        {
            OBJ_FOOD = model,
            m_objCollision = body,
            IsPricked = isPricked,
            Grows = !isPricked,
            RES_MARK = SceneObject.Template(() => Mark(size, flesh, isPricked)),
        }).Object;
    }

    static SceneObject Mark(float size, Color flesh, bool isPricked)
    {
        var root = new SceneObject("Mark").AsMover();
        return root.Add(new MG043_Mark
        {
            OBJ_MARK = Dent(root, flesh, isPricked).Hidden(),
            RES_TOOL = SceneObject.Template(() => isPricked ? Fork(size) : Mallet(size)),
        }).Object;
    }

    static SceneObject Dent(SceneObject root, Color flesh, bool isPricked) => isPricked
        ? MG043_Dent.Build(root, [new(-0.62f, 0), new(0, 0), new(0.62f, 0)], 0.2f, squareness: 2, flesh)
        : MG043_Dent.Build(
            root, [.. Enumerable.Range(0, 9).Select(i => 0.66f * new Vector2(i % 3 - 1, i / 3 - 1))], 0.27f, squareness: 4, flesh);

    static SceneObject Mallet(float size)
    {
        var root = new SceneObject("Tool").Scaled(ToolSize / size).AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_tataki_00)!.Copy(root).At(0, 0, 1.6f);
        return root;
    }

    static SceneObject Fork(float size)
    {
        var root = new SceneObject("Tool").Scaled(ToolSize / size).AsMover();
        var stab = root.AddChild("Stab").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_fork_00)!.Copy(stab).At(0, 2.1f, 2).Turned(-68, 0, 0);
        return root;
    }
}
