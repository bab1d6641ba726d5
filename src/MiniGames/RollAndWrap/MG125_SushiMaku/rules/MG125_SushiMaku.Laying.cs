using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG125;

// Seaweed, rice and fillings come onto the mat.
sealed partial class MG125_SushiMaku
{
    /// <summary>Of the paddle's way: what spreads the rice, and what is heard once.</summary>
    const float ANIM_IN_COMMAND_CNT_MAX = 100, ANIM_SE_CNT_MAX = 3;

    const float P_Y_SHAMOJU = 1.5f, WAVE_CNT = 5, WAVE_X = 0.075f;

    /// <summary>How far above that plane the paddle is, first and last.</summary>
    const float OverHeap = 3.7f, OverSpread = 1.1f;

    /// <summary>The fillings that are still on their tray, and those on the mat.</summary>
    readonly List<SceneObject> s_IngredObj = [], _onMat = [];

    SceneObject s_Mat = null!, s_NoriPad = null!, s_Tub = null!, s_RiceBase = null!, s_IngredPad = null!, s_Paddle = null!;
    SceneObject[] s_NoriObj = [];
    SushiRice s_RiceObj = null!;
    task_ModelWarning s_WaveTask = null!;
    Vector3 s_PrePos;
    float s_AnimInCommandCnt, s_AnimSECnt;
    bool s_CommandFlag;
    int _laidNum;

    /// <summary>What is to be touched next.</summary>
    public SceneObject Wanted => Step switch
    {
        Tip.Seaweed => s_NoriPad,
        Tip.Rice => s_RiceBase,
        Tip.Fill => s_IngredObj[0],
        _ => s_RiceObj.Object,
    };

    tool_makisu_00 s_MakisuTask => s_Mat.Get<tool_makisu_00>()!;

    static void Leave(SceneObject serving) => Jump(serving, POS_INGRED_BASE_OUT, releases: true);

    static task_ModelCircleJump Bring(SceneObject serving)
    {
        serving.At(POS_INGRED_BASE_OUT).Active = true;
        return Jump(serving, POS_INGRED_BASE_IN);
    }

    task_ModelCircleJump BringSeaweed()
    {
        MoveCamera(INGRED_CAMERA_DATA);
        return Bring(s_NoriPad);
    }

    IEnumerator<Wait> LaySeaweed()
    {
        yield return Until(_seaweedJump ?? BringSeaweed());
        _seaweedJump = null;
        yield return Tap(Tip.Seaweed, s_NoriPad);

        var sheet = s_NoriObj[s_ClearNum];
        yield return Until(FlyTo(sheet, 0));
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
        yield return Until(Jump(s_NoriPad, POS_INGRED_BASE_OUT));
        s_NoriPad.Active = false;
    }

    IEnumerator<Wait> LayRice()
    {
        yield return Until(Bring(s_Tub));
        yield return Tap(Tip.Rice, s_RiceBase);

        var rice = p_RiceData.Copy(s_RiceBase).At(0, 0, 0).AsMover();
        s_RiceObj = rice.GetInTree<SushiRice>()!;
        MoveCamera(RICE_CAMERA_DATA);
        yield return Until(FlyTo(rice, 0));
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
        Leave(s_Tub);
        s_WaveTask = task_ModelWarning.Entry(s_Mat)!;
        s_WaveTask.Set_MoveLen(WAVE_X, 0, 0);
        s_WaveTask.Set_Frame(WAVE_CNT, 1);
        s_WaveTask.Set_SE(SE.SE_MAX);
        s_ZigYajiData.Line360_MdlPosOfs_3D(rice, Vector3.Zero, MG_LINE_PAT_ZIGZAG, Vector3.Zero);
        (s_AnimInCommandCnt, s_AnimSECnt, s_CommandFlag) = (0, 0, false);
        yield return Command(Tip.Spread, Spread);

        s_Paddle.Active = false;
        s_WaveTask.Release(in_bKill: true);
    }

