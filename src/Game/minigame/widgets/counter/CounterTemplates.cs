/*
 * Draws the slot, the two marks and the three trays of the counter row, and registers the row,
 * slot and marks under the paths that MG_Count loads. The sprites are prepared for the scale that
 * MG_Count applies later, so both classes build on the same size constants. MG_Count switches on
 * one tray once it knows the number of slots.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The row of <see cref="MG_Count"/>: a tray with hollows, which fill with ticks and crosses.</summary>
public sealed class CounterTemplates : IContent
{
    /// <summary>The longest row must fit between the clock and the pause button of the narrowest window.</summary>
    const float RowScale = 1.55f;

    const float TrayHeight = 56;
    const float TrayOverhang = 34;

    static Sprite Hollow => WidgetArt.Badge("CountSlot", 34, p =>
        p.Fill(Circle(50), (Slabs.Secondary.Lip, Slabs.Violet.Top)).Sunk(Circle(50), depth: 9, strength: 0.6f));

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_Count.TemplatePath, BuildRow);
        // The factor is the scale that the sprite meets in the row: 1.55 * 0.4 = 0.62 here, and
        // 1.55 * 0.5 = 0.775 for the marks.
        catalogue.Template(MG_Count.SlotPath, () => WidgetArt.Shrunk("Slot", Hollow, RowScale * MG_Count.ICON_START_SIZE));
        catalogue.Template(MG_Count.OkPath, () =>
            WidgetArt.Shrunk("Ok", Mark(Symbol.Check, Slabs.Good), RowScale * MG_Count.ICON_OK_SIZE));
        catalogue.Template(MG_Count.NgPath, () =>
            WidgetArt.Shrunk("Ng", Mark(Symbol.Close, Slabs.Over), RowScale * MG_Count.ICON_NG_SIZE));
    }

    static Sprite Mark(Symbol symbol, SlabColors colors) => WidgetArt.Badge($"Count{symbol}", MG_Count.MarkWidth, p => p
        .Slab(Circle(48), colors, lip: 7).Lip(Symbols.Shape(symbol, 56), colors.Lip, 4)
            .Fill(Symbols.Shape(symbol, 56), Color.White));

    static SceneObject BuildRow()
    {
        var row = new SceneObject("NormaIcon") { Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST };
        return row.Add(new MG_Count
        {
            P_Y_BASE_POS = 282,
            ICON_BASE_SIZE = RowScale,
            ICON_BASE_SIZE_X = RowScale,
            p_BarObjL = Tray(row, MG_Count.NOR_AREA_LEFT),
            p_BarObjM = Tray(row, MG_Count.NOR_AREA_LEFT_M),
            p_BarObjS = Tray(row, MG_Count.NOR_AREA_LEFT_S),
        }).Object;
    }

    static SceneObject Tray(SceneObject row, float halfSpread)
    {
        // Half the width is the outermost slot's distance after scaling plus the overhang: 180 *
        // 1.55 + 34 = 313, so the large tray is 626 wide.
        var sprite = UiSprites.Band(2 * (halfSpread * RowScale + TrayOverhang), TrayHeight, Slabs.Cream);
        var tray = WidgetArt.Shrunk("Tray", sprite, RowScale, row);
        (tray.LocalPosition, tray.LocalAngles, tray.Active) = (-Vector3.UnitZ, Widget.FacingLast, false);
        return tray;
    }
}
