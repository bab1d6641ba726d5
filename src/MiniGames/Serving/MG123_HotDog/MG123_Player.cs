namespace Kelu.MiniGames.MG123;

/// <summary>Slides an empty place under whatever falls next. For fewer stars it stops early and keeps out of the way.</summary>
sealed class MG123_Player : MiniGamePlayer<MG123_Main>
{
    const float SlideSeconds = 0.3f, Aside = 22;

    /// <summary>A slip is off by so much.</summary>
    const float Slip = 4;

    public override string Scene => MG123_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Stars)
        {
            if (!Hand.TryWaitUntil(() => Game.IsCatching && Game.NextToLand != null, 10)) continue;

            var falling = Game.NextToLand!;
            Think(0.15f);
            if (!Game.IsCatching || falling == null) continue;

            float lane = falling.Object.LocalPosition.X + (Slips() ? Slip : 0);
            SlideTo(Game.m_cmpCatcher!.EmptyPlaces.Select(place => lane - place).MinBy(MathF.Abs));
            Hand.WaitUntil(() => !Game.IsCatching || Game.NextToLand != falling);
        }

        Hand.WaitUntil(() => Game.IsCatching);
        SlideTo(Aside);
    }

    void SlideTo(float x)
    {
        var catcher = Game.m_cmpCatcher!.Object;
        var place = catcher.Position;
        var way = new Vector3(x - catcher.LocalPosition.X, 0, 0);
        Hand.Press(Hand.PlaceOf(place));
        Hand.MoveTo(Hand.PlaceOf(place + way), SlideSeconds);
        Hand.Release();
    }
}
