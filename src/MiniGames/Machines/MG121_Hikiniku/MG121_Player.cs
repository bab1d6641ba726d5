namespace Kelu.MiniGames.MG121;

/// <summary>Cranks just below the speed limit. For fewer stars it first cranks the handle off, and gives up early.</summary>
sealed class MG121_Player : MiniGamePlayer<MG121_Hikiniku>
{
    // In turns a second.
    const float Brisk = 1.95f, Wild = 3.5f;

    const int TurnsInOneGo = 8;

    /// <summary>By stars: the fill from which it turns no further.</summary>
    static readonly float[] Enough = [0, 40, 72, 100];

    float _angle;

    public override string Scene => MG121_Scene.Name;

    protected override void Play()
    {
        _angle = -90;
        Hand.WaitUntil(() => Game.CanTurn);
        if (Stars < 3)
        {
            while (!Game.IsCrankOff) Turn(Wild);
            Hand.Release();
            PutCrankBack();
        }

        for (int turns = 1; Game.m_fFoodPer < Enough[Stars]; turns++)
        {
            Turn(Brisk);
            if (turns % TurnsInOneGo == 0) Hand.Release();
        }

        Hand.Release();
    }

    /// <summary>About one turn, on from where the knob is, in whole frames so that the pace is even.</summary>
    void Turn(float pace)
    {
        float seconds = MathF.Round(Hand.FramesPerSecond / pace) / Hand.FramesPerSecond;
        Hand.Circle(Hand.PlaceOf(Game.m_objHandle_Center.Position), Screen.Height / 6f, -pace * seconds, seconds, _angle);
        _angle -= 360 * pace * seconds;
    }

    void PutCrankBack()
    {
        while (Game.IsCrankOff)
        {
            Hand.Wait(1.1f);
            Hand.Swipe(Hand.PlaceOf(Game.m_objTool_MeetChopper_Recovery.Position), Hand.PlaceOf(Game.m_objHandle.Position), 0.5f);
            Hand.Wait(0.1f);
        }

        Hand.WaitUntil(() => Game.CanTurn);
    }
}
