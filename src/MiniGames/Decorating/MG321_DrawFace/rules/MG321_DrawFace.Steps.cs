namespace Kelu.MiniGames.MG321;

// From feature to feature, and from food to food.
sealed partial class MG321_DrawFace
{
    const float CAMERA_MOVE_CNT = 10, MOVE_ANIM_CNT = 30, END_ANIM_CNT = 60, MINI_BOFUN_ANIM_CNT = 0.04f;
    const float JUMP_AFTER_SCALE = 0.9f, JUMP_AFTER_SCALE_Y = 2, DIV_PART_MOVE = 20, DIV_PART_HOP = 10;
    const float DIV_2D_DROP_MODEL_EFFECT_HEIGHT = 200, DIV_2D_DROP_MODEL_EFFECT_WIDTH = 240;

    /// <summary>How near the camera comes to a feature, for foods that it doesn't see from above anyway.</summary>
    const float NearDistance = 50;

    static readonly Vector3 MINI_BOFUN_MAX_SCALE = new(1.05f), MINI_BOFUN_MIN_SCALE = new(0.98f);

    readonly List<SceneObject> s_IngredPartObj = [];

    MG321_DrawFace_IngredData s_IngredDataTask => p_IngredData[s_ClearNum % p_IngredData.Length];

    void SetInitIngred()
    {
        s_IngredObj = Put(s_IngredDataTask.p_MainObj, Object).AsMover().At(0, s_IngredY, 0);
        s_IngredPartObj.Clear();
        foreach (var feature in s_IngredDataTask.Features)
            s_IngredPartObj.Add(feature.Part is { } part ? Put(part, s_IngredObj).AsMover() : s_IngredObj.AddChild("Part"));
    }

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            for (int i = 0; i < s_IngredPartObj.Count; i++)
            {
                yield return Wait.For(StartRoutine(MoveCamera(NearView(s_IngredDataTask.Features[i]))));
                bool staysOn = s_IngredDataTask.Features[i].Part is null;
                s_PartCommandTask = MG321_DrawFace_Part.SetInit(
                    s_IngredDataTask.Features[i], s_IngredObj, staysOn ? s_IngredObj : s_IngredPartObj[i],
                    s_IngredDataTask.p_bMainHop ? 2 : 1);
                yield return Command(Opening, s_PartCommandTask.CheckEnd);
                p_EffectTask.EntryPTLightEx(s_PartCommandTask.Middle);
                SoundManager.playSEone(SE.SE_WD1_KYOTSU_HALF_CUT);
                var leaving = s_IngredDataTask.p_bMainHop ? Hop(s_IngredPartObj[i]) : SlideOff(s_IngredPartObj[i]);
                yield return Wait.For(StartRoutine(leaving));
                s_PartCommandTask.Release();
                s_PartCommandTask = null;
            }

            if (s_IngredDataTask.p_bMainHop)
            {
                var pop = Pop(MINI_BOFUN_MAX_SCALE, MINI_BOFUN_MIN_SCALE, MINI_BOFUN_ANIM_CNT);
                yield return Wait.Until(pop.isEnd);
                pop.Release();
            }

            yield return Wait.For(StartRoutine(MoveCamera(END_CAMERA_DATA[_variant])));
            s_ClearNum++;
            MG_Count.plusMgCnt();
            eff_PT_CircleKira.Entry(s_KiraParticle, 0, 0, DIV_2D_DROP_MODEL_EFFECT_HEIGHT, DIV_2D_DROP_MODEL_EFFECT_WIDTH);
            yield return Frames(END_ANIM_CNT);
            if (s_ClearNum == CLEAR_MAX) yield break;
            yield return Wait.For(StartRoutine(Exchange()));
        }
    }

    MOVE_CAMERA_PARA NearView(Feature feature)
    {
        var whole = END_CAMERA_DATA[_variant];
        return _variant == 0 ? new(NearDistance, feature.Center.WithZ(0), whole.m_Vec3Rot) : whole;
    }

    static IEnumerator<Wait> MoveCamera(MOVE_CAMERA_PARA view)
    {
        var move = qzMoveCamera.Entry(SceneCameras.Main, view, CAMERA_MOVE_CNT);
        yield return Wait.Until(() => move?.Get_End() != false);
        move?.Release();
    }

    /// <summary>A carved piece comes towards the player and fades away.</summary>
    IEnumerator<Wait> SlideOff(SceneObject part)
    {
        Tween.FadeTo(part, 0, MOVE_ANIM_CNT / qzSysDef._FPS_UPDATE);
        for (float count = 0; count < MOVE_ANIM_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            part.LocalPosition = new(0, 0, DIV_PART_MOVE * count / MOVE_ANIM_CNT);
            yield return Wait.Frame;
        }

        part.Destroy();
    }

    /// <summary>The cut piece hops up, and what is left over jumps off under it.</summary>
    IEnumerator<Wait> Hop(SceneObject rest)
    {
        rest.SetParent(Object);
        bool isLeaving = false;
        for (float count = 0; count < MOVE_ANIM_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            float up = Maths.Sin(180 * count / MOVE_ANIM_CNT);
            float width = float.Lerp(1, JUMP_AFTER_SCALE, up);
            s_IngredObj.At(0, s_IngredY + DIV_PART_HOP * up, 0).Scaled(width, float.Lerp(1, JUMP_AFTER_SCALE_Y, up), width);
            if (!isLeaving && count >= MOVE_ANIM_CNT / 2)
            {
                isLeaving = true;
                MG_IngredMove.Entry(rest, eINGRED_MOVE_MODE.OUT)!.SetAutoKill();
            }

            yield return Wait.Frame;
        }

        s_IngredObj.At(0, s_IngredY, 0).Scaled(1);
        rest.Destroy();
    }

    IEnumerator<Wait> Exchange()
    {
        var leaving = MG_IngredMove.Entry(s_IngredObj, eINGRED_MOVE_MODE.OUT, p_IngredMoveEffctData)!;
        yield return Wait.Until(leaving.Get_End);
        _finished?.Destroy();
        _finished = s_IngredObj.At(0, s_IngredY, 0).Hidden();
        SetInitIngred();
        yield return Wait.Until(MG_IngredMove.Entry(s_IngredObj, eINGRED_MOVE_MODE.IN)!.Finish);
    }

    task_Bofun Pop(Vector3 most, Vector3 least, float seconds)
    {
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        return task_Bofun.Entry_Relative(s_IngredObj, s_IngredObj, most, least, seconds, SE.SE_MAX, 0, false)!;
    }

    static SceneObject Put(Func<SceneObject> build, SceneObject parent)
    {
        var model = build();
        model.SetParent(parent, keepWorldPose: false);
        return model;
    }

    static Wait Frames(float count) => Wait.Seconds(count / qzSysDef._FPS_UPDATE);
}
