namespace Kelu.MiniGames.MG017;

// The knife follows the finger up and down, and an arrow shows the way until it is known.
sealed partial class MG017_DivideCut
{
    const float P_Y_HOUCHOU_TOP = 11, P_Y_HOUCHOU_BOTTOM = 3.5f, P_Y_YAJI_OUT = 10, DIV_Y_YAJI = -2;

    const float GuideSurplus = 1;

    static readonly Vector3 Downwards = new(90, 0, 0), Upwards = new(270, 180, 0);

    bool s_TouchCommandFlag, s_CollisON;

    /// <summary>How far the knife is above the finger.</summary>
    float s_TouchDivY;

    public bool IsKnifeUp => p_HouchouObj.LocalPosition.Y >= P_Y_YAJI_OUT;

    void SetHouchouCollis(bool in_ActiveFlag)
    {
        s_Knife.Set_Collider(in_ActiveFlag);
        s_CollisON = in_ActiveFlag;
    }

    void CommandFunc()
    {
        if (!s_CollisON) SetHouchouCollis(true);

        var touch = qzInput.GetTpDat();
        if (!s_TouchCommandFlag)
        {
            if (!qzCommon.chkTPcellHeld(p_HouchouObj)) return;
            GripSound.Play();
            s_TouchDivY = p_HouchouObj.LocalPosition.Y - HeightOf(touch);
            s_TouchCommandFlag = true;
        }
        else if (touch.m_bTouchOn)
        {
            Drag(HeightOf(touch));
        }
        else
        {
            s_TouchCommandFlag = false;
        }
    }

    /// <summary>At either end the finger may go on; the knife then follows as soon as it turns back.</summary>
    void Drag(float finger)
    {
        float target = finger + s_TouchDivY;
        float height = Math.Clamp(target, P_Y_HOUCHOU_BOTTOM, P_Y_HOUCHOU_TOP);
        if (height != target && qzCommon.chkTPcell_Camera(p_HouchouObj, p_Camera)) s_TouchDivY = height - finger;
        MoveKnife(height);
    }

    /// <summary>The arrow is a little longer than the way that the knife still has to go.</summary>
    void Point()
    {
        float way = (IsReadyToCut ? P_Y_HOUCHOU_BOTTOM : P_Y_HOUCHOU_TOP) - p_HouchouObj.LocalPosition.Y;
        s_YajiData.Rot(IsReadyToCut ? Downwards : Upwards, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        s_YajiData.StretchTo(s_YajiData.Object.Position + new Vector3(0, way + MathF.CopySign(GuideSurplus, way), 0));
    }

    void MoveKnife(float height) => p_HouchouObj.LocalPosition = p_HouchouObj.LocalPosition.WithY(height);

    /// <summary>Where the finger is, on an upright plane through the middle of the board.</summary>
    float HeightOf(TPData touch) => qzScreenUtil.qzGetPointOnSquare(
        p_Camera, touch.Point.X, touch.Point.Y, new(10000, 10000, 0), new(-10000, -10000, 0),
        new(-10000, 10000, 0)).m_vec3HitPosition.Y;
}
