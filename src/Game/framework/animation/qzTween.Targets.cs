/*
 * Offers the targets a caller can set on a tween, all of which end in Aim. A vector or colour goes
 * to the overload that fills three neighbouring channels from the first one named, a single float
 * to the one that fills a single channel. Absolute targets are taken as they are, relative ones
 * are added to the present value. Setting a channel again replaces its track, while other channels
 * keep theirs, so moves, turns and fades can be combined.
 */
namespace Kelu.Game;

// Each target starts from the value that the object has when it is set. Angles are the world's, scales the object's own.
public sealed partial class qzTween
{
    public void Translate(float x, float y, float z) => Translate(new(x, y, z));
    /// <summary>
    /// TransX is the first of three channels here; the vector selects the overload that also fills
    /// TransY and TransZ.
    /// </summary>
    public void Translate(Vector3 to) => Aim(Channel.TransX, to, relative: false);
    public void TranslateX(float to) => Aim(Channel.TransX, to, relative: false);
    public void TranslateY(float to) => Aim(Channel.TransY, to, relative: false);
    public void TranslateZ(float to) => Aim(Channel.TransZ, to, relative: false);

    /// <summary>
    /// The end is fixed at the call. Moving by 3 twice in a row from x = 5 ends at 8, not 11,
    /// because the second call still finds the object at 5.
    /// </summary>
    public void TranslateRelative(float x, float y, float z) => TranslateRelative(new(x, y, z));
    public void TranslateRelative(Vector3 by) => Aim(Channel.TransX, by, relative: true);
    public void TranslateRelativeX(float by) => Aim(Channel.TransX, by, relative: true);
    public void TranslateRelativeY(float by) => Aim(Channel.TransY, by, relative: true);
    public void TranslateRelativeZ(float by) => Aim(Channel.TransZ, by, relative: true);

    /// <summary>
    /// The angles are taken as plain numbers, with no search for the shorter way: from 350 to 10
    /// the track goes down by 340 degrees.
    /// </summary>
    public void Rotate(float x, float y, float z) => Rotate(new(x, y, z));
    public void Rotate(Vector3 to) => Aim(Channel.RotateX, to, relative: false);
    public void RotateX(float to) => Aim(Channel.RotateX, to, relative: false);
    public void RotateY(float to) => Aim(Channel.RotateY, to, relative: false);
    public void RotateZ(float to) => Aim(Channel.RotateZ, to, relative: false);

    /// <summary>
    /// Can cross the full turn: 20 degrees on from 350 aims at 370.
    /// </summary>
    public void RotateRelative(float x, float y, float z) => RotateRelative(new(x, y, z));
    public void RotateRelative(Vector3 by) => Aim(Channel.RotateX, by, relative: true);
    public void RotateRelativeX(float by) => Aim(Channel.RotateX, by, relative: true);
    public void RotateRelativeY(float by) => Aim(Channel.RotateY, by, relative: true);
    public void RotateRelativeZ(float by) => Aim(Channel.RotateZ, by, relative: true);

    public void Scale(float x, float y, float z) => Scale(new(x, y, z));
    public void Scale(Vector3 to) => Aim(Channel.ScaleX, to, relative: false);
    public void ScaleX(float to) => Aim(Channel.ScaleX, to, relative: false);
    public void ScaleY(float to) => Aim(Channel.ScaleY, to, relative: false);
    public void ScaleZ(float to) => Aim(Channel.ScaleZ, to, relative: false);

    /// <summary>
    /// Adds to the scale and doesn't multiply it: 2 by 0.5 gives 2.5.
    /// </summary>
    public void ScaleRelative(float x, float y, float z) => ScaleRelative(new(x, y, z));
    public void ScaleRelative(Vector3 by) => Aim(Channel.ScaleX, by, relative: true);
    public void ScaleRelativeX(float by) => Aim(Channel.ScaleX, by, relative: true);
    public void ScaleRelativeY(float by) => Aim(Channel.ScaleY, by, relative: true);
    public void ScaleRelativeZ(float by) => Aim(Channel.ScaleZ, by, relative: true);

    /// <summary>
    /// Drops the alpha of the colour given; fading needs Alpha.
    /// </summary>
    public void Color(Color to) => Aim(Channel.ColorR, to.ToVector4().AsVector3(), relative: false);
    public void ColorR(float to) => Aim(Channel.ColorR, to, relative: false);
    public void ColorG(float to) => Aim(Channel.ColorG, to, relative: false);
    public void ColorB(float to) => Aim(Channel.ColorB, to, relative: false);

    /// <summary>
    /// Each sum is clamped to between 0 and 1, and a part that doesn't change as a result gets no
    /// track.
    /// </summary>
    public void ColorRelative(Color by) => Aim(Channel.ColorR, by.ToVector4().AsVector3(), relative: true);
    public void ColorRedRelative(float by) => Aim(Channel.ColorR, by, relative: true);
    public void ColorGreenRelative(float by) => Aim(Channel.ColorG, by, relative: true);
    public void ColorBlueRelative(float by) => Aim(Channel.ColorB, by, relative: true);

    /// <param name="bChildren">Whether the direct children fade too.</param>
    public void Alpha(float to, bool bChildren = false)
    {
        // One flag serves the whole tween, so a later call without bChildren stops the children
        // from following.
        m_bAlphaChild = bChildren;
        Aim(Channel.Alpha, to, relative: false);
    }

    public void AlphaWithChildren(float to) => Alpha(to, bChildren: true);
    /// <summary>
    /// Leaves the children's flag as the last Alpha call set it.
    /// </summary>
    public void AlphaRelative(float by) => Aim(Channel.Alpha, by, relative: true);
}
