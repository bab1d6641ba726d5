using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game._ePPT_SMOKE_00_TYPE_DEF;

namespace Kelu.MiniGames.MG377;

// The wine: the bottle comes, circles the pan and goes, and the flames rise.
sealed partial class MG377_Flambe
{
    const eEFF_FIRE_TYPE Fire = eEFF_FIRE_TYPE._07_00;

    const float WineFill = 0.4f;

    /// <summary>With this share of the wine, the pan's whole floor is covered.</summary>
    const float SpreadAt = 0.3f;

    /// <summary>Over wine and meat, which would cut the flames.</summary>
    static readonly Vector3 FirePlace = new(0, 1.7f * BeefChunk.Height, 0);

    int _bursts;
    Liquid _pool = null!;
    SceneObject _wineBase = null!;
    MG377_Flambe_Anim s_AnimTask = null!;

    IEnumerator<Wait> PourWine()
    {
        _wineBase = new SceneObject("WineBase", Object).AsMover();
        var bottle = Tool_Common.Load(eRES_TOOL_COMMON.tool_wine_00_03)!.Copy(_wineBase).At(0, 0, 0).Get<tool_bin_00>()!;
        bottle.SetTiltOffset(DIV_WINE_TILT_LOCAL);
        s_AnimTask = MG377_Flambe_Anim.SetInit(Object, _wineBase, bottle);
        _pool = Liquid.In(_places.AddChild("Wine", new(0, -Tools.Pan.Hollow!.Floor, 0)), Tools.Pan, 0, Liquids.RedWine);
        _wineBase.LocalPosition = MG377_Flambe_Anim.GetWinePos(0);
        var coming = MG_IngredMove.Entry(_wineBase, eINGRED_MOVE_MODE.IN)!;
        yield return Wait.Until(coming.Get_End);

        coming.Release();
        for (int i = 0; i < Circles; i++) s_AnimTask.SetStartRoll();
        yield return Wait.Until(FollowPouring);

        s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_WHITE, _MIN);
        MG_IngredMove.Entry(_wineBase, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH);
        yield return MoveCamera(END_CAMERA_DATA, END_ANIM_CNT);
    }

    /// <summary>Answers whether all is poured.</summary>
    bool FollowPouring()
    {
        _pool.Fill = WineFill * s_AnimTask.Poured;
        float width = Maths.SmoothStep(0, SpreadAt, s_AnimTask.Poured);
        _pool.Object.LocalScale = new(width, 1, width);
        if (_bursts < s_AnimTask.GetRollAllNum()) Flare();
        return s_AnimTask.CheckWait();
    }

    void Flare()
    {
        _bursts++;
        var fire = effPT_Fire_EX.Entry(effPT_Fire_EX.Load(Fire), _places, Fire, eEFF_FIRE_COLOR._DEF, eEFF_FIRE_APP_PAT._DEF,
            FirePlace, kill: false);
        effPT_Fire_EX.SetStopCnt(fire, FIRE_EFFECT_CNT);
        // Else the smoke would jump behind the flames as they rise.
        qzParticle.SetSortingLayer(fire, eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);
        s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_WHITE, _MAXIMUM);
        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
    }
}
