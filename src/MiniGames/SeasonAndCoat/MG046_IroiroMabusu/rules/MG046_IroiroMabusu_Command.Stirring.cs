using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG046;

// Stirring the food round in a bowl. It bobs after each stroke.
sealed partial class MG046_IroiroMabusu_Command
{
    const int PUKA2_NUM = 2;
    const float ROLL_ANIM_CNT = 180, OneBob = ROLL_ANIM_CNT / PUKA2_NUM;
    const float SPD_DOWN_NUM = 0.2f, DIV_Y_ROLL_ANIM = -1.5f, ROLL_INGRED_R_DIV = 5;

    /// <summary>Turns with the liquid.</summary>
    public SceneObject? p_RollSuimenObj;
    public eEFF_SIBUKI_COLOR SplashColor = eEFF_SIBUKI_COLOR.EGG;

    qzTouchCheck_Roll? s_RollCommand;
    MG005_Roll_Ingred? s_RollAnimTask;
    bool s_RollAnimFlag;
    float s_RollAnimCnt, s_StartPukaY;

    public void SetRollAnimStop() => (s_RollAnimCnt, s_RollAnimFlag) = (0, false);

    void BeginStirring()
    {
        if (s_RollAnimTask == null)
        {
            s_RollAnimTask = p_RollSuimenObj!.Add<MG005_Roll_Ingred>();
            s_RollAnimTask.SetSpdDownNum(SPD_DOWN_NUM);
        }

        s_RollCommand = qzTouchCheck_Roll.SetTask_Model(Object, s_IngredObj, false);
        s_RollCommand.CountsBesideCentre = true;
        var arrow = Arrow(s_YajiObj);
        arrow.Line360_MdlPos_3D(s_IngredObj, MG_LINE_PAT_ROLL, Vector3.Zero);
        s_RollCommand.qzPassLineCommandYaji(arrow);
        Splash();
        (s_RollAnimFlag, s_RollAnimCnt, s_StartPukaY) = (true, 0, s_IngredObj.LocalPosition.Y);
        s_IngredObj.LocalAngles = new(
            Chance.Range(-ROLL_INGRED_R_DIV, ROLL_INGRED_R_DIV), s_IngredObj.LocalAngles.Y,
            Chance.Range(-ROLL_INGRED_R_DIV, ROLL_INGRED_R_DIV));
        SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU);
    }

    void Stir()
    {
        _isHeld = s_RollCommand!.qz_CheckRollCommandTouch();
        if (!s_RollCommand.qz_CheckRollCommand()) return;

        SoundManager.playSE(SE.SE_KYOTSU_BOUL_MAZERU);
        Splash();
        s_CommandRatio = ++s_CommandNum / (float)p_RollCommandNum;
        s_RollAnimTask!.SetAddSpd(s_RollCommand.qz_CheckRollAngle() == ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R ? 1 : -1);
        BobAgain();
        if (s_CommandNum < p_RollCommandNum) return;

        s_RollCommand.qzReleaseRollCommandTask();
        Finish();
    }

    void Splash() => effPT_Sibuki_EX.Entry(s_SibukiData, Object, eEFF_SIBUKI_TYPE._01_00, SplashColor, eEFF_SIBUKI_MOVE_PAT.DEF,
        Object.PointFromWorld(s_IngredObj.Position), true);

    /// <summary>Goes on from the height that it has, and dips anew unless it is near to that.</summary>
    void BobAgain()
    {
        (s_RollAnimFlag, s_StartPukaY) = (true, s_IngredObj.LocalPosition.Y);
        if (s_RollAnimCnt >= OneBob) s_RollAnimCnt %= OneBob;
        else if (s_RollAnimCnt is >= OneBob / 4 and <= 3 * OneBob / 4) s_RollAnimCnt = 0;
    }

    /// <summary>Dips and rises less and less. The first quarter leads there from wherever it was.</summary>
    void Bob()
    {
        s_RollAnimCnt = Math.Min(s_RollAnimCnt + qzSysDef.qzCOUNT_UP(), ROLL_ANIM_CNT);
        float wave = Maths.Sin(360 * (s_RollAnimCnt % OneBob) / OneBob);
        float depth = DIV_Y_ROLL_ANIM * (1 - s_RollAnimCnt / ROLL_ANIM_CNT) * (wave < 0 ? 0.5f : 1);
        float height = s_RollAnimCnt <= OneBob / 4
            ? s_StartPukaY + (p_IngredSetDiv.Y + depth - s_StartPukaY) * wave
            : p_IngredSetDiv.Y + depth * wave;
        if (s_RollAnimCnt >= ROLL_ANIM_CNT) (height, s_RollAnimFlag) = (p_IngredSetDiv.Y, false);
        s_IngredObj.LocalPosition = s_IngredObj.LocalPosition.WithY(height);
    }
}
