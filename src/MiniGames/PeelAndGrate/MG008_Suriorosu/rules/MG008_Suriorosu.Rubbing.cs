using static Kelu.MiniGames.MG008.MG008_MOVE;

namespace Kelu.MiniGames.MG008;

// Rubbing: the way of the food over the plate fills the meter and makes gratings.
sealed partial class MG008_Suriorosu
{
    /// <summary>At once: the food's looks differ so little that in a fade one would only see the wall through it.</summary>
    const float MODEL_CHANGE_CNT = 0;
    const float PART_RESET_CNT = 30;

    /// <summary>The way for a puff of gratings.</summary>
    const float DIV_PART_IN_COMMAND = 20;

    /// <summary>After a rest the first movement makes a puff at once.</summary>
    const float AlmostAPuff = DIV_PART_IN_COMMAND - 0.01f;
    const float DIV_X_FALL_INGRED_EDGE = 6, DIV_Z_TOBITIRI = 1;

    /// <summary>The share of their animation in which the gratings only gather.</summary>
    const float FALL_INGRED_STOP_FRAME = 0.6f;

    bool s_TouchCommandFlag, s_PartResetFlag;
    float s_CommandLength, s_PreX, s_PartInCnt, s_PartResetCnt;
    float s_AllCommandCnt, s_SaveCommandCnt;

    /// <summary>The food waits to be rubbed.</summary>
    public bool IsOnGrater => s_MoveFlag == SURI_COMMAND;

    /// <summary>How full the meter is, from 0 to 1.</summary>
    public float Progress => s_AllCommandCnt / s_AllCommandCntMax;

    /// <summary>From the middle of the plate, in the world, where the food's way ends.</summary>
    public Vector3 Edge => new(s_GameData.p_MoveEdgeDiv, 0, 0);

    public Vector3 MiddleOfPlate => _plate.GetOnPosObj().Position;

    float OnePass => s_GameData.p_AllMoveLength / s_GameData.p_BeatPlayNum;

    float Grated => (s_BeatPlayNum + s_CommandLength / OnePass) / s_GameData.p_BeatPlayNum;

    void AwaitRubbing()
    {
        if (s_TouchCommandFlag)
        {
            if (qzInput.IsTpDat()) Rub();
            else s_TouchCommandFlag = false;
        }
        else if (qzCommon.chkTPcellHeld(s_IngredObj))
        {
            s_PreX = s_IngredObj.LocalPosition.X;
            s_PartResetCnt = 0;
            s_PartResetFlag = false;
            s_PartInCnt = AlmostAPuff;
            s_TouchCommandFlag = true;
        }
    }

    void Rub()
    {
        if (!s_PartResetFlag && FrameCounter.Reaches(ref s_PartResetCnt, PART_RESET_CNT))
        {
            s_PartResetFlag = true;
            s_PartInCnt = AlmostAPuff;
        }

        float x = XUnderFinger();
        s_IngredObj.LocalPosition = s_IngredObj.LocalPosition.WithX(x);
        float way = x - s_PreX, length = MathF.Abs(way);
        s_CommandLength = Math.Min(s_CommandLength + length, OnePass);
        s_PartInCnt += length;
        s_AllCommandCnt = s_SaveCommandCnt + ONE_SLIDE_GAGE_MAX * s_CommandLength / OnePass;
        p_MeterTask.Set((int)s_AllCommandCnt, 2);
        task_ModelDispChange.GetComponet(s_IngredObj)!.SetDispAnimModelNo_Ratio(Grated);
        Wind(s_FallIngredObj, FALL_INGRED_STOP_FRAME * s_CommandLength / OnePass);
        if (s_PartInCnt >= DIV_PART_IN_COMMAND) Puff(way);

        if (s_CommandLength >= OnePass) EndRubbing();
        else CheckHaste(length);
        s_PreX = x;
    }

    /// <summary>On the upright plane through the middle of the grater.</summary>
    float XUnderFinger()
    {
        var (touch, middle) = (qzInput.GetTpDat().m_vec3Touch, MiddleOfPlate);
        var hit = qzScreenUtil.qzGetPointOnSquare(
            p_Camera, touch.X, touch.Y, middle, middle + Vector3.UnitX, middle + Vector3.UnitY);
        float x = hit.m_bResult ? hit.m_vec3HitPosition.X - middle.X : s_PreX;
        return Math.Clamp(x, -s_GameData.p_MoveEdgeDiv, s_GameData.p_MoveEdgeDiv);
    }

    void Puff(float way)
    {
        SoundManager.playSE(way < 0 ? SE.SE_SURIOROSU1 : SE.SE_SURIOROSU2);
        s_PartInCnt -= DIV_PART_IN_COMMAND;
        var place = s_IngredObj.LocalPosition;
        float x = Math.Clamp(place.X, -DIV_X_FALL_INGRED_EDGE, DIV_X_FALL_INGRED_EDGE);
        Spray(p_Fall, eEFF_POWDER_TYPE._23_00, _plate.GetOnPosObj(), new(x, 0, 0));
        Spray(p_Bits, eEFF_POWDER_TYPE._24_00, _plate.GetOnPosObj(), place + DIV_Z_TOBITIRI * Vector3.UnitZ);
        s_PartResetFlag = false;
        s_PartResetCnt = 0;
    }

    void EndRubbing()
    {
        s_TouchCommandFlag = false;
        s_Cnt = s_PartInCnt = 0;
        s_UpAnimCntMax = UP_ANIM_CNT;
        qzMoveCamera.Entry_Kill(p_Camera, BEAT_CAMERA, UP_ANIM_CNT);
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        s_MoveFlag = UP_ANIM;
    }

    void Spray(SceneObject? powder, eEFF_POWDER_TYPE type, SceneObject parent, Vector3 place) => effPT_Powder_EX.Entry(
        powder, parent, type, s_GameData.PowderColor, eEFF_POWDER_MOVE_PAT.DEF, place, in_AutReleaseFlag: true);
}
