namespace Kelu.MiniGames.MG113;

/// <summary>
/// Turns the flame so that the pot gets to the right heat and moves along with it. For fewer stars it turns the flame down at
/// some point and leaves the pot alone; for none it lets the pot boil over.
/// </summary>
sealed class MG113_Player : MiniGamePlayer<MG113_Main>
{
    /// <summary>By the stars aimed at, the progress at which it stops. The bar still grows a little afterwards.</summary>
    static readonly float[] StopsAt = [0.15f, 0.37f, 0.7f, float.MaxValue];

    /// <summary>How soon it wants to be at the right heat, in frames.</summary>
    const float Patience = 50;

    public override string Scene => MG113_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The flame must stay on the star, whichever way it strays.";

    protected override void Play()
    {
        while (Game.Progress < StopsAt[Stars]) TurnTowards(Stars == 0 ? Heat.c_iConroMax : BestLevel());
        while (true) TurnTowards(0);
    }

    /// <summary>The flame that heats the pot as fast as it should.</summary>
    int BestLevel()
    {
        var heat = Game.m_clsHeat;
        float wanted = heat.m_iTargetPlus - heat.Difference / Patience;
        return Enumerable.Range(0, Heat.c_iConroMax + 1).MinBy(level => MathF.Abs(heat.SpeedAt(level) - wanted));
    }

    void TurnTowards(int level)
    {
        var knob = Game.m_cmpKitchenSwitch2D;
        int turn = level - Game.HeatLevel;
        var button = turn > 0 ? knob.m_objUpSwitch : knob.m_objDwSwitch;
        if (turn != 0 && Hand.CanSee(button)) Hand.Tap(button);
        Hand.Wait(0.1f);
    }
}
