namespace Kelu.MiniGames.MG602;

/// <summary>A food on the counter. It can be dragged about, and stays in a hole of the tray that has its outline.</summary>
sealed class MG602_HamburgerShop_Food : Component
{
    const float F_POS_OUTSIDE_Z = 10, F_HEIGHT_JUMP = 5, F_LIMIT_JUMP = 15, F_LIMIT_BOFUN = 12;

    static readonly Vector3 VEC_SCA_FOOD = new(0.8f, 0.8f, 0.8f), VEC_SCA_BOFUN = new(1.2f, 0.6f, 1);

    static readonly Vector3[] VEC_POS_FOOD =
        [new(15, 0, 0), new(9, 0, 0), new(3, 0, 0), new(-3, 0, 0), new(-9, 0, 0), new(-15, 0, 0)];

    Vector3 m_vecStartPos;
    ColliderBase _touched = null!;
    MeshRenderer _looks = null!;
    task_ModelCircleJump? m_compJump;

    public FoodData Food { get; private set; }

    /// <summary>Its place on the counter.</summary>
    public int m_iLernNum { get; private set; }

    /// <summary>Its hole in the tray.</summary>
    public int m_iPlacementHoleNum { get; private set; }

    /// <summary>Where it lies, or is about to land.</summary>
    public Vector3 PlaceOnCounter => Object.Parent!.PointToWorld(VEC_POS_FOOD[m_iLernNum]);

    /// <summary>It has arrived.</summary>
    public bool CanBeTaken => m_compJump == null;

    /// <summary>On tall foods the finger is at the foot, on flat ones a little above it.</summary>
    float HeldHeight => Food.c_eHoleType is MG602_HOLE_TYPE.CIRCLE or MG602_HOLE_TYPE.DELTA ? 1 : 0;

    /// <param name="jumpsIn">It comes from before the counter, and can be taken once it is there.</param>
    public static MG602_HamburgerShop_Food Entry(SceneObject template, SceneObject parent, int slot, FoodData food, bool jumpsIn)
    {
        var root = template.Copy(parent).At(VEC_POS_FOOD[slot]);
        root.LocalScale = VEC_SCA_FOOD;
        var task = root.Add(new MG602_HamburgerShop_Food
        {
            Food = food, m_iLernNum = slot, _looks = root.GetInTree<MeshRenderer>()!,
        });
        task._touched = AddCollider(root, food.c_eHoleType);
        if (!jumpsIn) return task;
        root.LocalPosition = root.LocalPosition with { Z = F_POS_OUTSIDE_Z };
        task._touched.Enabled = task._looks.CastsShadow = false;
        task.m_compJump = task_ModelCircleJump.Entry(root, VEC_POS_FOOD[slot], F_HEIGHT_JUMP, F_LIMIT_JUMP);
        return task;
    }

    /// <summary>Whether it is taken up now.</summary>
    public bool IsTouch()
    {
        if (!_touched.Enabled || (!qzCommon.chkTPcellJust(Object) && !qzCommon.chkTPcell(Object))) return false;
        m_vecStartPos = Object.LocalPosition;
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        return true;
    }

    /// <summary>Follows the finger; false once that has let go.</summary>
    public bool Follow()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return Drop();
        var place = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, HeldHeight, touch.m_vec3Touch);
        Object.Position = place with { Y = 0 };
        return true;
    }

    /// <summary>Whether the player sees it over the middle of a hole.</summary>
    public bool Hides(SceneObject hole) => qzCommon.chkPointCellIn(
        SceneCameras.Main!.WorldToScreen(hole.Position), Object, SceneCameras.Main, MGMULTI_NO_DEF.MAX);

    /// <summary>Back onto the counter.</summary>
    public void SetBasePos()
    {
        Drop();
        Object.LocalPosition = m_vecStartPos;
        StartRoutine(Squash(new(1.12f, 0.84f, 1.12f), VEC_SCA_FOOD));
    }

    /// <summary>Into a hole of the tray, for good.</summary>
    public void PutInto(SceneObject hole, int number, bool isRight)
    {
        Object.SetParent(hole, keepWorldPose: true);
        (Object.LocalPosition, Object.LocalAngles) = (Vector3.Zero, Vector3.Zero);
        // The right food may be dropped onto a wrong one that hides its hole; a right one isn't taken away by that.
        (_touched.Enabled, m_iPlacementHoleNum) = (!isRight, number);
        if (!isRight) return;
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        StartRoutine(Squash(VEC_SCA_BOFUN, Vector3.One));
    }

    protected override void OnUpdate()
    {
        if (m_compJump?.IsEnd() != true) return;
        m_compJump.Release();
        m_compJump = null;
        _touched.Enabled = _looks.CastsShadow = true;
    }

    /// <summary>As wide as what is seen, so that no food is taken in place of its neighbour.</summary>
    static ColliderBase AddCollider(SceneObject food, MG602_HOLE_TYPE shape) => shape switch
    {
        MG602_HOLE_TYPE.CIRCLE => food.Add(new SphereCollider { Center = new(0, 2.2f, 0), Radius = 3.7f }),
        MG602_HOLE_TYPE.BOX => food.Add(new BoxCollider { Center = new(0, 4.6f, 0), Size = new(7.2f, 9.2f, 7.2f) }),
        MG602_HOLE_TYPE.HEXAGON => food.Add(new BoxCollider { Center = new(0, 4.2f, 0), Size = new(7.4f, 9, 6.8f) }),
        _ => food.Add(new BoxCollider { Center = new(0, 1.7f, -0.4f), Size = new(7.4f, 3.4f, 7.2f) }),
    };

    bool Drop()
    {
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        return false;
    }

    /// <summary>Goes to another shape and back within a moment.</summary>
    IEnumerator<Wait> Squash(Vector3 to, Vector3 rest)
    {
        for (float time = 0; time < F_LIMIT_BOFUN; time += qzSysDef.qzCOUNT_UP())
        {
            Object.LocalScale = rest * Vector3.Lerp(Vector3.One, to, Maths.Sin(180 * time / F_LIMIT_BOFUN));
            yield return Wait.Frame;
        }
        Object.LocalScale = rest;
    }
}
