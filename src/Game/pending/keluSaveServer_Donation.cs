namespace Kelu.Game;

/// <summary>Stand-in for the donation of thanks-coins.</summary>
public static class keluSaveServer_Donation
{
    public static void Entry_Send(bool bAutoRelease) { }
}
