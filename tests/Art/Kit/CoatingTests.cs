namespace Kelu.Tests;

public class CoatingTests : GameTest
{
    public static TheoryData<string> Coats => [nameof(Coat.Flour), nameof(Coat.Batter), nameof(Coat.Crumbed)];

    /// <summary>Where the coat lies within the food, the food shows.</summary>
    [Theory, MemberData(nameof(Coats))]
    public void ItSpreadsUntilNothingOfTheFoodShows(string name)
    {
        var kind = (Coat)typeof(Coat).GetField(name)!.GetValue(null)!;
        var ball = new SceneObject("Ball").Showing(Meshes.Of(() => Shape.Ball(2)), Materials.Clay);
        var coating = Coating.On(ball, kind);
        Assert.Empty(Shown());

        coating.Amount = 0.5f;
        Assert.InRange(Shown().Count(place => place.Length() > 2), Shown().Length * 0.2f, Shown().Length * 0.8f);
        coating.Amount = 1;
        Assert.All(Shown(), place => Assert.InRange(place.Length(), 1.99f, 2.8f));

        Vector3[] Shown()
        {
            var coat = ball.Children[0];
            return coat.Active ? coat.Get<MeshRenderer>()!.Mesh!.Positions.ToArray() : [];
        }
    }
}
