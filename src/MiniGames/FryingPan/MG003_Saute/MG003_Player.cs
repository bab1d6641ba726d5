namespace Kelu.MiniGames.MG003;

/// <summary>
/// Adds each ingredient on its turn and stirs all over the pan. For fewer stars it stops early or leaves some out.
/// </summary>
sealed class MG003_Player : MiniGamePlayer<MG003_Saute_Main>
{
    const float StirRadius = 6.5f, DegreesASecond = 400;

    /// <summary>By stars: the share of its time after which a lone ingredient is taken off too early.</summary>
    static readonly float[] EarlyStops = [0.02f, 0.2f, 0.36f];

    public override string Scene => MG003_Scene.Name;

    /// <summary>Of two ingredients, one that is done is worth two stars already.</summary>
    public override bool CanEarn(int stars, int variant) =>
        stars != 1 || MG003_Saute_Main.t_SauteInfoTbl[variant].Rows.Length != 2;

    protected override void Play()
    {
        Hand.Wait(0.3f);
        int all = Game.Slots.Length;
        int wanted = Stars == 3 ? all : Stars == 2 ? Math.Max(all - 1, 1) : 1;
        foreach (var slot in Game.Slots[..wanted])
        {
            StirUntil(() => slot.HasHadItsTurn);
            Hand.Wait(0.3f);
            Hand.Tap(slot.m_objIcon.Object);
            Hand.Wait(0.7f);
        }

        StirUntil(() => IsTimeToStop(Game.Slots[wanted - 1].m_objIngred!));
        Hand.Wait(0.8f);
        Hand.Tap(Game.m_objEndIcon.Object);
    }

    bool IsTimeToStop(MG003_Saute_Ingred last)
    {
        if (Stars == 3) return Game.m_bEndIconExpand;
        if (Stars > 0 && Game.Slots.Length > 1) return last.IsDone;
        return last.m_fSautePoint >= EarlyStops[Stars] * last.m_fSauteMax;
    }

    /// <summary>In loops that widen and narrow, so that no piece is missed for long.</summary>
    void StirUntil(Func<bool> isEnough)
    {
        while (!isEnough())
        {
            float angle = DegreesASecond * Time.Now;
            float radius = StirRadius * (0.65f + 0.35f * Maths.Sin(0.37f * angle));
            var middle = Game.m_cmpLinkedSaibashi.c_objTpChecker.Position;
            Hand.Press(Hand.PlaceOf(middle + radius * new Vector3(Maths.Cos(angle), 0, -Maths.Sin(angle))));
        }

        Hand.Release();
    }
}
