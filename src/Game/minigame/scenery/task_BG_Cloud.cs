/*
 * Spreads copies of one template over an x range at the start, then moves them each frame and puts
 * whichever passes one edge back at the other, so a fixed set of clouds serves an endless sky.
 * Entry makes the row's own object, and Release destroys it. Count, depth and pulse are read only
 * in OnStarted, so they must be set before it; speed and ranges are read again while the row runs.
 */
namespace Kelu.Game;

/// <summary>A row of clouds that drifts across the sky without end. Its settings count before the first frame.</summary>
public sealed class task_BG_Cloud : Component
{
    const string MAIN_OBJ_NAME = "Cloud";
    const float SCALE_FRAME = 30, SmallestPulse = 0.9f;

    static readonly float[] CLOUD_SCALE = [0.8f, 1.1f, 1.5f];

    readonly List<SceneObject> m_oCloudList = [];
    SceneObject m_pfbCloud = null!;
    int m_nCloudNum = 6;
    bool m_bScale = true, m_bScaleRandom = true, m_bPosYRandom = true;
    Vector3 m_v3InitSca = Vector3.One;
    float m_fPosXMin = -650, m_fPosXMax = 650, m_fPosYMin = 90, m_fPosYMax = 220, m_fPosZ = 57, m_fMoveSpd = 0.2f;

    /// <param name="layer">Behind solid scenery, `eL_2D_BEFORE`.</param>
    public static task_BG_Cloud Entry(
        SceneObject template, SceneObject? parent, eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_2D_COM)
    {
        var row = new SceneObject(MAIN_OBJ_NAME, parent) { Layer = (int)layer };
        return row.Add(new task_BG_Cloud { m_pfbCloud = template });
    }

    public void SetCloudNum(int count) => m_nCloudNum = count;

    public void SetScaleRandomUse(bool on) => m_bScaleRandom = on;

    /// <summary>Whether the clouds breathe.</summary>
    public void SetScaleUse(bool on) => m_bScale = on;

    public void SetPosXRange(float min, float max) => (m_fPosXMin, m_fPosXMax) = (min, max);

    public void SetPosYRange(float min, float max) => (m_fPosYMin, m_fPosYMax, m_bPosYRandom) = (min, max, true);

    public void SetPosZ(float z) => m_fPosZ = z;

    public void SetDefSca(Vector3 scale) => m_v3InitSca = scale;

    /// <summary>In units a frame, to the left.</summary>
    public void SetMoveSpd(float speed) => m_fMoveSpd = speed;

    /// <summary>
    /// Negative while the row drifts to the right.
    /// </summary>
    public float GetMoveSpd() => m_fMoveSpd;

    /// <summary>It has no end of its own.</summary>
    public bool IsEnd() => false;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        for (int i = 1; i <= m_nCloudNum; i++)
        {
            // Counting from 1 leaves the left edge free and puts the last cloud on the right one:
            // by default the six stand about 217 apart, from -433 to 650.
            float x = m_fPosXMin + (m_fPosXMax - m_fPosXMin) / m_nCloudNum * i;
            // The holder carries place and varied size, while the pulse runs on the cloud inside
            // it, so neither overwrites the other.
            var holder = Ui.Group(Object, "Cloud", x, z: m_fPosZ);
            holder.LocalScale = m_v3InitSca;
            Vary(holder);
            var cloud = Widget.Put(m_pfbCloud, holder, Vector3.Zero, Vector3.One, (eSYS_LAYER_DEF)Object.Layer);
            if (m_bScale)
                task_CellFade.EntryTask(
                    cloud, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, SCALE_FRAME, -1, 1, SmallestPulse, useBase: true);
            m_oCloudList.Add(holder);
        }
    }

    protected override void OnUpdate()
    {
        float way = m_fMoveSpd * qzSysDef.qzCOUNT_UP();
        foreach (var cloud in m_oCloudList)
        {
            float x = cloud.LocalPosition.X - way;
            bool hasLeft = m_fMoveSpd >= 0 && x <= m_fPosXMin, hasLeftAtRight = m_fMoveSpd < 0 && x >= m_fPosXMax;
            // The cloud lands exactly on the opposite edge; whatever it overshot is dropped.
            cloud.LocalPosition = cloud.LocalPosition with { X = hasLeft ? m_fPosXMax : hasLeftAtRight ? m_fPosXMin : x };
            if (hasLeft)
                Vary(cloud);
        }
    }

    void Vary(SceneObject cloud)
    {
        if (m_bPosYRandom)
            cloud.LocalPosition = cloud.LocalPosition with { Y = qzRand.qzGetRand((int)m_fPosYMin, (int)m_fPosYMax) };
        // Starts from the set scale, not the current one, so sizes don't build up over repeated
        // passes: a set scale of 2 gives 1.6, 2.2 or 3. Z becomes 1 whatever was set.
        if (m_bScaleRandom)
            cloud.LocalScale = (m_v3InitSca * CLOUD_SCALE[qzRand.qzGetRand(CLOUD_SCALE.Length)]) with { Z = 1 };
    }
}
