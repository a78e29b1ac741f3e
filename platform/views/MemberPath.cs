using System.Collections;

namespace Platform;

/// <summary>Writes to "m_label", "m_stars[2]" or "maps[3].bg", and makes the arrays, lists and records on the way.</summary>
static class MemberPath
{
    public static Member? Head(object owner, string path) => Member.Find(owner.GetType(), path.Split('.', '[')[0]);

    /// <param name="valueFor">Makes the value, once the member and the type it wants are known.</param>
    /// <param name="append">A list without an index gets one more item, instead of being replaced.</param>
    public static void Write(object owner, string path, Func<Member, Type, object?> valueFor, bool append)
    {
        string[] steps = path.Split('.', 2);
        var member = Head(owner, path) ?? throw new FormatException($"{owner.GetType().Name} has no public field {steps[0]}");
        int? index = steps[0].Split('[', ']') is [_, var number, _] ? int.Parse(number) : null;
        if (index is null && (member.ItemType is null || !append))
        {
            member.Set(owner, Changed(steps.Length > 1 ? member.Get(owner) : null, member.Type));
            return;
        }
        var itemType = member.ItemType ?? throw new FormatException($"{member.Name} is no array or list");
        List<object?> items = [.. (member.Get(owner) as IList)?.Cast<object?>() ?? []];
        int at = index ?? (items.Contains(null) ? items.IndexOf(null) : items.Count);
        while (items.Count <= at)
            items.Add(null);
        items[at] = Changed(items[at], itemType);
        member.Set(owner, ListOf(member.Type, items));

        object? Changed(object? old, Type type)
        {
            if (steps.Length == 1)
                return valueFor(member, type);
            if (old is null && type.IsAssignableTo(typeof(LiveObject)))
                throw new FormatException($"{steps[0]} is not bound yet");
            object record = old ?? Activator.CreateInstance(type)!;
            Write(record, steps[1], valueFor, append);
            return record;
        }
    }

    public static IList ListOf(Type type, IReadOnlyList<object?> items)
    {
        var array = Array.CreateInstance(Member.ItemTypeOf(type)!, items.Count);
        for (int i = 0; i < items.Count; i++)
            array.SetValue(items[i], i);
        return type.IsArray ? array : (IList)Activator.CreateInstance(type, array)!;
    }
}
