using static Kelu.MiniGames.MG366.MG366_NoodleCut_Data.ITEM_TYPE;

namespace Kelu.MiniGames.MG366;

/// <summary>The cutting place with a sheet of dough or a pile of thin omelettes, and behind it what they are made of.</summary>
sealed class MG366_Scene : IContent
{
    public const string Name = "MG366_NoodleCut";

    /// <summary>At the kitchen's size, this lets a noodle fall as briskly as a real one.</summary>
    const float Gravity = 70;

    /// <summary>45 seconds.</summary>
    const int TimeLimit = 2700;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Cutters.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 13, 0), pitch: 18.3f, distance: 95.8f);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        Ground("Board", 1, new(40, 10, 22));
        Ground("Counter", 0, new(200, 10, 120));
        var soba = Variant("Soba", MACHINE, Sheets.Soba, 0);
        soba.Dust = Sheets.FlourDust(stage.Root);
        var game = stage.Add(new MG366_NoodleCut
        {
            p_FileData = [soba, Variant("Egg", HOUCHOU, Sheets.Omelettes, Cutters.BoardTop)],
            p_StartBowl = [Sheets.BuckwheatFlour(stage.Root), Sheets.Eggs(stage.Root)],
            p_TimeLimit = TimeLimit,
        });
        Caption<Tip>.Build(stage.Root2D, game: 366, () => game.Advice, warnings: [Tip.Again, Tip.Beside]);

        void Ground(string name, float top, Vector3 size) =>
            stage.Root.AddChild(name, new(0, top - size.Y / 2, 0)).Add(new BoxCollider { Size = size });

        MG366_NoodleCut_Data Variant(string name, MG366_NoodleCut_Data.ITEM_TYPE place, Sheet sheet, float height) =>
            stage.Root.AddChild(name).Add(new MG366_NoodleCut_Data
            {
                p_ItemType = place,
                p_MeshBaseName = sheet.Stem,
                p_IngredObj = SceneObject.Template(sheet.Build),
                INGRED_BASE_Y = height,
            });
    }
}
