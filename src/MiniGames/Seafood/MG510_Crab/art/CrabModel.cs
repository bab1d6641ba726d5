namespace Kelu.MiniGames.MG510;

/// <summary>The crab on the board, from which the legs are cut.</summary>
static class CrabModel
{
    /// <summary>So long must the knife be held.</summary>
    const float HoldSeconds = 0.35f;

    /// <summary>From the origin down to the board.</summary>
    const float Below = 4;

    /// <summary>A leg that lies beside the crab keeps this far from where it is put.</summary>
    const float Gap = 1.5f;

    public static SceneObject Build()
    {
        var root = new SceneObject("Crab");
        var body = root.AddChild("Body", new(0, -Below, 0));
        body.Part("Shell", Materials.Wet, BoiledCrab.Body).AsMover();
        body.Part("Eyes", Materials.Wet, BoiledCrab.Eyes).AsMover();
        body.Animate(Clip.Once("Strain", 2 * HoldSeconds)
            .Squash("Shell", 1, (HoldSeconds, 0.84f), 1)
            .Stretch("Eyes", Vector3.One, (0.1f, new(1.04f, 0.86f, 1)), Vector3.One)).Speed = 0;
        var legs = Enumerable.Range(0, BoiledCrab.Legs).Select(leg => BuildLeg(root, leg)).ToArray();
        return root.Add(new MG510_00
        {
            head = body,
            pos = legs,
            Locators = [.. Enumerable.Range(0, BoiledCrab.Legs).Select(leg => BuildLocator(root, leg))],
        }).Object;
    }

    /// <summary>Lets a leg that has been cut off settle on the board.</summary>
    /// <param name="height">Of its origin above the board, in the end.</param>
    public static void LayDown(SceneObject leg, int number, float height, float seconds)
    {
        const float Thickness = 1;
        int side = SideOf(number);
        var lying = leg.Children[0];
        float fan = 5 * (number % BoiledCrab.OnASide - 2);
        Tween.MoveToLocal(lying, new(Y: Thickness - height), seconds, Ease.InSine);
        float roll = BoiledCrab.IsClaw(number) ? 0 : -90 * side;
        Tween.TurnToLocal(lying, new(roll, side > 0 ? -fan : 180 + fan, 0), seconds, Ease.InSine);
    }

    static int SideOf(int leg) => leg < BoiledCrab.OnASide ? 1 : -1;

    static SceneObject BuildLeg(SceneObject root, int number)
    {
        var (place, yaw) = BoiledCrab.JointOf(number);
        var gap = new Vector3(Gap * SideOf(number), 0, 0);
        var leg = root.AddChild($"Leg {number}", place - gap - new Vector3(0, Below, 0));
        var lying = leg.AddChild("Lying", gap).Turned(0, yaw, 0);
        lying.Part("Shape", Materials.Wet, Meshes.Of((nameof(CrabModel), number), key => BoiledCrab.Leg(key.number)));
        leg.Animate(Clip.Loop("Paddle", 0.22f).TurnY("Shape", 0, 5, 0, -5, 0)).Speed = 0;
        return leg;
    }

    /// <summary>The knife lies across the leg, with its handle towards the player.</summary>
    static SceneObject BuildLocator(SceneObject root, int number)
    {
        var (place, yaw) = BoiledCrab.JointOf(number);
        float across = Maths.DeltaAngle(0, number < BoiledCrab.OnASide ? yaw : yaw - 180);
        place += new Vector3(0.9f * SideOf(number), 1 - Below, 0);
        return root.AddChild($"Joint {number}", place).Turned(0, 0.45f * across, 0);
    }
}
