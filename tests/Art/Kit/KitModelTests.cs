namespace Kelu.Tests;

public class KitModelTests : GameTest
{
    [Theory]
    [InlineData("Gallery_Kitchen")]
    [InlineData("Gallery_Tools")]
    [InlineData("Gallery_Foods")]
    [InlineData("Gallery_Hands")]
    [InlineData("Gallery_Bending")]
    [InlineData("Gallery_Ropes")]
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

    [Theory]
    [InlineData(0)]
    [InlineData(74)]
    [InlineData(-78)]
    public void Around_a_station_the_room_leaves_most_of_the_drawing_budget_to_the_game(float stationX)
    {
        var room = new Kitchen().Root;
        Stove.Build(room).At(Kitchen.StovePlace);

        var near = room.GetAllInTree<MeshRenderer>()
            .FindAll(part => part.Bounds.Min.X < stationX + 45 && part.Bounds.Max.X > stationX - 45 && part.Bounds.Min.Y < 45);

        Assert.InRange(near.Count, 1, 30);
        Assert.InRange(near.Sum(part => part.Mesh!.TriangleCount), 1, 18_000);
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
