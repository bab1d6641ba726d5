/*
 * Runs one scoop's way from tub to container as a routine that Entry starts at once. The ice
 * begins as a child of the disher and is handed to the container when it is dropped, so from then
 * on it follows the container while the disher leaves. IceContainer reads HasLanded and IsEnd to
 * know how far the filling is, and ends a scoop with GiveTo or Release.
 */
namespace Kelu.MiniGames.MG615;

/// <summary>One scoop of ice cream: a disher takes it out of its tub, carries it over and drops it.</summary>
sealed class IceScoop : Component
{
    const float DISHER_TAKE_FRAME = 10, DISHER_UP_FRAME = 5, DISHER_UP_HEIGHT = 5, DISHER_FRAME = 60, FALL_FRAME = 2;
    const float FILLUP_FLASH_FRAME = 30, FILL_START_Y_POS = 4, Rise = 10, Size = 1.5f;

    static readonly Vector3 BehindTub = new(0, 2, -4), InTub = new(0, -1, 6), Dips = new(115, 0, 20), Above = new(180, 0, 0);

    IceContainer _container = null!;
    SceneObject _disher = null!, _ice = null!;
    float _height;

    /// <summary>It lies on the container.</summary>
    public bool HasLanded { get; private set; }

    public bool IsEnd { get; private set; }

    /// <param name="height">Where it comes to lie, from the container.</param>
    public static IceScoop Entry(SceneObject counter, IceContainer container, int flavour, Vector3 tub, float height)
    {
        var root = counter.AddChild("Scoop");
        var disher = Tool_Common.Load(eRES_TOOL_COMMON.tool_disher_00)!.Copy(root).At(tub + BehindTub);
        disher.LocalAngles = Dips;
        disher.LocalScale = new(Size, Size, Size);
        var ice = IceArt.Scoop(disher.Child("pos_ice_00")!, flavour).Hidden();
        var scoop = root.Add(new IceScoop { _container = container, _disher = disher, _ice = ice, _height = height });
        scoop.StartRoutine(scoop.Fetch(tub));
        return scoop;
    }

    /// <summary>Moves the ice to another container of the same kind, and is done.</summary>
    public void GiveTo(SceneObject container)
    {
        // The ice keeps its local place, and so its height in the stack; this fits only a
        // container with the same floor.
        _ice.SetParent(container, keepWorldPose: false);
        Object.Destroy();
    }

    public void Release()
    {
        // The ice may already hang on the container, where destroying the scoop's own object would
        // not reach it.
        _ice.Destroy();
        Object.Destroy();
    }

    static task_ModelCircleJump Move(SceneObject model, Vector3 to, float height, float frames) => task_ModelCircleJump.Entry(
        model, to, height, frames, in_bAutoRelease: true);

    IEnumerator<Wait> Fetch(Vector3 tub)
    {
        SoundManager.playSEone(SE.SE_KYOTSU_CHIGIRU);
        Move(_disher, tub + InTub, 0, DISHER_TAKE_FRAME);
        yield return FrameCounter.Frames(DISHER_TAKE_FRAME);

        _ice.Active = true;
        // The height is counted in the container's measure, which is enlarged by 1.5 in the
        // middle. For a second scoop on a cone that is 1.5 * 2.5 + 4 = 7.75 above the place of
        // filling.
        var place = _container.UsePlace + new Vector3(0, Size * _height + FILL_START_Y_POS, 0);
        Move(_disher, place, DISHER_UP_HEIGHT, DISHER_UP_FRAME).SetRotate(Above);
        yield return FrameCounter.Frames(DISHER_UP_FRAME);

        // The world pose is kept so that the fall starts at the disher. Angle and scale are then
        // set to the container's own, which leaves only the drop to the scoop's height.
        _ice.SetParent(_container.Object, keepWorldPose: true);
        _ice.LocalAngles = Vector3.Zero;
        _ice.LocalScale = Vector3.One;
        Move(_ice, new(0, _height, 0), 0, FALL_FRAME);
        // The rise would take 60 frames, but the disher fades within 5 and is switched off before
        // it ends.
        Move(_disher, place + new Vector3(0, Rise, 0), 0, DISHER_FRAME);
        task_CellFade.EntryTask_Kill(_disher, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, DISHER_TAKE_FRAME / 2);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_HALF_CUT);
        yield return FrameCounter.Frames(FALL_FRAME);

        HasLanded = true;
        task_Bofun.Entry_Relative(
            _ice, _ice, new(1.22f, 0.72f, 1.22f), new(0.94f, 1.1f, 0.94f), 0.07f, SE.SE_NONE, 1, bKill: true);
        // Landing comes after 10 + 5 + 2 = 17 frames; the remaining 13 make 30 until IsEnd, while
        // the ice wobbles.
        yield return FrameCounter.Frames(FILLUP_FLASH_FRAME - DISHER_TAKE_FRAME - DISHER_UP_FRAME - FALL_FRAME);
        IsEnd = true;
        _disher.Active = false;
    }
}