    IEnumerator<Wait> Fill()
    {
        MoveCamera(INGRED_CAMERA_DATA);

        // What is for the next roll isn't there yet, for it could not be clicked.
        foreach (var (i, filling) in s_IngredObj.Index()) filling.Active = i < ONE_INGRED_NUM;
        yield return Until(Bring(s_IngredPad));

        var halfWay = (s_IngredObj[1].Position - s_IngredObj[0].Position) / 2;
        s_YajiData.Line_MdlPosOfs(s_IngredObj[0], halfWay, MG_LINE_PAT_TOUCH);
        var laid = new List<task_ModelCircleJump>();
        yield return Command(Tip.Fill, () =>
        {
            Land(laid);
            if (TouchedFilling() is not { } filling) return false;
            s_IngredObj.Remove(filling);
            _onMat.Add(filling);
            laid.Add(FlyTo(filling, ++_laidNum));
            if (_laidNum == ONE_INGRED_NUM) return true;
            s_YajiData.Line_MdlPos(s_IngredObj[0], MG_LINE_PAT_TOUCH);
            return false;
        });
        yield return Wait.Until(() => Land(laid));
        _laidNum = 0;
        Leave(s_IngredPad);
    }

    SceneObject? TouchedFilling()
    {
        for (int i = 0; i < ONE_INGRED_NUM - _laidNum; i++)
            if (qzCommon.chkTPcellJust_Camera(s_IngredObj[i], p_Camera)) return s_IngredObj[i];
        return null;
    }

    /// <summary>Whether all that flew has landed.</summary>
    static bool Land(List<task_ModelCircleJump> jumps)
    {
        for (int i = jumps.Count - 1; i >= 0; i--)
        {
            if (!jumps[i].IsEnd()) continue;
            jumps[i].Release();
            jumps.RemoveAt(i);
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        }

        return jumps.Count == 0;
    }

    /// <summary>Waits for a click on something, at which the guide points.</summary>
    Wait Tap(Tip step, SceneObject target)
    {
        s_YajiData.Line_MdlPos(target, MG_LINE_PAT_TOUCH);
        return Command(step, () => qzCommon.chkTPcellJust_Camera(target, p_Camera));
    }

    /// <summary>Lets food fly to one of the mat's places.</summary>
    task_ModelCircleJump FlyTo(SceneObject food, int locator)
    {
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        food.SetParent(s_MakisuTask.GetLocator(locator));
        var jump = Jump(food, Vector3.Zero);
        jump.SetRotate(Vector3.Zero);
        jump.SetScale(Vector3.One);
        return jump;
    }

    /// <summary>The paddle follows the finger through the rice, and never leaves it. Its way is what counts.</summary>
    bool Spread()
    {
        var rice = s_RiceObj.Object;
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn)
        {
            s_CommandFlag = s_Paddle.Active = false;
            return false;
        }

        bool isOnRice = qzCommon.chkTPcell_Camera(rice, p_Camera);
        var point = qzScreenUtil.qzGetPointOfWorld(
            p_Camera, touch.Point.X, touch.Point.Y, Object.PointToWorld(new(0, P_Y_SHAMOJU, 0))).m_vec3HitPosition;
        if (!s_CommandFlag)
        {
            if (!isOnRice) return false;
            s_CommandFlag = s_Paddle.Active = true;
            MovePaddle(s_PrePos = point);
            return false;
        }

        point = SushiFood.Clamped(rice, point);
        MovePaddle(point);
        s_RiceObj.Stir(s_PrePos, point);
        float way = Vector3.Distance(point.WithY(0), s_PrePos.WithY(0));
        s_PrePos = point;
        s_AnimInCommandCnt = Math.Min(s_AnimInCommandCnt + way, ANIM_IN_COMMAND_CNT_MAX);
        s_RiceObj.Mixed = s_AnimInCommandCnt / ANIM_IN_COMMAND_CNT_MAX;
        Rustle(way);
        return s_AnimInCommandCnt == ANIM_IN_COMMAND_CNT_MAX;
    }

    /// <summary>It skims the rice, which gets lower.</summary>
    void MovePaddle(Vector3 point)
    {
        float height = float.Lerp(OverHeap, OverSpread, s_AnimInCommandCnt / ANIM_IN_COMMAND_CNT_MAX);
        s_Paddle.Position = point + height * Vector3.UnitY;
    }

    void Rustle(float way)
    {
        s_AnimSECnt += way;
        if (s_AnimSECnt < ANIM_SE_CNT_MAX) return;
        s_AnimSECnt %= ANIM_SE_CNT_MAX;
        SoundManager.playSEoneShot(SE.SE_KATA_OTOSU_OTOSU);
        if (s_WaveTask.IsEnd()) s_WaveTask.Set_Mode(eMODELWARNING_MODE.START);
    }
}
