/// <summary>For calls into the phone whose failure must not take the caller with it.</summary>
public static class PhoneGuard
{
    /// <summary>False when the call has failed, which is logged under that name.</summary>
    public static bool Try(string what, Action call)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception error)
        {
            Journal.Write($"{what} ex -{error.Message}", Severity.Warning);
            return false;
        }
    }
}
