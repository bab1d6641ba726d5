using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>A small board that pops up over a locked recipe, says where it comes from, and goes again.</summary>
public sealed class task_DispRecipeGetMethod : Component
{
    const float ANIM_CNT = 10, WAIT_CNT = 60;

    /// <summary>By <see cref="RESIPE_GET_METHOD_KIND"/>.</summary>
    static readonly eKELU_TEXT[] TEXT_TBL = [MAX, REQ_MIDASHI, LGBNS_MIDASHI, FB_INVITE_FRIENDS, TMN_STORE, REST_TIT_RESTAURANT];

    public SceneObject s_BaseObj = null!;
    public qzFontText Words = null!;

    public static SceneObject Template => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "RecipeGetMethod");
        var band = Ui.Image(root, UiSprites.Band(380, 62, Slabs.Violet), name: "oya").Object;
        Ui.Picture(band, "key", 46, x: -152);
        return root.Add(new task_DispRecipeGetMethod { s_BaseObj = band,
            Words = Texts.On(band, "", Slabs.Violet, 28, x: 20, width: 290) }).Object;
    });

    public static task_DispRecipeGetMethod? SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Vector3 in_Pos, RESIPE_GET_METHOD_KIND in_MethodKind)
    {
        if (in_MethodKind == RESIPE_GET_METHOD_KIND.NONE) return null;
        var board = in_Data.Copy().Put(in_OyaObj, in_Pos).Get<task_DispRecipeGetMethod>()!;
        board.Words.SetText(keluTextTable.Get(TEXT_TBL[(int)in_MethodKind]));
        board.StartRoutine(board.Show());
        return board;
    }

    IEnumerator<Wait> Show()
    {
        var growing = s_BaseObj.PopWatched(eCELLFADE_MODE.IN, ANIM_CNT)!;
        float frames = 0;
        yield return Wait.Until(() => BookPieces.CountPast(ref frames, ANIM_CNT + WAIT_CNT) || qzInput.IsTpDatJust());
        growing.ReleaseTask();
        s_BaseObj.Pop(eCELLFADE_MODE.OUT, ANIM_CNT);
        yield return FrameCounter.Frames(ANIM_CNT);
        Object.Destroy();
    }
}
