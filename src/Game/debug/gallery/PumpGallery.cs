/*
 * Tries out a charge command in two places, one flat on the table and one upright. Content builds
 * the bench, camera and counter, adds a PumpGallery to each place and sets the game state to RUN.
 * Each component makes its arrows once, then checks in every update whether its command has ended
 * and replaces it.
 */
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>A charge command to try out: ten strokes are enough, and fourteen too many. Then it starts again.</summary>
public sealed class PumpGallery : Component
{
    public float Direction = 90, Tilt;

    MG_Line[] arrows = [];
    task_ChargeCommand? command;

    protected override void OnStarted() =>
        arrows = [.. new[] { MG_LINE_PAT_CHARGE_00, MG_LINE_PAT_SLIDE_2, MG_LINE_PAT_TOUCH }
            .Select(static pattern => MG_Line.EntryWithObject(null, pattern))];

    protected override void OnUpdate()
    {
        // A null command lets the first update through, so the first command is made here as well.
        if (command != null && command.GetStatus() != MOVE_CHARGE_COMMAND.END)
            return;
        // The old command is released before the field is overwritten; the arrows are kept and
        // handed to the next one.
        command?.ReleaseTask(false);
        command = task_ChargeCommand.EntryTask_XRoll(
            SceneCameras.Main, Object, Direction, Tilt, 10, arrows[0], arrows[1], task_ChargeCommand.LoadCommandEffect(), 14);
        command.SetYubi(arrows[2]);
    }

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Pump", () =>
        {
            TouchBench.Build();
            SceneCameras.BuildMain(Vector3.Zero, new Vector3(-60, 0, 0), 100);
            new SceneObject("Counter")
                .Part("Top", Materials.Clay, () => Shape.Ground(200, 200).Paint(Palette.Counter)).WithoutShadow();
            new SceneObject("On the table") { LocalPosition = new Vector3(9, 0, 0) }.Add<PumpGallery>();
            new SceneObject("Upright") { LocalPosition = new Vector3(-9, 4, 0) }
                .Add(new PumpGallery { Direction = -90, Tilt = 90 });
            keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        });
    }
}
