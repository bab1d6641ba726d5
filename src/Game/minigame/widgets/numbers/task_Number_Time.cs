/*
 * Builds a time from one two-digit task_Number for each group, with colon images between them;
 * Entry lays it all out once, and nothing here updates it later.
 */
namespace Kelu.Game;

/// <summary>A time of day in digit sprites: groups of two digits with colons between them.</summary>
public sealed class task_Number_Time : Component
{
    internal const string TemplatePath = _Morvane_Folder.COM_PROP + "task_Number_time_01";

    const float NUM_WIDTH = 30, NUM_POS_W = 60;

    public enum DISP_TYPE { _HH_MM, _HH_MM_SS }

    public task_Number[] m_numTsk { get; private set; } = [];

    public static SceneObject Load() => Widget.Load(TemplatePath);

    public static task_Number_Time Entry(
        TimeSpan time, DISP_TYPE type, SceneObject template, SceneObject? parent, Vector3 position)
    {
        var display = Ui.Group(parent, nameof(task_Number_Time), position.X, position.Y, position.Z).Add<task_Number_Time>();
        // Hours is the hour within the day, so 25 hours show as 1.
        int[] groups = type == DISP_TYPE._HH_MM ? [time.Hours, time.Minutes] : [time.Hours, time.Minutes, time.Seconds];
        display.m_numTsk = new task_Number[groups.Length];
        for (int i = 0; i < groups.Length; i++)
        {
            // Centres the row: three groups lie at -60, 0 and 60, two at -30 and 30.
            float x = (i - (groups.Length - 1) / 2f) * NUM_POS_W;
            var group = display.m_numTsk[i] =
                task_Number.GetComponentSub(Widget.Put(template, display.Object, new Vector3(x, 0, 0)));
            // Must be set before LayOut reads it. Nine hours five gives a blank and 9, then 05; an
            // hour of zero still shows 00.
            group.m_bAppFirst = i > 0;
            group.LayOut(groups[i], NUM_WIDTH, eNUMBER_LAYOUT_DEF._CENTER, fixedPlaces: -2);
            if (i > 0)
                Ui.Image(display.Object, group.m_resNumbers[task_Number.Colon], x - NUM_POS_W / 2).Object.LocalScale =
                    template.LocalScale;
        }
        return display;
    }
}
