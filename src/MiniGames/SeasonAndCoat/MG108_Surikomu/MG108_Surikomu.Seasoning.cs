namespace Kelu.MiniGames.MG108;

// How a portion is poured and rubbed in.
sealed partial class MG108_Surikomu
{
    const int RUB_METER_MAX = 100;

    /// <summary>What a portion is worth, and a rub of it.</summary>
    const float RUB_CNT_MAX = 34, RUB_CNT_DOWN = 0.2f;

    /// <summary>The way of a rub, in design units.</summary>
    const float RUB_DTC = 10;

    const float RUB_ALPHA_DOWN = RUB_CNT_DOWN / RUB_CNT_MAX;
    const float Tilt = 90, TiltSpeed = 4, FallHeight = 6, FallSpeed = 0.2f, AppearSpeed = 0.05f;
    const float OutWidth = -60, OutHeight = 10, OutFrames = 26;
    const float PuffEvery = 2, AnimationGauge = 220;
    const float SquashWidth = 1.04f, SquashTurn = 359, SquashBack = 0.01f;
    const float TrayFloor = 0.4f, HandHeight = 8.4f;

    /// <summary>The bowl is lifted over the meat while it is tilted.</summary>
    const float PouringLift = 3;

    /// <summary>After so many rubs without seasoning the player is told.</summary>
    const float Patience = 40;

    static readonly Vector3 RubInRocate = new(0, 0.06f, 0), TricklePlace = new(-4, 12, -1.6f);
    static readonly Vector3 ToTop = new(0, 3, 0.8f);

    Vector2 TchPos;
    bool bTouch, bPerform;
    PourStep nFallScene;
    float fRotBowl, fRubCnt, fRubInAlpha, _nextPuff, _rubsInVain;

    /// <summary>Frames since the last rub that counted.</summary>
    float _sinceRub;

    enum PourStep { Tilting, Falling, Righting, Leaving }

    public float fGauge { get; private set; }

    public bool CanRub => fRubCnt > 0 && MoveCmd == MG108_CMD.COMMAND;

    void BeginPouring()
    {
        LetGo();
        LineAct!.qzReleaseLineCommandTask();
        (LineAct, MoveCmd, fRubCnt, _rubsInVain) = (null, MG108_CMD.ANIM, RUB_CNT_MAX, 0);
    }

    void FallIngridiate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        switch (nFallScene)
        {
            case PourStep.Tilting:
                TiltBowl(fRotBowl + TiltSpeed * frames);
                if (fRotBowl <= Tilt) return;

                TiltBowl(Tilt);
                _inBowl.Active = false;
                _trickle.Active = true;
                _onMeat.Active = true;
                _onMeat.LocalPosition = RubInRocate + FallHeight * Vector3.UnitY;
                ShowOnMeat(0);
                SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
                nFallScene = PourStep.Falling;
                break;
            case PourStep.Falling:
                ShowOnMeat(Math.Min(fRubInAlpha + AppearSpeed * frames, 1));
                float height = _onMeat.LocalPosition.Y - FallSpeed * frames;
                _onMeat.LocalPosition = RubInRocate.WithY(Math.Max(height, RubInRocate.Y));
                if (height > RubInRocate.Y) return;

                ShowOnMeat(1);
                _trickle.Active = false;
                nFallScene = PourStep.Righting;
                break;
            case PourStep.Righting:
                TiltBowl(fRotBowl - TiltSpeed * frames);
                if (fRotBowl >= 0) return;

                TiltBowl(0);
                MoveObj = MG_IngredMove.Entry(_bowl, eINGRED_MOVE_MODE.OUT, null, OutWidth, OutHeight, OutFrames);
                nFallScene = PourStep.Leaving;
                break;
            case PourStep.Leaving when MoveObj!.Get_End():
                MoveObj.Release();
                MoveObj = null;
                _inBowl.Active = true;
                _bowl.At(BowlPos).Active = false;
                (nFallScene, MoveCmd) = (PourStep.Tilting, MG108_CMD.COMMAND);
                break;
        }
    }

    void TiltBowl(float angle)
    {
        fRotBowl = angle;
        _bowl.LocalAngles = new(0, 0, -angle);
        _bowl.LocalPosition = BowlPos.WithY(BowlPos.Y + PouringLift * angle / Tilt);
    }

    void ShowOnMeat(float alpha)
    {
        fRubInAlpha = alpha;
        qzModel_Material.SetAlpha_AllRenders(_onMeat, alpha);
    }

    void Rub()
    {
        if (!qzCommon.chkTPcell_Camera(_meat, p_Camera))
        {
            LetGo();
            return;
        }

        var touch = qzInput.GetTpDat().Point;
        _sinceRub += qzSysDef.qzCOUNT_UP();
        if (!bTouch)
        {
            (bTouch, TchPos, _sinceRub) = (true, touch, 0);
            _hand.Active = true;
        }

        _hand.Position = PointAt(touch, HandHeight);
        float rubs = MathF.Floor(Vector2.Distance(touch, TchPos) / RUB_DTC);
        if (rubs < 1) return;

        TchPos = touch;
        // At most one rub in a sixtieth of a second, however long the frames are.
        float frames = Math.Min(Math.Min(rubs, _sinceRub), Math.Max(qzSysDef.qzCOUNT_UP(), 1));
        _sinceRub = 0;
        if (fRubCnt > 0) WorkIn(frames, touch);
        else if (LineAct!.s_MoveFlag == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_NO_TOUCH) _rubsInVain += frames;
    }

    void LetGo() => _hand.Active = bTouch = false;

    void WorkIn(float rubs, Vector2 touch)
    {
        fRubCnt = Math.Max(fRubCnt - RUB_CNT_DOWN * rubs, 0);
        fGauge = Math.Min(fGauge + RUB_CNT_DOWN * rubs, RUB_METER_MAX);
        ClearMeter.Set((int)fGauge, 2);
        AnimData.Play(Roast.Seasoning, start: fGauge / AnimationGauge);
        if (fGauge >= RUB_METER_MAX)
        {
            Finish();
            return;
        }

        ShowOnMeat(Math.Max(fRubInAlpha - RUB_ALPHA_DOWN * rubs, 0));
        if (fGauge >= _nextPuff)
        {
            _nextPuff += PuffEvery;
            eff_PT_Common.EntryParticle(
                Particle, eRES_EFF_PT.PT_powder_20_09, Object, Object.PointFromWorld(PointAt(touch, HandHeight)));
            if (!bPerform) Squash();
            SoundManager.playSE(SE.SE_KYOTSU_KONERU);
        }

        if (fRubCnt > 0) return;

        LetGo();
        SpreadTask.EntryPTLightEx(Leg);
        BringBowl();
    }

    void Squash()
    {
        bPerform = true;
        _meat.LocalScale = new(SquashWidth, 1, SquashWidth);
        _meat.LocalAngles = new(0, 0, SquashTurn);
    }

    void RubPerform()
    {
        if (!bPerform) return;

        float width = Math.Max(_meat.LocalScale.X - SquashBack * qzSysDef.qzCOUNT_UP(), 1);
        _meat.LocalScale = new(width, 1, width);
        _meat.LocalAngles = Vector3.Zero;
        bPerform = width > 1;
    }

    Vector3 PointAt(Vector2 touch, float height) => qzScreenUtil.qzGetPointOfWorld(
        p_Camera, touch.X, touch.Y, Object.PointToWorld(new(0, height, 0))).m_vec3HitPosition;
}
