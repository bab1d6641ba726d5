namespace Kelu.MiniGames.MG042;

/// <summary>A piece of meat with three sinews, each on a spot of its own.</summary>
public sealed class MG042_Food : Component
{
    const int SINEW_MAX = 3;
    const float SidewaysTurn = 270;

    static readonly float INPUT_LIMIT = qzSysDef.qzCHG_FPS(60);

    /// <summary>The visible meat.</summary>
    public SceneObject OBJ_GROUP = null!;

    public Jelly Softness = null!;

    /// <summary>Where a sinew can be. The first ones are cut towards the player, the others sideways.</summary>
    public SceneObject[] OBJ_LOCATER = [];
    public int p_TateLocatorNum;
    public SceneObject RES_SINEW = null!;

    MG042_Sinew[] m_scrSinew = [];

    /// <summary>Whether the cuts are being shown.</summary>
    public bool IsShowing { get; private set; }

    public bool IsWaitingForCut { get; private set; }

    /// <summary>What was wrong with the last stroke, if that has cut nothing.</summary>
    internal Tip? Mishap { get; private set; }

    /// <summary>The first sinew that is still whole.</summary>
    public MG042_Sinew? Uncut => Array.Find(m_scrSinew, static sinew => !sinew.IsCut);

    public static MG042_Food Entry(SceneObject parent, SceneObject template)
    {
        var food = template.Copy(parent).Get<MG042_Food>()!;
        food.PlaceSinews();
        return food;
    }

    public IEnumerator<Wait> Play()
    {
        IsShowing = true;
        foreach (var sinew in m_scrSinew) yield return Wait.For(sinew.StartRoutine(sinew.Show()));
        yield return Wait.Until(() => !Array.Exists(m_scrSinew, static sinew => sinew.IsKnifeShown));
        IsShowing = false;
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);

        while (Uncut != null)
        {
            foreach (var sinew in m_scrSinew) sinew.Listen();
            float idle = 0;
            bool isStroking = false, isAcross = false;
            IsWaitingForCut = true;
            while (!Array.Exists(m_scrSinew, static sinew => sinew.IsSwiped))
            {
                yield return Wait.Frame;
                if (FrameCounter.Reaches(ref idle, INPUT_LIMIT)) Uncut.Hint(true);
                if (qzInput.IsTpDatJust()) isStroking = true;
                if (!isStroking) continue;
                if (qzInput.IsTpDat()) isAcross = Array.Exists(m_scrSinew, static sinew => sinew.IsBeingSwiped);
                else (isStroking, Mishap) = (false, isAcross ? Tip.Short : Tip.Across);
            }

            (IsWaitingForCut, Mishap) = (false, null);
            foreach (var sinew in m_scrSinew) sinew.Hint(false);
            var next = Array.Find(m_scrSinew, static sinew => sinew.IsSwiped)!;
            Softness.Slap(0.12f);
            yield return Wait.For(next.StartRoutine(next.Cut()));
        }
    }

    public void Stop()
    {
        StopRoutines();
        foreach (var sinew in m_scrSinew) sinew.Hint(false);
    }

    void PlaceSinews()
    {
        var spots = Enumerable.Range(0, OBJ_LOCATER.Length).ToList();
        m_scrSinew = new MG042_Sinew[SINEW_MAX];
        for (int i = 0; i < SINEW_MAX; i++)
        {
            int spot = spots[Chance.Range(0, spots.Count)];
            spots.Remove(spot);
            m_scrSinew[i] = MG042_Sinew.Entry(OBJ_LOCATER[spot], RES_SINEW, spot < p_TateLocatorNum ? 0 : SidewaysTurn);
        }
    }
}
