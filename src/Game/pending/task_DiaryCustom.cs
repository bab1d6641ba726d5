namespace Kelu.Game;

/// <summary>Stand-in for the diary decoration: it has no menus.</summary>
public sealed class task_DiaryCustom : Component
{
    public static task_DiaryCustom SetInit(SceneObject? template, SceneObject objOya) => objOya.Add<task_DiaryCustom>();

    public void SetMenuReturn() { }

    public void SetMenuCommandON() { }

    public void SetMenuCommandOFF() { }

    public void SetMenuOutAll() { }

    public void SetMenuDispOFF() { }

    public bool CheckReleaseOKTiming() => true;
}
