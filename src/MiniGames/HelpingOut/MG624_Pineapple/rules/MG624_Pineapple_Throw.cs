using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG624;

/// <summary>How a pineapple has last touched a basket.</summary>
enum MG624_HIT_TYPE { NONE = -1, SIDE, REPEL }

/// <summary>
/// A pineapple in the air. It flies to the row of baskets in an arc, and falls into one, bounces off a rim or brushes past. Its
/// places are measured like those of the baskets: +x is right, and −z is in front.
/// </summary>
sealed class MG624_Pineapple_Throw : Component
{
    const float MOVE_FRAME = 60, JUMP_HEIGHT = 40, TurnAFrame = 6, OK_RANGE = 3.5f, EXCELLENT_RANGE = 35, REPEL_RANGE_X = 11;
    const float REPEL_RANGE_Y = 8, STOP_RANGE = 2.5f, REPEL_START_SPD = 0.5f, REPEL_SPD_ADD_X = 0.001f, REPEL_SPD_ADD_Y = 0.015f;
    const float REPEL_SPD_ADD_Z = 0.02f, REPEL_ROT_SPD = -40, BASKET_SIDE_POS = 6.5f, BelowRim = 5, Apart = 0.1f;

    /// <summary>The baskets' size, by which all that is measured on them grows.</summary>
    const float Size = 1.3f;

    const float PineappleRadius = 3.5f, BasketTilt = -20;

    static readonly Vector3 Target = new(0, 0, 45), BasketMiddle = new(0, 0.5f, 0), BasketHalf = new(7.25f, 5.75f, 7.25f);

    readonly HashSet<BasketCart> _touching = [];

    BasketRow _row = null!;
    FruitFace _face = null!;
    BasketCart? _in;
    Vector3 _from, _fromInBasket, m_v3RepelSpd;
    MG624_HIT_TYPE m_eHit = MG624_HIT_TYPE.NONE;
    Step _step;
    float _frames, _dropFrames, _lastX;

    enum Step { Fly, Drop, Bounce, End }

    public bool isEnd => _step == Step.End;

    public bool isClear => _in != null;

    public int m_nRepel { get; private set; }

    public GAME_HOUSE_GOOD_DISP_KIND m_eClearType { get; private set; } = NICE;

    /// <summary>The basket that it has met, or is in.</summary>
    public BasketCart? Basket { get; private set; }

    /// <summary>When it passed the row, the nearest basket had not come yet.</summary>
    public bool IsTooEarly { get; private set; }

    /// <summary>Sends off the pineapple that has been waiting.</summary>
    public static MG624_Pineapple_Throw Entry(SceneObject pineapple, BasketRow row)
    {
        var face = pineapple.GetInTree<FruitFace>()!;
        face.Mood = Mood.Surprised;
        return pineapple.Add(new MG624_Pineapple_Throw { _row = row, _face = face, _from = pineapple.LocalPosition });
    }

    /// <summary>How it has touched a basket; told once.</summary>
    public MG624_HIT_TYPE GetHitType()
    {
        var hit = m_eHit;
        m_eHit = MG624_HIT_TYPE.NONE;
        return hit;
    }

    /// <summary>Every frame of play.</summary>
    public void Run()
    {
        if (_step == Step.Fly) Fly();
        else if (_step == Step.Drop) Drop();
    }

    /// <summary>Every step of physics.</summary>
    public void RunFixed()
    {
        if (_step == Step.Bounce) Bounce();
    }

