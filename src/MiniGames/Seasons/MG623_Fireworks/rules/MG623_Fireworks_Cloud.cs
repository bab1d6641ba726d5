/*
 * Moves a cloud from one side of the sky to the other, and ends it early if a bad ball explodes.
 * Entry places it and fades it in, after which Run has to be called each frame until IsEnd is
 * true. BlowAway switches Run to a second path for good, as the way it sets is not cleared again.
 */
namespace Kelu.MiniGames.MG623;

/// <summary>A sleepy cloud that drifts across the sky and hides what flies behind it. Its game runs it frame by frame.</summary>
sealed class MG623_Fireworks_Cloud : Component
{
    const float F_WIDTH_CLOUD = 650, F_TIME_FADE = 60, F_LIMIT_MOVING = 480, F_TIME_FADE_OUT = 400;
    const float F_SPEED_BAD_MOVING = 30, F_TIME_BAD_FADE = 90, F_RISE_BAD_MOVING = 0.9f, Depth = -15;
    const int F_HEIGHT_CLOUD = 200;

    LivingFace _face = null!;
    Vector3 m_vecBasePos;
    Vector3? m_vecBadMovingPos;
    float m_fTimeCnt;
    bool m_bFadeOut;

    public bool IsEnd { get; private set; }

    /// <param name="level">From 1 to 3: the higher, the larger.</param>
    public static MG623_Fireworks_Cloud Entry(SceneObject sky, int level)
    {
        float x = qzRand.qzGetRand(2) == 1 ? -F_WIDTH_CLOUD : F_WIDTH_CLOUD;
        float y = (qzRand.qzGetRand(2) == 1 ? -1 : 1) * qzRand.qzGetRand(F_HEIGHT_CLOUD);
        var cloud = sky.AddChild("Cloud", new(x, y, Depth));
        var face = CloudArt.Build(cloud, size: 1.25f + 0.25f * level, isMirrored: x < 0);
        Fade(cloud, eCELLFADE_MODE.IN, F_TIME_FADE);
        return cloud.Add(new MG623_Fireworks_Cloud { _face = face, m_vecBasePos = cloud.LocalPosition });
    }

    /// <summary>A bad ball has exploded at that place.</summary>
    public void BlowAway(Vector3 from)
    {
        m_vecBadMovingPos = F_SPEED_BAD_MOVING * (Object.LocalPosition - from).WithZ(0).Normalized
            + new Vector3(0, F_RISE_BAD_MOVING, 0);
        // Run now measures the 90 frames of the new fade with this counter, so it has to start
        // anew.
        m_fTimeCnt = 0;
        _face.Feel(Mood.Surprised, 2);
        Fade(Object, eCELLFADE_MODE.OUT, F_TIME_BAD_FADE);
    }

    public void Run()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fTimeCnt += frames;
        if (m_vecBadMovingPos is { } way)
        {
            Object.LocalPosition += frames * way;
            IsEnd = m_fTimeCnt >= F_TIME_BAD_FADE;
            return;
        }
        // The fade starts once, after 400 frames, and takes 60, so it is over before the crossing
        // ends at 480.
        if (m_fTimeCnt > F_TIME_FADE_OUT && !m_bFadeOut)
        {
            Fade(Object, eCELLFADE_MODE.OUT, F_TIME_FADE);
            m_bFadeOut = true;
        }
        float share = MathF.Min(m_fTimeCnt / F_LIMIT_MOVING, 1);
        // Runs from the starting side to its mirror image: from 650 it is at 0 after 240 frames
        // and at -650 after 480.
        Object.LocalPosition = m_vecBasePos with { X = m_vecBasePos.X * (1 - 2 * share) };
        IsEnd = share >= 1;
    }

    static void Fade(SceneObject cloud, eCELLFADE_MODE mode, float frames) => task_CellFade.EntryTaskApplyAll_Kill(
        cloud, eCELLFADE_TYPE.ALPHA, mode, frames);
}
