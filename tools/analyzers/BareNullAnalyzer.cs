using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Kelu.Analyzers;

/// <summary>
/// A destroyed scene object or component equals null, but only <c>==</c> knows it. So whoever decides by a stored one asks with
/// <c>==</c>, or marks the field as <c>[NullIfNeverSet]</c>. To use one through <c>?.</c> or <c>is { } it</c> is harmless, and
/// <c>??=</c> makes one once.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class BareNullAnalyzer : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor Rule = new("KELU001", "A destroyed entity counts as present",
        "'{0}' may be destroyed, which only == null sees: ask so, or mark it [NullIfNeverSet]", "Reliability",
        DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(static start =>
        {
            var entity = start.Compilation.GetTypeByMetadataName("Kelu.Engine.Entity");
            // The engine itself handles bare references.
            if (entity is null || SymbolEqualityComparer.Default.Equals(entity.ContainingAssembly, start.Compilation.Assembly)) return;
            start.RegisterOperationAction(found => Check(found, entity), OperationKind.IsPattern, OperationKind.Coalesce);
        });
    }

    static void Check(OperationAnalysisContext found, INamedTypeSymbol entity)
    {
        var asked = found.Operation switch
        {
            IIsPatternOperation { Pattern: var pattern } test when IsNull(pattern) => test.Value,
            ICoalesceOperation choice => choice.Value,
            _ => null,
        };
        if (IsEntity(asked?.Type, entity) && Store(asked) is { } store && !IsNullIfNeverSet(store))
            found.ReportDiagnostic(Diagnostic.Create(Rule, found.Operation.Syntax.GetLocation(), store.Name));
    }

    static bool IsNull(IPatternOperation pattern) => pattern switch
    {
        INegatedPatternOperation not => IsNull(not.Pattern),
        IConstantPatternOperation constant => constant.Value.ConstantValue is { HasValue: true, Value: null },
        _ => false,
    };

    static bool IsEntity(ITypeSymbol? type, INamedTypeSymbol entity)
    {
        for (; type is not null; type = type.BaseType)
            if (SymbolEqualityComparer.Default.Equals(type, entity)) return true;
        return false;
    }

    static ISymbol? Store(IOperation? asked) => asked switch
    {
        IConversionOperation conversion => Store(conversion.Operand),
        IArrayElementReferenceOperation element => Store(element.ArrayReference),
        IFieldReferenceOperation { Field: var field } => field,
        // One without a setter works its answer out afresh.
        IPropertyReferenceOperation { Property: { SetMethod: not null } property } => property,
        _ => null,
    };

    static bool IsNullIfNeverSet(ISymbol store) =>
        store.GetAttributes().Any(static mark => mark.AttributeClass?.Name == "NullIfNeverSetAttribute");
}
