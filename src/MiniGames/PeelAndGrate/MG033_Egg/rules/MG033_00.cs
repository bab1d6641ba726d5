namespace Kelu.MiniGames.MG033;

/// <summary>An egg's parts: the pieces of its shell, where to click them, and the cracks, which grow.</summary>
sealed class MG033_00 : Component
{
    public SceneObject[] Kara = [], Lo = [];

    /// <summary>The cracks.</summary>
    public MeshRenderer[] pos = [];

    /// <summary>How a crack looks at a share of its length, with a bit for each piece that is off.</summary>
    public Func<int, float, int, Mesh> LookOf = null!;

    readonly float[] _shares = new float[9];
    int _missing;

    public void playHibi(int crack, float share)
    {
        _shares[crack] = Math.Min(share, 1);
        pos[crack].Object.Active = true;
        pos[crack].Mesh = LookOf(crack, _shares[crack], _missing);
    }

    /// <summary>Where a piece has come off, there is no crack any more.</summary>
    public void TakeOff(int piece)
    {
        _missing |= 1 << piece;
        for (int i = 0; i < pos.Length; i++)
            if (_shares[i] > 0) pos[i].Mesh = LookOf(i, _shares[i], _missing);
    }
}
