namespace Kelu.MiniGames.MG359;

/// <summary>
/// Clicks beside the block's middle, on the side to which it slips, and a little ahead of it while it moves. For fewer stars it
/// stops early, and for none it clicks the same side until the block is gone.
/// </summary>
sealed class MG359_Player : MiniGamePlayer<MG359_CrushIce>
{
    const float Beside = 1.2f, Outside = 4.5f, Height = 7, Pause = 0.07f;

    /// <summary>For how many frames it sees the block move before it clicks, and how many of them it aims ahead.</summary>
    const int Look = 2, Ahead = 8;

    /// <summary>The block only moves when a pick has done its work, so there is time for two clicks in one place.</summary>
    const int ClicksInPlace = 2;

    /// <summary>By stars, the clicks.</summary>
    static readonly int[] Goals = [16, 40, 66, int.MaxValue];

    public override string Scene => MG359_Scene.Name;

    protected override void Play()
    {
        Hand.WaitUntil(() => Guide != null);
        Follow(Guide!);
        for (int clicks = 0; clicks < Goals[Stars]; clicks += ClicksInPlace)
        {
            Hand.WaitUntil(() => Game.s_MoveFlag is not (MG359_STATE.MISS or MG359_STATE.END_EFFECT));
            var place = Hand.PlaceOf(NextPlace());
            for (int i = 0; i < ClicksInPlace; i++)
            {
                Hand.Tap(place);
                Think(Pause);
            }
        }
    }

    Vector3 NextPlace()
    {
        float before = Game.Block.X;
        Hand.Frames(Look);
        float way = Ahead * (Game.Block.X - before) / Look;
        float side = Stars == 0 ? Outside : MathF.CopySign(Beside, Game.Block.X + way);
        return Game.Block.Object.Position + new Vector3(way + side, Height, 0);
    }
}
