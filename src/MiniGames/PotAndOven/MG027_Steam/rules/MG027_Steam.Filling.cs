/*
 * Carries the game from the falling food to the closed lid. RunIntro counts up s_Cnt and calls the
 * method of the current step, which returns its own step while it is busy and the next one through
 * Begin when it is done. Without cloths the way leads over an optional pour to the falling lid and
 * ends at the switch. With cloths the intro stops early at PRE_CLOTH_COMMAND; SetClothCommand then
 * makes the swipes, and FoldCloths checks them.
 */
using static Kelu.MiniGames.MG027.MG027_MOVE_;

namespace Kelu.MiniGames.MG027;

// Up to the lid: food falls in, something is poured over it or cloths are folded over it.
sealed partial class MG027_Steam
{
    const SE WhooshSound = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    MG_InIngredAnim? _pour;
    bool _isSurfaceShown;
    qzTouchCheck_Line?[] s_ClothCommandTask = [];

    /// <summary>One frame before the count-down; true when that may begin.</summary>
    bool RunIntro()
    {
        // An empty array means that nothing has been dropped yet, so p_IngredNum has to be at
        // least 1; with 0 this would run again on every call.
        if (_pieces.Length == 0) DropPieces();
        s_Cnt += qzSysDef.qzCOUNT_UP();
        // The last arm reads s_MoveFlag again after FutaFallFunc, because that method may itself
        // have moved on to PRE_FUTA_AFTER_WAIT.
        s_MoveFlag = s_MoveFlag switch
        {
            PRE_INGRED_FALL => LetPiecesFall(),
            PRE_INGRED_AFTER_WAIT => LetPiecesSettle(),
            PRE_IN_INGRED_ANIM => Pour(),
            _ => FutaFallFunc() ? COMMAND_SWITCH_ON : s_MoveFlag,
        };
        return s_MoveFlag is PRE_CLOTH_COMMAND or COMMAND_SWITCH_ON;
    }

