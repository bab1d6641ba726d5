namespace Kelu.MiniGames.MG090;

/// <summary>
/// A gauge for each side, above each other as the sides lie in the pan, and a picture of the food beside them: when that turns
/// over, they change places. They leave while food is above the plate, which needs their place.
/// </summary>
sealed class SideMeters : Component
{
    const float Size = 0.34f, UpperY = 170, LowerY = 104, SwapFrames = 12;
    const float PanelX = -282, AsideX = -840, AsideFrames = 10, PictureX = 184;
    const int AtOnce = 0;

    MG_Meter? m_cmpLinkedMeter_U;
    MG_Meter m_cmpLinkedMeter_D = null!;
    SidePicture? _picture;
    MG090_Main _game = null!;
    float _turned, _aside;

    public static SideMeters Build(SceneObject flat, int variant)
    {
        bool hasOneSide = variant == MG090_Tbl.Egg;
        var panel = Ui.Group(flat, "Sides", PanelX);
        if (hasOneSide) Ui.Image(panel, Pictures.Sprite("fire", 44), PictureX, LowerY + 4);
        return panel.Add(new SideMeters
        {
            m_cmpLinkedMeter_U = hasOneSide ? null : Gauge(panel, UpperY),
            m_cmpLinkedMeter_D = Gauge(panel, LowerY),
            _picture = hasOneSide ? null
                : SidePicture.Build(panel, PictureX, (UpperY + LowerY) / 2, isPatty: variant == MG090_Tbl.Patty),
        });
    }

    public void Follow(MG090_Main game) => _game = game;

    public void Show(BurnBands bands)
    {
        if (m_cmpLinkedMeter_U != null) bands.ShowOn(m_cmpLinkedMeter_U);
        bands.ShowOn(m_cmpLinkedMeter_D);
    }

    public void FadeIn()
    {
        if (m_cmpLinkedMeter_U != null) m_cmpLinkedMeter_U.FadeIn(MG_Meter.METER_FADE_DEF);
        m_cmpLinkedMeter_D.FadeIn(MG_Meter.METER_FADE_DEF);
    }

    public void Set(float upper, float lower)
    {
        if (m_cmpLinkedMeter_U != null) m_cmpLinkedMeter_U.Set((int)upper, AtOnce);
        m_cmpLinkedMeter_D.Set((int)lower, AtOnce);
        if (_picture != null) _picture.Show(Brownness(upper), Brownness(lower));
    }

    protected override void OnUpdate()
    {
        if (_game.m_cmpIngred == null) return;

        _aside = Maths.MoveTowards(_aside, _game.IsServing ? 1 : 0, qzSysDef.qzCOUNT_UP() / AsideFrames);
        Object.LocalPosition = Object.LocalPosition.WithX(float.Lerp(PanelX, AsideX, Maths.SmoothStep(0, 1, _aside)));
        if (m_cmpLinkedMeter_U == null) return;

        _turned = Maths.MoveTowards(_turned, _game.m_cmpIngred.IsUpright ? 0 : 1, qzSysDef.qzCOUNT_UP() / SwapFrames);
        float share = Maths.SmoothStep(0, 1, _turned);
        Place(m_cmpLinkedMeter_U, float.Lerp(UpperY, LowerY, share));
        Place(m_cmpLinkedMeter_D, float.Lerp(LowerY, UpperY, share));
        _picture!.Turn(share);

        static void Place(MG_Meter meter, float y) => meter.Object.LocalPosition = meter.Object.LocalPosition.WithY(y);
    }

    float Brownness(float count) => count >= _game.Bands.BurnCntMax ? 2 : MathF.Min(count / _game.Bands.BlueMin, 1);

    static MG_Meter Gauge(SceneObject panel, float y)
    {
        var meter = MG_Meter.Load(eMeterNo.MG_meter_20_00).Copy(panel).At(0, y, 0).Scaled(Size, Size, 1).Get<MG_Meter>()!;
        meter.m_Disp = false;
        meter.UseMeterIcon();
        return meter;
    }
}
