namespace Kelu.MiniGames.MG651;

/// <summary>An egg in the grass. Found, it hops up and flies into the rabbit's basket.</summary>
sealed class Egg : MG651_EggHunt_task_Obj
{
    /// <summary>By which the model is found under a finger.</summary>
    public const string ModelName = "MG651_10_00";

    const float F_HEIGHT_MOVE = 1, F_TIME_MOVE_UP = 6, F_TIME_MOVE_NEAR = 6, F_TIME_GOLD_EFF = 20, GoldDepth = 13;
    const float F_ROT_RAND_EGG_MIN = 5, F_ROT_RAND_EGG_MAX = 12, VEC_SCA_EGG = 1.2f, F_WIDTH_PARTICLE = 20;
    const float ShadowRadius = 1.5f, SizeInBasket = 0.6f, GuideHeight = 38;

    static readonly Vector3 VEC_ROT_EGG_SUCCESS = new(15, 0, 0);

    SceneObject m_objModel = null!, m_objShadow = null!;
    MG_Line? m_compYaji;
    Vector3 _from, _goal;
    float _frames, m_fKiraTime;
    bool _hasGlittered;

    public MG651_EGG_TYPE GetEggColor { get; private set; }

    public bool m_bIsTouch { get; private set; }

    public bool IsFlying => m_bIsTouch && !IsReleaseOK;

    public override bool IsReleaseOK => m_bIsTouch ? _frames >= F_TIME_MOVE_UP + F_TIME_MOVE_NEAR : HasRolledAway;

    /// <summary>In the world.</summary>
    public Vector3 Middle => m_objModel.PointToWorld(Vector3.UnitY);

    /// <param name="isUpright">As the first ones lie, which show what it is about.</param>
    public static Egg Entry(SceneObject row, int lane, MG651_EGG_TYPE color, bool isUpright = false)
    {
        var egg = Place(row, lane, "Egg");
        var model = egg.AddChild(ModelName).Scaled(VEC_SCA_EGG);
        if (!isUpright) model.Turned(RandomTilt(), RandomTilt(), RandomTilt());
        model.Showing(EggArt.Shell, EggArt.MaterialOf(color)).WithoutShadow();
        model.Add(new SphereCollider { Center = new(0, 1, 0), Radius = 1.1f });
        return egg.Add(new Egg { GetEggColor = color, m_objModel = model, m_objShadow = HillArt.Shadow(egg, ShadowRadius) });
    }

    public bool IsModel(SceneObject model) => m_objModel == model;

    public void SetYaji(SceneObject parent)
    {
        m_compYaji = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_compYaji.UseFreePass();
        m_compYaji.Line_MdlPosOfs(m_objModel, new(0, GuideHeight, 0), MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    public void ReleaseYaji()
    {
        m_compYaji?.Release();
        m_compYaji = null;
    }

    /// <summary>Its shadow stays on the ground and shrinks.</summary>
    public void FlyTo(SceneObject world, Vector3 basket)
    {
        m_bIsTouch = true;
        m_objShadow.SetParent(Object.Parent, keepWorldPose: true);
        var shadow = m_objShadow;
        Tween.ScaleTo(shadow, Vector3.Zero, F_TIME_MOVE_UP / qzSysDef._FPS_UPDATE).Then(() => shadow.Destroy());
        Object.SetParent(world, keepWorldPose: true);
        Object.LocalAngles = VEC_ROT_EGG_SUCCESS;
        m_objModel.LocalAngles = Vector3.Zero;
        (_from, _goal) = (Object.LocalPosition, world.PointFromWorld(basket));
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
    }

    public override void Run()
    {
        if (m_bIsTouch) Fly();
        else base.Run();
    }

    /// <summary>A golden one glitters as soon as it can be seen well.</summary>
    public void Glitter(eff_PT_LightEx light)
    {
        float step = qzSysDef.qzCOUNT_UP();
        if (GetEggColor != MG651_EGG_TYPE.GOLD || m_bIsTouch || Object.Position.Z <= GoldDepth || step == 0) return;
        bool isDue = m_fKiraTime == 0;
        m_fKiraTime += step;
        if (m_fKiraTime > F_TIME_GOLD_EFF) m_fKiraTime = 0;
        if (!isDue) return;
        if (!_hasGlittered) SoundManager.playSEone(SE.MG12_RAINBOW);
        _hasGlittered = true;
        light.EntryPTLightEx_Se(Object, bSe: false, new(qzRand.qzGetRandF(-F_WIDTH_PARTICLE, F_WIDTH_PARTICLE), 0, 0));
    }

    void Fly()
    {
        bool rose = _frames >= F_TIME_MOVE_UP;
        _frames += qzSysDef.qzCOUNT_UP();
        var top = _from + new Vector3(0, F_HEIGHT_MOVE, 0);
        float away = Maths.Clamp01((_frames - F_TIME_MOVE_UP) / F_TIME_MOVE_NEAR);
        Object.LocalPosition = away > 0 ? Vector3.Lerp(top, _goal, away) : Vector3.Lerp(_from, top, _frames / F_TIME_MOVE_UP);
        m_objModel.Scaled(VEC_SCA_EGG * float.Lerp(1, SizeInBasket, away));
        if (!rose && _frames >= F_TIME_MOVE_UP) SoundManager.playSEone(SE.MGCOM_KIRAKIRA);
    }

    static float RandomTilt()
    {
        float tilt = qzRand.qzGetRandF(F_ROT_RAND_EGG_MIN, F_ROT_RAND_EGG_MAX);
        return qzRand.IsGetRandPer(50) ? -tilt : tilt;
    }
}
