namespace Kelu.MiniGames.MG628;

/// <summary>One of nine birdhouses: three rows, of which the farthest stands highest.</summary>
sealed class MG628_FeedBird_House : Component
{
    const int Columns = 3;

    static readonly Vector3 VEC_POS_HOUSE_BASE = new(52, -10, 0), ToNextColumn = new(-52, 0, 0), ToNextRow = new(0, 20, -70);

    int _number;

    public int Column => _number % Columns;

    public int Row => _number / Columns;

    public MG628_FeedBird_Bird? Bird { get; private set; }

    /// <summary>A berry is on its way there, or its bird has been fed.</summary>
    public bool IsUsed { get; set; }

    public static MG628_FeedBird_House Entry(SceneObject hill, int number)
    {
        var house = new MG628_FeedBird_House { _number = number };
        var place = VEC_POS_HOUSE_BASE + house.Column * ToNextColumn + house.Row * ToNextRow;
        return BirdhouseArt.Build(hill, house.Row, hasSign: house.Column == 0).At(place).Scaled(1.75f).Add(house);
    }

    public void Settle(int turn) => Bird = MG628_FeedBird_Bird.Entry(Object, Row, turn);

    public void Leave()
    {
        Bird!.Object.Destroy();
        (Bird, IsUsed) = (null, false);
    }
}
