namespace Kelu.Game;

// The board of three lamps that shows a difficulty, here and in other scenes, and the badges of a recipe.
public sealed partial class Menu_Combi
{
    /// <summary>The sprites of a difficulty board's template. LV is its label.</summary>
    public enum MG_DIFF_ARRAY { EASY_OFF, EASY_ON, NORMAL_OFF, NORMAL_ON, HARD_OFF, HARD_ON, LV, MAX }

    public static readonly float FRAME_ANIM_DIFF = qzSysDef.qzCHG_FPS60(3);
    public static readonly Vector3 VEC_POS_DIFF = new(-24, 3.32f, 0), VEC_OFF_DIFF = new(24, 0, 0);
    public static readonly Vector3 VEC_SCA_DIFF = Vector3.One, VEC_SCA_DIFF02 = new(1, 0.85f, 1);
    public static readonly Vector3 VEC_POS_DIFF_BOARD = new(0, 23.6f, 1), VEC_SCA_DIFF_BOARD = new(0.4f, 0.38f, 1);
    public static readonly Vector3 VEC_POS_LV_ICON = new(-25, 41, 0);

    static readonly Color DifficultyBoardColor = Palette.Rgb(0x8EFF99);

    public task_PrefabBuff m_prefab_DiffIcon = null!;

    /// <summary>The badges for a perfect dish on the normal, on the hard and on the easy level.</summary>
    public Sprite[] m_sprite_DiffIcon_Array = [];

    public Sprite[] m_sprite_BromResultIcon_Array = [];

    public static SceneObject EntryDiff(
        MG_RANK_DEF eRank, task_PrefabBuff compPrefab, SceneObject? objOya, Vector3 vec3Pos_Base, Vector3 vec3Sca_Base)
    {
        var root =
            new SceneObject("DiffOya", objOya) { LocalPosition = vec3Pos_Base, LocalScale = vec3Sca_Base, Layer = Ui.Layer };
        for (var level = MG_RANK_DEF.EASY; level <= MG_RANK_DEF.HARD; level++)
        {
            int i = level - MG_RANK_DEF.EASY;
            var lamp = compPrefab.m_sprite_Array[2 * i + (eRank >= level ? 1 : 0)].Put(root, VEC_POS_DIFF + i * VEC_OFF_DIFF);
            lamp.LocalScale = level == MG_RANK_DEF.HARD ? VEC_SCA_DIFF02 : VEC_SCA_DIFF;
        }
        var board = compPrefab.m_obj_Array[0].Copy().Put(root, VEC_POS_DIFF_BOARD);
        board.LocalScale = VEC_SCA_DIFF_BOARD;
        qzModel_Material.SetColor_AllRendersEx(board, Harmony.Wash(DifficultyBoardColor).Lighter(0.9f));
        compPrefab.m_sprite_Array[(int)MG_DIFF_ARRAY.LV].Put(root, VEC_POS_LV_ICON);
        return root;
    }

    public static task_CellFade? SetDiffAnimIn(SceneObject? obj) => obj.PopWatched(eCELLFADE_MODE.IN, FRAME_ANIM_DIFF);

    public static task_CellFade? SetDiffAnimOut(SceneObject? obj) => obj.PopWatched(eCELLFADE_MODE.OUT, FRAME_ANIM_DIFF);

    public static bool IsDiffAnimEnd(task_CellFade? compCellFade) => compCellFade == null || compCellFade.Get_End();

    public static void ReleaseDiff(SceneObject? obj) => obj?.Destroy();

    public SceneObject EntryDiff_Local(SceneObject objOya) => EntryDiff_Local(objOya, Vector3.Zero, Vector3.One);

    public SceneObject EntryDiff_Local(SceneObject objOya, Vector3 vec3Pos, Vector3 vec3Sca) =>
        EntryDiff(keluGameInfo.GET_MG_RANK(), m_prefab_DiffIcon, objOya, vec3Pos, vec3Sca);

    public void ReleaseDiff_Local(SceneObject? obj) => ReleaseDiff(obj);

    /// <summary>
    /// The badge of a perfect recipe or pair: no medal until the normal level is cleared too. Null if none is earned.
    /// </summary>
    public SceneObject? EntryDiffClearIcon(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01, SceneObject objOya,
        Vector3 vec3Pos, Vector3 vec3Sca)
    {
        if (keluGameInfo.IsSave_DifficultyClear(MG_RANK_DEF.HARD, eRecipeNo00, eRecipeNo01))
            return m_sprite_DiffIcon_Array[1].Put(objOya, vec3Pos, vec3Sca.X);
        if (BookPieces.RankOf(eRecipeNo00, eRecipeNo01) != RECIPE_RANK_DEF.PERFECT) return null;
        bool isNormalCleared = keluGameInfo.IsSave_DifficultyClear(MG_RANK_DEF.NORMAL, eRecipeNo00, eRecipeNo01);
        return m_sprite_DiffIcon_Array[isNormalCleared ? 0 : 2].Put(objOya, vec3Pos, vec3Sca.X);
    }

    /// <summary>How well Brom thinks that the two go together.</summary>
    public void EntryBromResultIcon(
        RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01, SceneObject objOya, Vector3 vec3Pos, Vector3 vec3Rot,
        Vector3 vec3Sca) =>
        m_sprite_BromResultIcon_Array[(int)keluGameInfo.getRecipeRankNo_BromTbl(eRecipeNo00, eRecipeNo01, m_clsCombiData)]
            .Put(objOya, vec3Pos, vec3Sca.X);
}
