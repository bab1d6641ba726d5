/*
 * Turns short calls into calls on four fuller placement methods, filling in what the short name
 * leaves out. A missing offset becomes the zero vector and a missing depth becomes Depth. Wait
 * without Z in a name passes Wflg as true, Z together with Wait takes Wflg from the caller, and
 * Follow passes followF as true. A flag that a shorthand does not pass keeps the default of its
 * target, so a new default there changes these calls too. Nothing is stored here: the arrow's
 * state is left to the targets.
 */
using Pattern = Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

// Shorthands for placing a flat arrow on a model. The parts of the names are explained in MG_Line.Placement.cs.
public sealed partial class MG_Line
{
    /// <summary>
    /// The parameters mdl and pno hide the fields of the same names: mdl is the model to stand on,
    /// not the arrow's own, and passing a pattern does not change the field pno here.
    /// </summary>
    public void Line_MdlPos(SceneObject mdl, Pattern pno) => LineZWait_MdlPosOfs(mdl, default, Depth, pno);

    /// <summary>
    /// z is handed on as given, so any limit on the depth has to come from the target.
    /// </summary>
    public void LineZ_MdlPos(SceneObject mdl, float z, Pattern pno) => LineZWait_MdlPosOfs(mdl, default, z, pno);

    public void LineWait_MdlPos(SceneObject mdl, Pattern pno) => LineZWait_MdlPosOfs(mdl, default, Depth, pno, Wflg: true);

    /// <summary>
    /// Despite the name, the arrow waits only if Wflg is true. The flag goes by position, so it
    /// must stay directly after pno in the target.
    /// </summary>
    public void LineZWait_MdlPos(SceneObject mdl, float z, Pattern pno, bool Wflg) =>
        LineZWait_MdlPosOfs(mdl, default, z, pno, Wflg);

    /// <summary>
    /// With a zero ofs this makes the same call as Line_MdlPos.
    /// </summary>
    public void Line_MdlPosOfs(SceneObject mdl, Vector3 ofs, Pattern pno) => LineZWait_MdlPosOfs(mdl, ofs, Depth, pno);

    /// <summary>
    /// ofs.Z and z travel as separate arguments and are not added together here.
    /// </summary>
    public void LineZ_MdlPosOfs(SceneObject mdl, Vector3 ofs, float z, Pattern pno) => LineZWait_MdlPosOfs(mdl, ofs, z, pno);

    public void LineWait_MdlPosOfs(SceneObject mdl, Vector3 ofs, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, ofs, Depth, pno, Wflg: true);

    /// <summary>
    /// followF has to be named, because the next place after pno belongs to Wflg: a bare true would
    /// delay the arrow instead of making it follow.
    /// </summary>
    public void Line_MdlFollow(SceneObject mdl, Pattern pno) => LineZWait_MdlPosOfs(mdl, default, Depth, pno, followF: true);

    public void LineZ_MdlFollow(SceneObject mdl, float z, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, default, z, pno, followF: true);

    public void LineWait_MdlFollow(SceneObject mdl, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, default, Depth, pno, Wflg: true, followF: true);

    /// <summary>
    /// Only the waiting is up to the caller; following is fixed by the name.
    /// </summary>
    public void LineZWait_MdlFollow(SceneObject mdl, float z, Pattern pno, bool Wflg) =>
        LineZWait_MdlPosOfs(mdl, default, z, pno, Wflg, followF: true);

    public void Line_MdlFollowOfs(SceneObject mdl, Vector3 ofs, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, ofs, Depth, pno, followF: true);

    public void LineZ_MdlFollowOfs(SceneObject mdl, Vector3 ofs, float z, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, ofs, z, pno, followF: true);

    public void LineWait_MdlFollowOfs(SceneObject mdl, Vector3 ofs, Pattern pno) =>
        LineZWait_MdlPosOfs(mdl, ofs, Depth, pno, Wflg: true, followF: true);

    /// <summary>
    /// Takes the Ex target because the model may itself lie on a 2D layer. The arguments are the
    /// same as those of Line_MdlPos, so only the choice of target sets the two apart.
    /// </summary>
    public void Line_MdlPosEx(SceneObject mdl, Pattern pno) => LineZWait_MdlPosOfsEx(mdl, default, Depth, pno);

    public void Line_MdlFollowEx(SceneObject mdl, Pattern pno) => LineZWait_MdlPosOfsEx(mdl, default, Depth, pno, followF: true);

    /// <summary>
    /// A depth of the caller's own replaces Depth, while the offset stays zero.
    /// </summary>
    public void LineZ_MdlFollowEx(SceneObject mdl, float z, Pattern pno) =>
        LineZWait_MdlPosOfsEx(mdl, default, z, pno, followF: true);

    public void Line_MdlFollowOfsEx(SceneObject mdl, Vector3 ofs, Pattern pno) =>
        LineZWait_MdlPosOfsEx(mdl, ofs, Depth, pno, followF: true);

    public void LineWait_MdlFollowEx(SceneObject mdl, Pattern pno) =>
        LineZWait_MdlPosOfsEx(mdl, default, Depth, pno, Wflg: true, followF: true);

    /// <summary>
    /// The fullest of the Ex shorthands: with a zero ofs it makes the same call as
    /// LineWait_MdlFollowEx.
    /// </summary>
    public void LineWait_MdlFollowOfsEx(SceneObject mdl, Vector3 ofs, Pattern pno) =>
        LineZWait_MdlPosOfsEx(mdl, ofs, Depth, pno, Wflg: true, followF: true);

