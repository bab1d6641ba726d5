using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

// What stands on the panel: the game at the left, its scores and ranks at the right, and the buttons below.
public sealed partial class task_ChallengeMGDisp
{
    const float Width = 600, Height = 404, FieldWidth = 322, MiniLoadingSize = 0.5f;

    /// <summary>The rank of somebody whom the ranking no longer lists.</summary>
    const int RANK_OUTSIDE_NO = -2;

    static readonly float RANKING_ICON_FADE_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 IconPlace = new(-186, 30, 0), CoinPlace = new(-82, -136, -1);

    readonly List<task_SpriteButton> _buttons = [];
    task_SpriteButton _start = null!, _close = null!;
    task_SpriteButton? _store, _reset;
    task_DispCoin s_CoinTask = null!;
    task_Loading? s_LoadingTask;
    SceneObject _board = null!, _note = null!, _contestMark = null!;
    SceneObject? s_LockObj;
    qzFontText? _weeklyScore;
    qzFontText _bestScore = null!;
    int _row;
    bool s_LocateFlag, s_LoadAferDispFlag;

    /// <param name="in_OpenFlag">Whether the player has the game. One who hasn't is offered the way to the store.</param>
    public static task_ChallengeMGDisp SetInit(
        SceneObject parent, Vector3 place, int row, Sprite icon, bool in_OpenFlag)
    {
        var root = Ui.Group(parent, nameof(task_ChallengeMGDisp)).At(place).Scaled(0, 0, 1);
        var panel = root.Add(new task_ChallengeMGDisp { _row = row, s_OpenFlag = in_OpenFlag });
        panel.Build(icon);
        return panel;
    }

    /// <summary>Shows that the ranking is being fetched.</summary>
    public void SetMiniLoading()
    {
        if (s_LoadingTask != null || s_LoadAferDispFlag) return;
        s_LoadingTask = task_Loading.EntryLoading(task_Loading.Template, _board);
        s_LoadingTask.Object.At(Width / 2 - 52, -62, -2).Scaled(MiniLoadingSize, MiniLoadingSize, 1);
    }

    public void SetOutMiniLoading()
    {
        if (s_LoadingTask != null) s_LoadingTask.SetFadeOut();
    }

    /// <summary>Writes what the ranking server has told, once.</summary>
    public void SetLoadAferDisp()
    {
        if (s_LoadAferDispFlag) return;
        s_LoadAferDispFlag = true;
        bool hasPlayed = keluGameInfo.GetChallengWeeklyScore(_row) > 0;
        int world = hasPlayed ? keluRankingServer.GetOrderWeeklyQZ(_row) : 0;
        int nation = hasPlayed && s_LocateFlag ? keluRankingServer.GetOrderLocale(_row) : 0;
        if (IsRank(world)) AddRank("WorldRank", CHA_WORLD_RANK, world, IsRank(nation) ? -1 : 0);
        if (IsRank(nation)) AddRank("CountryRank", CHA_NATIONAL_RANK, nation, 1);
        SetScoreDisp();
        if (keluSaveData.GET_SAVE_CHALLENGE_RESET_FLAG(_row)) _buttons.Add(_reset = AddResetButton());
    }

    public void SetScoreDisp()
    {
        _weeklyScore?.SetNumber(Math.Max(keluGameInfo.GetChallengWeeklyScore(_row), 0), "#,0");
        _bestScore.SetNumber(Math.Max(keluGameInfo.GetChallengScore(_row), 0), "#,0");
    }

    static bool IsRank(int rank) => rank is > 0 or RANK_OUTSIDE_NO;

