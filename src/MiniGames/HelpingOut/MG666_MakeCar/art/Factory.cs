/*
 * Builds the moving scenery once: a belt of ribs and the wall wheels, handed to a scrolling
 * component that keeps them in motion, two tunnels, and the mechanic. Afterwards the game asks
 * BeltAtStart where to put a new part, and calls Enjoy, Regret or Celebrate for the mechanic's
 * reaction. The painted belt in FactoryArt stands still; only the ribs move over it.
 */
using static Kelu.Game.task_BG_Common;

namespace Kelu.MiniGames.MG666;

/// <summary>The belt and the wheels that turn all the time, and the mechanic who watches the car.</summary>
sealed class Factory : Component
{
    /// <summary>How much faster than usual the belt runs and brings parts.</summary>
    public const float F_SPEED_RATIO = 1.2f;

    /// <summary>Parts are in front of the car when they jump onto it.</summary>
    public const float PartsDepth = 270;

    /// <summary>
    /// A smaller depth is nearer to the player: wheels 380, belt 330, mechanic 310, car 300,
    /// jumping parts 270, tunnels 265.
    /// </summary>
    const float BeltDepth = 330, GearDepth = 380, F_SPEED_GEAR_ROLL = 0.6f * 4, HelmetHeight = 66;

    static readonly Vector3 VEC_DIS_CONVEYOR = new(FactoryArt.BeltLength, 0, 0), VEC_SPEED_INIT_CONVEYOR = new(5, 0, 0);
    static readonly Vector2 MechanicPlace = new(362, -124);

    /// <summary>Place, size and colour of the wheels on the wall.</summary>
    static readonly (float X, float Y, float Size, Color Color)[] Gears =
    [
        (-538, 324, 1.4f, FactoryArt.Mint), (-508, 168, 0.8f, FactoryArt.Apricot), (-308, 168, 1, FactoryArt.Blue),
        (262, 294, 0.7f, FactoryArt.Mint), (330, 200, 1, FactoryArt.Apricot), (528, 180, 0.9f, FactoryArt.Blue),
    ];

    SceneObject?[] m_objConveyorArray = [];
    LivingFigure _mechanic = null!;

    /// <summary>The piece of the belt that is just coming in.</summary>
    public SceneObject BeltAtStart => Array.Find(m_objConveyorArray, static belt => belt!.Position.X < 0)!;

    public static Factory Build(SceneObject root)
    {
        var place = Ui.Group(root, "Factory");
        var scenery = Entry(place, Vector3.Zero, (eSYS_LAYER_DEF)Ui.Layer);
        var belt = Ui.Group(place, "Belt", 0, FactoryArt.BeltHeight, BeltDepth);
        // Gives 1472 / 64 = 23 ribs, from -704 to 704. The shift by half a gap leaves 32 at each
        // end, so that two pieces in a row keep the distance of 64 across their seam.
        for (float x = -FactoryArt.BeltLength / 2; x < FactoryArt.BeltLength / 2; x += FactoryArt.RibsApart)
            Ui.Image(belt, FactoryArt.Rib, x + FactoryArt.RibsApart / 2);
        // One piece length to either side, as the bounds of the scrolling.
        var (start, end) = (belt.LocalPosition - VEC_DIS_CONVEYOR, belt.LocalPosition + VEC_DIS_CONVEYOR);
        scenery.SetScrollBG(belt, 1, VEC_DIS_CONVEYOR, start, end, end, TAG_DATA._01);
        // 1.2 * 5 = 6 to the right. BringParts scales its timer by the same ratio, so changing it
        // doesn't change the distance between parts.
        scenery.SetScrollSpeed(F_SPEED_RATIO * VEC_SPEED_INIT_CONVEYOR);
        // Five nearer than the parts, so that these come out from behind the tunnel.
        foreach (int side in (int[])[-1, 1])
            Ui.Image(Ui.Group(place, "Tunnel", 682 * side, FactoryArt.BeltHeight, PartsDepth - 5), FactoryArt.Tunnel);
        for (int i = 0; i < Gears.Length; i++)
        {
            var (x, y, size, color) = Gears[i];
            // The outer group holds place and size, and the picture inside it does the turning.
            var gear = Ui.Image(Ui.Group(place, "Gear", x, y, GearDepth), FactoryArt.Gear(color)).Object;
            gear.Parent!.LocalScale = new(size, size, 1);
            scenery.SetBG(gear, TAG_DATA._02);
            // The sign changes with the index: 2.4 for wheels 0, 2 and 4, and -2.4 for the others.
            scenery.SetRoll(TAG_DATA._02, ANGLE._Z, i % 2 == 0 ? F_SPEED_GEAR_ROLL : -F_SPEED_GEAR_ROLL);
        }
        var mechanic = Guests.Build(Ui.Group(place, "Mechanic", z: 310), Guest.Puppy).StandAt(MechanicPlace);
        // Hangs on the head and so follows its gestures, one unit nearer so that it covers it.
        Ui.Image(mechanic.Object.Child("Body/Head"), FactoryArt.Helmet, 0, HelmetHeight).Object.LocalPosition -= Vector3.UnitZ;
        return place.Add(new Factory { m_objConveyorArray = scenery.GetObj(TAG_DATA._01)!, _mechanic = mechanic });
    }

    public void Enjoy(Vector3 place)
    {
        _mechanic.Face.LooksAt = place;
        _mechanic.Face.Feel(Mood.Laughing, 0.8f);
    }

    public void Regret() => _mechanic.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    public void Celebrate() => _mechanic.Do(Gesture.Cheer, Mood.Singing, 1.5f);
}
