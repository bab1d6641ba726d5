namespace Kelu.MiniGames.MG014;

public enum MG014_COLLIDER_TYPE { MESH, BOX, SPHERE }

/// <summary>One piece of a row's model. Pieces are listed in cutting order; the last is what remains.</summary>
public sealed class MG014_PIECE_DATA
{
    public SceneObject m_objPiece = null!;

    /// <summary>Where the food jumps when this piece comes up; for the last piece, where it jumps alone.</summary>
    public Vector3 m_vec3Pos;
    public Vector3 m_vec3Rot;

    /// <summary>The height of that jump. The first piece's is also the height for mincing, and the wedges' radius.</summary>
    public float m_vec3Height;

    /// <summary>Zero puts the hand beside the knife.</summary>
    public Vector3 m_vec3PosHand;

    /// <summary>Zero puts the knife at the edge of the piece's collider.</summary>
    public Vector3 m_vec3CutPos;

    /// <summary>The piece leaves the board after its cut.</summary>
    public bool m_bEndOut;

    /// <summary>Opening: the direction of the swipe on the screen.</summary>
    public float m_fCommandR;

    /// <summary>Slicing off: the frames for which the piece tumbles.</summary>
    public float m_fWaitFrame = 40;
    public MG014_COLLIDER_TYPE m_bKiriotosiColliderType;
}
