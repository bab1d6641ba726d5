/*
 * Draws the trail from copies of a round and a straight template, all kept under one holder so
 * that Wipe can destroy them together. StartDrawing creates the holder and the mark, so it has to
 * run before DrawTo and MoveMark. While the finger is down, DrawTo adds a dot and a joining piece,
 * and MoveMark then carries the mark along. When the trail gets too long, DrawTo calls LineReset,
 * and the next update with the finger down begins a new one.
 */
namespace Kelu.Game;

// The pieces of the trail and the mark under the finger, on the last 2D camera's plane.
public sealed partial class qzTouchDisp
{
    const float LINE_DISP_LENGTH = 10;

    /// <summary>Half the length of a straight piece at scale 1.</summary>
    const float LINE_BASE_DIV = 15;

    const float MOVE_EFFECT_CNT = 20;
    const float BASE_SCALE = 1;
    const float SIZE_CHANGE_LENGTH = 5;
    const float SIZE_CHANGE_START_CNT = 60;
    const float SIZE_CHANGE_CNT = 120;
    const float TOUCH_CHANGE_SCALE = 5;

    SceneObject? s_LineDataSaveObj;
    SceneObject? s_TouchPointObj;

    /// <summary>Half of the way drawn along each axis, which is what the greatest length is measured against.</summary>
    Vector2 s_NowDispLength;

    Vector2 s_PreDispPos_Screen;
    Vector2 s_PreSizePos_Screen;
    float s_NotMoveCnt;

    public void ReleaseTouchModel()
    {
        s_TouchPointObj?.Destroy();
        s_TouchPointObj = null;
        s_NotMoveCnt = 0;
    }

    void Wipe()
    {
        ReleaseTouchModel();
        s_LineDataSaveObj?.Destroy();
        s_LineDataSaveObj = null;
        s_NowDispLength = Vector2.Zero;
    }

    void StartDrawing(Vector2 place)
    {
        s_LineDataSaveObj = Object.AddChild("TouchDispModelSave");
        SetModel(p_ModelData, place);
        s_TouchPointObj = SetModel(p_ModelData, place, isMark: true);
        s_PreDispPos_Screen = s_PreSizePos_Screen = place;
    }

    void DrawTo(Vector2 place)
    {
        Vector2 halfWay = (s_PreDispPos_Screen - place) / 2;
        // Short moves are not lost: s_PreDispPos_Screen stays put until a piece is drawn, so they
        // add up to the 10 units needed. An effect draws at every step.
        if (!IsEffect && 2 * halfWay.Length() < LINE_DISP_LENGTH)
        {
            return;
        }

        SetModel(p_ModelData, place);
        // halfWay points back from the new place, so adding it gives the middle of the gap. A way
        // of 60 has a half of 30, and 30 / 15 stretches the piece to scale 2.
        SetModel(p_LineModelData, place + halfWay, Maths.Atan2(halfWay.Y, halfWay.X), halfWay.Length() / LINE_BASE_DIV);
        s_PreDispPos_Screen = place;
        // Absolute values keep a way back from cancelling the way there. Going 60 right and then
        // 80 up gives (30, 40), a length of 50.
        s_NowDispLength += Vector2.Abs(halfWay);
        if (!IsEffect && s_NowDispLength.Length() >= s_MaxDispLength)
        {
            LineReset();
        }
    }

    /// <summary>The mark swells under a finger that is held still.</summary>
    void MoveMark(Vector2 place)
    {
        // DrawTo may have wiped the trail, and the mark with it, earlier in the same update.
        if (s_TouchPointObj == null)
        {
            return;
        }

        s_NotMoveCnt += qzSysDef.qzCOUNT_UP();
        if (Vector2.Distance(place, s_PreSizePos_Screen) >= SIZE_CHANGE_LENGTH)
        {
            s_NotMoveCnt = 0;
            s_PreSizePos_Screen = place;
        }

        // The mark keeps its size up to a count of 60, reaches scale 3 at 120 and 5 at 180.
        // Drifting less than 5 units from the last noted place does not restart the count.
        float scale = Maths.Lerp(BASE_SCALE, TOUCH_CHANGE_SCALE, (s_NotMoveCnt - SIZE_CHANGE_START_CNT) / SIZE_CHANGE_CNT);
        s_TouchPointObj.LocalPosition = place.WithZ(0);
        s_TouchPointObj.LocalScale = new Vector3(scale, scale, 1);
    }

    SceneObject SetModel(SceneObject template, Vector2 place, float angle = 0, float length = 1, bool isMark = false)
    {
        SceneObject piece = template.Copy(s_LineDataSaveObj);
        piece.LocalPosition = place.WithZ(0);
        piece.LocalAngles = new Vector3(0, 0, angle);
        piece.LocalScale = new Vector3(length, 1, 1);
        // Pieces of an effect fade and destroy themselves. The mark is left out, as it must last
        // until ReleaseTouchModel.
        if (IsEffect && !isMark)
        {
            task_CellFade.EntryTask_Kill(piece, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, MOVE_EFFECT_CNT, killObject: true);
        }

        return piece;
    }
}
