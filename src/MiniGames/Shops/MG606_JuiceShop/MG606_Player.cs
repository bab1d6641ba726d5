namespace Kelu.MiniGames.MG606;

/// <summary>Swaps the first two juicers that stand the wrong way round, until all stand right.</summary>
sealed class MG606_Player : MiniGamePlayer<MG606_JuiceShop>
{
    const float SecondsToLook = 0.3f, SecondsASwap = 0.1f;

    public override string Scene => MG606_Scene.Name;

    /// <summary>Some fruits drop into the right juicer by chance.</summary>
    public override bool EarnsByWatching => true;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsWaiting);
            Think(SecondsToLook);
            while (Game.IsWaiting && NextMark() is { } mark)
            {
                Think(SecondsASwap);
                if (Slips()) mark = (mark + 1) % (FruitRows.Columns - 1);
                Hand.Tap(Hand.PlaceOf(Game.MarkOf(mark).Position, Game.MarkOf(mark).Layer));
                Hand.Wait(0.16f);
            }
            Hand.Frames(2);
        }
    }

    int? NextMark()
    {
        var (row, takes) = (Game.FrontRow, Game.Takes);
        for (int i = 0; i < takes.Length - 1; i++)
            if (Array.IndexOf(row, takes[i]) > Array.IndexOf(row, takes[i + 1])) return i;
        return null;
    }
}
