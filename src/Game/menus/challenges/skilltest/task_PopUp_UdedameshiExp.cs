using Choice = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Game;

/// <summary>
/// The forms of the skill-test board: with a way to the tests, with the close button only, or for a full level.
/// </summary>
public enum UDE_EXP_PP_MODE { NONE, NORMAL, ONLY_BATSU, CONGRATS, MAX }

/// <summary>
/// Invites the player to the skill test and shows the points so far. When a level is full, it congratulates and hands over the
/// game that the level brings; its owner obtains that. It reports by which button it was closed.
/// </summary>
public sealed class task_PopUp_UdedameshiExp : Component
{
    /// <summary>Points are shown multiplied by this.</summary>
    public const int EXP_MAGN = 100;

    const float PopFrames = 3, CONG_WAIT_FRM = 60, CONGRATS_ALPHA_FRAME = 10;

    static readonly Vector3 PopScale = new(1.3f, 1.5f, 1);
    static readonly Vector3 GET_PRESENT_TASK_POS = new(0, 0, -5), BLACK_BOARD_POS = new(0, 0, -4);

    public SceneObject m_prefabDialog = null!, m_prefabPresent = null!, m_prefabMeter = null!, m_prefabFont = null!;
    public Sprite m_spManaita = null!, m_spPresent = null!, m_spCongrats = null!;

    public UDE_EXP_PP_MODE m_eMode;

    /// <summary>The game that a full level brings.</summary>
    public GAME_NO_DEF m_eMGIcon;

    /// <summary>The level that is full; below 0 the player's own.</summary>
    public int m_nLv = -1;

    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    public Vector3 m_vec3Pos, m_vec3Rot, m_vec3Sca = Vector3.One;
    public bool m_bUseBlackBoard;

    Choice _choice;
    bool _hasEnded;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_UdedameshiExp>();

    public static task_PopUp_UdedameshiExp Entry(
        SceneObject template, SceneObject? parent, UDE_EXP_PP_MODE eMode, GAME_NO_DEF eMGIcon = GAME_NO_DEF.NONE)
    {
        var popUp = Placing.Copy<task_PopUp_UdedameshiExp>(template, parent);
        (popUp.m_eMode, popUp.m_eMGIcon) = (eMode, eMGIcon);
        return popUp;
    }

    /// <summary>OK for the way to the tests, CLOSE for the close button.</summary>
    public Choice GetSelectButton() => _choice;

    public bool IsEnd() => _hasEnded;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Object.SetLayerOfTree((int)m_eLayer);
        (Object.LocalPosition, Object.LocalAngles, Object.LocalScale) = (m_vec3Pos, m_vec3Rot, m_vec3Sca);
        StartRoutine(m_eMode == UDE_EXP_PP_MODE.CONGRATS ? Congratulate() : Invite());
    }

    IEnumerator<Wait> Invite()
    {
        var board = Open(congratulation: null);
        yield return Wait.Until(() => board.GetButtonSelect() is not (Choice.NONE or Choice.MAX));
        _choice = board.GetButtonSelect();
        yield return Wait.For(StartRoutine(Close(board)));
    }

    IEnumerator<Wait> Congratulate()
    {
        var picture = qzSprite.EntrySprite(m_spCongrats);
        var words = qzFontText.Entry(m_prefabFont, picture);
        words.SetText(keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU));
        words.SetColor(FONTTEXT_COLOR.W_ORANGE);
        words.SetPosition(new(0, 0, -1));
        var board = Open(picture);
        yield return Wait.Until(board.IsWait);

        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        var rest = picture.LocalScale;
        foreach (var (from, to) in ((Vector3, Vector3)[])[(rest, rest * PopScale), (rest * PopScale, rest)])
        {
            float frames = 0;
            while (!FrameCounter.Reaches(ref frames, PopFrames))
            {
                picture.LocalScale = Vector3.Lerp(from, to, frames / PopFrames);
                yield return Wait.Frame;
            }
        }
        picture.LocalScale = rest;
        yield return FrameCounter.Frames(CONG_WAIT_FRM);

        words.Object.SetParent(board.GetMainObj());
        task_CellFade.EntryTask_Kill(picture, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, CONGRATS_ALPHA_FRAME, useBase: true);
        yield return FrameCounter.Frames(CONGRATS_ALPHA_FRAME);
        yield return Wait.For(StartRoutine(HandOver()));
        yield return Wait.For(StartRoutine(Close(board)));
    }

    IEnumerator<Wait> HandOver()
    {
        var dusk = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, BLACK_BOARD_POS, m_eLayer);
        int variant = keluChallenge_Tbl.GetTblData(keluChallenge_Tbl.GetTblNo(m_eMGIcon)).m_sGameParaNo;
        var present = task_GetPresent.EntryObj_ChallengMG_2D(m_prefabPresent, Object,
            keluFunc_Menu.ReadKelu_MGIcon(m_eMGIcon, variant)!,
            m_eMGIcon, GET_PRESENT_TASK_POS);
        yield return Wait.Until(present.IsOutStart);
        keluFunc_Menu.CloseKelu_BlackBoard(dusk);
        yield return Wait.Until(present.IsEnd);
        present.Release();
        keluFunc_Menu.ReleaseKelu_BlackBoard(dusk);
    }

    IEnumerator<Wait> Close(task_keluDialog_2DCom board)
    {
        yield return board.Dismiss();
        _hasEnded = true;
    }

    task_keluDialog_2DCom Open(SceneObject? congratulation) => keluDialog.EntryUdedameshiExp(
        m_prefabDialog, Object, m_spManaita, m_spPresent, m_prefabMeter.Copy(Object), congratulation,
        EXP_MAGN * keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV_EXP_LIM(m_nLv),
            EXP_MAGN * keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_LV_EXP(),
        bChallenge: m_eMode != UDE_EXP_PP_MODE.ONLY_BATSU, m_bUseBlackBoard);
}
