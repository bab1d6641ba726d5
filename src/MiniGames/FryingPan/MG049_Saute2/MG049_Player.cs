using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.MiniGames.MG049;

/// <summary>Shakes, pours and flicks as each step asks. For fewer stars it stops at some count and lets the food burn.</summary>
sealed class MG049_Player : MiniGamePlayer<MG049_Main>
{
    /// <summary>By the stars aimed at, the counts at which it stops.</summary>
    static readonly int[] StopsAt = [5, 40, 70, int.MaxValue];

    public override string Scene => MG049_Scene.Name;

    static Vector2 Pan => Hand.PlaceOf(Game.m_objTool.PointToWorld(new(0, 3, -6)));

    protected override void Play()
    {
        while (Game.Done < StopsAt[Stars])
        {
            switch (Game.Step)
            {
                case InIngred_WaitInput: Copy(Game.m_cmpLinkedYajiInIngred, 0.2f); break;
                case Jump_WaitInput: Copy(Game.m_cmpLinkedYajiTmg00, 0.08f); break;
                case Normal_Wait or Jump_Failure or InIngred_WaitApp or InIngred_WaitIn or InIngred_WaitOut: Shake(); break;
                default: Hand.Frames(); break;
            }
        }
    }

    void Shake()
    {
        var (step, middle) = (Game.Step, Pan);
        Hand.Press(middle);
        for (int way = 1; Game.Step == step && Game.Done < StopsAt[Stars]; way = -way)
            Hand.MoveTo(middle + new Vector2(0, 45 * way), 0.16f);
        Hand.Release();
    }

    void Copy(MG_Line guide, float seconds)
    {
        Think(seconds);
        Follow(guide);
        Hand.Frames(2);
    }
}
