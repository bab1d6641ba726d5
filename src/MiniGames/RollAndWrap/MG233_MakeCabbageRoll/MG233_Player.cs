namespace Kelu.MiniGames.MG233;

/// <summary>Makes as many rolls as it is to get stars.</summary>
sealed class MG233_Player : MiniGamePlayer<MG233_Main>
{
    /// <summary>By stars, how many rolls it makes.</summary>
    static readonly int[] Goals = [0, 2, 4, MG233_Main.MG_CLEAR_MAX];

    public override string Scene => MG233_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Step is not null);
            if (Game.Done == Goals[Stars]) return;

            Think(Game.Step == Tip.Flour ? 0.08f : 0.25f);
            Do(Game.Step);
            Hand.Frames(2);
        }
    }

    void Do(Tip? tip)
    {
        if (tip == Tip.Flour) Hand.Tap(Hand.PlaceOf(Game.m_objTool.Position));
        else if (Guide is { } arrow) Follow(arrow);
        else Hand.Wait(0.1f);
    }
}