    /// <summary>
    /// rot is one angle, passed on with its sign unchanged; turning the arrow by it is left to the
    /// target.
    /// </summary>
    public void Line360_MdlPos(SceneObject mdl, Pattern pno, float rot) => Line360ZWait_MdlPosOfs(mdl, default, Depth, pno, rot);

    public void Line360Z_MdlPos(SceneObject mdl, float z, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, default, z, pno, rot);

    public void Line360Wait_MdlPos(SceneObject mdl, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, default, Depth, pno, rot, Wflg: true);

    /// <summary>
    /// In this target rot stands between pno and Wflg, so the flag is the sixth argument and not
    /// the fifth as in the placements without a turn.
    /// </summary>
    public void Line360ZWait_MdlPos(SceneObject mdl, float z, Pattern pno, float rot, bool Wflg) =>
        Line360ZWait_MdlPosOfs(mdl, default, z, pno, rot, Wflg);

    public void Line360_MdlPosOfs(SceneObject mdl, Vector3 ofs, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, Depth, pno, rot);

    /// <summary>
    /// z and rot are both floats on either side of pno; the pattern between them keeps a swapped
    /// pair from compiling.
    /// </summary>
    public void Line360Z_MdlPosOfs(SceneObject mdl, Vector3 ofs, float z, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, z, pno, rot);

    public void Line360Wait_MdlPosOfs(SceneObject mdl, Vector3 ofs, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, Depth, pno, rot, Wflg: true);

    public void Line360_MdlFollow(SceneObject mdl, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, default, Depth, pno, rot, followF: true);

    public void Line360Z_MdlFollow(SceneObject mdl, float z, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, default, z, pno, rot, followF: true);

    public void Line360Wait_MdlFollow(SceneObject mdl, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, default, Depth, pno, rot, Wflg: true, followF: true);

    /// <summary>
    /// Wflg may go by position because it is next in order, but followF after it is named to keep
    /// the two flags apart.
    /// </summary>
    public void Line360ZWait_MdlFollow(SceneObject mdl, float z, Pattern pno, float rot, bool Wflg) =>
        Line360ZWait_MdlPosOfs(mdl, default, z, pno, rot, Wflg, followF: true);

    public void Line360_MdlFollowOfs(SceneObject mdl, Vector3 ofs, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, Depth, pno, rot, followF: true);

    public void Line360Z_MdlFollowOfs(SceneObject mdl, Vector3 ofs, float z, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, z, pno, rot, followF: true);

    public void Line360Wait_MdlFollowOfs(SceneObject mdl, Vector3 ofs, Pattern pno, float rot) =>
        Line360ZWait_MdlPosOfs(mdl, ofs, Depth, pno, rot, Wflg: true, followF: true);

    /// <summary>
    /// mdl0 is where the arrow stands and mdl1 is what it points at. Both have the same type, so
    /// swapping them compiles and puts the arrow on the wrong model.
    /// </summary>
    public void Line_MdlPosRot(SceneObject mdl0, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, Depth, pno, mdl1);

    /// <summary>
    /// The offset is given once, next to mdl0; there is no way to pass another for mdl1.
    /// </summary>
    public void Line_MdlPosOfsRot(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, Depth, pno, mdl1);

    public void LineWait_MdlPosRot(SceneObject mdl0, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, Depth, pno, mdl1, Wflg: true);

    public void LineWait_MdlPosOfsRot(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, Depth, pno, mdl1, Wflg: true);

    public void LineZ_MdlPosRot(SceneObject mdl0, float z, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, z, pno, mdl1);

    public void LineZ_MdlPosOfsRot(SceneObject mdl0, Vector3 ofs, float z, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, z, pno, mdl1);

    /// <summary>
    /// The second model comes before the flag, both in this signature and in the target's.
    /// </summary>
    public void LineZWait_MdlPosRot(SceneObject mdl0, float z, Pattern pno, SceneObject mdl1, bool Wflg) =>
        LineZWait_MdlPosOfsRot(mdl0, default, z, pno, mdl1, Wflg);

    public void Line_MdlFollowRot(SceneObject mdl0, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, Depth, pno, mdl1, followF: true);

    public void Line_MdlFollowOfsRot(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, Depth, pno, mdl1, followF: true);

    /// <summary>
    /// Both flags are named, so neither depends on its position.
    /// </summary>
    public void LineWait_MdlFollowRot(SceneObject mdl0, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, Depth, pno, mdl1, Wflg: true, followF: true);

    public void LineWait_MdlFollowOfsRot(SceneObject mdl0, Vector3 ofs, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, Depth, pno, mdl1, Wflg: true, followF: true);

    public void LineZ_MdlFollowRot(SceneObject mdl0, float z, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, default, z, pno, mdl1, followF: true);

    public void LineZ_MdlFollowOfsRot(SceneObject mdl0, Vector3 ofs, float z, Pattern pno, SceneObject mdl1) =>
        LineZWait_MdlPosOfsRot(mdl0, ofs, z, pno, mdl1, followF: true);

    /// <summary>
    /// Passing true for Wflg and Depth for z makes the same call as LineWait_MdlFollowRot.
    /// </summary>
    public void LineZWait_MdlFollowRot(SceneObject mdl0, float z, Pattern pno, SceneObject mdl1, bool Wflg) =>
        LineZWait_MdlPosOfsRot(mdl0, default, z, pno, mdl1, Wflg, followF: true);
}
