/*
 * Opens the exchange pop-up in an endless coroutine, each time with the next item of a short list,
 * and releases it before the next one opens.
 */
namespace Kelu.Game;

/// <summary>Shows the exchange of ingredients again and again, since each time it asks for others.</summary>
sealed class ExchangeGallery : Component, IContent
{
    /// <summary>
    /// These are functions, so a pan, a pot or a tomato is built only when its template needs it.
    /// </summary>
    static readonly Func<SceneObject>[] Items =
        [static () => Tools.Pan.Build(null), static () => Tools.Pot.Build(null), static () => Foods.Whole(null, Foods.Tomato)];

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Exchange", () => Ui.Group(null, "Page").Add<ExchangeGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        StartRoutine(Offer());
    }

    IEnumerator<Wait> Offer()
    {
        for (var i = 0; ; i++)
        {
            // The remainder goes round the list: with three items, pop-up 3 shows the pan again.
            var item = SceneObject.Template(Items[i % Items.Length]);
            var popUp = Menu_Foodon_Exchange.Entry(
                Menu_Foodon_Exchange.MODE.DESIGN_TOOL, Menu_Foodon_Exchange.Template, item, 0, Object, new(0, 20, -20));
            popUp.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
            yield return Wait.Until(popUp.IsProcEnd);
            popUp.Release();
        }
    }
}
