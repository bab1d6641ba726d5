namespace Kelu.MiniGames.MG202;

/// <summary>A number over a piece.</summary>
sealed class scr202_Number : Component
{
    const float FADE_FRAME = 20;

    /// <summary>By digit.</summary>
    public SceneObject[] OBJ_NUMBER = [];

    public static scr202_Number Entry(SceneObject parent, SceneObject template, int number, Vector3 position, Vector3 scale)
    {
        var shown = template.Copy(parent).At(position).Get<scr202_Number>()!;
        shown.Object.LocalScale = scale;
        for (int i = 0; i < shown.OBJ_NUMBER.Length; i++) shown.OBJ_NUMBER[i].Active = i == number;
        return shown;
    }

    public void Set_FadeOut() => task_CellFade.EntryTask_Kill(
        Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FADE_FRAME, 0, killObject: true);
}