    void DropPieces()
    {
        _cloths = _utensil.Get<tool_mushiki_00>();
        _pieces = new SceneObject[_data.p_IngredNum];
        var ground = tool_mushiki_Base.GetComponentSub(_utensil)?.GetIngredPosObj() ?? _center;
        for (int i = 0; i < _pieces.Length; i++)
        {
            // Used only where no named place exists and there are several pieces: three would
            // stand at 270, 390 and 510 degrees. A single piece goes to the middle.
            float angle = 270 + 360f * i / _pieces.Length;
            var place = _locators?.Child($"pos_food_{i:00}");
            bool isInRing = place == null && _pieces.Length > 1;
            var piece = _pieces[i] = _data.p_IngredData.Copy(place ?? ground)
                .At(isInRing ? DIV_INGRED_SET * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle)) : Vector3.Zero);
            if (!_data.p_IngredRotateNotRandFlag) piece.Turned(0, Chance.Range(-INGRED_RAND_RY, INGRED_RAND_RY), 0);
            if (_variant == ClothVariant) piece.LocalScale = MOCHI_INGRED_START_SIZE;
            // The food stays raw and still until FinishFood resumes the animator.
            qzModelAnim_Mecanim.SetStop(piece.Get<func_SaveAnimID>()!.GetModelAnimator());
        }

        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        MG_IngredName.SetIngredName_RecpeTbl();
    }

    MG027_MOVE_ LetPiecesFall()
    {
        // Capped at 1 so that the last frame lands exactly at height 0 even if the count
        // overshoots; at half the time the pieces are at half the height.
        float share = Math.Min(s_Cnt / PRE_INGRED_FALL_CNT, 1);
        foreach (var piece in _pieces) piece.LocalPosition = piece.LocalPosition.WithY(P_Y_INGRED_START * (1 - share));
        if (share < 1) return PRE_INGRED_FALL;
        SoundManager.playSE(_variant == ClothVariant ? SE.SE_WD1_KYOTSU_BOFUN : SE.SE_JYOUCHU_SOZAI_OKU);
        return Begin(PRE_INGRED_AFTER_WAIT);
    }

    MG027_MOVE_ LetPiecesSettle()
    {
        float share = Math.Min(s_Cnt / PRE_INGRED_AFTER_CNT, 1);
        // Only the first piece grows back to full size, so this variant counts on having just one.
        if (_variant == ClothVariant) _pieces[0].LocalScale = Vector3.Lerp(MOCHI_INGRED_START_SIZE, Vector3.One, share);
        if (share < 1) return PRE_INGRED_AFTER_WAIT;
        // Cloths come before a pour: where there are some, the container is not looked at here.
        if (_cloths != null) return Begin(PRE_CLOTH_COMMAND);
        if (_data.p_StartInIngredData is not { } container) return DropLid();

        _pour = MG_InIngredAnim.Entry(container, _data.p_StartInIngredPos)!;
        _pour.Set_ParticleSortingLayer();
        _pour.SetParent(_center);
        MG_IngredName.SetIngredName_RecpeTbl();
        return Begin(PRE_IN_INGRED_ANIM);
    }

    MG027_MOVE_ Pour()
    {
        // The flag keeps the surface from being copied again in each further frame in which the
        // liquid is running.
        if (_pour!.Get_WaterIn() && !_isSurfaceShown)
        {
            _isSurfaceShown = true;
            if (_data.p_InSuimenData is { } wine) _pour.Spread(wine.Copy(_center).At(0, 0, 0));
        }

        if (!_pour.IsEnd()) return PRE_IN_INGRED_ANIM;
        _pour.Release();
        return DropLid();
    }

    MG027_MOVE_ DropLid()
    {
        SoundManager.playSE(WhooshSound);
        return Begin(PRE_FUTA_FALL);
    }

    /// <summary>Lets the lid fall; true once it has landed and the camera sets out for the usual view.</summary>
    bool FutaFallFunc()
    {
        if (s_MoveFlag == PRE_FUTA_FALL)
        {
            float share = Math.Min(s_Cnt / PRE_INGRED_FALL_CNT, 1);
            _lid.LocalPosition = _lid.LocalPosition.WithY(P_Y_INGRED_START * (1 - share));
            if (share < 1) return false;
            SoundManager.playSE(_variant == ClothVariant ? SE.SE_SUMESHI_MAZERU : SE.SE_KYOTSU_NABE_FUTAWOSURU);
            s_MoveFlag = Begin(PRE_FUTA_AFTER_WAIT);
        }

        // Reached in the very frame of the landing too, but Begin has just set the count to 0.
        if (s_Cnt < PRE_WAIT_CNT) return false;
        MoveCamera(_data.BASE_CAMERA_DATA, PRE_CAMERA_CNT);
        // The caller picks the next step, so only the count is reset here.
        s_Cnt = 0;
        return true;
    }

    void SetClothCommand()
    {
        // One swipe per cloth, so ClothDirections needs an entry for each.
        s_ClothCommandTask = new qzTouchCheck_Line[_cloths!.GetClothNum()];
        for (int i = 0; i < s_ClothCommandTask.Length; i++)
        {
            var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
                Object, _cloths.GetClothObj(i), ClothDirections[i], StartJustTouchFlag: false);
            // The arrow turns the opposite way to the swipe's angle, and a quarter turn off: 0
            // becomes 270, and 90 becomes 180.
            swipe.qzPassLineCommandYaji(ArrowOn(_cloths.GetCommandPosObj(i), 360 - ClothDirections[i] - 90));
            s_ClothCommandTask[i] = swipe;
        }
    }

    MG027_MOVE_ FoldCloths()
    {
        for (int i = 0; i < s_ClothCommandTask.Length; i++)
        {
            // A finished swipe empties its slot, so each cloth is told to close once, and the
            // player may take them in any order.
            if (!IsSwiped(ref s_ClothCommandTask[i])) continue;
            _cloths!.SetCloseAnim(i);
        }

        return _cloths!.CheckCloseAll() ? Begin(PRE_CLOTH_ANIM) : PRE_CLOTH_COMMAND;
    }

    MG_Line ArrowOn(SceneObject place, float turn)
    {
        const MG_LINE_PAT_NO Pattern = MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S;
        var arrow = MG_Line.EntryWithObject(Object, Pattern);
        arrow.Line360_MdlFollow_3D(place, Pattern, new(0, turn, 0));
        return arrow;
    }

    /// <summary>
    /// Takes the slot by reference to clear it once the swipe succeeds; an empty slot gives false.
    /// </summary>
    static bool IsSwiped(ref qzTouchCheck_Line? swipe)
    {
        if (swipe?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;
        swipe.qzReleaseLineCommandTask();
        swipe = null;
        return true;
    }
}