    void Build(Sprite icon)
    {
        var kind = keluChallenge_Tbl.GetSelectKind(_row);
        s_LocateFlag = keluRankingServer.CheckRankingExist() && keluRankingServer.GetCurrentChallengeID() == _row;
        _board = Boards.Tinted(Object, Width, Height);
        var name = Texts.On(_board, keluChallenge_Tbl.GetMGName(_row), Slabs.Title, 30, y: Height / 2,
            width: Width * Boards.BandShare - 44);
        ChallengeColors.Dress(_board, name, kind, keluChallenge_Tbl.GetColorKind(_row));

        Ui.Image(_board, UiSprites.Well(180, 180, Color.White.WithAlpha(0.55f), corner: 40)).Object.At(IconPlace);
        _contestMark = Ui.Image(_board, UiSprites.Rays(220)).Object.At(IconPlace).Hidden();
        Ui.Image(_contestMark, Symbols.Medal(1, 54), 66, 66);
        var picture = Ui.Image(_board, icon).Object.At(IconPlace).Scaled(1.6f, 1.6f, 1);
        task_ModelEffect_Yureru.Entry(picture, eMODELEFFECT_MODE_DEF.ROT_Z, 10, 7);

        Texts.Body(_board, kind == CHALLENGE_SELECT_KIND.SHOP ? CHA_SALE_OF_SHOP : CHA_SCORE, 20,
            90 + ReadingOrder.Along(FieldWidth / 2 - 18), 134, FieldWidth)
            .SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleRight));
        if (keluGameInfo.HasChallengeWeeks) _weeklyScore = AddField(CHA_WEEKLY, 92);
        _bestScore = AddField(CHA_TOTAL, _weeklyScore == null ? 92 : 26);
        SetScoreDisp();
        AddButtons();
    }

    qzFontText AddField(Words caption, float y)
    {
        var field = Ui.Image(_board, UiSprites.Well(FieldWidth, 54, Color.White.WithAlpha(0.7f)), 90, y).Object;
        Texts.Body(field, caption, 20, ReadingOrder.Along(18 - FieldWidth / 2), width: 126)
            .SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleLeft));
        var score = Texts.On(field, "", Slabs.Secondary, 34, ReadingOrder.Along(FieldWidth / 2 - 18), width: 160);
        score.SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleRight));
        return score;
    }

    void AddRank(string name, Words caption, int rank, int side)
    {
        var plate = Ui.Image(_board, UiSprites.Card(side == 0 ? FieldWidth : 156, 50, Slabs.Secondary), 90 + 83 * side, -40,
            name: name).Object;
        Texts.On(plate, caption, Slabs.Secondary, 15, y: 12, width: 140);
        Texts.On(plate, rank > 0 ? $"{rank:#,0}" : keluTextTable.Get(CHA_OUTSIDE), Slabs.Secondary, rank > 0 ? 24 : 17,
            y: -9, width: 140);
    }

    void AddButtons()
    {
        _close = Buttons.Close(_board, Width / 2 - 10, Height / 2 - 8, 58).Shown();
        // From the store one has come for a game, and goes back there by the return button.
        bool leadsToStore = !s_OpenFlag && !_MenuSystem.CHK_COME_ITEM_STORE();
        _start = Buttons.Pill(_board, "Play", BTN_CHALLENGE, s_OpenFlag ? 72 : leadsToStore ? -134 : 0, -136,
            s_OpenFlag ? 220 : 186, 66, s_OpenFlag ? Slabs.Primary : Slabs.Secondary).Shown();
        _buttons.AddRange([_close, _start]);
        s_CoinTask = task_DispCoin.SetInit(eKELUCOIN.COIN_SUB_CHALLENGE, task_DispCoin.Template, _board, CoinPlace)!;
        _note = Ui.Image(_board, UiSprites.Bubble(330, 72, new(0, -47)), _start.Object.LocalPosition.X, -66).Object.Hidden();
        _note.LocalPosition = _note.LocalPosition.WithZ(-3);
        Texts.Body(_note, s_OpenFlag ? $"{keluTextTable.Get(IST_COIN_FEW)}\n{keluMgNameText.Shared("EarnCoins")}"
            : IST_EXP_00, 20, width: 300, height: 56);
        if (s_OpenFlag) return;

        s_CoinTask.Object.Active = false;
        s_LockObj = Ui.Image(_start.Content, Symbols.Sticker(Symbol.Lock, 40), -84, 10).Object;
        _start.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, SE.SE_NONE, SE.KELU4_MGCOM_FUKU);
        if (!leadsToStore) return;
        _store = Buttons.Pill(_board, "ToStore", TMN_ITEM_STORE, 116, -136, 262, 66, picture: "shopping_bags").Shown();
        _store.SetButtonAnimAction(true);
        _buttons.Add(_store);
        if (s_LocateFlag) Ui.Image(_store.Content, CoinTemplates.SaleMark, 108, 30, turn: 12);
    }

    task_SpriteButton AddResetButton()
    {
        var button = Buttons.Round(_board, Symbol.Retry, 44 - Width / 2, -150, 56, Slabs.Violet, "Reset").Staying();
        button.m_bOpne_Start = true;
        return button;
    }

    void ShowContestMark()
    {
        _contestMark.Active = true;
        _contestMark.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, RANKING_ICON_FADE_CNT);
    }
}
