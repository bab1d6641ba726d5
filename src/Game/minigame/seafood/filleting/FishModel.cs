using static Kelu.Game.FishMotion;

namespace Kelu.Game;

/// <summary>Builds a fish that can be filleted, lying on its side, with the animations of each cut.</summary>
public static class FishModel
{
    /// <summary>How far it lies below its origin, and how far a saw opens its cut, in degrees.</summary>
    const float Below = 0.2f, Gap = 7;
    const float FilletLift = 1.7f, BoneLift = 1.5f;

    /// <param name="aside">Where the middle of the trunk is. The fish turns about x = 0.</param>
    /// <param name="bottomAside">How far the place for the cut below the bones is from the one for the cut above them.</param>
    public static SceneObject Build(RawFish fish, float aside, float bottomAside)
    {
        fish = fish with { IsBedded = true };
        var root = new SceneObject(fish.Name).AsMover();
        float middle = fish.Thickness - Below;
        var parts = root.AddChild("Parts", new(aside, middle, 0)).Hidden();
        var model = new FishParts { Fish = fish, Whole = Whole(root, fish).At(aside, 0, 0), Parts = parts };
        model.head = Hinged(parts, fish, "Head", fish.Neck, Meshes.Of(fish, it => it.Head()));
        model.tail = Hinged(parts, fish, "Tail", fish.TailCut, Meshes.Of(fish, it => it.Tail()));

        model.obj = parts.AddChild("Trunk", new(-aside, 0, 0)).AsMover();
        var trunk = model.Middle = model.obj.AddChild("Middle", new(aside, 0, 0)).AsMover();
        trunk.Part("Lower fillet", FishPicture.Material, Meshes.Of(fish, it => it.LowerFillet()));
        model.bone = trunk.AddChild("Bone").AsMover();
        model.top = trunk.AddChild("Top").AsMover();
        var (frontTop, backTop) = Slits(fish, FilletLift);
        var (frontBottom, backBottom) = Slits(fish, BoneLift);
        Supple.Make(model.bone.Part("Bones", Materials.Enamel, Meshes.Of(fish, it => it.Bones())), frontBottom, backBottom);
        Supple.Make(
            model.top.Part("Upper fillet", FishPicture.Material, Meshes.Of(fish, it => it.UpperFillet())), frontTop, backTop);

        parts.Animate(Clip.Once("Wait"),
            Clip.Once($"{Head}", 1, Ease.Linear).TurnZ("Head hinge", 0, Gap),
            Clip.Once($"{Tail}", 1, Ease.Linear).TurnZ("Tail hinge", 0, -Gap),
            Clip.Once($"{FrontTop}", 1, Ease.Linear).Set("Upper fillet", frontTop.Amount, 0, 1),
            Clip.Once($"{BackTop}", 1, Ease.Linear).Set("Upper fillet", frontTop.Amount, 1, 1)
                .Set("Upper fillet", backTop.Amount, 0, 1),
            Clip.Once($"{BackBottom}", 1, Ease.Linear).Set("Bones", backBottom.Amount, 0, 1),
            Clip.Once($"{FrontBottom}", 1, Ease.Linear).Set("Bones", backBottom.Amount, 1, 1)
                .Set("Bones", frontBottom.Amount, 0, 1)).Speed = 0;

        float neck = aside + fish.Neck, end = aside + fish.TailCut;
        model.HEAD = root.AddChild("Head place", new(neck, middle + fish.PointAt(fish.Neck, 90).Y, 0));
        model.TAIL = root.AddChild("Tail place", new(end, middle + fish.PointAt(fish.TailCut, 90).Y, 0));
        model.TOP = root.AddChild("Top place", new(neck, middle, 0));
        model.BOTTOM = root.AddChild("Bottom place", new(neck + bottomAside, middle, 0));
        return root.Add(model).Object;
    }

    static SceneObject Whole(SceneObject root, RawFish fish)
    {
        var whole = root.AddChild("Whole");
        var body = whole.AddChild("Body").AsMover();
        body.Part("Fish", FishPicture.Material, Meshes.Of(fish, it => it.Whole())).At(0, fish.Thickness - Below, 0);

        // It lands with a slap, and then slaps the board once more.
        whole.Animate(Clip.Once("Wait"), Clip.Once($"{Landing}", 0.9f)
            .MoveY("Body", 0, (0.06f, 0), (0.2f, 3.2f, Ease.OutQuad), (0.36f, 0, Ease.InQuad), 0)
            .TurnZ("Body", 0, (0.06f, 0), (0.2f, 7), (0.36f, 0), 0)
            .Squash("Body", 1, (0.05f, 0.72f), (0.16f, 1.12f), (0.34f, 1), (0.41f, 0.8f), (0.55f, 1.07f), (0.7f, 0.98f), 1))
            .Speed = 0;
        return whole;
    }

    /// <summary>What tips away from the trunk while it is sawn off.</summary>
    static SceneObject Hinged(SceneObject parts, RawFish fish, string name, float cut, Mesh mesh)
    {
        var holder = parts.AddChild(name).AsMover();
        var foot = new Vector3(cut, -fish.Thickness * fish.FullnessAt(cut), 0);
        holder.AddChild($"{name} hinge", foot).AsMover().Part($"{name} model", FishPicture.Material, mesh).At(-foot);
        return holder;
    }

    /// <summary>The cut from the neck along the belly, and the one back along the other edge.</summary>
    static (Slit Front, Slit Back) Slits(RawFish fish, float lift) =>
        (new(Vector3.UnitX, fish.Neck, fish.Trunk, Vector3.UnitZ, fish.Breadth, lift),
            new(-Vector3.UnitX, -fish.TailCut, fish.Trunk, -Vector3.UnitZ, fish.Breadth, lift));
}
