using System.Reflection;

namespace Scamper.Game.LevelData;

/// <summary>A field whose records authoring scenes show as objects: a list of them, or a single one that is edited apart.</summary>
readonly record struct ProxyField(FieldInfo Field, DataSerializableAttribute About)
{
    /// <summary>The name of the object that stands for the field.</summary>
    public string ObjectName => DataSerializableBehavior.NiceFieldName(Field.Name);

    /// <summary>What a list holds: records, or rows of them.</summary>
    public Type ElementType => Field.FieldType.GetElementType()!;

    public IDataSerializableFactory MakeFactory() => (IDataSerializableFactory)Activator.CreateInstance(About.factory!)!;

    public static IEnumerable<ProxyField> ListsOf(IDataSerializable record) => AllOf(record).Where(field => field.Field.FieldType.IsArray);

    public static IEnumerable<ProxyField> SinglesOf(IDataSerializable record) =>
        AllOf(record).Where(field => !field.Field.FieldType.IsArray && !field.About.inlineEditing && field.Field.GetValue(record) is not null);

    static IEnumerable<ProxyField> AllOf(IDataSerializable record) =>
        from field in RecordFields.Of(record.GetType())
        let about = field.GetCustomAttribute<DataSerializableAttribute>()
        where about?.factory is not null
        select new ProxyField(field, about);
}
