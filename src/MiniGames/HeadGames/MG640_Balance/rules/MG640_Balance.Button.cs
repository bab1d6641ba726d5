namespace Kelu.MiniGames.MG640;

// The button that asks for the judgement, and the stoppers that hold the bar level until then.
sealed partial class MG640_Balance
{
    const float F_TIME_STOPPER = 7, F_POS_STOPPER_END = 70, F_SCA_BUTTON = 2, F_TIME_BUTTON_SCALE = 30;

    static readonly Vector3 VEC_POS_BUTTON = new(220, -220, -1), VEC_POS_JUDGE_TEXT = new(220, -282, -4);

    /// <summary>They stand at the ends of the bar.</summary>
    public SceneObject[] Stoppers = [];

    MG_Icon m_objButton = null!;
    qzFontText m_compText = null!;

    /// <summary>What the player presses to be judged.</summary>
    public SceneObject Button => m_objButton.Object;

    void MakeButton()
    {
        var template = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_UpperIcon_01);
        m_objButton = MG_Icon.GetComponentSub(MG_Icon.Entry(template, m_objMainParent2D, VEC_POS_BUTTON));
        m_objButton.SetIntoIconScale(F_SCA_BUTTON, F_SCA_BUTTON);
        m_objButton.SetType(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_ONLY_PUSH);
        m_objButton.SetJustTouch();
        m_objButton.SetIntoIconExpandEnable(false);
        m_objButton.m_fMaxExpandFrame = F_TIME_BUTTON_SCALE;
        SoundManager.playSEone(SE.MG02_BLOOM);

        m_compText = _GameMainCommon.EntryFontText(Object);
        m_compText.SetText(keluTextTable.Get(eKELU_TEXT.MG_JUDGMENT));
        m_compText.SetBox(300);
        m_compText.SetColor(FONTTEXT_COLOR.BR_WHITE);
        m_compText.SetPosition(VEC_POS_JUDGE_TEXT);
    }

    void CloseButton()
    {
        m_compText.Object.Destroy();
        m_objButton.CloseIntoIcon();
    }

    IEnumerator<Wait> TakeButton()
    {
        CloseButton();
        yield return Wait.Until(m_objButton.IsCloseIntoIconEnd);
        m_objButton.Release();
    }

    IEnumerator<Wait> SetMoveStopper(bool isLocked)
    {
        float from = isLocked ? F_POS_STOPPER_END : 0, to = F_POS_STOPPER_END - from;
        yield return FrameCounter.Over(F_TIME_STOPPER, share =>
        {
            foreach (var stopper in Stoppers)
            {
                float distance = SeesawArt.StopperPlace + float.Lerp(from, to, share);
                stopper.LocalPosition = new(MathF.CopySign(distance, stopper.LocalPosition.X), 0, 0);
            }
        });
        if (isLocked) SoundManager.playSEone(SE.SE_SURIOROSU1);
    }
}
