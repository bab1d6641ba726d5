using static Kelu.MiniGames.MG366.MG366_MOVE;

namespace Kelu.MiniGames.MG366;

// The sheet drops onto its place, and the blade comes to the first cut.
sealed partial class MG366_NoodleCut
{
    const float NOODLE_CUT_PRE_INGRED_IN_CNT = 60, NOODLE_CUT_PRE_HOTYO_IN_CNT = 60, BOFUN_ANIM_CNT = 10, P_Y_INGRED_START = 50;

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.1f), BOFUN_MIN_SCALE = new(0.95f);

    float P_X_NOODLE_CUT_HOTYO_START;

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        if (s_MoveFlag == PRE_INGRED_IN) DropSheet();
        else BringBlade();
        return s_MoveFlag == DOWN_COMMAND;
    }

    void DropSheet()
    {
        if (s_Ingred == null)
        {
            var place = p_ToolObj.Get<tool_hotyo_03>()?.GetFoodPosObj() ?? p_ToolObj;
            s_Ingred = s_GameData.p_IngredObj.Copy(place).AsMover();
            SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        }

        float fallen = Advance(NOODLE_CUT_PRE_INGRED_IN_CNT);
        s_Ingred.At(0, float.Lerp(P_Y_INGRED_START, s_GameData.INGRED_BASE_Y, fallen), 0);
        if (fallen == 1) Land();
    }

    void Land()
    {
        for (int i = 0; i < NOODLE_CUT_PLAY_MAX; i++) qzModelUtil.SetColliderAll(GetIngredPart(i), eColliderType.BOX, false);
        float center = IsMachine
            ? p_ToolObj.Get<tool_hotyo_03>()!.GetDivHotyoCenter()
            : Blade.Get<tool_hotyo_11>()!.GetDivHotyoCenter();
        P_X_NOODLE_CUT_HOTYO_START = center + GetIngredPart(0).LocalPosition.X + WidthOf(0) / 2;

        Blade.Active = true;
        s_StartX = Blade.LocalPosition.X;
        _view = qzMoveCamera.GetCameraData(p_Camera);
        _view.m_Vec3Pos = _view.m_Vec3Pos.WithX(P_X_NOODLE_CUT_HOTYO_START);
        _view.m_fDistance = s_GameData.GAME_CAMERA_DIS;
        qzMoveCamera.Entry_Kill(p_Camera, _view, NOODLE_CUT_PRE_HOTYO_IN_CNT);
        if (!IsMachine)
        {
            Blade.At(P_X_NOODLE_CUT_HOTYO_START, P_Y_HOTYO_START, P_Z_HOTYO);
            MG_IngredMove.Entry(Blade, eINGRED_MOVE_MODE.IN, null, MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT,
                NOODLE_CUT_PRE_HOTYO_IN_CNT)!.SetAutoKill();
        }

        task_Bofun.Entry_RelativeFrame(s_Ingred, s_Ingred, BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_MAX, 1, true);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        MG_IngredName.SetIngredName_RecpeTbl();
        Enter(PRE_HOTYO_IN);
    }

    void BringBlade()
    {
        float arrived = Advance(NOODLE_CUT_PRE_HOTYO_IN_CNT);
        if (IsMachine)
        {
            Blade.LocalPosition = Blade.LocalPosition.WithX(float.Lerp(s_StartX, P_X_NOODLE_CUT_HOTYO_START, arrived));
            SetLowered(1 - arrived);
        }

        if (arrived == 1) Enter(DOWN_COMMAND);
    }
}
