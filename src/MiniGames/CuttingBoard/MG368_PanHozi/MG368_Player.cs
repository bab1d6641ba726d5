using static Kelu.MiniGames.MG368.MG368_MOVE;

namespace Kelu.MiniGames.MG368;

/// <summary>Saws and rubs, and stops earlier for fewer stars.</summary>
sealed class MG368_Player : MiniGamePlayer<MG368_PanHozi>
{
    const float StrokeSeconds = 0.13f;

    /// <summary>Design units to either side.</summary>
    const float SawReach = 75, RubReach = 130;

    /// <summary>By stars, the scoops.</summary>
    static readonly int[] Goals = [0, 8, 20, MG368_PanHozi.HOZIKURI_MAX];

    public override string Scene => MG368_Scene.Name;

    protected override void Play()
    {
        if (Stars == 0) return;
        var knife = Hand.PlaceOf(Game.Knife);
        Hand.Press(knife);
        while (Game.s_MoveFlag == OPEN_CUT_COMMAND) Rub(knife, new(0, SawReach));
        Hand.Release();
        Hand.WaitUntil(() => Game.s_MoveFlag == HOZI_COMMAND);
        Think(0.1f);
        var opening = Hand.PlaceOf(Game.Food.PointToWorld(new(0, PumpkinShape.LidHeight, 0)));
        while (Game.Done < Goals[Stars]) Rub(opening, new(RubReach, 30));
        Hand.Release();
    }

    /// <summary>Once to and fro.</summary>
    void Rub(Vector2 middle, Vector2 reach) =>
        Hand.Trace(share => middle + reach * Maths.Sin(360 * share), 2 * StrokeSeconds);
}
