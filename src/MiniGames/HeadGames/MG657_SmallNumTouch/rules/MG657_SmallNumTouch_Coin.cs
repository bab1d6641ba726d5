namespace Kelu.MiniGames.MG657;

/// <summary>A chocolate coin with a number. It is clicked when a press both begins and ends on it.</summary>
sealed class MG657_SmallNumTouch_Coin : Component
{
    public const float COIN_COLL_RAD = 60;

    const float EAT_FADE_FRAME = 10;
    const float CONFUSE_SIZE = 1.3f, MarkAside = 50, CONFUSE_CHANGE_WAY_JUDGE_POS_Y = 110;

    /// <summary>Larger hearts would hide the numbers beside the coin.</summary>
    const float HeartSize = 0.4f;

    /// <summary>A guide's hand comes from above, and must leave the number free.</summary>
    const float GuideHeight = 0.5f * COIN_COLL_RAD;

    static readonly Vector3 TEXT_NUMBER_POS = new(0, 0, -1), HEART_SPREAD_OFFSET = new(0, -100, 0);

    static readonly Color32[] COLOR_VALUE =
        [new(255, 0, 0, 255), new(45, 230, 0, 255), new(0, 170, 255, 255), new(255, 100, 0, 255), new(190, 0, 255, 255)];

    /// <summary>Small, normal and big: the coin and its number.</summary>
    static readonly (float Coin, float Text)[] Sizes = [(1, 1.5f), (1.4f, 1.85f), (1.8f, 2.25f)];

    CoinTemplates _templates = null!;
    SceneObject m_oMain = null!, m_oMainEat = null!;
    ClickPlace _click = null!;
    Animator _motion = null!;
    qzFontText m_tkNumberText = null!;
    eff_Gusha? m_tkConfuse;

    public bool IsPressed => _click.IsPressed;

    public static MG657_SmallNumTouch_Coin Entry(SceneObject dish, CoinTemplates templates, Vector3 place, int number, bool isBig)
    {
        var turn = new Vector3(0, 0, qzRand.qzGetRand(361));
        var (size, textSize) = isBig ? Sizes[^1] : Sizes[qzRand.qzGetRand(Sizes.Length)];
        var color = Harmony.Face(COLOR_VALUE[qzRand.qzGetRand(COLOR_VALUE.Length)]);

        var coin = Ui.Group(dish, "Coin", place.X, place.Y, place.Z);
        var main = Put(templates.Coin);
        main.Descendant(CoinTemplates.Face)!.Get<SpriteRenderer>()!.Color = color;
        main.Descendant(CoinTemplates.Relief)!.LocalAngles = turn;

        var text = _GameMainCommon.EntryFontText(coin);
        text.SetText($"{number}");
        text.SetColor(FONTTEXT_COLOR.W_BROWN);
        text.SetPosition(TEXT_NUMBER_POS);
        text.SetScale(new(textSize, textSize, 1));
        return coin.Add(new MG657_SmallNumTouch_Coin
        {
            _templates = templates,
            m_oMain = main,
            m_oMainEat = Put(templates.EatenCoin).Hidden(),
            _click = ClickPlace.BuildDisc(main, COIN_COLL_RAD),
            _motion = main.Get<Animator>()!,
            m_tkNumberText = text,
        });

        SceneObject Put(SceneObject template)
        {
            var copy = EffectSpawn.CopyUnder(template, coin, Vector3.Zero);
            copy.LocalScale = new(size, size, 1);
            return copy;
        }
    }

    /// <summary>Points a guide at the coin.</summary>
    /// <param name="isQuestion">Before play, when nobody can click yet.</param>
    public MG_Line PointAt(SceneObject parent, bool isQuestion = false)
    {
        var guide = MG_Line.PointAt(parent, m_oMain.PointToWorld(new(0, GuideHeight, 0)),
            isQuestion ? MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION : MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        if (isQuestion) guide.UseFreePass();
        return guide;
    }

    /// <summary>To be asked in every frame in which it may be clicked.</summary>
    public bool IsClicked()
    {
        if (!m_oMain.Active) return false;
        var step = _click.Watch();
        if (step == ClickStep.Begun) _motion.Play(CoinArt.Pressed);
        else if (step != ClickStep.None) _motion.Play(CoinArt.Resting, CoinArt.ReleaseSeconds);
        return step == ClickStep.Done;
    }

    /// <summary>It hops a little as its dish stops.</summary>
    public void Jolt() => _motion.Play(CoinArt.Jolted);

    /// <summary>It gets eaten. What is left of it, and the hearts, leave with the dish.</summary>
    public void SetSucces()
    {
        eff_PT_ox.SpreadHearts(_templates.Heart, Object.Position + HeartSize * HEART_SPREAD_OFFSET, HeartSize)?
            .Object.SetParent(Object, keepWorldPose: true);
        m_oMain.Active = m_tkNumberText.Object.Active = false;
        m_oMainEat.Active = true;
        task_CellFade.EntryTask(m_oMainEat, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, EAT_FADE_FRAME);
    }

    /// <summary>It is marked as wrong, on the side that leaves the right one in sight.</summary>
    public void SetFailed(Vector3 right)
    {
        bool isHigh = Object.LocalPosition.Y >= CONFUSE_CHANGE_WAY_JUDGE_POS_Y;
        var away = (Object.Position - right).WithZ(0).Normalized;
        m_tkConfuse = eff_Gusha.Entry(_templates.Crush, Object.Position + 2 * TEXT_NUMBER_POS + MarkAside * away,
            eff_Gusha.EFF_FRAME_DEF, isHigh ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.UL);
        m_tkConfuse?.Set_Scale(CONFUSE_SIZE);
        m_tkConfuse?.Set_AutoRelease(false);
    }

    /// <summary>Whether the mark has gone.</summary>
    public bool IsFailedEnd()
    {
        if (m_tkConfuse?.IsEnd() == false) return false;
        m_tkConfuse?.Release();
        m_tkConfuse = null;
        return true;
    }
}
