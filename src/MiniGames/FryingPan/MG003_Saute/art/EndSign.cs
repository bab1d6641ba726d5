namespace Kelu.MiniGames.MG003;

/// <summary>The face of the end switch. It says what it does, is grey until it works, and turns green when it is time.</summary>
sealed class EndSign : Component
{
    SpriteRenderer _picture = null!;
    Sprite _quiet = null!, _early = null!, _inviting = null!;
    MG003_Saute_Main _game = null!;

    public static SceneObject Template(MG003_Saute_Main game) => SceneObject.Template(() =>
    {
        var sign = MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_03_00).Copy();
        var picture = sign.GetInTree<SpriteRenderer>(includeInactive: true)!;
        Ui.Label(picture.Object, qzTextManager.GetTextMgName("_3_Finish"), TextStyles.Caption with { Size = 30 },
            y: -36, width: 150)
            .Object.Scaled(0.5f, 0.5f, 1);
        var (quiet, early, inviting) = (TapIconTemplates.QuietCheck, TapIconTemplates.EarlyCheck, picture.Sprite!);
        return sign.Add(new EndSign
        {
            _picture = picture, _quiet = quiet, _early = early, _inviting = inviting, _game = game,
        }).Object;
    });

    protected override void OnUpdate() => _picture.Sprite =
        _game.IsAtItsBest && !_game.m_bSmokeChanged ? _inviting : _game.IsWorthServing ? _early : _quiet;
}
