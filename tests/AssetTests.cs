using System.Text;

namespace Kelu.Tests;

public class AssetTests
{
    [Fact]
    public void EveryShippedPictureIsNamedInTheCode()
    {
        byte[][] code = [.. GameContent.Rules.Append(typeof(Pictures).Assembly).Select(part => File.ReadAllBytes(part.Location))];

        Assert.DoesNotContain(Pictures.Names, name => !code.Any(bytes => HoldsLiteral(bytes, name)));
    }

    // An assembly stores a short text as its length in bytes plus one, and then the text in UTF-16.
    static bool HoldsLiteral(ReadOnlySpan<byte> assembly, string text) =>
        assembly.IndexOf([(byte)(2 * text.Length + 1), .. Encoding.Unicode.GetBytes(text)]) >= 0;
}
