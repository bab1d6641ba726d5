/*
 * Keeps the values that a tween animates and writes them to its object. Aim gives a channel a
 * track with its start and end, Apply writes the tracks' current values, and Snap moves them to
 * their ends first. A channel without a track keeps whatever the object has at that moment, so
 * other code may drive it meanwhile; scale, too, is written back unchanged.
 */
namespace Kelu.Game;

public sealed partial class qzTween
{
    /// <summary>One for each animated channel.</summary>
    readonly Track?[] _tracks = new Track?[(int)Channel.Alpha + 1];

    /// <summary>The angles last written. Read back, a pitch past 90 would come out with the other two turned over.</summary>
    (Vector3 Angles, Quaternion Rotation) _written;

    /// <summary>
    /// The order matters. Axes and colour parts are reached by adding 0 to 2 to the first of their
    /// group, groups are tested as ranges, and Alpha must stay last because it sizes _tracks.
    /// </summary>
    enum Channel { TransX, TransY, TransZ, RotateX, RotateY, RotateZ, ScaleX, ScaleY, ScaleZ, ColorR, ColorG, ColorB, Alpha }

    Vector3 Place => m_bLocal ? m_Obj.LocalPosition : m_Obj.Position;

    void Aim(Channel first, Vector3 values, bool relative)
    {
        for (int axis = 0; axis < 3; axis++) Aim(first + axis, values[axis], relative);
    }

    void Aim(Channel channel, float value, bool relative)
    {
        // Present reads the object, so the check has to come before it.
        if (!HasObject(channel.ToString())) return;
        bool isColor = channel >= Channel.ColorR;
        float from = Present(channel), to = relative ? from + value : value;
        // A red of 0.8 raised by 0.5 aims at 1, not 1.3.
        if (isColor) to = Maths.Clamp01(to);
        // A target equal to the present value clears the channel, including a track set earlier.
        // An absolute colour keeps its track even then: only one material was measured, and others
        // may differ from it.
        _tracks[(int)channel] = to != from || (isColor && !relative) ? new() { From = from, To = to, Value = from } : null;
    }

    /// <summary>
    /// The arms are tried from the top, so each takes what the ones above left over. Red, green and
    /// blue come from the object's own renderer, alpha from the first in its tree; without a
    /// renderer they read as 1.
    /// </summary>
    float Present(Channel channel) => channel switch
    {
        <= Channel.TransZ => Place[channel - Channel.TransX],
        <= Channel.RotateZ => m_Obj.Angles[channel - Channel.RotateX],
        <= Channel.ScaleZ => m_Obj.LocalScale[channel - Channel.ScaleX],
        <= Channel.ColorB => m_Obj.Get<Renderer>()?.SharedMaterial.Color.ToVector4()[channel - Channel.ColorR] ?? 1,
        _ => m_Obj.GetInTree<Renderer>()?.SharedMaterial.Color.A ?? 1,
    };

    bool AnyAnimated(Channel first, Channel last)
    {
        for (var channel = first; channel <= last; channel++)
            if (_tracks[(int)channel] is not null) return true;
        return false;
    }

    void Apply()
    {
        if (AnyAnimated(Channel.ColorR, Channel.Alpha))
            foreach (var material in MaterialsOf(m_Obj)) material.Color = WithTracks(material.Color);
        ApplyAlphaToChildren();

        if (AnyAnimated(Channel.RotateX, Channel.RotateZ))
        {
            // If the rotation is still the one last written, the remembered angles supply the axes
            // without a track. If something else has turned the object since, its angles are read
            // afresh.
            var angles = WithTracks(Channel.RotateX, m_Obj.Rotation == _written.Rotation ? _written.Angles : m_Obj.Angles);
            m_Obj.Angles = angles;
            // Stores the rotation as the object reports it after the write, since the next call
            // compares against exactly that.
            _written = (angles, m_Obj.Rotation);
        }
        if (AnyAnimated(Channel.TransX, Channel.TransZ))
        {
            if (m_bLocal) m_Obj.LocalPosition = WithTracks(Channel.TransX, Place);
            else m_Obj.Position = WithTracks(Channel.TransX, Place);
        }
        m_Obj.LocalScale = WithTracks(Channel.ScaleX, m_Obj.LocalScale);
    }

    void ApplyAlphaToChildren()
    {
        // Reaches the direct children, not their descendants, and sets their alpha outright
        // instead of multiplying it by their own.
        if (!m_bAlphaChild || _tracks[(int)Channel.Alpha] is not { } alpha) return;
        foreach (var child in m_Obj.Children)
            foreach (var material in MaterialsOf(child)) material.Color = material.Color.WithAlpha(Maths.Clamp01(alpha.Value));
    }

    // Unlike the frames on the way, the end gives the whole tree the first renderer's colour.
    void Snap()
    {
        foreach (var track in _tracks) track?.Value = track.To;
        if (AnyAnimated(Channel.ColorR, Channel.Alpha) && m_Obj.GetInTree<Renderer>() is { } first)
        {
            var color = WithTracks(first.SharedMaterial.Color);
            foreach (var renderer in m_Obj.GetAllInTree<Renderer>()) renderer.Material.Color = color;
        }
        // Comes last, once the tracks stand at their ends, to place, turn and scale the object; it
        // also writes the object's own materials again.
        Apply();
    }

    static ReadOnlySpan<Material> MaterialsOf(SceneObject obj) => obj.Get<Renderer>() is { } renderer ? renderer.Materials : [];

    float WithTrack(Channel channel, float value) => _tracks[(int)channel]?.Value ?? value;

    Vector3 WithTracks(Channel first, Vector3 values) =>
        new(WithTrack(first, values.X), WithTrack(first + 1, values.Y), WithTrack(first + 2, values.Z));

    Color WithTracks(Color color)
    {
        // Clamped because Value may leave the range even when both ends are within it.
        var rgb = Vector3.Clamp(WithTracks(Channel.ColorR, new(color.R, color.G, color.B)), Vector3.Zero, Vector3.One);
        return new(rgb.X, rgb.Y, rgb.Z, Maths.Clamp01(WithTrack(Channel.Alpha, color.A)));
    }

    sealed class Track
    {
        public float From, To, Value;

        /// <summary>
        /// Swaps the ends for a pass in the other direction and leaves Value where it is.
        /// </summary>
        public void TurnBack() => (From, To) = (To, From);
    }
}
