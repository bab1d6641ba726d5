/*
 * Plays the game by repeating one cut: wait for a light that is ready, press on it, follow it
 * while it leads, and let go.
 */
namespace Kelu.MiniGames.MG031;

/// <summary>Keeps its finger on the light, until so many slices are cut.</summary>
sealed class MG031_Player : MiniGamePlayer<MG031_CutFish>
{
    /// <summary>By stars.</summary>
    static readonly int[] Slices = [1, 2, 4, SalmonBlock.Slices];

    public override string Scene => MG031_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "A light leads the knife, and sets its pace.";

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.m_MgLineNazori?.GetStatus() == MG_Line_Nazori.MODE.START);
            // Stars is the index: 0 stops after 1 slice, 2 after 4 and 3 after all 5.
            if (MG_Count.getMgCntNow() == Slices[Stars]) return;

            Think(0.2f);
            Hand.Press(Light());
            // A guide that has gone gives null, which matches neither mode, so the finger lifts
            // then too.
            while (Game.m_MgLineNazori?.GetStatus() is MG_Line_Nazori.MODE.START or MG_Line_Nazori.MODE.MOVE)
                Hand.MoveTo(Light(), 0);
            Hand.Release();
        }
    }

    Vector2 Light() => Hand.PlaceOf(Game.m_MgLineNazori!.m_ObjTarget.Position);
}
