using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG017.MG017_YAJI_STATUS;

namespace Kelu.MiniGames.MG017;

enum MG017_YAJI_STATUS { NOT_START, FIRST_DOWN, UP, END }

// The knife follows the finger up and down, and an arrow shows the way until it is known.
sealed partial class MG017_DivideCut
{
    const float P_Y_HOUCHOU_TOP = 11, P_Y_HOUCHOU_BOTTOM = 3.5f, P_Y_YAJI_OUT = 10, DIV_Y_YAJI = -2;

    const float GuideSurplus = 1;

    static readonly Vector3 Downwards = new(90, 0, 0), Upwards = new(270, 180, 0);

    MG017_YAJI_STATUS s_YajiStatus;
    bool s_TouchCommandFlag, s_CollisON;

    /// <summary>How far the knife is above the finger.</summary>
    float s_TouchDivY;

    public bool IsKnifeUp => p_HouchouObj.LocalPosition.Y >= P_Y_YAJI_OUT;

    void SetHouchouCollis(bool in_ActiveFlag)
    {
        s_Knife.Set_Collider(in_ActiveFlag);
        s_CollisON = in_ActiveFlag;
    }

    bool CheckUpYajiOutTiming() => s_YajiStatus is UP or END && IsKnifeUp;

    void CommandFunc(bool in_CutOKFlag)
    {
        if (!s_CollisON) SetHouchouCollis(true);

        var touch = qzInput.GetTpDat();
        if (!s_TouchCommandFlag)
        {
            if (!qzCommon.chkTPcellJust_Camera(p_HouchouObj, p_Camera)) return;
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
            LetGo(in_CutOKFlag);
        }
    }

    /// <summary>At either end the finger may go on; the knife then follows as soon as it turns back.</summary>
    void Drag(float finger)
    {
        float target = finger + s_TouchDivY;
        float height = Math.Clamp(target, P_Y_HOUCHOU_BOTTOM, P_Y_HOUCHOU_TOP);
        if (height != target && qzCommon.chkTPcell_Camera(p_HouchouObj, p_Camera)) s_TouchDivY = height - finger;
        MoveKnife(height);
        if (s_YajiStatus == FIRST_DOWN) Point(Downwards, P_Y_HOUCHOU_BOTTOM);
        else if (s_YajiStatus == UP) Point(Upwards, P_Y_HOUCHOU_TOP);
        if (!CheckUpYajiOutTiming()) return;

        s_YajiData.Change(INST_OUT);
        s_YajiStatus = END;
    }

    void LetGo(bool in_CutOKFlag)
    {
        s_TouchCommandFlag = false;
        if (in_CutOKFlag)
        {
            Point(Downwards, P_Y_HOUCHOU_BOTTOM);
            s_YajiData.Change(INST_IN_WAIT);
            s_YajiStatus = FIRST_DOWN;
        }
        else if (CheckUpYajiOutTiming())
        {
            s_YajiStatus = NOT_START;
        }
        else
        {
            PointUp(INST_IN_WAIT);
        }
    }

    void PointAtFood()
    {
        if (s_YajiStatus is not (NOT_START or UP)) return;

        Point(Downwards, P_Y_HOUCHOU_BOTTOM);
        bool isFirst = s_YajiStatus == NOT_START;
        s_YajiData.Change(isFirst ? INST_IN : INST_OUT);
        s_YajiStatus = isFirst ? FIRST_DOWN : END;
    }

    /// <summary>The arrow is a little longer than the way that the knife still has to go.</summary>
    void Point(Vector3 turn, float height)
    {
        float way = height - p_HouchouObj.LocalPosition.Y;
        s_YajiData.Rot(turn, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        s_YajiData.StretchTo(s_YajiData.Object.Position + new Vector3(0, way + MathF.CopySign(GuideSurplus, way), 0));
    }

    /// <param name="command">Null leaves the arrow as shown or hidden as it is.</param>
    void PointUp(INST_CHANGE_COMMAND? command)
    {
        Point(Upwards, P_Y_HOUCHOU_TOP);
        if (command is { } change) s_YajiData.Change(change);
        s_YajiStatus = UP;
    }

    void MoveKnife(float height) => p_HouchouObj.LocalPosition = p_HouchouObj.LocalPosition.WithY(height);

    /// <summary>Where the finger is, on an upright plane through the middle of the board.</summary>
    float HeightOf(TPData touch) => qzScreenUtil.qzGetPointOnSquare(
        p_Camera, touch.Point.X, touch.Point.Y, new(10000, 10000, 0), new(-10000, -10000, 0),
        new(-10000, 10000, 0)).m_vec3HitPosition.Y;
}
