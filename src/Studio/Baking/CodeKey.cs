using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Scamper.Studio;

/// <summary>A fingerprint of everything that a method can run of our own code: its instructions, and those of all that it
/// calls or creates. So a thing is baked again exactly when its description changes, or a tool that it is made with.</summary>
public static partial class CodeKey
{
    const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    static readonly ConcurrentDictionary<MethodBase, Code> Known = new();

    static readonly Dictionary<short, OpCode> Instructions =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <param name="Calls">What the method calls by name.</param>
    /// <param name="Overrides">The virtual methods of the types that it may create.</param>
    sealed record Code(byte[] Hash, MethodBase[] Calls, MethodBase[] Overrides);

    public static byte[] Of(MethodBase method)
    {
        var reached = new HashSet<MethodBase> { method };
        var open = new Stack<MethodBase>(reached);
        var hashes = new List<byte[]>();
        // Rapid type analysis: an override counts once its type is created and a virtual method of its name is called.
        var (overrides, called) = (new HashSet<MethodBase>(), new HashSet<string>());
        while (open.TryPop(out var next))
        {
            var code = Known.GetOrAdd(next, Read);
            hashes.Add(code.Hash);
            overrides.UnionWith(code.Overrides);
            called.UnionWith(code.Calls.Where(callee => callee.IsVirtual).Select(callee => callee.Name));
            foreach (var callee in code.Calls)
                if (reached.Add(callee)) open.Push(callee);
            if (open.Count > 0) continue;
            foreach (var candidate in overrides)
                if (called.Contains(candidate.Name.Split('.')[^1]) && reached.Add(candidate)) open.Push(candidate);
        }
        hashes.Sort((a, b) => a.AsSpan().SequenceCompareTo(b));
        return SHA256.HashData(hashes.SelectMany(hash => hash).ToArray());
    }

    static Code Read(MethodBase method)
    {
        var il = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var text = new StringBuilder();
        var (calls, overrides) = (new HashSet<MethodBase>(), new HashSet<MethodBase>());
        for (var at = 0; at < il.Length;)
        {
            short value = il[at++];
            if (value == 0xFE) value = (short)(0xFE00 | il[at++]);
            var instruction = Instructions[value];
            text.Append(value).Append(' ');
            var operand = il.AsSpan(at);
            switch (instruction.OperandType)
            {
                case OperandType.InlineString:
                    text.Append(method.Module.ResolveString(BinaryPrimitives.ReadInt32LittleEndian(operand)));
                    at += 4;
                    break;
                case OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType:
                    var member = Resolve(method, BinaryPrimitives.ReadInt32LittleEndian(operand));
                    text.Append(NameOf(member));
                    Follow(member, calls, overrides);
                    at += 4;
                    break;
                default:
                    var size = SizeOf(instruction.OperandType, operand);
                    text.Append(Convert.ToHexString(operand[..size]));
                    at += size;
                    break;
            }
            text.Append('\n');
        }
        return new(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())), [.. calls], [.. overrides]);
    }

    static int SizeOf(OperandType type, ReadOnlySpan<byte> operand) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BinaryPrimitives.ReadInt32LittleEndian(operand),
        _ => 4,
    };

    static MemberInfo Resolve(MethodBase method, int token) => method.Module.ResolveMember(
        token,
        method.DeclaringType?.GetGenericArguments(),
        method.IsGenericMethod ? method.GetGenericArguments() : null)!;

    /// <summary>Compiler-generated names hold numbers that depend on the rest of the file, and a hash of its path, so those are dropped.</summary>
    static string NameOf(MemberInfo member)
    {
        var name = $"{member.DeclaringType} {member}";
        return name.Contains("<>") || name.Contains(">b__") || name.Contains(">g__") || name.Contains(">d__") || name.Contains(">F") ? Numbers().Replace(name, "") : name;
    }

    static void Follow(MemberInfo member, HashSet<MethodBase> calls, HashSet<MethodBase> overrides)
    {
        if (member is MethodBase method)
        {
            if (method.IsGenericMethod)
                foreach (var argument in method.GetGenericArguments()) Create(argument, calls, overrides);
            if (IsOurs(method.DeclaringType)) calls.Add(Definition(method));
        }
        if (member is ConstructorInfo or Type) Create(member as Type ?? member.DeclaringType!, calls, overrides);
        else if (IsOurs(member.DeclaringType) && member.DeclaringType!.TypeInitializer is { } initializer) calls.Add(Definition(initializer));
    }

    /// <summary>A type that is created brings its initializer and its virtual methods, since a virtual call does not name its target.</summary>
    static void Create(Type type, HashSet<MethodBase> calls, HashSet<MethodBase> overrides)
    {
        for (var at = type; at is not null && IsOurs(at); at = at.BaseType)
        {
            if (at.IsGenericParameter) return;
            if (at.TypeInitializer is { } initializer) calls.Add(Definition(initializer));
            foreach (var method in at.GetMethods(Declared))
                if (method.IsVirtual && !NeedsFrames(method)) (OverridesForeignMethod(method) ? calls : overrides).Add(Definition(method));
        }
    }

    /// <summary>Code that we do not read, such as a loop over an enumerator, can call whatever a foreign class or interface declares.</summary>
    static bool OverridesForeignMethod(MethodInfo method) =>
        !IsOurs(method.GetBaseDefinition().DeclaringType) || method.DeclaringType!.GetInterfaces().Any(face => !IsOurs(face));

    /// <summary>No frame is stepped while baking, so of a component's callbacks only those of its creation and removal can run.</summary>
    static bool NeedsFrames(MethodInfo method) =>
        method.GetBaseDefinition().DeclaringType == typeof(Component) && method.Name is not ("OnCreated" or "OnEnabled" or "OnDisabled" or "OnDestroyed");

    static MethodBase Definition(MethodBase method) => method.Module.ResolveMethod(method.MetadataToken)!;

    static bool IsOurs(Type? type) => type?.Assembly.GetName().Name!.StartsWith("Scamper", StringComparison.Ordinal) == true;

    [GeneratedRegex(@"(?<=>F)[0-9A-F]{64}|\d+")]
    private static partial Regex Numbers();
}
