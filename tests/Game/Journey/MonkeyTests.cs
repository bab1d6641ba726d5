namespace Kelu.Tests;

/// <summary>
/// Whatever a monkey has done, nothing is logged and a player can still cook. KELU_SEEDS=100-199 tries other monkeys.
/// </summary>
[Trait("Speed", "Slow")]
public class MonkeyTests : JourneyTest
{
    const int Sittings = 8, MostActsOfASitting = 250, ActsToTell = 8;

    static readonly int[] FrameRates = [60, 30, 20];

    readonly List<string> _acts = [];

    public static TheoryData<int> Seeds =>
        Environment.GetEnvironmentVariable("KELU_SEEDS")?.Split('-').Select(int.Parse).ToList() is [int first, .. var rest]
            ? [.. Enumerable.Range(first, rest.LastOrDefault(first) - first + 1)]
            : [1, 2, 3];

    [Theory, MemberData(nameof(Seeds))]
    public void ThereIsAlwaysAWayOn(int seed)
    {
        var dice = new Random(seed);
        int rate = FrameRates[seed % FrameRates.Length];
        Restart(settings => settings with { Seed = seed });
        var player = Boot(rate);
        if (seed % 2 == 0)
        {
            player.GoToTheBook();
            Master(OpenRecipes().Where(_ => dice.Next(4) > 0));
        }

        try
        {
            for (int sitting = 0; sitting < Sittings; sitting++) Sit(player, dice, rate);
        }
        catch (TimeoutException stuck)
        {
            Assert.Fail($"{stuck.Message}{Dbg.All()} The last acts:\n{string.Join('\n', _acts.TakeLast(ActsToTell))}");
        }
    }

    void Sit(RecipePlayer player, Random dice, int rate)
    {
        Romp(dice, rate);
        bool stays = !World.QuitRequested && dice.Next(5) > 0;
        if (stays) StartCooking(player, dice);
        if (!stays || dice.Next(4) == 0) Boot(rate, daysLater: dice.Next(4));
    }

    void Romp(Random dice, int rate)
    {
        var monkey = new Monkey(dice, rate);
        for (int left = dice.Next(MostActsOfASitting); left > 0 && !World.QuitRequested; left--)
        {
            string scene = Scenes.Current;
            bool isPlaying = _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE) && !qzSystem.s_bStopGame;
            if (isPlaying && dice.Next(12) == 0) GameContent.PlayerOf(scene)?.PlayThrough(stars: 3, RunFrame, rate);
            else _acts.Add($"{scene}: {monkey.Act()}");
        }
    }

    static void StartCooking(RecipePlayer player, Random dice)
    {
        player.GoToTheBook();
        var recipes = OpenRecipes();
        player.OpenCard(recipes[dice.Next(2) == 0 ? 0 : dice.Next(recipes.Count)]);
        if (dice.Next(2) == 0) player.LeaveTheBookBy("Make");
    }
}
