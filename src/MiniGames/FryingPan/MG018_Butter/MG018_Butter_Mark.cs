namespace Kelu.MiniGames.MG018;

/// <summary>A place in the pan where melted butter appears once the pat has passed.</summary>
sealed class MG018_Butter_Mark(ButterFilm film, Vector3 place)
{
    bool s_HitFlag;

    public bool GetHitFlag() => s_HitFlag;

    public Vector3 GetPos() => place;

    public void SetModel()
    {
        s_HitFlag = true;
        film.Grease(place);
    }
}
