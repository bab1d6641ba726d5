namespace Kelu.MiniGames.MG621;

/// <summary>
/// Holds the scissors out to the right, goes from one ripe strawberry to the next around the rotten ones, and lets go when a bee
/// comes near. Who slips goes straight for the strawberry.
/// </summary>
sealed class MG621_Player : MiniGamePlayer<MG621_Harvest>
{
    /// <summary>How close the blade gets to a ripe strawberry, and how far it keeps from a rotten one and from a bee.</summary>
    const float Close = 15, Clear = 23, BeeClear = 37;

    const float SecondsToLook = 0.05f, SecondsToMove = 0.05f, FurthestRight = 78, FurthestLeft = -45, Highest = 40;

    /// <summary>What it knows about how the field moves.</summary>
    const float FramesAhead = 8, PansAFrame = 0.05f, MostPan = 50;

    const int Directions = 12;

    public override string Scene => MG621_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => !Game.Scissors.IsFlying && !IsBeeNear());
            Think(SecondsToLook);
            Hand.Press(PlaceOf(Game.Scissors.Object.LocalPosition));
            while (Game.Scissors.IsHeld && !IsBeeNear())
            {
                Hand.MoveTo(PlaceOf(Next()), SecondsToMove);
                if (IsOrdinary) Think(SecondsToLook);
            }
            Hand.Release();
            Hand.Frames(2);
        }
    }

    static bool IsBeeNear() => Game.Bee is { } bee
        && Vector3.Distance(Game.Field.PlaceOf(bee.Object.Position).WithZ(0), Game.Scissors.Blade.WithZ(0)) < BeeClear;

    static Vector2 PlaceOf(Vector3 onField) => Hand.PlaceOf(Game.Field.Object.PointToWorld(onField));

    /// <summary>Where the finger goes now.</summary>
    Vector3 Next()
    {
        var now = Game.Scissors.Blade;
        var ripe = Game.Crops.Where(static crop => crop.IsGood && crop.Place.X > FurthestLeft).MinBy(static crop => crop.Place.X);
        if (ripe == null) return now;
        if (Slips()) return ripe.Place;
        var ways = Enumerable.Range(0, Directions)
            .Select(i => ripe.Place + Close * new Vector3(Maths.Cos(360f * i / Directions), Maths.Sin(360f * i / Directions), 0))
            .Where(place => IsClear(now, place)).ToArray();
        return ways.Length > 0 ? ways.MinBy(place => Vector3.Distance(BladeAt(place), now)) : Retreat(now);
    }

    /// <summary>Where the scissors stay when the finger goes further.</summary>
    static Vector3 BladeAt(Vector3 finger) => new(MathF.Min(finger.X, FurthestRight), Math.Clamp(finger.Y, -Highest, Highest), 0);

    /// <summary>Makes way for a rotten one.</summary>
    static Vector3 Retreat(Vector3 now)
    {
        var rotten = Game.Crops.Where(static crop => !crop.IsGood).MinBy(crop => Vector3.Distance(crop.Place, now));
        if (rotten == null || Vector3.Distance(rotten.Place, now) > Clear + Close) return now;
        var away = (now - rotten.Place).WithZ(0);
        return now + Close * Vector3.Normalize(away == Vector3.Zero ? Vector3.UnitX : away);
    }

    /// <summary>Whether no rotten one is on the way, or will be once the field has made way for the finger.</summary>
    static bool IsClear(Vector3 now, Vector3 finger)
    {
        float height = Game.Field.m_objBGH.LocalPosition.Y;
        float later = Math.Clamp(height - FramesAhead * PansAFrame * finger.Y, -MostPan, MostPan);
        var (blade, drift) = (BladeAt(finger), new Vector3(-FramesAhead, later - height, 0));
        return !Game.Crops.Any(crop => !crop.IsGood
            && (DistanceTo(crop.Place, now, blade) < Clear || DistanceTo(blade, crop.Place, crop.Place + drift) < Clear));
    }

    static float DistanceTo(Vector3 place, Vector3 from, Vector3 to) => place.XY.DistanceToWay(from.XY, to.XY);
}
