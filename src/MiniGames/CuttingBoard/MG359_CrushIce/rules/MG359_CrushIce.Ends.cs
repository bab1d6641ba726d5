using static Kelu.MiniGames.MG359.MG359_STATE;

namespace Kelu.MiniGames.MG359;

// The block slips off the board; and all the ice is crushed.
sealed partial class MG359_CrushIce
{
    const float GUSHA_FRAME = 60, MarkX = 360, CameraFrames = 60, EndDistance = 95;
    const float KIRA_CIRCLE_SIZE = 250, KIRA_CIRCLE_FRAME = 30, KIRA_CIRCLE_TAIL = 60;

    static readonly Vector3 LAST_CAMERA_POS = new(0, 14, -6.5f), LAST_CAMERA_ROT = new(300, 0, 0);

    Routine? _ending;

    IEnumerator<Wait> Miss()
    {
        yield return Wait.For(StartRoutine(Block.OutProduction()));
        var place = Block.Object.LocalPosition;
        bool isLeft = place.X > 0;
        var mark = eff_Gusha.Entry(p_GushaData, place.WithX(isLeft ? -MarkX : MarkX), GUSHA_FRAME,
            isLeft ? eEF_GUSHA_DIRECT.UR : eEF_GUSHA_DIRECT.UL)!;
        yield return Wait.Until(() => mark == null || mark.IsEnd());
        yield return Wait.For(StartRoutine(Block.InProduction()));
        s_NotTouch = false;
        s_MoveFlag = COMMAND;
    }

    void BeginEnding()
    {
        s_MoveFlag = END_EFFECT;
        _ending = StartRoutine(CoolNoodles());
    }

    IEnumerator<Wait> CoolNoodles()
    {
        yield return Wait.Until(() => s_StabList.Count == 0 && s_FragmentList.Count == 0);
        var camera = qzMoveCamera.Entry(p_Camera, EndDistance, LAST_CAMERA_POS, LAST_CAMERA_ROT, CameraFrames)!;
        yield return Wait.Until(camera.Finish);
        yield return Wait.For(StartRoutine(MG359_CrushIce_FallTask.ObjectFall(p_FallPrefab, _basin, _tub.Splash)));
        eff_PT_CircleKira.Entry(s_CircleKira, 0, 0, KIRA_CIRCLE_SIZE, KIRA_CIRCLE_SIZE, KIRA_CIRCLE_FRAME);
        yield return Wait.Seconds((KIRA_CIRCLE_FRAME + KIRA_CIRCLE_TAIL) / qzSysDef._FPS_UPDATE);
    }
}
