namespace Kelu.MiniGames.MG636;

/// <summary>How well a present was delivered: not yet, late, good, or in good time.</summary>
enum MG636_PANEL_COL { BLUE, ORANGE, YERROW, GREEN }

/// <summary>A mat on which a present is expected, and shimmers where it will lie.</summary>
sealed class Panel : MG636_ScrollDeliver_Object
{
    const float F_SPEED_ALPHA_FADE = 20, Faintest = 0.5f, VEC_POS_GIFT_ON_PANEL = 2;

    SceneObject _mat = null!, _present = null!;
    MeshRenderer[] _papers = [];
    float _frames;

    /// <summary>Who waits here.</summary>
    public Child Child { get; set; } = null!;

    public MG636_PANEL_COL m_eColor { get; private set; }

    public bool IsClear => m_eColor != MG636_PANEL_COL.BLUE;

    /// <summary>It was left behind without a present.</summary>
    public bool IsPass { get; set; }

    public static Panel Build(SceneObject stretch)
    {
        var root = stretch.AddChild("Panel").Scaled(VEC_SCA_OBJ);
        var present = PresentArt.Build(root).At(0, VEC_POS_GIFT_ON_PANEL, 0).WithoutShadow();
        return root.Add(new Panel
        {
            _mat = MatArt.Build(root), _present = present, _papers = [.. present.GetAllInTree<MeshRenderer>()],
        });
    }

    /// <summary>Here comes its present.</summary>
    public void SetColor(MG636_PANEL_COL color)
    {
        m_eColor = color;
        MatArt.Show(_mat, color);
        _present.Active = false;
    }

    public override void Run(Vector3 hands)
    {
        if (IsClear) return;
        _frames += qzSysDef.qzCOUNT_UP();
        float alpha = float.Lerp(1, Faintest, 0.5f - 0.5f * Maths.Cos(180 * _frames / F_SPEED_ALPHA_FADE));
        foreach (var paper in _papers) paper.Material.Color = Color.White.WithAlpha(alpha);
    }
}
