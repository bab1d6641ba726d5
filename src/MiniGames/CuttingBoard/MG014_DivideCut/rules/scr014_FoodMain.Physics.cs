using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// Colliders for the pieces, and setting them loose.
public sealed partial class scr014_FoodMain
{
    const float SmallestPart = 0.7f;

    /// <summary>The velocity with which a piece leaves the knife.</summary>
    public Vector3 FORCE_CUT_DEF = new(-15, 2, 0);

    /// <summary>How fast dice spin away from the knife and wedges roll apart, in radians a second.</summary>
    public float Tumble;

    /// <summary>By how many cuts the thinning of minced parts lags behind the knife.</summary>
    public int FOOD_RELEASE_NUM;

    BoxCollider?[] m_comBox = [];
    MeshCollider?[] m_comMesh = [];
    PhysicsMaterial m_comPhysicMaterial = PhysicsMaterial.Default;
    RigidBody? m_comRigidbody;

    static List<SceneObject> PartsOf(MG014_PIECE_DATA piece) =>
        piece.m_objPiece.GetAllInTree<MeshRenderer>().ConvertAll(renderer => renderer.Object);

    void Set_Collider()
    {
        m_comBox = new BoxCollider?[m_clsPiece.Length];
        m_comMesh = new MeshCollider?[m_clsPiece.Length];
        foreach (var (number, piece) in m_clsPiece.Index())
        {
            switch (Row.m_eCutType)
            {
                case KIRIOTOSI or TATEGIRI or TAP or ANIM or NASU_OPEN:
                    m_comBox[number] = AddBox(piece.m_objPiece);
                    break;
                case KUSHIGIRI or TATEGIRI_LAST_ANIM:
                    m_comMesh[number] = AddHull(piece.m_objPiece);
                    break;
                case MIJINGIRI:
                    m_comBox[number] = PartsOf(piece).ConvertAll(AddBox)[0];
                    m_comMesh[number] = piece.m_objPiece.Get<MeshRenderer>() != null ? AddHull(piece.m_objPiece) : null;
                    break;
            }
        }
    }

    BoxCollider AddBox(SceneObject piece) => piece.Add(new BoxCollider { Material = m_comPhysicMaterial });

    MeshCollider AddHull(SceneObject piece) => piece.Add(new MeshCollider { Convex = true, Material = m_comPhysicMaterial });

    void Set_Rigidbody()
    {
        switch (Row.m_eCutType)
        {
            case KIRIOTOSI: DropEnd(); break;
            case MIJINGIRI: ScatterMince(); break;
            case TAP: TipSlice(); break;
            case TATEGIRI:
                Model.GetAllInTree<BoxCollider>().ForEach(box => Loosen(box.Object, Vector3.Zero, SliceShape));
                break;
            case TATEGIRI_LAST_ANIM:
                Model.GetAllInTree<MeshCollider>().ForEach(hull => Loosen(hull.Object, Vector3.Zero));
                break;
            case KUSHIGIRI:
                Model.GetAllInTree<MeshCollider>().ForEach(hull => RollApart(hull.Object));
                break;
        }
    }

    MG014_COLLIDER_TYPE SliceShape => Row.m_bRigidUseMesh ? MG014_COLLIDER_TYPE.MESH : MG014_COLLIDER_TYPE.BOX;

    /// <summary>The slice turns over as it falls, so that it comes to lie among the others.</summary>
    void Set_RigidbodyOne() =>
        Loosen(Piece.m_objPiece, FORCE_CUT_DEF, SliceShape).AngularVelocity = new(0, 0, 0.5f * Tumble);

    void DropEnd()
    {
        Loosen(Piece.m_objPiece, IsLastCut ? Vector3.Zero : FORCE_CUT_DEF, Piece.m_bKiriotosiColliderType);
        m_scrHand.Set_MoveOut();
        if (IsLastCut)
        {
            Loosen(Remainder.m_objPiece, Vector3.Zero, MG014_COLLIDER_TYPE.MESH);
        }
    }

    void TipSlice()
    {
        Set_RigidbodyOne();
        if (IsLastCut)
        {
            Loosen(Remainder.m_objPiece, FORCE_CUT_DEF with { X = -FORCE_CUT_DEF.X }, SliceShape);
            m_scrHand.Set_MoveOut();
        }
    }

