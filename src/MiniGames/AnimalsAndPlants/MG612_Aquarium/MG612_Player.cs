namespace Kelu.MiniGames.MG612;

/// <summary>
/// Drops a biscuit where a fish can just dash for it, for the deepest one that no other fish would forestall. Who slips clicks an
/// icon further on.
/// </summary>
sealed class MG612_Player : MiniGamePlayer<MG612_Aquarium>
{
    const float SecondsToLook = 0.05f;

    /// <summary>So far ahead of a fish's mouth a biscuit should come down to it, in the tank's units.</summary>
    const float LeastAhead = 26, MostAhead = 62, Reach = 80;

    /// <summary>From so far above a fish dashes for a biscuit.</summary>
    const float SeenAbove = 38;

    public override string Scene => MG612_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            int choice = -1;
            Hand.WaitUntil(() => (choice = Choose()) >= 0);
            Think(SecondsToLook);
            if (Slips()) choice = (choice + 2) % Game.IconsToClick.Count;
            var icon = Game.IconsToClick[choice].Object;
            Hand.Tap(Hand.PlaceOf(icon.Position, icon.Layer));
        }
    }

    static int Choose()
    {
        var (best, depth) = (-1, float.NegativeInfinity);
        for (int i = 0; i < Game.IconsToClick.Count; i++)
        {
            if (!Game.IconsToClick[i].GetCheckTouchIntoIcon()) continue;
            var food = MG612_Aquarium.Esa.PlaceBelow(i);
            foreach (var fish in Game.School.Swimming)
            {
                if (fish.Mouth.Y > depth && Ahead(fish, food) is > LeastAhead and < MostAhead && !IsForestalled(fish, food))
                    (best, depth) = (i, fish.Mouth.Y);
            }
        }
        return best;
    }

    /// <summary>How far the fish still has to go when the biscuit gets into its sight.</summary>
    static float Ahead(MG612_Aquarium.Fish.One fish, Vector3 food)
    {
        float frames = MathF.Max(fish.Mouth.Y - SeenAbove - food.Y, 0) / MG612_Aquarium.Esa.V_INGRED_FALL_SPD;
        return fish.MoveSign * (food.X - fish.Mouth.X) - frames;
    }

    static bool IsForestalled(MG612_Aquarium.Fish.One fish, Vector3 food) =>
        Game.School.Swimming.Any(other => other.Mouth.Y < fish.Mouth.Y && Ahead(other, food) is > -10 and < Reach);
}
