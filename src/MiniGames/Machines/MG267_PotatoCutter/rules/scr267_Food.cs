/*
 * Takes one potato through the machine in three coroutines that are to be run in turn: DropIn, Cut
 * and MoveOut. Entry comes before them, as it hands in the cutter and the tray that they work
 * with. Cut reads the outcome of each charge from the cutter's m_eMode and repeats until it is
 * NORMAL; then the whole potato gives way to the fries, which fall onto the tray and leave with
 * it.
 */
using static Kelu.MiniGames.MG267.eMG267_FRY_MODE;

namespace Kelu.MiniGames.MG267;

/// <summary>One potato, from the moment that it drops into the machine until its fries leave on the tray.</summary>
sealed class scr267_Food : Component
{
    const float CAMERA_MOVE_FRAME = 20;
    const float INGRED_WIDTH = 60, INGRED_HEIGHT = 30, INGRED_FRAME = 40;
    const float BOFUN_TIME = 1f / 6, BOFUN_FRAME = 20;
    const SE SE_MOVE_IN = SE.SE_KYOTSU_TOBUOTO_HANYOU, SE_BOFUN = SE.SE_WD1_KYOTSU_BOFUN;

    /// <summary>By outcome: the usual view, that of a cut with the tray in it, and that of a slam.</summary>
    public static readonly MOVE_CAMERA_PARA[] CameraParaTbl =
    [
        new(160, new(0, 18, 0), new(350, 0, 0)),
        new(200, new(-17.5f, 18, 0), new(350, 0, 0)),
        new(200, new(-15, 18, 0), new(0, 25, 0)),
    ];

    static readonly Vector3 BOFUN_SCALE = new(1, 0.8f, 1), BOFUN_SCALE2 = new(1, 1.2f, 1);

    /// <summary>The whole potato, and the fries that it becomes.</summary>
    public SceneObject OBJ_FOOD = null!;
    public scr267_Fry m_scrFry = null!;

    /// <inheritdoc cref="scr267_Cutter.m_bDirection"/>
    public bool m_bDirection;

    scr267_Cutter m_scrCutter = null!;
    scr267_Bat m_scrBat = null!;

    public static void LoadSound() => SoundManager.loadSE(SE_BOFUN);

    public static scr267_Food Entry(SceneObject parent, SceneObject template, scr267_Cutter cutter, scr267_Bat tray)
    {
        var potato = template.Copy(parent).Get<scr267_Food>()!;
        (potato.m_scrCutter, potato.m_scrBat) = (cutter, tray);
        return potato;
    }

    public IEnumerator<Wait> DropIn()
    {
        var hop = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN, null, INGRED_WIDTH, INGRED_HEIGHT, INGRED_FRAME)!;
        SoundManager.playSE(SE_MOVE_IN);
        yield return Wait.Until(hop.Finish);

        task_Bofun.Entry(Object, OBJ_FOOD, BOFUN_SCALE, BOFUN_SCALE2, BOFUN_TIME, SE_BOFUN, 0, true);
        SoundManager.playSE(SE_BOFUN);
        // The wait is in seconds, so the frames are divided by the update rate: 2 * 20 makes 40
        // frames before the cutter gets the potato.
        yield return Wait.Seconds(2 * BOFUN_FRAME / qzSysDef._FPS_UPDATE);
        m_scrCutter.Set_Parent(Object);
    }

    /// <summary>Lets the player charge the machine, as often as it takes.</summary>
    public IEnumerator<Wait> Cut()
    {
        while (true)
        {
            yield return Wait.For(m_scrCutter.StartRoutine(m_scrCutter.Pump()));
            (m_bDirection, m_scrCutter.m_bDirection) = (true, false);
            // Pump has left its result in m_eMode. NORMAL leaves the loop with m_bDirection still
            // true; STRONG slams and any other mode presses weakly, and then the pumping starts
            // again.
            if (m_scrCutter.m_eMode == NORMAL) break;

            yield return Wait.For(StartRoutine(m_scrCutter.m_eMode == STRONG ? Slam() : m_scrCutter.PressWeakly()));
            m_bDirection = false;
        }

        // The mode itself is the index, so CameraParaTbl has to keep the order of the enum.
        // Nothing waits for this move: the camera travels while the cutter presses.
        qzMoveCamera.Entry_Kill(SceneCameras.Main, CameraParaTbl[(int)NORMAL], CAMERA_MOVE_FRAME);
        yield return Wait.For(m_scrCutter.StartRoutine(m_scrCutter.PressThrough()));
        OBJ_FOOD.Active = false;
        yield return Wait.For(m_scrFry.StartRoutine(m_scrFry.Fall(m_scrBat.Object, m_scrCutter.Outlet)));
    }

    public IEnumerator<Wait> MoveOut(SceneObject? change)
    {
        // The fries are children of the tray by now. Without their bodies they ride along with it
        // instead of being moved by the physics.
        m_scrFry.Release_Rigidbody();
        var away = m_scrBat.Set_MoveOut(change);
        var move = qzMoveCamera.Entry(SceneCameras.Main, CameraParaTbl[(int)NONE], CAMERA_MOVE_FRAME)!;
        yield return Wait.Until(() => away.Get_End() && move.Get_End());
        away.Release();
        move.Release();
    }

    IEnumerator<Wait> Slam()
    {
        qzMoveCamera.Entry_Kill(SceneCameras.Main, CameraParaTbl[(int)STRONG], CAMERA_MOVE_FRAME);
        yield return Wait.For(m_scrCutter.StartRoutine(m_scrCutter.BlowUp()));
        // The view has to be back before the cutter drops in again, whereas BlowUp ran during the
        // camera move.
        yield return Wait.Until(qzMoveCamera.Entry(SceneCameras.Main, CameraParaTbl[(int)NONE], CAMERA_MOVE_FRAME)!.Finish);
        yield return Wait.For(m_scrCutter.StartRoutine(m_scrCutter.DropIn()));
    }
}
