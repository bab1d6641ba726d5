using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

public static partial class keluFunc_Menu
{
    /// <summary>A floating text board; its caller keeps the record.</summary>
    public sealed class VIEW_STRING_INFO
    {
        public float m_fFrame;
        public task_CellFade? m_compCellFade;
        public task_Func? m_compFunc;
        public SceneObject? m_objBoard;
    }

    public static readonly float FPS_VIEW_STRING_ANIM = qzSysDef.qzCHG_FPS60(10);
    public static readonly float FPS_VIEW_STRING_WAIT = qzSysDef.qzCHG_FPS60(120);
    public static readonly Vector3 VEC_POS_TICKET_KELU_CIRCLE = new(-7, 0, 1);
    public static readonly Vector3 VEC_ROT_TICKET_KELU_CIRCLE = Vector3.Zero;
    public static readonly Vector3 VEC_SCA_TICKET_KELU_CIRCLE = new(4.5f, 4.5f, 1);

    static readonly float NewIconGrowFrames = qzSysDef.qzCHG_FPS60(15);
    static readonly Vector3 ViewStringScale = new(0.63f, 0.63f, 1);

    /// <summary>The seal "NEW".</summary>
    public static Sprite NewMark(float size) => Symbols.New(keluMgNameText.Shared("New"), size);

    /// <summary>The two sprites of the usual mark for something new, for <see cref="EntryNewIcon"/>.</summary>
    public static Sprite[] NewIconSprites(float size = 64) =>
        [NewMark(size), Symbols.Sparkle(size * 0.4f) with { Pivot = new(-0.05f) }];

    /// <summary>A mark that grows in, with its second sprite blinking over its first.</summary>
    public static SceneObject EntryNewIcon(
        Sprite[] sprite_New_Array, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var back = Placing.Sprite(sprite_New_Array[0], objOya, vec3Pos, vec3Rot, vec3Sca);
        var front = Placing.Sprite(sprite_New_Array[1], back, -Vector3.UnitZ, Vector3.Zero, Vector3.One);
        task_CellFade.EntryTask(front, ALPHA, INOUT, task_CellFade.FRAME_ANIM_DEF_INOUT, -1, useBase: true).SetTask_FrameRand();
        task_CellFade.EntryTask_Kill(back, SCALE, IN, NewIconGrowFrames, useBase: true);
        return back;
    }

    /// <summary>Kelu's face, before a pulsing circle if there is a sprite for one.</summary>
    public static SceneObject EntryNewRecipeIcon(
        Sprite sprite_KeluIcon, Sprite? sprite_WhiteCircle, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Rot,
        Vector3 vec3Sca)
    {
        var face = Placing.Sprite(sprite_KeluIcon, objOya, vec3Pos, vec3Rot, vec3Sca);
        if (sprite_WhiteCircle == null) return face;
        var circle = Placing.Sprite(sprite_WhiteCircle, face, VEC_POS_TICKET_KELU_CIRCLE, VEC_ROT_TICKET_KELU_CIRCLE,
            VEC_SCA_TICKET_KELU_CIRCLE);
        var rim = Placing.Sprite(sprite_WhiteCircle, circle, Vector3.UnitZ, Vector3.Zero, new(1.1f, 1.1f, 1));
        circle.Get<SpriteRenderer>()!.Color = new Color32(255, 255, 0);
        rim.Get<SpriteRenderer>()!.Color = new Color32(255, 100, 0);
        task_CellFade.EntryTask_DefInOut(circle, useBase: true).SetTask_FrameRand();
        return face;
    }

    /// <summary>Shows a text on a board for two seconds, in place of the one that the record holds.</summary>
    public static void EntryView_String(
        VIEW_STRING_INFO clsVierStringInfo, SceneObject? objOya, Vector3 vec3Pos, SceneObject prefabBoard, SceneObject prefabText,
        string? strMess)
    {
        ReleaseView_String(clsVierStringInfo);
        var board = clsVierStringInfo.m_objBoard = prefabBoard.Copy(objOya);
        prefabBoard.Copy(board).LocalPosition = -Vector3.UnitZ;
        var text = qzFontText.Entry(prefabText, board);
        text.SetPosition(new(0, 0, -2));
        text.SetScale(Vector3.One);
        text.SetColor(FONTTEXT_COLOR.PURPLE_PURPLE3);
        text.SetText(strMess);

        (board.LocalPosition, board.LocalScale) = (vec3Pos, ViewStringScale);
        clsVierStringInfo.m_compCellFade =
            task_CellFade.EntryTask(board, SCALE, IN, FPS_VIEW_STRING_ANIM, useBase: true);
        clsVierStringInfo.m_fFrame = 0;
        clsVierStringInfo.m_compFunc = task_Func.EntryComp(board, callBack_Func_ViewString, clsVierStringInfo);
    }

    public static void ReleaseView_String(VIEW_STRING_INFO clsVierStringInfo)
    {
        clsVierStringInfo.m_compFunc?.Release();
        clsVierStringInfo.m_compCellFade?.ReleaseTask();
        clsVierStringInfo.m_objBoard?.Destroy();
        (clsVierStringInfo.m_compFunc, clsVierStringInfo.m_compCellFade, clsVierStringInfo.m_objBoard) = (null, null, null);
    }

    static bool callBack_Func_ViewString(object? record)
    {
        var info = (VIEW_STRING_INFO)record!;
        if (!info.m_compCellFade!.Get_End()) return false;
        info.m_fFrame += qzSysDef.qzCOUNT_UP();
        if (info.m_fFrame < FPS_VIEW_STRING_WAIT) return false;
        info.m_compCellFade.ChangeTask(OUT, FPS_VIEW_STRING_ANIM, 1, init: false);
        return true;
    }
}