    void ScatterMince()
    {
        var push = FORCE_CUT_DEF + scr014_FoodSub.Get_m_Mijin_PLUSForce(Model);
        Scatter(Piece, push);
        if (IsLastCut)
        {
            Scatter(Remainder, push with { X = -push.X });
        }
    }

    void Scatter(MG014_PIECE_DATA piece, Vector3 push)
    {
        var spread = scr014_FoodSub.Get_m_Mijin_RandForce(Model).Z;

        // In its box, a large chunk with a round side would lie above the board.
        var shape = scr014_FoodSub.Get_m_bMijin_CommandLine(Model) ? MG014_COLLIDER_TYPE.MESH : MG014_COLLIDER_TYPE.BOX;
        foreach (var part in PartsOf(piece))
        {
            push.Z += qzRand.qzGetRandF(-spread, spread);
            Loosen(part, push, shape).AngularVelocity = Tumble * new Vector3(qzRand.qzGetRandF(-1, 1), qzRand.qzGetRandF(-1, 1), 0);
        }
    }

    /// <summary>Left to themselves, wedges would only lean on one another.</summary>
    void RollApart(SceneObject piece)
    {
        var side = Math.Clamp(piece.Position.X / 3, -1, 1);
        Loosen(piece, Tumble * new Vector3(1.2f * side, 1.5f, 0)).AngularVelocity = new(0, 0, -0.6f * Tumble * side);
    }

    /// <summary>Hands a piece over to physics. Any shape but a box takes the place of its box collider.</summary>
    RigidBody Loosen(SceneObject piece, Vector3 push, MG014_COLLIDER_TYPE shape = MG014_COLLIDER_TYPE.BOX)
    {
        if (shape != MG014_COLLIDER_TYPE.BOX && piece.Get<BoxCollider>() is { } box)
        {
            box.RemoveAtOnce();
            _ = shape == MG014_COLLIDER_TYPE.MESH
                ? AddHull(piece)
                : (Collider)piece.Add(new SphereCollider { Material = m_comPhysicMaterial });
        }

        var body = piece.Get<RigidBody>() ?? qzModel_Rigidbody.SetRigidbodyOne(piece, m_comRigidbody)!;
        body.Interpolation = Interpolation.Interpolate;
        body.AddForce(push, ForceMode.VelocityChange);
        return body;
    }

    void Release_Rigidbody()
    {
        Piece.m_objPiece.Get<RigidBody>()?.RemoveAtOnce();
        if (IsLastCut)
        {
            Remainder.m_objPiece.Get<RigidBody>()?.RemoveAtOnce();
        }
    }

    /// <summary>Loose pieces would drop out of a food that is being carried.</summary>
    void HoldPieces(bool held)
    {
        foreach (var body in Object.GetAllInTree<RigidBody>())
        {
            body.IsKinematic = held;
            body.Interpolation = held ? Interpolation.None : Interpolation.Interpolate;
        }
    }

    /// <summary>Removes about two parts in three of an earlier piece, in a pattern that leaves no visible hole.</summary>
    void Release_Piece()
    {
        if (!scr014_FoodSub.Get_bReleasePiece(Model) || m_iPieceNo < FOOD_RELEASE_NUM)
        {
            return;
        }

        var parts = PartsOf(m_clsPiece[m_iPieceNo - FOOD_RELEASE_NUM]);
        var spared = 0;
        foreach (var (i, part) in parts.Index())
        {
            if (i < 0.3f * parts.Count || i % 12 is 7 or 9 or 11 || spared++ % 10 is 4 or 5 or 7 or 9)
            {
                part.Destroy();
            }
        }
    }

    void Release_Mini()
    {
        if (!scr014_FoodSub.Get_bReleasePiece(Model))
        {
            return;
        }

        foreach (var box in Model.GetAllInTree<BoxCollider>())
        {
            if (Math.Min(box.Size.X, Math.Min(box.Size.Y, box.Size.Z)) < SmallestPart)
            {
                box.Object.Destroy();
            }
        }
    }
}
