namespace Kelu.MiniGames.MG115;

// The layers, and what happens between them.
sealed partial class MG115_Main
{
    const float FramesASecond = qzSysDef._FPS_UPDATE;
    const float c_fLastDirectionFrame = 90, c_fFrm_LightWait = 60;
    const float c_fFrm_FallIngred = 30, c_fFrm_AppCompIngred = 30;
    const float KiraHeight = 240, KiraWidth = 240;

    /// <summary>Lets the arrow reach over most of the food.</summary>
    const float ArrowSize = 18;

    /// <summary>The share of the food over which the tool's middle can be without touching a wall.</summary>
    const float RoomForTool = 0.8f;

    /// <summary>How much wider a paste gets under what drops on it.</summary>
    const float Oozing = 1.06f;

    /// <summary>The arrow that leads over one part of the food, and how far it keeps from the edge.</summary>
    const float SmallArrow = 0.8f, Inwards = 0.7f;

    const float PlaceAside = 10.5f;

    const SE c_ePizzaInSe = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3Pos_NextIngred = new(0, 30, 0), c_vec3Pos_FallIngredInit03 = new(0, 30, -30);

    SceneObject m_objLinkedDough = null!;
    MG115_Paste[] _lumps = [];
    PasteLayer _paste = null!;
    int m_iLevelCount;
    bool m_bAppIngredName, _isOver;

    /// <summary>A layer waits to be spread.</summary>
    public bool IsPlaying { get; private set; }

    public MG115_Paste[] Lumps => _lumps;

    public float ShareDone => (float)Done / Goal;

    public float PasteHeight => CurrentLayer.Height + CurrentLayer.Paste.Thickness;

    int m_iClearCount => _lumps.Count(lump => lump.IsEnd);

    Spread CurrentLayer => Serving.Layers[Math.Min(m_iLevelCount, Serving.Layers.Length - 1)];

    /// <summary>Leads the tool over the food.</summary>
    public void Spread(MG115_pKnifeCollider tool, Vector2 from, Vector2 to)
    {
        if (!IsPlaying || tool.Sweep(from, to, _lumps) == 0) return;

        for (int i = 0; i < _lumps.Length; i++) _paste.Spread(i, _lumps[i].Amount);
        m_cmpMeter?.Set(Done, 0);
        playSe();
        if (!m_bAppIngredName) MG_IngredName.SetIngredName_RecpeTbl(CurrentLayer.Name);
        m_bAppIngredName = true;
    }

    /// <summary>In the world, of a place on the paste.</summary>
    public Vector3 PlaceOf(Vector2 place) => m_objMainParent.PointToWorld(new(place.X, PasteHeight, place.Y));

    /// <summary>Where the tool is seen when the finger is at a place.</summary>
    public Vector2 WithinWalls(Vector2 place)
    {
        if (!Serving.HasWalls) return place;

        float reach = RoomForTool * CurrentLayer.Ground.ReachAt(Maths.Atan2(place.Y, place.X));
        return place.Length() <= reach ? place : reach * Vector2.Normalize(place);
    }

    public void LiftTool()
    {
        foreach (var lump in _lumps) lump.IsTouched = false;
        if (Array.TrueForAll(_lumps, static lump => lump.m_iHitCount == 0)) return;

        // From now on the guide shows where it is thinnest.
        m_cmpLinkedYaji.Move(PlaceOf(Inwards * _lumps.MinBy(static lump => lump.m_iHitCount)!.Place));
        m_cmpLinkedYaji.CellLineScale_Per(SmallArrow, 1, SmallArrow);
    }

    void BeginLayer()
    {
        _lumps = Array.ConvertAll(_lumps, lump => new MG115_Paste(lump.Place));
        _paste = PasteLayer.Build(
            m_objLinkedDough, CurrentLayer.Paste, CurrentLayer.Ground,
            Array.ConvertAll(_lumps, lump => new Vector3(lump.Place.X, 0, lump.Place.Y)));
        _paste.Object.At(0, CurrentLayer.Height, 0);
        qzModel_Material.SetColor_AllRendersEx(
            m_cmpPaintTool.m_objLinkedTool.Descendant(Spreaders.Load), CurrentLayer.Paste.Color.Lighter(0.12f));
        m_bAppIngredName = false;
        m_cmpLinkedYaji.Line3D(PlaceOf(Vector2.Zero));
        m_cmpLinkedYaji.CellLineScale_Per(ArrowSize * _lumps.Max(lump => lump.Place.X) / Serving.Distance, 1,
            ArrowSize * _lumps.Max(lump => lump.Place.Y) / Serving.Distance);
        IsPlaying = true;
    }