    void Fly()
    {
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), MOVE_FRAME);
        float share = _frames / MOVE_FRAME;
        var place = Vector3.Lerp(_from, Target, share) + new Vector3(0, JUMP_HEIGHT * Maths.Sin(180 * share), 0);
        bool isPast = place.Z >= _row.Baskets[0].Place.Z;
        if (isPast && Object.LocalPosition.Z < _row.Baskets[0].Place.Z) IsTooEarly = _row.NearestTo(place.X).Place.X < place.X;
        Object.LocalPosition = place;
        Object.LocalAngles = new(TurnAFrame * _frames, 0, 0);
        MeetBaskets();
        if (_step == Step.Fly && share >= 1) Miss();
    }

    void Drop()
    {
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), _dropFrames);
        float share = _frames / _dropFrames;
        Object.LocalPosition = _in!.Place + Vector3.Lerp(_fromInBasket, _in.RestPlace, share);
        Object.LocalAngles = new(TurnAFrame * (MOVE_FRAME - _dropFrames + _frames), 0, 0);
        if (share >= 1) Rest();
    }

    void Bounce()
    {
        var place = Object.LocalPosition;
        if (_in != null) place.X += KeepInside(_in, place);
        place += m_v3RepelSpd;
        if (m_v3RepelSpd.Y >= 0) m_v3RepelSpd.X = Maths.MoveTowards(m_v3RepelSpd.X, 0, REPEL_SPD_ADD_X);
        m_v3RepelSpd.Y -= REPEL_SPD_ADD_Y;
        if (_in != null) m_v3RepelSpd.Z += REPEL_SPD_ADD_Z;
        Object.LocalPosition = place;
        Object.LocalAngles += new Vector3(0, 0, m_v3RepelSpd.X * REPEL_ROT_SPD);
        if (_in == null) MeetBaskets();
        if (_in != null && place.Y <= _in.Place.Y + _in.RestPlace.Y) Rest();
        else if (place.Y <= Target.Y) Miss();
    }

    /// <summary>Lets it turn back at the inner wall. Answers how far the basket has carried it.</summary>
    float KeepInside(BasketCart basket, Vector3 place)
    {
        float carried = basket.Place.X - _lastX, outwards = place.X + carried - basket.Place.X;
        _lastX = basket.Place.X;
        if (place.Y < basket.Place.Y + BelowRim && MathF.Abs(outwards) > Size * STOP_RANGE && outwards * m_v3RepelSpd.X > 0)
            m_v3RepelSpd.X = -m_v3RepelSpd.X;
        return carried;
    }

    void MeetBaskets()
    {
        foreach (var basket in _row.Baskets)
        {
            if (!Touches(basket)) _touching.Remove(basket);
            else if (_touching.Add(basket) && _in == null) Meet(basket);
        }
    }

    bool Touches(BasketCart basket)
    {
        var way = Rotations.Euler(-BasketTilt, 0, 0) * (Object.LocalPosition - basket.Place);
        var place = way / Size - BasketMiddle;
        return Vector3.Distance(place, Vector3.Clamp(place, -BasketHalf, BasketHalf)) * Size < PineappleRadius;
    }

    void Meet(BasketCart basket)
    {
        Basket = basket;
        var way = Object.LocalPosition - basket.Place;
        float aside = MathF.Abs(way.X);
        if (_step == Step.Fly) IsTooEarly = way.X > 0;
        if (aside <= Size * OK_RANGE) Catch(basket, aside / (Size * OK_RANGE) * 100);
        else if (MathF.Abs(way.Y) >= REPEL_RANGE_Y && aside <= Size * REPEL_RANGE_X) BounceOff(basket, way);
        else PushAside(basket, MathF.Sign(way.X));
    }

    /// <param name="percent">How far from the middle it came down.</param>
    void Catch(BasketCart basket, float percent)
    {
        m_eClearType = m_nRepel switch
        {
            0 => percent <= EXCELLENT_RANGE ? EXCELLENT : GREAT,
            1 => NICE,
            _ => NONE,
        };
        (_in, _lastX) = (basket, basket.Place.X);
        _face.Mood = Mood.Laughing;
        if (_step != Step.Fly) return;
        (_fromInBasket, _dropFrames, _frames, _step) = (Object.LocalPosition - basket.Place, MOVE_FRAME - _frames, 0, Step.Drop);
    }

    void BounceOff(BasketCart basket, Vector3 way)
    {
        var rim = new Vector3(MathF.Sign(way.X) * Size * BASKET_SIDE_POS, 0, 0);
        m_v3RepelSpd = REPEL_START_SPD * Vector3.Normalize(way.WithZ(0) - rim);
        Object.LocalPosition = Object.LocalPosition.WithZ(basket.Place.Z);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        (m_eHit, _step) = (MG624_HIT_TYPE.REPEL, Step.Bounce);
        m_nRepel++;
    }

    void PushAside(BasketCart basket, int side)
    {
        float x = basket.Place.X + side * (Size * REPEL_RANGE_X + Apart), speed = MathF.Abs(m_v3RepelSpd.X);
        m_v3RepelSpd.X = side < 0 ? -speed : speed + _row.m_fBasketSpd;
        // In its first flight it goes on beside the basket, not through it.
        if (_step == Step.Fly) _from.X += (x - Object.LocalPosition.X) / MathF.Max(1 - _frames / MOVE_FRAME, 0.1f);
        else SoundManager.playSEone(SE.SE_WD1_MG517_TSUBO_DON);
        Object.LocalPosition = Object.LocalPosition with { X = x };
        if (m_v3RepelSpd.X != 0) m_eHit = MG624_HIT_TYPE.SIDE;
    }

    void Rest()
    {
        Object.LocalPosition = _in!.Place + _in.RestPlace;
        Object.LocalAngles = new(0, 0, 4 * _in.RestPlace.X);
        _step = Step.End;
    }

    void Miss()
    {
        SoundManager.playSEone(SE.SE_JYOUCHU_BATSU_HYOUJI);
        _step = Step.End;
    }
}
