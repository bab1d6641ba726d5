namespace Kelu.Game;

/// <summary>Takes a picture of the screen and lets the device hand it on, together with a link to the game.</summary>
public sealed class task_Share : Component
{
    const string PictureFile = "image.png";

    Routine? _run;

    public static task_Share Entry(SceneObject? objOya) => new SceneObject(nameof(task_Share), objOya).Add<task_Share>();

    /// <summary>Whether the picture has been handed over. The device goes on by itself.</summary>
    public bool IsProcEnd() => _run is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _run = StartRoutine(Run());

    static IEnumerator<Wait> Run()
    {
        yield return Wait.EndOfFrame;
        if (Application.DataFolder is not { } folder) yield break;
        string file = Path.Combine(folder, PictureFile);
        var picture = ScreenCapture.Read();
        try
        {
            File.WriteAllBytes(file, picture.Encode(PictureFormat.Png));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            qzDebug.Warning($"task_Share : {exception.Message}");
            yield break;
        }

        DevicePlatform.Current.Share(
            SysText.Get(eKELU_SYS_TEXT.KELU_SNS_TITLE) ?? "", qzWebUrlTable.getStoreUrl(qzServerPath_Def.SERVER_APL_NAME), file);
    }
}
