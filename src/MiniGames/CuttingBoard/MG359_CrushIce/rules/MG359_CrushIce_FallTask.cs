namespace Kelu.MiniGames.MG359;

/// <summary>Drops the pieces of a template one after the other.</summary>
sealed class MG359_CrushIce_FallTask : Component
{
    const float FALL_SPD = 40, DELAY_TIME = 10;

    /// <summary>From where the pieces belong to where they start, and to where they land.</summary>
    static readonly Vector3 Start = new(0, 40, 0), Landing = new(0, 2.25f, 0);

    public static IEnumerator<Wait> ObjectFall(SceneObject template, SceneObject basin, Action<Vector3> landed)
    {
        var drops = new List<task_ModelCircleJump>();
        var pieces = template.Copy(basin).Children.ToArray();
        var places = Array.ConvertAll(pieces, piece => piece.LocalPosition);
        foreach (var piece in pieces) piece.LocalPosition += Start;
        int arrived = 0;
        float wait = 0;
        while (arrived < pieces.Length)
        {
            if (drops.Count < pieces.Length && (wait -= qzSysDef.qzCOUNT_UP()) <= 0)
            {
                wait = DELAY_TIME;
                int next = drops.Count;
                drops.Add(task_ModelCircleJump.Entry(pieces[next], places[next] + Landing, 0, FALL_SPD)!);
                SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
            }

            if (drops[arrived].IsEnd())
            {
                landed(places[arrived]);
                drops[arrived++].Release();
            }

            yield return Wait.Frame;
        }
    }
}
