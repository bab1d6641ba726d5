namespace Kelu.MiniGames.MG001;

/// <summary>What the pan's snap does to the patty. It follows from the gesture alone, never from luck.</summary>
/// <param name="Height">Of the flight's top, above the pan.</param>
/// <param name="HalfTurns">An odd number turns the patty over.</param>
readonly record struct Toss(float Height, int HalfTurns)
{
    // A snap's force is the degrees of tilt that it makes good in a frame; a full tilt with an ordinary flick has 6.7, and the
    // fastest 8.
    const float FlipForce = 2, SomersaultForce = 6.3f;

    public static Toss Of(float tiltDegrees, float snapFrames) => (tiltDegrees / snapFrames) switch
    {
        >= SomersaultForce and var force => new(Height: 3 * force, HalfTurns: 3),
        >= FlipForce and var force => new(Height: 7 + 1.4f * force, HalfTurns: 1),
        var force => new(Height: 0.4f + force, HalfTurns: 0),
    };
}
