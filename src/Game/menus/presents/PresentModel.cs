using static Kelu.Game.eSYS_LAYER_DEF;
using Utensil = Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

/// <summary>
/// A present in the middle of the screen: it jumps in, lands in a puff of smoke among sparkles, and sways. Whatever its size and
/// wherever the scene's camera stands, it fills the same place, and is moved in the design units of the interface.
/// </summary>
public sealed class PresentModel
{
    public static readonly Vector3 UsualPlace = new(0, 10, 0);

    const float c_fFrm_AppRecipeIcon = 30, c_fSpd_RecipeIconYureru = 10, c_fPara_RecipeIconYureru = 10;
    const float JumpHeight = 190, SquashSeconds = 0.2f, SmokeScale = 20;

    static readonly Vector2 ModelRoom = new(500, 340), PictureRoom = new(300, 260);

    /// <summary>The box with all its captions and the prompt above it: the sparkles stay beside them.</summary>
    static readonly Rect Board = new(-380, -320, 760, 640);

    static readonly Vector3 Squash = new(0.1f, -0.1f, 0.1f), DishAngles = new(30, 0, 0);

    readonly SceneObject _owner, _stand, _holder;
    bool _isFlat;
    eff_PT_AreaKira? _sparkles;

    PresentModel(SceneObject owner, eSYS_LAYER_DEF layer)
    {
        _owner = owner;
        _stand = layer == eL_3D_01 ? ModelStand.BeforeCamera(owner) : FacingCamera.Group(owner, "Stand", layer);
        _holder = _stand.AddChild("objModel");
    }

    public static PresentModel Dish(SceneObject owner, QZ_FILE_SERVER_DATA?[] file, eSYS_LAYER_DEF layer = eL_3D_01) =>
        new PresentModel(owner, layer).Hold(Menu_RecipeFood.Entry_RecipeFood(file, null), DishAngles);

    public static PresentModel Tool(
        SceneObject owner, QZ_FILE_SERVER_DATA?[] file, Utensil tool, int colour, eSYS_LAYER_DEF layer = eL_3D_01)
    {
        var model = file[0]!.m_objAssetBundle_One!.Copy();
        Tool_Common.ChangeTexture(model, colour);
        return new PresentModel(owner, layer).Hold(model, AnglesOf(tool));
    }

    public static PresentModel Seal(SceneObject owner, QZ_FILE_SERVER_DATA?[] file, eSYS_LAYER_DEF layer = eL_3D_01) =>
        Picture(owner, file[0]!.m_objAssetBundle_One!.Copy(), layer);

    public static PresentModel Picture(SceneObject owner, SceneObject picture, eSYS_LAYER_DEF layer = eL_3D_01) =>
        new PresentModel(owner, layer) { _isFlat = true }.Hold(picture, Vector3.Zero);

    /// <summary>Starts the jump, in which it grows from nothing, and gives the wait for its end.</summary>
    public Wait Jump(Vector3 offset = default)
    {
        (_holder.LocalPosition, _holder.LocalScale) = (UsualPlace, Vector3.Zero);
        var jump = task_ModelCircleJump.Entry(
            _holder, UsualPlace + offset, JumpHeight, c_fFrm_AppRecipeIcon, in_bAutoRelease: true)!;
        jump.SetScale(Vector3.One);
        return Wait.Until(() => jump == null || jump.IsEnd());
    }

    /// <summary>Starts the wobble of the landing, the smoke and the sparkles, and gives the wait for the wobble's end.</summary>
    public Wait Land()
    {
        Puff();
        _sparkles = eff_PT_AreaKira.Entry(FrontEffects.AreaSparkleTemplate, _owner, Vector3.Zero)!;
        _sparkles.SetLayer(eL_2D_LAST);
        _sparkles.SetExecute_NoSe();
        _sparkles.SetMugen();
        _sparkles.Spared = Board;
        if (!_isFlat)
        {
            var squash = task_Bofun.Entry(
                _holder, _holder, Vector3.One + Squash, Vector3.One - Squash, SquashSeconds, SE.SE_WD1_KYOTSU_BOFUN, 1, false)!;
            return Wait.Until(squash.isEnd);
        }

        var wobble = task_ModelEffect_In.Entry(_holder, eME_IN_MODE._001_002);
        wobble.SetInitScaleNow();
        return Wait.Until(wobble.IsAnimEnd);
    }

    public void Sway() => task_ModelEffect_Yureru.Entry(
        _holder, _isFlat ? eMODELEFFECT_MODE_DEF.ROT_Z : eMODELEFFECT_MODE_DEF.ROT_Y, c_fSpd_RecipeIconYureru,
        c_fPara_RecipeIconYureru);

    /// <summary>
    /// Shrinks where it is seen. Scaled with its owner, it would slip aside, to where that stands in the 3D scene.
    /// </summary>
    public void ShrinkAway(float frames)
    {
        _sparkles?.Release();
        _stand.SetParent(_owner.Parent);
        _stand.Pop(eCELLFADE_MODE.OUT, frames, destroy: true);
    }

    static Vector3 AnglesOf(Utensil tool) => tool switch
    {
        Utensil._FRYPAN => new(38, 60, 0),
        Utensil._HOUCHOU => new(0, 90, 0),
        Utensil._MANAITA or Utensil._MAT => new(48, 12, 0),
        _ => new(24, 0, 0),
    };

    PresentModel Hold(SceneObject thing, Vector3 angles)
    {
        if (_isFlat) ModelStand.HoldAsItIs(_holder, thing, PictureRoom);
        else ModelStand.Hold(_holder, thing, ModelRoom, angles);
        return this;
    }

    void Puff()
    {
        const eEFF_SMOKE_TYPE Smoke = eEFF_SMOKE_TYPE._12_00;
        var place = _stand.AddChild("Smoke", _holder.LocalPosition).Scaled(SmokeScale);
        effPT_Smoke_EX.Entry(effPT_Smoke_EX.Load(Smoke), place, Smoke, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._SPREAD_SMALL, Vector3.Zero)?.SetLayerOfTree(_holder.Layer);
    }
}
