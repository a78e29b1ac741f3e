using System.Diagnostics;
namespace Platform;
[OutsideSnapshots]
public static class Timing { public static string Marks = ""; static long at; public static void Begin() { at = Stopwatch.GetTimestamp(); }
 public static void Mark(string what) { var ms = Stopwatch.GetElapsedTime(at).TotalMilliseconds; at = Stopwatch.GetTimestamp(); if (ms > 2) Marks += $"{what} {ms:0.0}, "; } }
