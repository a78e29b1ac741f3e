using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Overhears the left button on macOS, by standing in front of the two methods by which the window library's view is told of it.</summary>
[OutsideSnapshots]
static unsafe class MacButton
{
    const string ObjectiveC = "/usr/lib/libobjc.A.dylib";

    /// <summary>The view's own methods. All take the view, their selector and the event.</summary>
    static delegate* unmanaged<nint, nint, nint, void> mouseDown, mouseUp, mouseMoved;

    public static void Listen()
    {
        nint view = objc_getClass("GLFWContentView");
        nint down = OwnMethod(view, "mouseDown:"), up = OwnMethod(view, "mouseUp:"), moved = OwnMethod(view, "mouseMoved:");
        if (down == 0 || up == 0 || moved == 0)
            return;
        mouseMoved = method_getImplementation(moved);
        mouseDown = method_setImplementation(down, &OverhearDown);
        mouseUp = method_setImplementation(up, &OverhearUp);
    }

    /// <summary>0 for one that is only inherited: every other view would share what is done to it.</summary>
    static nint OwnMethod(nint view, string name)
    {
        nint selector = sel_registerName(name), method = class_getInstanceMethod(view, selector);
        return method == class_getInstanceMethod(class_getSuperclass(view), selector) ? 0 : method;
    }

    [UnmanagedCallersOnly]
    static void OverhearDown(nint view, nint selector, nint happening)
    {
        Tell(true, view, selector, happening);
        mouseDown(view, selector, happening);
    }

    [UnmanagedCallersOnly]
    static void OverhearUp(nint view, nint selector, nint happening)
    {
        Tell(false, view, selector, happening);
        mouseUp(view, selector, happening);
    }

    /// <summary>
    /// A button event moves no mouse, and a window behind others hears of no moves:
    /// the click that brings it to the front would fall where the mouse was last seen in it.
    /// </summary>
    static void Tell(bool down, nint view, nint selector, nint happening)
    {
        mouseMoved(view, selector, happening);
        ButtonChanges.Tell(down, Raylib.GetMousePosition());
    }

    [DllImport(ObjectiveC)]
    static extern nint objc_getClass([MarshalAs(UnmanagedType.LPUTF8Str)] string name);

    [DllImport(ObjectiveC)]
    static extern nint class_getSuperclass(nint type);

    [DllImport(ObjectiveC)]
    static extern nint sel_registerName([MarshalAs(UnmanagedType.LPUTF8Str)] string name);

    [DllImport(ObjectiveC)]
    static extern nint class_getInstanceMethod(nint type, nint selector);

    [DllImport(ObjectiveC)]
    static extern delegate* unmanaged<nint, nint, nint, void> method_getImplementation(nint method);

    [DllImport(ObjectiveC)]
    static extern delegate* unmanaged<nint, nint, nint, void> method_setImplementation(nint method, delegate* unmanaged<nint, nint, nint, void> code);
}
