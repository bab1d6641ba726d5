namespace Kelu.MiniGames.MG660;

/// <summary>
/// Sprays one germ after another, and lets go before the bottle is empty. An ordinary player takes the smallest, waits until it
/// has gone, looks for the next one, and sometimes sprays beside it. A good one aims where several are close together, and moves
/// on as soon as the puffs in the air will do.
/// </summary>
sealed class MG660_Player : MiniGamePlayer<MG660_Virus>
{
    const float SecondsToLook = 0.2f, MistRadius = 70, SecondsToFollow = 0.06f, AlmostEmpty = 0.68f, Rested = 0.05f;

    static readonly Vector3 Beside = new(-150, 120, 0);

    public override string Scene => MG660_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Spray.IsOn && Game.Spray.RodRatio <= Rested && Game.Germs.Any());
            Think(SecondsToLook);
            SprayUntilAlmostEmpty();
            Hand.Release();
            Hand.Frames(2);
        }
    }

    void SprayUntilAlmostEmpty()
    {
        bool isDown = false;
        while (Game.Spray.IsOn && Game.Spray.RodRatio < AlmostEmpty && Next() is { } germ)
        {
            var miss = Slips() ? Beside : Vector3.Zero;
            if (!isDown) Hand.Press(PlaceOf(germ, miss));
            isDown = true;
            while (germ.IsOpen && !WillDo(germ) && Game.Spray.IsOn && Game.Spray.RodRatio < AlmostEmpty)
            {
                Hand.MoveTo(PlaceOf(germ, miss), SecondsToFollow);
                if (miss != Vector3.Zero) Think(SecondsToLook);
                miss = Vector3.Zero;
            }
            if (IsOrdinary) Think(SecondsToLook);
        }
    }

    MG660_Virus_task_Enemy? Next() => IsOrdinary
        ? Game.Germs.MinBy(static germ => germ.Kind.Size)
        : Game.Germs.Where(germ => !WillDo(germ)).MaxBy(germ => Game.Germs.Where(other => IsNear(germ, other)).Sum(Worth));

    static bool IsNear(MG660_Virus_task_Enemy germ, MG660_Virus_task_Enemy other) =>
        Vector2.Distance(germ.Place, other.Place) < other.Kind.Radius + MistRadius;

    static float Worth(MG660_Virus_task_Enemy germ) => (float)germ.Kind.Points / germ.Kind.Life;

    bool WillDo(MG660_Virus_task_Enemy germ) => !IsOrdinary && germ.Life < Game.Spray.PuffsInAir;

    static Vector2 PlaceOf(MG660_Virus_task_Enemy germ, Vector3 offset) =>
        Hand.PlaceOf(germ.Object.Position + offset, germ.Object.Layer);
}
