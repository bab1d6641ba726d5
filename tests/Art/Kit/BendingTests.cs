namespace Kelu.Tests;

public class BendingTests : GameTest
{
    static readonly Vector3 Near = Vector3.UnitZ;
    static readonly Bend Fold = new(Near, from: 1, length: 2);
    static readonly Roll RollUp = new(Near, from: -6, length: 12, thickness: 0.5f);

    /// <summary>Food that stretched, tore or went through the table while it folds would look like rubber.</summary>
    [Fact]
    public void ASheetKeepsItsLengthAndStaysOnTheTable()
    {
        foreach (var (flexure, most) in new (Flexure, float)[] { (Fold, 180), (Fold, 30), (RollUp, 1), (RollUp, 0.4f) })
        {
            var way = Enumerable.Range(-60, 121).Select(i => flexure.Moved(new(0, 0, 0.1f * i), most)).ToList();

            Assert.All(way.Zip(way.Skip(1), Vector3.Distance), step => Assert.InRange(step, 0.09f, 0.11f));
            Assert.All(way, point => Assert.InRange(point.Y, -0.01f, 6));
        }
    }

    [Fact]
    public void WhatLiesOnASheetIsRolledIn()
    {
        var table = new SceneObject("Table");
        var leaf = Foods.Seaweed.Build(table, "Leaf", Materials.Clay);
        var pea = leaf.Part("Pea", Materials.Clay, () => Shape.Ball(0.2f)).At(0, 0.4f, 6);
        var supple = Supple.Make(leaf, RollUp);
        table.Animate(Clip.Once("Wait"), Clip.Once("Roll", 0.5f).Set("Leaf", RollUp.Amount, 0, 1));
        table.Get<Animator>()!.Play("Roll");
        Hand.Wait(0.6f);

        var rolled = leaf.Get<MeshRenderer>()!.Mesh!.Bounds;
        var middle = Vector3.Transform(pea.Get<MeshRenderer>()!.Mesh!.Bounds.Center, pea.Matrix);
        Assert.InRange(rolled.Size.Z, 1, 6);
        Assert.InRange(Vector3.Distance(middle, supple.PlaceOf(new(0, 0.4f, 6))), 0, 0.1f);
        Assert.InRange(middle.Z, rolled.Min.Z, rolled.Max.Z);
    }

    [Fact]
    public void CopiesBendApartFromTheirTemplateAndAllocateNothing()
    {
        var template = SceneObject.Template(() =>
        {
            var model = Foods.Crepe.Build(new SceneObject("Pan"), "Crêpe", Materials.Clay);
            Supple.Make(model, Fold);
            return model.Parent!;
        });
        var (bent, flat) = (template.Copy().GetInTree<Supple>()!, template.Copy().GetInTree<Supple>()!);
        void BendTo(float degrees)
        {
            bent[Fold] = degrees;
            World.Step();
        }

        for (int i = 1; i < 40; i++) BendTo(i);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 40; i < 90; i++) BendTo(i);

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 2000);
        Assert.True(Height(bent) > 4);
        Assert.True(Height(flat) < 1);
    }

    [Fact]
    public void ARopeGrowsAlongItsPathAndVanishesAgain()
    {
        var rope = Rope.Build(new SceneObject("Plate"), "Cream", Materials.Clay, new(0.5f, Color.White), default, new(10, 0, 0));
        var renderer = rope.Object.Get<MeshRenderer>()!;

        rope.To = 0.5f;
        World.Step();
        Assert.Equal(5, rope.Tip.X, 0.1f);
        Assert.Equal(5.5f, renderer.Mesh!.Bounds.Max.X, 0.1f);
        Assert.All(renderer.Mesh.Normals.ToArray(), normal => Assert.Equal(1, normal.Length(), 0.01f));

        rope.From = 0.5f;
        World.Step();
        Assert.False(renderer.Enabled);
    }

    static float Height(Supple model) => model.Object.Get<MeshRenderer>()!.Mesh!.Bounds.Max.Y;
}
