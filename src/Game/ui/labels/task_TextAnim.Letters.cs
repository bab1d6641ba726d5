using System.Globalization;
using static Kelu.Game.TEXTANIM_ROT_CMD;

namespace Kelu.Game;

// The text is split into letters only for the animations that need them, since a whole text is better spaced and joined.
public sealed partial class task_TextAnim
{
    readonly List<qzFontText> m_Text = [];

    bool m_bOBO;
    float m_fOBOFrame_One, m_fOBOCnt;

    bool m_bRot;
    TEXTANIM_ROT_CMD m_RotCmd;
    float m_fRotSpd, m_fRotDelay, m_fRotCnt;
    float _degreesToTurn;

    /// <param name="bDelay">Whether the letters begin to turn one after another.</param>
    public void SetAnim_Rot(TEXTANIM_ROT_CMD eCmd, int nRotNum, float fFrame, bool bDelay = false)
    {
        bool byLetter = eCmd is OBO_RIGHT or OBO_LEFT;
        if (byLetter) SplitIntoLetters();
        _degreesToTurn = qzSysDef.QZ_ROT_ONE * nRotNum;
        (m_bRot, m_RotCmd, m_fRotSpd, m_fRotCnt) = (true, eCmd, _degreesToTurn / fFrame, 0);
        m_fRotDelay = byLetter && bDelay ? fFrame / m_Text.Count : 0;
        StartIfAuto();
    }

    public void StopAnim_Rot() => m_bRot = false;

    /// <summary>Shows the letters one by one within so many frames.</summary>
    public void SetAnim_OBO(float fFrame)
    {
        if (m_bOBO) return;
        SplitIntoLetters();
        (m_bOBO, m_fOBOFrame_One, m_fOBOCnt) = (true, fFrame / Math.Max(m_Text.Count, 1), 0);
        foreach (var letter in m_Text) letter.Object.Active = false;
        StartIfAuto();
    }

    public void EndOneByOne()
    {
        foreach (var letter in m_Text) letter.Object.Active = true;
        m_bOBO = false;
    }

    void SplitIntoLetters()
    {
        if (m_Text.Count > 0) return;
        var text = new StringInfo(m_AllText.GetText());
        int width = (int)(m_AllText.m_compText.Size * m_AllText.Object.LocalScale.X);
        for (int i = 0; i < text.LengthInTextElements; i++)
        {
            var letter = m_AllText.Object.Copy(Object).Get<qzFontText>()!;
            letter.SetText(text.SubstringByTextElements(i, 1));
            letter.SetPosition(new(width * (i - (text.LengthInTextElements - 1) / 2f), 0, 0));
            m_Text.Add(letter);
        }
        m_AllText.Object.Active = false;
    }

    void Reveal(float frames)
    {
        for (int i = 0; i < m_Text.Count; i++) m_Text[i].Object.Active = m_fOBOCnt >= i * m_fOBOFrame_One;
        m_bOBO = m_fOBOCnt < (m_Text.Count - 1) * m_fOBOFrame_One;
        m_fOBOCnt += frames;
    }

    void Spin(float frames)
    {
        m_fRotCnt += frames;
        if (m_RotCmd is ALL_RIGHT or ALL_LEFT)
        {
            m_bRot = Turn(Object, m_fRotCnt);
            return;
        }
        m_bRot = false;
        for (int i = 0; i < m_Text.Count; i++) m_bRot |= Turn(m_Text[i].Object, Math.Max(m_fRotCnt - (i + 1) * m_fRotDelay, 0));
    }

    /// <summary>Gives a text its angle after so many frames, and tells whether it is still turning.</summary>
    bool Turn(SceneObject text, float age)
    {
        float degrees = m_fRotSpd * age;
        bool isTurning = degrees <= _degreesToTurn && _degreesToTurn > 0;
        text.LocalAngles = new(0, 0, !isTurning ? 0 : m_RotCmd is OBO_RIGHT or ALL_RIGHT ? -degrees : degrees);
        return isTurning;
    }
}
