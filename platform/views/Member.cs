/*
 * Lets views read and write members known only by text. Find answers from a shared cache and runs
 * Search for a new pair of type and name; Get and Set then tell field from property. Readonly
 * fields, static members and properties without a public setter are not found.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Platform;

/// <summary>A public field or settable property, found by a name in any case.</summary>
sealed class Member(MemberInfo info, Type type)
{
    const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;

    [OutsideSnapshots] static readonly ConcurrentDictionary<(Type Owner, string Name), Member?> known = [];

    public MemberInfo Info => info;
    public string Name => info.Name;
    public Type Type => type;

    /// <summary>What it holds, if it is an array or a list.</summary>
    public Type? ItemType => ItemTypeOf(type);

    public static Type? ItemTypeOf(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GenericTypeArguments[0] : null;

    /// <summary>
    /// A failed search is kept too, as null, and each spelling has its own entry.
    /// </summary>
    public static Member? Find(Type owner, string name) => known.GetOrAdd((owner, name), static key => Search(key.Owner, key.Name));

    static Member? Search(Type owner, string name)
    {
        var found = owner.GetMember(name, MemberTypes.Field | MemberTypes.Property, Public | BindingFlags.IgnoreCase);
        // False sorts before true, so the exact spelling wins over one that differs only in case.
        return found.OrderBy(one => one.Name != name).Select(one => one switch
        {
            FieldInfo { IsInitOnly: false } field => new Member(field, field.FieldType),
            PropertyInfo { SetMethod.IsPublic: true } property => new Member(property, property.PropertyType),
            _ => null,
        }).FirstOrDefault(member => member is not null);
    }

    public object? Get(object owner) => info is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)info).GetValue(owner);

    /// <summary>
    /// A property's setter throws its own exception unwrapped, so that ViewBuilder.At can report
    /// its message.
    /// </summary>
    public void Set(object owner, object? value)
    {
        if (info is FieldInfo field)
            field.SetValue(owner, value);
        else
            ((PropertyInfo)info).SetValue(owner, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
