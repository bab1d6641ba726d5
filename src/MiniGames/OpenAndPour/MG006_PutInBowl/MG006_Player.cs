namespace Kelu.MiniGames.MG006;

/// <summary>
/// Waits until enough tiles have opened, drags the same ingredient over the bowl and pours as the arrow shows. For fewer stars it
/// begins with a wrong one, and stops early.
/// </summary>
sealed class MG006_Player : MiniGamePlayer<MG006_PutInBowl>
{
    /// <summary>By stars, the share of the ingredients.</summary>
    static readonly float[] Shares = [0, 0.3f, 0.6f, 1];

    public override string Scene => MG006_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen which food the tiles hide.";

    protected override void Play()
    {
        bool isCareless = Stars < 3;
        while (Game.Done < (int)(Shares[Stars] * Game.m_iModelMax))
        {
            Hand.WaitUntil(() => Game.CanChoose || Game.CanPour);
            if (Game.CanPour)
            {
                Think(0.2f);
                if (Guide is { } guide) Follow(guide);
                Hand.Wait(0.1f);
                continue;
            }

            Think(1);
            int choice = isCareless ? (Game.Request + 1) % Game.m_iModelMax : Game.Request;
            isCareless = false;
            Hand.Swipe(Hand.PlaceOf(Game.Ingredient(choice)), Hand.PlaceOf(Game.OBJ_BOWL), 0.4f);
            Hand.Frames(3);
        }
    }
}
