using static Kelu.MiniGames.MG621.MG621_CROPS_TYPE;

namespace Kelu.MiniGames.MG621;

/// <summary>Good strawberries of three kinds, and bad ones.</summary>
enum MG621_CROPS_TYPE { NORMAL, GOOD, EXCELLENT, BAD }

/// <summary>
/// A strawberry that drifts along with the field. Once it is cut, a good one jumps into the basket, and a bad one falls. Its game
/// runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG621_Harvest_Crops : Component
{
    const float F_CROPS_RAD = 4.5f, F_BAD_RAD = 3, F_POS_JUMP_Z = -30, F_HEIGHT_IN_KAGO = 60, F_TIME_IN_KAGO = 40;
    const float F_TIME_SCA_EFF = 10, F_LIMIT_FALL = 60, FallsTo = -100, TurnsAFrame = 20, Wobbling = 0.25f;
    const float F_LIMIT_AREA = -120, SproutFrames = 26, Ripeness = 1.3f;
    const int F_ROT_CROPS = 40, F_POS_DIVERGE = 5;

    static readonly Vector3 VEC_SCA_CROPS = new(3), VEC_SCA_BAD = new(2), VEC_SCA_BAD_EFF = new(1.9f);

    HarvestField _field = null!;
    SceneObject _berry = null!, _leaves = null!;
    Vector3 m_vecBasePos, m_vecKagoPos;
    float _frames, _age;

    public MG621_CROPS_TYPE m_eType { get; private set; }

    /// <summary>It has been cut.</summary>
    public bool IsMovingCrops { get; private set; }

    /// <summary>It has jumped into the basket, or fallen.</summary>
    public bool IsEnd { get; private set; }

    public bool IsGood => m_eType != BAD;

    /// <summary>On the field as the player sees it.</summary>
    public Vector3 Place => _field.PlaceOf(Object.Position);

    public bool IsOutArea => Place.X < F_LIMIT_AREA;

    /// <param name="place">In the moving part of the field.</param>
    /// <param name="basket">Where a good one jumps to.</param>
    public static MG621_Harvest_Crops Entry(HarvestField field, MG621_CROPS_TYPE type, Vector3 place, Vector3 basket)
    {
        place += new Vector3(EitherWay(F_POS_DIVERGE), -MathF.Sign(place.Y) * qzRand.qzGetRand(F_POS_DIVERGE), 0);
        var crop = field.m_objBGW.AddChild("Crop", place);
        crop.LocalScale = type == BAD ? VEC_SCA_BAD : VEC_SCA_CROPS;
        return crop.Add(new MG621_Harvest_Crops
        {
            _field = field, _leaves = field.Plant(crop, isRotten: type == BAD), m_eType = type,
            m_vecKagoPos = basket.WithZ(F_POS_JUMP_Z), _berry = Berries.Build(crop, type).Turned(0, 0, EitherWay(F_ROT_CROPS)),
        });
    }

    /// <summary>Cuts it, if the blade touches it.</summary>
    public bool IsHitBlade(float radius, Vector3 blade)
    {
        float reach = radius + (IsGood ? F_CROPS_RAD : F_BAD_RAD);
        if (IsMovingCrops || Vector2.DistanceSquared(blade.AsVector2(), Place.AsVector2()) >= reach * reach) return false;
        m_vecBasePos = Place.WithZ(F_POS_JUMP_Z);
        Object.SetParent(_field.Object);
        Object.LocalPosition = m_vecBasePos;
        Berries.React(_berry);
        return IsMovingCrops = true;
    }

    /// <param name="drift">How far the field has moved.</param>
    public void Run(float drift)
    {
        if (!IsMovingCrops) Sprout();
        if (!IsMovingCrops || IsEnd) return;
        _frames += qzSysDef.qzCOUNT_UP();
        if (IsGood) Jump();
        else Fall(drift);
    }

    /// <summary>In a wide window one sees it come up.</summary>
    void Sprout()
    {
        if (_age >= SproutFrames) return;
        _age = MathF.Min(_age + qzSysDef.qzCOUNT_UP(), SproutFrames);
        float size = Ease.OutBack.At(_age / SproutFrames);
        _berry.LocalScale = new(Ripeness * size);
        _leaves.LocalScale = new(size, size, 1);
    }

    void Jump()
    {
        float share = MathF.Min(_frames / F_TIME_IN_KAGO, 1);
        var height = new Vector3(0, F_HEIGHT_IN_KAGO * Maths.Sin(180 * share), 0);
        Object.LocalPosition = Vector3.Lerp(m_vecBasePos, m_vecKagoPos, share) + height;
        Object.LocalScale = VEC_SCA_CROPS * new Vector3(1 + Wobbling * Maths.Sin(180 * _frames / F_TIME_SCA_EFF), 1, 1);
        IsEnd = share >= 1;
    }

    void Fall(float drift)
    {
        float share = MathF.Min(_frames / F_LIMIT_FALL, 1);
        Object.LocalScale = VEC_SCA_BAD_EFF;
        Object.LocalPosition = Object.LocalPosition with
        {
            X = Object.LocalPosition.X - drift, Y = float.Lerp(m_vecBasePos.Y, FallsTo, share),
        };
        _berry.LocalAngles -= new Vector3(0, 0, TurnsAFrame * qzSysDef.qzCOUNT_UP());
        IsEnd = share >= 1;
    }

    static int EitherWay(int below) => qzRand.qzGetRand(below) * (qzRand.IsGetRandPer(50) ? -1 : 1);
}
