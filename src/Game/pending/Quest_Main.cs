namespace Kelu.Game;

/// <summary>The window of the main quests, answering as it does while none is on offer.</summary>
public partial class Quest_Main
{
    public static bool IsMainQuestOn() => false;
}
