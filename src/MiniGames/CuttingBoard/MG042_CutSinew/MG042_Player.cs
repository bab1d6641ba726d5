namespace Kelu.MiniGames.MG042;

/// <summary>Cuts across each sinew that is still whole. For fewer stars it stops after a piece or two.</summary>
sealed class MG042_Player : MiniGamePlayer<MG042_Main>
{
    const float HalfStroke = 62, StrokeSeconds = 0.15f;

    public override string Scene => MG042_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntMaru() < Stars)
        {
            Hand.WaitUntil(() => Game.m_scrFood.IsWaitingForCut);
            Think(0.1f);
            if (Guide is { } guide) Follow(guide);
            else if (Game.m_scrFood.Uncut is { } sinew) Swipe(sinew);
            Hand.Frames(2);
        }
    }

    void Swipe(MG042_Sinew sinew)
    {
        var middle = Hand.PlaceOf(sinew.Object.Position);
        var half = HalfStroke * sinew.Way;
        Hand.Swipe(middle - half, middle + half, StrokeSeconds);
    }
}
