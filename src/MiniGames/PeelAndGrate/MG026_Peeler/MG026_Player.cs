namespace Kelu.MiniGames.MG026;

/// <summary>Draws the peeler down over one strip after another. For one star it traces the arrows.</summary>
sealed class MG026_Player : MiniGamePlayer<MG026_Peeler>
{
    const float StrokeSeconds = 0.13f;

    public override string Scene => MG026_Scene.Name;

    /// <summary>Of two foods only whole ones count.</summary>
    public override bool CanEarn(int stars, int variant) => stars != 2 || variant != (int)eMG026_MG_NO.POTA_CARRO;

    protected override void Play()
    {
        while (Game.Done < Goal())
        {
            if (Game.m_scrFood is not { IsPeeling: true } food)
            {
                Hand.Frames();
                continue;
            }

            if (Stars == 1 && Guide is { } guide)
            {
                Follow(guide);
                continue;
            }

            var (from, to) = food.NextStroke();
            Hand.Swipe(from, to, StrokeSeconds);
        }
    }

    int Goal() => Stars switch
    {
        3 => scr026_Food.Strips * Game.m_iModelMax,
        2 => scr026_Food.Strips * Game.m_iModelMax / 2,
        1 => Game.m_iModelMax > 1 ? scr026_Food.Strips : 1,
        _ => 0,
    };
}
