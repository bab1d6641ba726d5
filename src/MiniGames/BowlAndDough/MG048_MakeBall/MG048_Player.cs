namespace Kelu.MiniGames.MG048;

/// <summary>Follows the arrows from the vessels, and rolls with wide circles. For fewer stars it makes fewer balls.</summary>
sealed class MG048_Player : MiniGamePlayer<MG048_MakeBall>
{
    const float Width = 70, SecondsATurn = 0.45f;

    /// <summary>By stars, the balls.</summary>
    static readonly int[] Goals = [0, 3, 4, MG048_MakeBall.CLEAR_MAX];

    public override string Scene => MG048_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            if (Game.Advice == Tip.Roll) Roll();
            else if (Game.Advice != null && Guide is { } guide) Drag(guide);
            else Hand.Frames();
        }
    }

    void Drag(MG_Line guide)
    {
        Think(0.2f);
        Follow(guide);
        Hand.Frames(2);
    }

    void Roll()
    {
        // Whoever copies the two arrows, one after the other, gets there as well.
        if (Stars == 1 && Guide is { } guide)
        {
            Follow(guide);
            return;
        }

        var middle = Hand.PlaceOf(Game.s_IngredObj!.Position);
        while (Game.Advice == Tip.Roll) Hand.Circle(middle, Width, turns: -1, SecondsATurn);
        Hand.Release();
    }
}
