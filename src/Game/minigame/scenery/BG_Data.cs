namespace Kelu.Game;

/// <summary>A background that a <see cref="task_BG_Common"/> moves and colours, with its twin if it scrolls.</summary>
sealed class BG_Data(SceneObject background, task_BG_Common.TAG_DATA tag)
{
    public SceneObject m_objBG { get; } = background;

    public task_BG_Common.TAG_DATA m_eTag { get; } = tag;

    public SceneObject? m_objBGCopy { get; init; }

    public task_ModelScroll? m_cmpScroll { get; init; }

    public float m_fScrollRatio { get; init; } = 1;

    public task_ModelRolling? m_cmpRoll { get; private set; }

    /// <summary>Turns it steadily by so many degrees a frame.</summary>
    public void Roll(int axis, float step)
    {
        m_cmpRoll ??= task_ModelRolling.Entry(m_objBG, axis);
        m_cmpRoll.SetRollDecrease(0);
        m_cmpRoll.SetRollIncrease(Math.Abs(step));
        m_cmpRoll.SetRollSpdMax(Math.Abs(step));
        m_cmpRoll.AddSpeed(step - m_cmpRoll.GetTargetSpeed());
    }

    public Color32 ReadColor() => (Color32)qzModel_Material.GetColor_AllRendersEx(m_objBG);

    /// <summary>The colour's own alpha stays as it was.</summary>
    public void Blend(Color32 from, Color32 to, float share)
    {
        var color = new Color32(Mix(from.R, to.R), Mix(from.G, to.G), Mix(from.B, to.B), from.A);
        qzModel_Material.SetColor_AllRendersEx(m_objBG, color);
        qzModel_Material.SetColor_AllRendersEx(m_objBGCopy, color);

        byte Mix(byte a, byte b) => (byte)(a + share * (b - a));
    }
}