    void EndLayer()
    {
        IsPlaying = false;
        if (Serving.HasOneEach) MG_Count.plusMgCnt();
        var done = CurrentLayer;
        m_iLevelCount++;
        RaiseView(CurrentLayer.Height - done.Height);
        StartRoutine(m_iLevelCount == Serving.Layers.Length ? Complete(done) : Continue(done));
    }

    IEnumerator<Wait> Continue(Spread done)
    {
        if (Serving.HasOneEach)
        {
            AppearFinish();
            Celebrate();
            yield return Frames(c_fLastDirectionFrame);
            yield return Wait.For(StartRoutine(Exchange()));
        }
        else
        {
            m_objLinkedLightEx.EntryPTLightEx(m_objLinkedDough);
            yield return Frames(c_fFrm_LightWait);
            foreach (var topping in done.Toppings) yield return Wait.For(StartRoutine(Drop(topping)));
        }

        BeginLayer();
    }

    IEnumerator<Wait> Complete(Spread done)
    {
        if (done.Toppings.Length > 0)
        {
            m_objLinkedLightEx.EntryPTLightEx(m_objLinkedDough);
            yield return Frames(c_fFrm_LightWait);
            foreach (var topping in done.Toppings) yield return Wait.For(StartRoutine(Drop(topping)));
        }

        if (Serving.Finish != null)
        {
            AppearFinish();
            yield return Frames(c_fFrm_AppCompIngred);
        }

        Celebrate();
        yield return Frames(c_fLastDirectionFrame);
        // The last one stays in sight.
        if (Serving.HasOneEach) PutAside(m_objLinkedDough.Copy(m_objMainParent));
        _isOver = true;
    }

    /// <summary>From left to right for the result's picture.</summary>
    void PutAside(SceneObject food)
    {
        food.SetParent(_served);
        food.At(PlaceAside * (2 - m_iLevelCount), LinedTray.Floor, 0);
    }

    /// <summary>The finished food hops away, and the next one in.</summary>
    IEnumerator<Wait> Exchange()
    {
        var leaving = MG_IngredMove.Entry(m_objLinkedDough, eINGRED_MOVE_MODE.OUT, m_resIngredMove)!;
        yield return Wait.Until(leaving.Get_End);
        PutAside(m_objLinkedDough);
        m_objLinkedDough = Put(Serving.Food, m_objMainParent);
        var coming = MG_IngredMove.Entry(m_objLinkedDough, eINGRED_MOVE_MODE.IN)!;
        yield return Wait.Until(coming.Get_End);
        coming.Release();
    }

    IEnumerator<Wait> Drop(Topping topping)
    {
        var piece = Put(topping.Build, m_objLinkedDough).AsMover();
        var target = Vector3.UnitY * topping.Height;
        piece.LocalPosition = topping.Arc is null ? target + c_vec3Pos_NextIngred : c_vec3Pos_FallIngredInit03;
        SoundManager.playSEone(c_ePizzaInSe);
        MG_IngredName.SetIngredName_RecpeTbl(topping.Name);
        var fall = task_ModelCircleJump.Entry(piece, target, topping.Arc ?? 0, c_fFrm_FallIngred)!;
        yield return Wait.Until(fall.IsEnd);
        fall.Release();
        piece.Add<Jelly>().Slap(0.3f);
        Tween.ScaleTo(_paste.Object, new(Oozing, 1, Oozing), 0.2f, Ease.OutBack);
    }

    /// <summary>Keeps the layer that is spread at the same place on the screen.</summary>
    static void RaiseView(float height)
    {
        var rig = SceneCameras.Main!.Object.Parent!;
        if (height != 0) Tween.MoveTo(rig, rig.Position + Vector3.UnitY * height, 1, Ease.InOutSine);
    }

    /// <summary>Its shadow would be seen through it on the paste below.</summary>
    void AppearFinish() => task_CellFade.EntryTask_Kill(
        Put(Serving.Finish!, m_objLinkedDough).WithoutShadow(), eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, c_fFrm_AppCompIngred,
        loops: 1, fadeIn: 1, fadeOut: 0, useBase: false, killObject: false);

    void Celebrate() => eff_PT_CircleKira.Entry(m_resCircleKira, 0, 0, KiraHeight, KiraWidth);

    static SceneObject Put(Func<SceneObject> build, SceneObject parent)
    {
        var model = build();
        model.SetParent(parent, keepWorldPose: false);
        return model;
    }

    static Wait Frames(float count) => Wait.Seconds(count / FramesASecond);
}
