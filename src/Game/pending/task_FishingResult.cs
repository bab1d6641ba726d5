namespace Kelu.Game;

/// <summary>
/// Stand-in for the board that presents a catch: it has the name and the weight in the place where the fish will fall, and ends
/// by itself.
/// </summary>
public sealed class task_FishingResult : Component
{
    const float ShownFrames = 90;

    Menu_Fishing_Tbl.FISH_TYPE m_eFishType;
    float m_fFishWeight, _frames;

    /// <summary>The effects that the scene loads once for all its boards.</summary>
    public sealed record LOAD(SceneObject? m_prefabCircleStar, SceneObject? m_prefabStarLine, SceneObject? m_prefabStarLine_Task)
        : IShared;

    public static SceneObject Template => SceneObject.Template(static () => Ui.Group(null, "FishingResult")
        .Add<task_FishingResult>().Object);

    public static task_FishingResult Entry(
        SceneObject oParent, SceneObject oPrefab, Vector3 v3Pos, Vector3 v3Sca, Menu_Fishing_Tbl.FISH_TYPE eFishType,
            LOAD clsLoad,
        SceneObject objButton_Collection, SceneObject objButton_Harvest)
    {
        var board = oPrefab.Copy(oParent).At(v3Pos).Get<task_FishingResult>()!;
        board.m_eFishType = eFishType;
        return board;
    }

    public static LOAD Load() => new(
        eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
        eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx),
            eff_PT_LightEx.LoadPrefab(EFF_PT_LIGHT_EX.COLORFUL_00));

    public void SetWeight(float fWeight) => m_fFishWeight = fWeight;

    /// <summary>Whether the player has had a look and said so.</summary>
    public bool IsPushedOK() => _frames >= ShownFrames;

    public bool IsEnd() => _frames >= ShownFrames;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Ui.Board(Object, 420, 300, keluTextTable_Harvest.Get(Menu_Fishing_Tbl.getFishData(m_eFishType).m_eText));
        Ui.Image(Object, Menu_Fishing_Prefab_Tbl.PictureOf(m_eFishType, 230, 150), y: 20);
        Ui.Label(Object, $"{m_fFishWeight / Menu_Fishing_Tbl.WEIGHT_KG_MAGN:0.00}", y: -100);
    }

    protected override void OnUpdate() => _frames += qzSysDef.qzCOUNT_UP();
}
