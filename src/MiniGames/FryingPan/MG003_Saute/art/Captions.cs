namespace Kelu.MiniGames.MG003;

/// <summary>Puts into words what the guides show. The lines are "_3_Add" and so on among the games' names.</summary>
sealed class Captions : Component
{
    enum Tip { Add, Stir, Hurry, Done }

    const float Width = 380, Y = 274;

    MG003_Saute_Main _game = null!;

    /// <summary>By tip.</summary>
    SceneObject[] _captions = [];

    public static void Build(SceneObject flat, MG003_Saute_Main game)
    {
        // The dojo and hard play leave the player to judge.
        if (keluGameInfo.CHK_MENU_MODE_DOUJYOU() || keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.HARD) return;

        flat.Add(new Captions { _game = game, _captions = [.. Enum.GetValues<Tip>().Select(tip => Caption(flat, tip))] });
    }

    protected override void OnUpdate()
    {
        var tip = _game.IsCooking ? Choose() : null;
        for (int i = 0; i < _captions.Length; i++) _captions[i].Active = i == (int?)tip;
    }

    static SceneObject Caption(SceneObject flat, Tip tip)
    {
        var colors = tip switch
        {
            Tip.Hurry => Slabs.Over,
            Tip.Done => Slabs.Good,
            _ => Slabs.Violet,
        };
        return Ui.Title(flat, qzTextManager.GetTextMgName($"_3_{tip}"), Width, 0, Y, colors).Object.Parent!.Popping().Hidden();
    }

    Tip? Choose()
    {
        if (_game.m_bEndIconExpand) return Tip.Done;
        if (Array.Exists(_game.Slots, slot => slot.m_objIngred is { IsSticking: true })) return Tip.Hurry;
        if (Array.Exists(_game.Slots, slot => slot.m_cmpMGLine_Hand != null)) return Tip.Add;
        return _game.m_iIntoNum > 0 ? Tip.Stir : null;
    }
}
