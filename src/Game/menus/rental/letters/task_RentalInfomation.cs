using static Kelu.Game.eFB_REQUEST_KIND;
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>
/// A letter that drops in at the top of the screen, whatever screen that is, and rises away: a friend has lent recipes, asks for
/// some, or invites to a game.
/// </summary>
public sealed class task_RentalInfomation : Component
{
    const int I_MAX_WORD_COUNT = 13;
    const float F_TIME_FADE_IN = 60, F_TIME_STOP = 120, F_TIME_FADE_OUT = 15;
    const float DIV_Y_2D_MOVE_OVER = -180;

    static readonly Vector3 VEC_POS_INIT = new(0, 400, 2), VEC_POS_STOP = new(0, 230, 0);
    static readonly Vector3 VEC_POS_PLAY_SEND = new(40, -10, 0);

    /// <summary>From whom, which pack, and what about it.</summary>
    public qzFontText m_compFrom = null!, m_compPack = null!, m_compInfo = null!;

    string m_stringName = "";
    GameSecret.ePack_ItemIdx m_ePackNum;
    eFB_REQUEST_KIND m_eType;
    bool m_bIsEnd;

    bool TellsPack => m_eType != PLAY_SEND;

    public static SceneObject? Load() => qzFileIO.Load<SceneObject>(RentalLetterTemplate.Path);

    /// <summary>Null for a message of which nothing is told.</summary>
    public static task_RentalInfomation? Entry(
        SceneObject in_Data, SceneObject? in_objParent, string in_Name, GameSecret.ePack_ItemIdx in_PackNo,
        eFB_REQUEST_KIND in_Type)
    {
        if (!isCheckType(in_Type)) return null;
        var letter = Placing.Copy<task_RentalInfomation>(in_Data, in_objParent, VEC_POS_INIT);
        (letter.m_stringName, letter.m_ePackNum, letter.m_eType) = (in_Name, in_PackNo, in_Type);
        if (in_Type == PACK_SEND)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_RENTAL, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_NONE);
        return letter;
    }

    public static bool isCheckType(eFB_REQUEST_KIND in_Type) => in_Type is PACK_SEND or PACK_REQUEST or PLAY_SEND;

    public bool IsEnd() => m_bIsEnd;

    public void Release() => Object.Destroy();

    /// <summary>Writes the letter again, as the language may have changed.</summary>
    public void ResetText()
    {
        m_compFrom.SetText($"{GetTextName(eTEXT.FROM)} {qzFriendData.Shortened(m_stringName, I_MAX_WORD_COUNT)}");
        m_compPack.Object.Active = TellsPack;
        if (!TellsPack) m_compInfo.SetPosition(VEC_POS_PLAY_SEND);
        if (TellsPack) m_compPack.SetText(GameSecret.GetPakcNameString(m_ePackNum));
        m_compInfo.SetText(keluTextTable.Get(m_eType switch
        {
            PACK_SEND => eKELU_TEXT.RTL_GET_RECIPE,
            PACK_REQUEST => eKELU_TEXT.RTL_GET_ONEGAI,
            _ => eKELU_TEXT.CHA_INVITE,
        }));
    }

    protected override void OnStarted()
    {
        ResetText();
        StartRoutine(Show());
    }

    IEnumerator<Wait> Show()
    {
        const float Lowest = 400 + DIV_Y_2D_MOVE_OVER;
        yield return FrameCounter.Over(F_TIME_FADE_IN, share =>
            MoveTo(Maths.Lerp(share < 0.5f ? VEC_POS_INIT.Y : VEC_POS_STOP.Y, Lowest, Maths.Sin(180 * share))));
        yield return FrameCounter.Frames(F_TIME_STOP);
        yield return FrameCounter.Over(F_TIME_FADE_OUT, share => MoveTo(Maths.Lerp(VEC_POS_STOP.Y, VEC_POS_INIT.Y, share)));
        m_bIsEnd = true;
    }

    void MoveTo(float y) => Object.LocalPosition = Object.LocalPosition.WithY(y);
}
