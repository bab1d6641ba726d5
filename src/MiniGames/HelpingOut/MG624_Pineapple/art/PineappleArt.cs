/*
 * Builds the pineapple with a face that is thrown in the game, and the same figure for the icon.
 */
namespace Kelu.MiniGames.MG624;

/// <summary>The pineapples, which have faces.</summary>
static class PineappleArt
{
    /// <summary>
    /// Slightly outside the fruit's radius, so that the skin does not cover the face.
    /// </summary>
    static readonly Vector3 FacePlace = new(0, 0.6f, WholePineapple.Radius + 0.05f);

    const float Size = 1.15f;

    /// <summary>Around its middle, with its face towards −z.</summary>
    public static SceneObject Build(SceneObject parent)
    {
        var pineapple = parent.AddChild("Pineapple").AsMover();
        // Portrait looks towards +z, hence the half turn. Size does not affect the collider, which
        // sits on the parent.
        Portrait(pineapple.AddChild("Facing").Turned(0, 180, 0).Scaled(Size));
        pineapple.Add(new BoxCollider { Center = new(0, 2, 0), Size = new(9, 15, 8) });
        return pineapple;
    }

    public static void Portrait(SceneObject parent) => FruitFace.Build(WholePineapple.Build(parent), FacePlace);
}
