using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Scamper.Game.LevelData;

/// <summary>Knows the stored fields of each record class, and passes them to a serializer one after another. The operation that
/// does so is compiled once a class: a record needs no code for its storage, and reading one copies nothing twice.</summary>
static class RecordFields
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = new();
    static readonly ConcurrentDictionary<Type, Action<DataSerializer, object>> Passes = new();

    /// <summary>The stored fields in the order of their declaration.</summary>
    public static FieldInfo[] Of(Type type) => Fields.GetOrAdd(type, static type =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public).OrderBy(field => field.MetadataToken)]);

    /// <summary>Writes every field of the record, or reads it, as the serializer's mode says.</summary>
    public static void Pass(DataSerializer serializer, object record) => Passes.GetOrAdd(record.GetType(), Compile)(serializer, record);

    /// <summary>Takes over what another record of the class stores; texts and lists are shared.</summary>
    public static void Copy<T>(T from, T to) where T : class, IDataSerializable
    {
        foreach (var field in Of(typeof(T))) field.SetValue(to, field.GetValue(from));
    }

    /// <summary>The record class that a field holds, alone or in lists; none for numbers, texts and the like.</summary>
    public static Type? RecordIn(Type type)
    {
        while (type.IsArray) type = type.GetElementType()!;
        return type.IsAssignableTo(typeof(IDataSerializable)) ? type : null;
    }

    static Action<DataSerializer, object> Compile(Type type)
    {
        var serializer = Expression.Parameter(typeof(DataSerializer));
        var given = Expression.Parameter(typeof(object));
        var record = type.IsValueType ? Expression.Unbox(given, type) : Expression.Convert(given, type);
        var steps = Of(type).Select(field => PassField(serializer, record, field));
        return Expression.Lambda<Action<DataSerializer, object>>(Expression.Block([.. steps, Expression.Empty()]), serializer, given).Compile();
    }

    static Expression PassField(Expression serializer, Expression record, FieldInfo field)
    {
        var about = field.GetCustomAttribute<DataSerializableAttribute>();
        List<Expression> arguments = [Expression.Constant(about?.key ?? field.Name), Expression.Field(record, field)];
        if (RecordIn(field.FieldType) is { } inner) arguments.Add(Expression.Constant(FactoryOf(about, inner), typeof(IDataSerializableFactory)));
        var pass = Expression.Call(serializer, DataSerializer.OperationFor(field.FieldType), arguments);
        return field.GetCustomAttribute<StoredWhenAttribute>() is { } condition
            ? Expression.IfThen(Expression.Equal(Expression.Field(record, condition.Field), Expression.Constant(condition.Value)), pass)
            : pass;
    }

    static object FactoryOf(DataSerializableAttribute? about, Type record) =>
        Activator.CreateInstance(about?.factory ?? typeof(DefaultDataSerializableFactory<>).MakeGenericType(record))!;
}
