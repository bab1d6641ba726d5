namespace Kelu.MiniGames.MG616;

/// <summary>A piece of money: in a room of the purse, in the player's fingers, in the paw or on the tray.</summary>
sealed class MG616_PassTheChange_Coin : Component
{
    const float F_RAD_COLLIDER = 5, F_HEIGHT_MOVE = 5, F_LIMIT_MOVE = 20;

    /// <summary>A dragged coin floats between the paw and the player, and no lower than it can without sinking into the counter.</summary>
    const float HeldZ = 30, HeldY = 3.2f;

    /// <summary>A coin in the player's fingers shows its face.</summary>
    public static readonly Vector3 HeldAngles = new(50, 0, 0);

    static readonly Vector3 VEC_SCA_COIN = new(0.8f), VEC_ROT_PAY_COIN = new(8, 0, 0), VEC_POS_PAPER = new(0, 0.8f, 0);

    static readonly Vector3[] VEC_POS_ON_HAND =
        [new(0, 0, 2.15f), new(3.2f, 0, -3.5f), new(-3.2f, 0, -3.5f), new(6, 0, 2.15f), new(-6, 0, 2.15f)];

    /// <summary>
    /// Where the pieces of a payment lie, by their number. Many lean on one another, but each can be read.
    /// </summary>
    static readonly Vector3[][] PayPlaces =
    [
        [Vector3.Zero], [new(3.1f, 0, 0), new(-3.1f, 0, 0)], [new(3, 0, -1.7f), new(-3, 0, -1.7f), new(0, 0.5f, 2.2f)],
        [new(2.9f, 0.2f, -2.7f), new(-2.9f, 0.2f, -2.7f), new(2.9f, 0.5f, 2.2f), new(-3.1f, 0.5f, 2.2f)],
    ];

    public MG616_COIN GetCoinType { get; private set; }

    public static MG616_PassTheChange_Coin Entry(SceneObject parent, Vector3 place, MG616_COIN coin)
    {
        var piece = Money.Build(parent, coin).At(place);
        piece.LocalScale = VEC_SCA_COIN;
        return piece.Add(new MG616_PassTheChange_Coin { GetCoinType = coin });
    }

    /// <summary>Lays a payment on the tray.</summary>
    public static void EntryPay(SceneObject tray, List<MG616_COIN> pieces)
    {
        foreach (var (i, coin) in pieces.Index())
        {
            if (coin == MG616_COIN.THOUSAND)
            {
                Entry(tray, VEC_POS_PAPER, coin);
                continue;
            }
            var place = PayPlaces[pieces.Count - 1][i];
            var piece = Entry(tray, place, coin);
            if (place.Y > 0) piece.Object.LocalAngles = VEC_ROT_PAY_COIN;
        }
    }

    /// <summary>Lets it be taken.</summary>
    public void SetCollider() => Object.Add(new SphereCollider { Radius = F_RAD_COLLIDER });

    public bool IsTouch => qzCommon.chkTPcell(Object);

    public void Show(float alpha) => qzModel_Material.SetAlpha_AllRenders(Object, alpha);

    /// <summary>Keeps the coin under the pointer; false once that has let go.</summary>
    public bool Follow()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return false;
        var place = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Z, HeldZ, touch.m_vec3Touch);
        Object.Position = place.Y > HeldY ? place : MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, HeldY, touch.m_vec3Touch);
        return true;
    }

    public void SetPosOnHand(SceneObject paw, int place)
    {
        Object.SetParent(paw, keepWorldPose: false);
        (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (VEC_POS_ON_HAND[place], Vector3.Zero, VEC_SCA_COIN);
        Money.Act(Object, Money.Lands);
    }

    /// <summary>Jumps back into the purse, and is gone.</summary>
    public void StartMove(SceneObject world, Vector3 room)
    {
        Object.SetParent(world, keepWorldPose: true);
        var jump = task_ModelCircleJump.Entry(
            Object, world.PointFromWorld(room), F_HEIGHT_MOVE, F_LIMIT_MOVE, in_bAutoRelease: true)!;
        jump.SetRotate(new(360, 0, 0));
        After(F_LIMIT_MOVE / qzSysDef._FPS_UPDATE, () => Object.Destroy());
    }
}
