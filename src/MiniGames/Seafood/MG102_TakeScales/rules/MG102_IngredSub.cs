namespace Kelu.MiniGames.MG102;

/// <summary>
/// An area of scales, which takes several strokes. A finger that rubs on gives one stroke after the other, and each takes off the
/// patch of scales that is nearest.
/// </summary>
sealed class MG102_IngredSub : Component
{
    public const int c_iLevel_TakeMax = 8;

    /// <summary>How long a stroke is, in design units, and how much the touch area exceeds the scales.</summary>
    const float c_fLen_TakeOk = 53, c_fScl_Collider = 1.5f;

    readonly List<SceneObject> _patches = [];
    SceneObject m_resPtUroko = null!;
    Vector2? _from;

    public bool IsOpen { get; set; }

    /// <summary>The strokes so far.</summary>
    public int m_iTakeLevel { get; private set; }

    public bool IsClean => m_iTakeLevel == c_iLevel_TakeMax;

    /// <summary>Where its last scales are, in the world.</summary>
    public Vector3 MiddleOfRest => Object.PointToWorld(
        _patches.Aggregate(Vector3.Zero, static (sum, patch) => sum + BoundsOf(patch).Center) / _patches.Count);

    protected override void OnCreated()
    {
        m_resPtUroko = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_powder_22_00)!;
        _patches.AddRange(Object.Children);
        var bounds = _patches.Select(BoundsOf).Aggregate(static (all, patch) => all.Union(patch));
        Object.Add(new BoxCollider { Center = bounds.Center, Size = c_fScl_Collider * bounds.Size, IsTrigger = true });
    }

    protected override void OnUpdate()
    {
        if (!IsOpen || IsClean) return;
        if (_from is not { } from)
        {
            if (qzCommon.chkTPcell(Object)) _from = qzInput.GetTpDat().Point;
            return;
        }

        if (qzInput.IsTpDat() && Vector2.Distance(from, qzInput.GetTpDat().Point) < c_fLen_TakeOk) return;
        if (qzInput.IsTpDat()) TakeStroke(from);
        _from = null;
    }

    void TakeStroke(Vector2 from)
    {
        m_iTakeLevel++;
        var camera = SceneCameras.Main!;
        var nearest = _patches.MinBy(patch => Vector2.DistanceSquared(
            from, camera.WorldToScreen(patch.PointToWorld(BoundsOf(patch).Center)).XY))!;
        nearest.Active = false;
        _patches.Remove(nearest);
        var hit = qzScreenUtil.qzGetPointOnSquares(camera, from.X, from.Y, Object);
        eff_Powder.Entry(m_resPtUroko, hit.m_vec3HitPosition);
        SoundManager.playSEoneShot(SE.SE_UROKO_TORU);
    }

    static Bounds BoundsOf(SceneObject patch) => patch.Get<MeshRenderer>()!.Mesh!.Bounds;
}
