/*
 * Turns a track's path and property into a setter and writes the track's numbers through it,
 * fading where asked. Bind does the searching: it tries the node's own properties, then a value of
 * the renderer's material, then a member of a component, and returns null when none fits. After
 * that, Write only blends and calls the setter. BeginFade must come before the writes that are to
 * fade, since it notes the value they start from.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Platform;

/// <summary>The number that a track moves, found once. All clips of a player that move it share the channel, so they can fade into each other.</summary>
sealed class Channel(LiveObject target, Action<LiveObject, float> write)
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public;

    static readonly Dictionary<string, Action<Node, float>> ofNodes = new()
    {
        ["position.x"] = (node, value) => node.Position = node.Position with { X = value },
        ["position.y"] = (node, value) => node.Position = node.Position with { Y = value },
        ["position.z"] = (node, value) => node.Position = node.Position with { Z = value },
        ["angles.x"] = (node, value) => node.Angles = node.PlainAngles with { X = value },
        ["angles.y"] = (node, value) => node.Angles = node.PlainAngles with { Y = value },
        ["angles.z"] = (node, value) => node.Angles = node.PlainAngles with { Z = value },
        ["scale.x"] = (node, value) => node.Scale = node.Scale with { X = value },
        ["scale.y"] = (node, value) => node.Scale = node.Scale with { Y = value },
        ["scale.z"] = (node, value) => node.Scale = node.Scale with { Z = value },
        ["scale"] = (node, value) => node.Scale = new Vector3(value),
        ["active"] = (node, value) => node.Active = value >= 0.5f,
    };

    /// <summary>
    /// Keeps null for a member that cannot be written, so that the search for it is not repeated.
    /// </summary>
    [OutsideSnapshots] static readonly ConcurrentDictionary<(Type, string), Action<LiveObject, float>?> ofComponents = [];

    float? last, fadeStart;

    public static Channel? Bind(Node player, Track track)
    {
        var node = track.Path == "" ? player : player.Find(track.Path);
        if (node == null)
            return null;
        if (ofNodes.TryGetValue(track.Property, out var ofNode))
            return new Channel(node, (live, value) => ofNode((Node)live, value));
        if (track.Property.Split('.', 2) is not [var owner, var member])
            return null;
        if (owner == nameof(Material) && node.Get<MeshRenderer>() is { } renderer)
        {
            // The name is made outside the setter, so its look-up happens once. Going through
            // Material gives the renderer its own copy, which keeps other users of the shared one
            // unchanged. The number lands in X, and Y, Z and W become 0.
            Uniform name = member;
            return new Channel(renderer, (live, value) => ((MeshRenderer)live).Material.Set(name, value));
        }
        var component = node.Components.Find(one => IsA(one.GetType(), owner));
        var write = component == null ? null : ofComponents.GetOrAdd((component.GetType(), member), Writer);
        return write is null ? null : new Channel(component!, write);
    }

    /// <summary>
    /// Starts from the last number written here, even in the middle of another fade. If nothing was
    /// written yet, there is no start and Write passes values on unblended.
    /// </summary>
    public void BeginFade() => fadeStart = last;

    /// <param name="share">How far a fade has come; 1 writes the value as it is.</param>
    public void Write(float value, float share)
    {
        // From 2 towards 10 with a share of 0.25, this writes 4.
        if (share < 1 && fadeStart is { } start)
            value = float.Lerp(start, value, share);
        last = value;
        if (target != null)
            write(target, value);
    }

    /// <summary>
    /// Goes up the base classes, so a track that names a base class also finds a component derived
    /// from it.
    /// </summary>
    static bool IsA(Type? type, string name) => type is not null && (type.Name == name || IsA(type.BaseType, name));

    /// <summary>Compiles "Alpha" or "Colour.R" into a setter, so that a step neither searches nor boxes.</summary>
    static Action<LiveObject, float>? Writer((Type Class, string Member) key)
    {
        var live = Expression.Parameter(typeof(LiveObject));
        var value = Expression.Parameter(typeof(float));
        var body = Assign(Expression.Convert(live, key.Class), key.Member.Split('.'), value);
        return body is null ? null : Expression.Lambda<Action<LiveObject, float>>(body, live, value).Compile();
    }

    /// <summary>
    /// Builds the assignment for a path, one name per call. For "Colour.R" the first call copies
    /// Colour into a variable, the second sets R in it, and the copy is then stored back; setting R
    /// on what a struct property returns would be lost. Gives null if a name is missing or
    /// read-only, or the last type is not supported.
    /// </summary>
    static Expression? Assign(Expression owner, string[] path, Expression value)
    {
        var member = owner.Type.GetMember(path[0], Members).FirstOrDefault(one => one is FieldInfo { IsInitOnly: false } or PropertyInfo { CanWrite: true });
        if (member is null)
            return null;
        var place = Expression.MakeMemberAccess(owner, member);
        if (path.Length == 1)
            return Converted(value, place.Type) is { } number ? Expression.Assign(place, number) : null;

        // A part of a vector or colour: read the whole, change the part, write the whole back.
        var whole = Expression.Variable(place.Type);
        var part = Assign(whole, path[1..], value);
        return part is null ? null : Expression.Block([whole], Expression.Assign(whole, place), part, Expression.Assign(place, whole));
    }

    /// <summary>
    /// Whole numbers are rounded, with halves going to the even neighbour: 2.5 gives 2 and 3.5
    /// gives 4. Enums based on int take that branch too, hence the conversion to the member's own
    /// type.
    /// </summary>
    static Expression? Converted(Expression value, Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Single => value,
        TypeCode.Int32 => Expression.Convert(Expression.Call(typeof(MathF), nameof(MathF.Round), null, value), type),
        TypeCode.Boolean => Expression.GreaterThanOrEqual(value, Expression.Constant(0.5f)),
        _ => null,
    };
}
