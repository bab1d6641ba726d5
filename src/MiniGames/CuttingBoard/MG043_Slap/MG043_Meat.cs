using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG043;

/// <summary>
/// The meat of each variant with its tool. Spots that are near to one another count less, so its measure is a rule too.
/// </summary>
static class MG043_Meat
{
    public const float MalletSize = 0.7f, ForkSize = 0.95f;

    /// <summary>How near to the middle of its dent a blow has left nothing fresh, in units of the board.</summary>
    const float MalletReach = 1.9f, ForkReach = 1.6f;

    const float BoardTop = 1;

    /// <summary>The fork comes from the player's right, so slantingly that its tips are in sight.</summary>
    static readonly Quaternion ForkTurn = Rotations.Euler(-48, -38, 0);

    /// <summary>How many units of the board a unit of the model is.</summary>
    const float Size = 1 / 0.7f, LambSize = 1 / 0.9f;

    /// <summary>On which the meat is pictured in the end.</summary>
    public static SceneObject Tray(SceneObject parent) =>
        LinedTray.Build(parent, 24, 20).At(0, BoardTop - LinedTray.Floor, -1.2f);

    public static SceneObject Beef() => Pounded(RawSteak.Beef);

    public static SceneObject Pork() => Pounded(RawSteak.Pork);

    public static SceneObject Chicken() =>
        Pricked(Meats.Chicken.Scaled(1.12f).Grounded(), Size, Color.Lerp(Palette.Chicken, MeatRaw, 0.6f));

    public static SceneObject Lamb()
    {
        const float larger = 1.18f;
        var leg = Meats.LambLeg.Scaled(larger).Grounded();
        var root = Pricked(leg, LambSize, MeatRaw);
        var meat = root.Get<MG043_Food>()!;
        meat.Bone = meat.OBJ_FOOD.Part("Bone", Materials.Clay, Meats.Shank).At(0, leg.Bounds.Center.Y, 0).Scaled(larger);
        meat.Bone.Add(new MeshCollider { IsTrigger = true });
        return root;
    }

    static SceneObject Pounded(RawSteak meat) => Build(meat.ToMesh(), meat.Material, Size, meat.Flesh, isPricked: false);

    static SceneObject Pricked(Carving meat, float size, Color flesh) =>
        Build(meat.ToMesh(), meat.Material, size, flesh, isPricked: true);

    static SceneObject Build(Mesh meat, Material material, float size, Color flesh, bool isPricked)
    {
        var root = new SceneObject("Meat").At(0, BoardTop, 0).AsMover();
        var group = root.AddChild("Group").Scaled(size);
        var model = group.AddChild("Food").AsMover();
        var body = model.Part("Flesh", material, meat);
        body.Add(new MeshCollider { IsTrigger = true });
        return root.Add(new MG043_Food
        {
            OBJ_FOOD = model,
            m_objCollision = body,
            IsPricked = isPricked,
            Grows = !isPricked,
            MARK_RANGE = (isPricked ? ForkReach : MalletReach) / size,
            RES_MARK = SceneObject.Template(() => Mark(size, flesh, isPricked)),
        }).Object;
    }

    static SceneObject Mark(float size, Color flesh, bool isPricked)
    {
        var root = new SceneObject("Mark").AsMover();
        return root.Add(new MG043_Mark
        {
            OBJ_MARK = Dent(root, flesh, isPricked, size).Hidden(),
            RES_TOOL = SceneObject.Template(() => isPricked ? Fork(size) : Mallet(size)),
        }).Object;
    }

    static SceneObject Dent(SceneObject root, Color flesh, bool isPricked, float size)
    {
        if (!isPricked)
            return MG043_Dent.Build(
                root, [.. Enumerable.Range(0, 9).Select(i => 0.66f * new Vector2(i % 3 - 1, i / 3 - 1))], 0.27f,
                squareness: 4, flesh);

        var apart = ForkSize / size * Tools.BetweenTines * Vector3.Transform(Vector3.UnitX, ForkTurn);
        return MG043_Dent.Build(root, [new(-apart.X, -apart.Z), Vector2.Zero, new(apart.X, apart.Z)], 0.21f,
            squareness: 2, flesh);
    }

    static SceneObject Mallet(float size)
    {
        var root = new SceneObject("Tool").Scaled(MalletSize / size).AsMover();
        var mallet = Tool_Common.Load(eRES_TOOL_COMMON.tool_tataki_00)!.Copy(root).At(0, 0, 1.6f);
        PlayerHand.Gripping(mallet.Get<tool_tataki_00>()!.OBJ_TOOL, Tools.Mallet);
        return root.Add<ReachingHand>().Object;
    }

    static SceneObject Fork(float size)
    {
        const float depth = 0.5f;
        var root = new SceneObject("Tool").Scaled(ForkSize / size).AsMover();
        var stab = root.AddChild("Stab").AsMover();
        var fork = Tool_Common.Load(eRES_TOOL_COMMON.tool_fork_00)!.Copy(stab);
        fork.LocalRotation = ForkTurn;
        fork.LocalPosition = -Vector3.Transform(Tools.ForkTips, ForkTurn) - depth * Vector3.UnitY;
        PlayerHand.Gripping(fork, Tools.Fork).WithArmTurned(0, 30);

        // It would lie as a dark spot on the smooth chicken.
        return root.Add<ReachingHand>().Object.WithoutShadow();
    }
}
