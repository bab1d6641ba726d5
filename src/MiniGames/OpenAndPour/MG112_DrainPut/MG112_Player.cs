namespace Kelu.MiniGames.MG112;

/// <summary>
/// Tips the bowl and lets go once the line shows that there is enough. For fewer stars it lets the first mould run over, and
/// fills fewer.
/// </summary>
sealed class MG112_Player : MiniGamePlayer<MG112_DrainPut>
{
    const float TippingSeconds = 0.4f;

    /// <summary>By stars, the moulds.</summary>
    static readonly int[] Goals = [1, 3, 4, MG112_DrainPut.CLEAR_MAX];

    public override string Scene => MG112_Scene.Name;

    protected override void Play()
    {
        bool isCareless = Stars is 1 or 2;
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.CanPour && !Game.s_GuideColorFlag);
            Think(0.2f);
            var pivot = Hand.PlaceOf(Game.Pivot);
            var way = Hand.PlaceOf(Game.Bowl) - pivot;
            Hand.Trace(share => pivot + way.Rotated(90 * share), TippingSeconds);
            Hand.WaitUntil(() => !Game.CanPour || (Game.s_GuideColorFlag && !isCareless));
            Think(0.1f);
            Hand.Release();
            Hand.WaitUntil(() => !Game.CanPour || !Game.s_GuideColorFlag);
            isCareless = false;
        }
    }
}
