namespace Kelu.MiniGames.MG660;

/// <summary>
/// Sprays the germ that needs the least, then the next one, and lets go before the bottle is empty. Who slips sprays beside it.
/// </summary>
sealed class MG660_Player : MiniGamePlayer<MG660_Virus>
{
    const float SecondsToLook = 0.1f, SecondsToFollow = 0.06f, AlmostEmpty = 0.68f, Rested = 0.05f;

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
            while (germ.IsOpen && Game.Spray.IsOn && Game.Spray.RodRatio < AlmostEmpty)
            {
                Hand.MoveTo(PlaceOf(germ, miss), SecondsToFollow);
                if (miss != Vector3.Zero) Think(SecondsToLook);
                miss = Vector3.Zero;
            }
            Think(SecondsToLook);
        }
    }

    static MG660_Virus_task_Enemy? Next() => Game.Germs.MinBy(static germ => germ.Kind.Size);

    static Vector2 PlaceOf(MG660_Virus_task_Enemy germ, Vector3 offset) =>
        Hand.PlaceOf(germ.Object.Position + offset, germ.Object.Layer);
}
