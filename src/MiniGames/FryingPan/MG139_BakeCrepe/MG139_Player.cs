using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

/// <summary>Does what each step asks for. For fewer stars it makes fewer crêpes, or leaves the galette unfolded.</summary>
sealed class MG139_Player : MiniGamePlayer<MG139_Main>
{
    /// <summary>Only what is spread just before the end gives one star for a galette: anything left lying burns.</summary>
    const float SecondsToSpread = 6.5f;

    /// <summary>By the stars aimed at, the crêpes to make.</summary>
    static readonly int[] Crepes = [0, 2, 4, 5];

    public override string Scene => MG139_Scene.Name;

    static bool IsGalette => keluGameInfo.MG_GET_GAMEPARANUM() == MG139_Main.Galette;

    protected override void Play()
    {
        while (true)
        {
            switch (Game.Step)
            {
                case WaitPourInput when !IsGalette && MG_Count.getMgCntNow() >= Crepes[Stars]: return;
                case WaitPourInput when IsGalette && Stars == 0: return;
                case WaitPourInput:
                    if (IsGalette && Stars == 1) Hand.Wait(TimeSystem.getLimit() / qzSysDef._FPS_UPDATE - SecondsToSpread);
                    Copy(Game.m_cmpMGLine_Slide);
                    break;
                case RollTonboWaitTouch or RollTonboWaitTouch_After: Spread(); break;
                case WaitInputTurnOver or WaitInputRemoveIngred: Copy(Game.m_cmpMGLine_SlideTurnOver); break;
                case PreFallIngredEx when Stars == 1: return;
                case PreFallIngredEx:
                    Think(0.3f);
                    Hand.Tap(Game.m_objTpCollider);
                    break;
                case WaitInputCollapse when Stars == 2: return;
                case WaitInputCollapse: Copy(Game.m_cmpMGLine_Slides[Game.FoldNumber]); break;
                default: Hand.Frames(); break;
            }
        }
    }

    void Copy(MG_Line guide)
    {
        Think(0.1f);
        Follow(guide);
        Hand.Frames(2);
    }

    void Spread()
    {
        Think(0.1f);
        while (Game.Step is >= RollTonboWaitTouch and <= RollTonboTouched_After) Follow(Game.m_cmpMGLine_Roll);
    }
}
