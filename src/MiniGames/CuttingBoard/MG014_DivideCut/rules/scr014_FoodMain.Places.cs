using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// Where the knife and the hand go for each cut.
public sealed partial class scr014_FoodMain
{
    /// <summary>From the edge of a piece to the knife.</summary>
    public Vector3 HOTYO_OFS = new(0, 1, 0);

    /// <summary>From the knife to the hand.</summary>
    public float DIV_X_DEF_HOUCHO_HAND;
    public float DIV_Y_DEF_HOUCHO_HAND = -2;

    float WedgeRadius => m_clsPiece[0].m_vec3Height + HOTYO_OFS.Y;

    Vector3 Get_HotyoPos() => Piece.m_vec3CutPos != Vector3.Zero ? Piece.m_vec3CutPos : Row.m_eCutType switch
    {
        KIRIOTOSI or TATEGIRI or TAP or ANIM or TATEGIRI_LAST_ANIM => FarCorner(m_comBox[m_iPieceNo]!) + HOTYO_OFS,
        MIJINGIRI => MincingPlace(m_comBox[m_iPieceNo]!) + HOTYO_OFS,
        KUSHIGIRI => Object.LocalPosition + WedgeRadius * new Vector3(-Maths.Cos(Get_HotyoRot()), Maths.Sin(Get_HotyoRot()), 0),
        _ => Vector3.Zero,
    };

    /// <summary>The upper, far corner on the side where the piece joins the rest.</summary>
    Vector3 FarCorner(BoxCollider box)
    {
        var half = box.Size / 2;
        return box.Bounds.Center + (Get_Horizontal() ? new Vector3(half.X, half.Y, -half.Z) : new(half.Z, half.Y, -half.X));
    }

    Vector3 MincingPlace(BoxCollider box) =>
        new(box.Object.Position.X + box.Center.X + box.Size.X / 2, m_clsPiece[0].m_vec3Height, 0);

    /// <summary>A wedge's angle above the board. Past the top the food is turned, so the angles come down again.</summary>
    float Get_HotyoRot()
    {
        var angle = Row.m_eCutType == KUSHIGIRI ? (m_iPieceNo + 1) * 180f / m_clsPiece.Length : 0;
        return Math.Min(angle, 180 - angle);
    }

    bool Get_Horizontal() => Maths.Repeat(Object.Angles.Y, 180) is < 45 or >= 135;

    Vector3 Get_HandPos() => Piece.m_vec3PosHand != Vector3.Zero
        ? Piece.m_vec3PosHand
        : Get_HotyoPos() + new Vector3(DIV_X_DEF_HOUCHO_HAND, DIV_Y_DEF_HOUCHO_HAND, 0);

    void Set_MoveHand()
    {
        if (Row.m_eCutType != KAWAMUKI)
        {
            m_clsPiece = scr014_FoodSub.Get_Piece(Model)!;
            m_scrHand.Set_Move(Get_HandPos(), HAND_MOVE_FRAME);
        }
    }
}
