namespace Kelu.MiniGames.MG267;

/// <summary>Pumps until the charge is right, one potato for each star. For none it pumps until the machine flies.</summary>
sealed class MG267_Player : MiniGamePlayer<MG267_PotatoCutter>
{
    const float StrokeSeconds = 0.2f, StrokeLength = 60;

    public override string Scene => MG267_Scene.Name;

    protected override void Play()
    {
        for (int potato = 0; potato < Stars || Stars == 0; potato++)
        {
            Hand.WaitUntil(() => Game.Charge == 0);
            Think(0.2f);
            int enough = Stars == 0 ? scr267_Cutter.CHARGE_MAX_OVER : scr267_Cutter.CHARGE_MAX;
            while (Game.Charge < enough) Stroke();
            Hand.Release();
            Hand.WaitUntil(() => Game.Charge is null);
        }
    }

    void Stroke()
    {
        var top = Hand.PlaceOf(Game.PumpPlace);
        var way = new Vector2(0, -StrokeLength);
        Hand.Trace(share => top + way * Maths.PingPong(2 * share, 1), StrokeSeconds);
    }
}
