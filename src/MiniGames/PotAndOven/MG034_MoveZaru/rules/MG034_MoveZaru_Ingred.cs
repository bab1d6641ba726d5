namespace Kelu.MiniGames.MG034;

/// <summary>A piece that the water has washed out of the pot. It lands in the colander, or flies past it.</summary>
sealed class MG034_MoveZaru_Ingred : Component
{
    const float P_Y_GOOD_INGRED_END = 3.5f, AUTO_RELEASE_CNT = 20;

    /// <summary>By how much a push moves it, and how fast it falls, in units a second.</summary>
    const float Lightness = 0.93f, Gravity = 70;

    /// <summary>The far edge of the colander.</summary>
    public SceneObject s_EdgePosData = null!;

    public Vector3 Velocity;
    public float Spin;

    float s_AutoReleaseCnt;

    /// <summary>Whether it is in the colander; null while it flies.</summary>
    public bool? HasLanded { get; private set; }

    /// <summary>How far a push carries it until it lands in the colander.</summary>
    public static float Reach(float push, float height) =>
        Lightness * push * MathF.Sqrt(2 * MathF.Max(height - P_Y_GOOD_INGRED_END, 0) / Gravity);

    public void Push(Vector3 push) => (Velocity, Spin) = (Lightness * push, Chance.Range(0, 6 * push.Length()));

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP(), seconds = frames / qzSysDef._FPS_UPDATE;
        if (frames == 0 || HasLanded is not null) return;

        Object.Position += Velocity * seconds - Vector3.UnitY * (Gravity / 2 * seconds * seconds);
        Velocity -= Vector3.UnitY * (Gravity * seconds);
        Object.LocalAngles += new Vector3(0, 0, -Spin * seconds);

        bool isPast = Object.Position.X >= s_EdgePosData.Position.X;
        if (isPast) s_AutoReleaseCnt += frames;
        if (!isPast && Object.Position.Y <= P_Y_GOOD_INGRED_END) HasLanded = true;
        else if (s_AutoReleaseCnt >= AUTO_RELEASE_CNT) HasLanded = false;
    }
}
