using Kelu;

Terminal.Join();
try
{
    var options = Options.Parse(args);
    if (options.Help) Console.WriteLine(Options.Usage);
    else if (options.List) Console.WriteLine(string.Join('\n', GameContent.Catalogue.SceneNames));
    else return Launcher.Run(options);
    return 0;
}
catch (FormatException mistake)
{
    Log.Error($"{mistake.Message} See ./play --help.");
    return 2;
}
catch (Exception trouble) when (trouble
    is IOException or UnauthorizedAccessException or NotSupportedException or TimeoutException or DllNotFoundException)
{
    Log.Error(trouble.Message);
    return 1;
}
