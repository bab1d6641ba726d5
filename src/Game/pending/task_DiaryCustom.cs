namespace Kelu.Game;

/// <summary>Stand-in for the decoration of the diary. It has no menus and is always ready to be released.</summary>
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
