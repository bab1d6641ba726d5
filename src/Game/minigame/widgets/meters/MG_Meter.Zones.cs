namespace Kelu.Game;

// Zones are given as shares of the meter. "Blue" is the best zone and "red" the worst, whatever colours the picture has.
public sealed partial class MG_Meter
{
    const float KokoIconDepth = -10;

    public float m_BlueMeterPos, m_BlueMeterWidth;
    public float m_YellowMeterPos, m_YellowMeterWidth;
    public float m_RedMeterPos, m_RedMeterWidth;

    Zone? m_Blue, m_Yellow, m_Red;

    public void SetBlue(float pos, float w)
    {
        FindParts();
        if (Place(nameof(SetBlue), m_Blue, pos, w, vertical: false))
            (m_BlueMeterPos, m_BlueMeterWidth) = (pos, w);
    }

    public void SetYellow(float pos, float w, bool vertical = false)
    {
        FindParts();
        if (Place(nameof(SetYellow), m_Yellow, pos, w, vertical))
            (m_YellowMeterPos, m_YellowMeterWidth) = (pos, w);
    }

    public void SetRed(float pos, float w, bool vertical = false)
    {
        FindParts();
        if (Place(nameof(SetRed), m_Red, pos, w, vertical))
            (m_RedMeterPos, m_RedMeterWidth) = (pos, w);
    }

    static bool Place(string setter, Zone? zone, float pos, float w, bool vertical)
    {
        bool isValid = pos is >= 0 and <= 1 && w >= 0;
        if (!isValid || pos + w > 1)
            qzDebug.Warning($"{setter}( pos: {pos}, w: {w} )");
        if (!isValid)
            return false;
        if (zone is null)
            qzDebug.Warning($"{setter}( ) : this meter has no such zone");
        zone?.Place(pos, w, vertical);
        return zone is not null;
    }

    // The picture starts out with the zones that the template's numbers name, so that it never disagrees with the verdict.
    void FindZones(MG_METER_DAT row)
    {
        bool isUpright = pno == MG_METER_PAT_NO.MG_METER_PAT_11;
        m_Red = Find(row.Red, m_RedMeterPos, m_RedMeterWidth);
        m_Yellow = Find(row.Yellow, m_YellowMeterPos, m_YellowMeterWidth);
        m_Blue = Find(row.Blue, m_BlueMeterPos, m_BlueMeterWidth);

        Zone? Find(string? name, float pos, float width)
        {
            if (name is null || Object.Descendant(name) is not { } part)
                return null;
            var zone = new Zone
            {
                Part = part,
                DesignPosition = isUpright ? part.LocalPosition.Y : part.LocalPosition.X,
                DesignScale = isUpright ? 1 : part.LocalScale.X,
            };
            zone.Place(pos, width, isUpright);
            return zone;
        }
    }

    /// <summary>The middle of the blue zone in the world, a little in front of it.</summary>
    Vector3 KokoIconPlace() => m_Blue is null
        ? Object.Position
        : m_Blue.Part.Position + new Vector3(-m_Blue.DesignPosition * m_BlueMeterWidth * Object.LocalScale.X, 0, KokoIconDepth);

    /// <summary>A strip that is designed to begin at one end of the meter and to reach the other.</summary>
    sealed class Zone
    {
        public SceneObject Part = null!;
        public float DesignPosition;
        public float DesignScale;

        public void Place(float pos, float width, bool vertical)
        {
            float place = DesignPosition - 2 * DesignPosition * pos;
            float scale = DesignScale * width;
            Part.LocalPosition = vertical ? Part.LocalPosition with { Y = place } : Part.LocalPosition with { X = place };
            Part.LocalScale = vertical ? Part.LocalScale with { Y = scale } : Part.LocalScale with { X = scale };
        }
    }
}
