namespace Kelu.MiniGames.MG003;

enum Tip { Add, Stir, Hurry, Done, Late, Burnt }

/// <summary>Chooses the caption that fits the state of the pan.</summary>
static class Tips
{
    public static Tip? For(MG003_Saute_Main game)
    {
        if (!game.IsCooking) return game.m_bSmokeChanged ? Tip.Burnt : null;

        // What gets no better only burns, however well it is stirred.
        if (Array.Exists(game.Slots, slot => slot.m_objIngred is { IsSticking: true }))
            return game.IsAtItsBest ? Tip.Late : Tip.Hurry;
        if (game.IsAtItsBest) return game.IsToldToFinish ? Tip.Done : null;
        if (Array.Exists(game.Slots, slot => slot.IsWaiting)) return Tip.Add;
        return game.m_iIntoNum > 0 ? Tip.Stir : null;
    }
}
