/*
 * Lays out the board, its title and the cards, and shows the words below them. Play calls Build
 * first, since it fills the fields that the rest of the class uses; Say then changes the words
 * from step to step, and AskForChoice opens the cards to touch once they are shuffled.
 */
namespace Kelu.Game;

// The board with the cards, of which eight fit into the narrowest window.
sealed partial class task_ContestBonus
{
    /// <summary>
    /// Eight cards span 7 * 100.8 + 90 = 795.6 units, which leaves about 20 at either end of the
    /// board.
    /// </summary>
    const float Width = 836, Height = 300, TopY = 218, CardsY = 92, PromptY = -34, CardDistance = 100.8f, CardStagger = 0.05f;
    const float F_TIME_FADE_TEXT = 10, F_SCA_OUT_TEXT = 1.2f, F_BACK_FADE_CNT = 20;

    SceneObject? _words;

    /// <summary>The first place is on the right.</summary>
    static Vector3 PlaceOf(int number) => new((3.5f - number) * CardDistance, 0, 0);

    /// <summary>
    /// A losing card is BAD before it is compared with the best. Build passes the first bonus of
    /// the deal as the best, so that list must begin with it, and equal bonuses get the same face.
    /// </summary>
    static CARD_TYPE FaceOf(PP_CBONUS_TYPE bonus, PP_CBONUS_TYPE best) =>
        bonus == PP_CBONUS_TYPE.LOSE_ANIM ? CARD_TYPE.BAD : bonus == best ? CARD_TYPE.COIN_GOOD : CARD_TYPE.COIN;

    void Build()
    {
        _board = Ui.Group(Object, "Board");
        Ui.Image(_board, UiSprites.Board(Width, Height), y: TopY - Height / 2);
        _title = Ui.Group(Object, "Title", y: TopY, z: -1);
        Ui.Image(_title, UiSprites.Band(460, 62));
        Texts.On(_title, BonusDeal.CheckRankIn(_rank) ? eKELU_TEXT.BNS_SPECIAL_CHANCE : eKELU_TEXT.AD_COIN_GET_CHANCE_BONUS,
            Slabs.Title, 31, width: 420);
        _board.Popping();

        _table = Ui.Group(Object, "Card", y: CardsY, z: -2);
        var bonuses = BonusDeal.Of(_rank);
        var places = BonusDeal.ShufflePlaces(bonuses.Count);
        m_compCardData = new task_ContestBonus_Card[bonuses.Count];
        for (int i = 0; i < bonuses.Count; i++)
        {
            var card = task_ContestBonus_Card.Entry(_table, places[i], bonuses[i], FaceOf(bonuses[i], bonuses[0]));
            card.Object.LocalPosition = PlaceOf(places[i]);
            card.Object.Popping(CardStagger * places[i]);
            // Cards are stored by place, not by order of the deal, so places must hold each index
            // once. With places[0] = 5 the best card stands at x -151.2, pops in after 0.25 and is
            // found at index 5.
            m_compCardData[places[i]] = card;
        }
    }

    /// <summary>Takes the place of what the board said before.</summary>
    void Say(string? words)
    {
        if (_words != null) _words.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_BACK_FADE_CNT);
        if (words == null) return;
        _words = Texts.Body(Object, words, 28, y: PromptY, width: 700).Object;
        // One step nearer than the board, which would otherwise share its depth.
        _words.LocalPosition -= Vector3.UnitZ;
        _words.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, F_BACK_FADE_CNT);
    }

    void AskForChoice()
    {
        SoundManager.playSE(SE.GARDEN_JINGLE_IVENT_START);
        foreach (var card in m_compCardData) card.Button.SetButtonTouchOn(true);
        _kelu.React(eKELU_ANIM_BODY_DEF.YAREYARE);
        Say(qzTextManager.GetTextKeluMessage((int)eKELUCOMMENT.MESS_KELU_U040));
    }
}
