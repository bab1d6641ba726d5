namespace Kelu.Tests;

public class KitModelTests : GameTest
{
    [Theory]
    [InlineData("Gallery_Kitchen")]
    [InlineData("Gallery_Tools")]
    [InlineData("Gallery_Foods")]
    [InlineData("Gallery_Hands")]
    public void No_model_has_a_broken_vertex(string page)
    {
        Scenes.Open(page);
        Hand.Frames(2);

        Assert.All(Renderers().Where(renderer => renderer.Mesh != null), renderer =>
        {
            Assert.True(float.IsFinite(renderer.Mesh!.Positions.ToArray().Sum(point => point.Length())), renderer.ToString());
            Assert.True(float.IsFinite(renderer.Mesh.Normals.ToArray().Sum(normal => normal.Length())), renderer.ToString());
        });
    }

    [Fact]
    public void The_whole_room_stays_within_its_share_of_the_drawing_budget()
    {
        var room = new Kitchen().Root;
        Stove.Build(room);
        var parts = room.GetAllInTree<MeshRenderer>();

        Assert.InRange(parts.Count, 1, 40);
        Assert.InRange(parts.Sum(part => part.Mesh!.TriangleCount), 1, 30_000);
    }

    [Fact]
    public void A_copy_of_meat_cooks_on_its_own()
    {
        var template = SceneObject.Template(() => Foods.Meat(null, Foods.Patty).Object);
        var (cooked, raw) = (template.Copy(), template.Copy());

        cooked.Get<Cooking>()!.Doneness = Cooking.Done;

        Assert.Equal(Palette.MeatDone, cooked.Get<MeshRenderer>()!.SharedMaterial.Color);
        Assert.Equal(Palette.MeatRaw, raw.Get<MeshRenderer>()!.SharedMaterial.Color);
    }

    static IEnumerable<MeshRenderer> Renderers() => Scenes.Roots.SelectMany(root => root.GetAllInTree<MeshRenderer>());
}
