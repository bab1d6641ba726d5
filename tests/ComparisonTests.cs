using System.Reflection;

namespace Kelu.Tests;

public class ComparisonTests
{
    /// <summary>
    /// In a tuple, == compares an object by reference, and a number or a member of an enum in it is a new object each time.
    /// </summary>
    [Fact]
    public void NoMethodGivesATupleWithABareObject()
    {
        const BindingFlags All =
            BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var methods = ((string[])["Kelu.Engine", "Kelu.Art", "Kelu.Game", "Kelu.MiniGames"])
            .SelectMany(static project => Assembly.Load(project).GetTypes()).SelectMany(static type => type.GetMethods(All));

        Assert.Empty(methods.Where(static method => IsTuple(method.ReturnType)
            && method.ReturnType.GetGenericArguments().Contains(typeof(object)))
            .Select(static method => $"{method.DeclaringType}.{method.Name}"));
    }

    static bool IsTuple(Type type) => type.IsGenericType && type.FullName?.StartsWith("System.ValueTuple`") == true;
}
