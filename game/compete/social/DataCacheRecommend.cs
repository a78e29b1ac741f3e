/*
 * Stores recommended players as JSON and tells whether the stored list is still of the server's
 * present day. TryLocal reads the file at most once, then sets ServerDay and compares it with
 * CacheDay. Write stamps the file with that ServerDay, so a save belongs after a call of TryLocal.
 */
using static Go.Social;

/// <summary>A day's recommended players on the disk. The friends' screen does without: every reply brings fresh ones.</summary>
public sealed class DataCacheRecommend
{
    const string FileName = "recommend.wtf";

    public DateTime CacheDay = VemuUtil.DefaultDate, ServerDay;
    public List<RecommendsItemData> listCacheData = [];

    bool _bInit;

    /// <summary>Whether the file is of this day of the year.</summary>
    public bool TryLocal()
    {
        if (!_bInit && SafeFile.Read(UserInfo.SaveRootPath() + FileName) is { } text)
            Read(new JSONObject(text));
        // Set even when there is no file: the disk is not tried again, and CacheDay keeps its
        // default.
        _bInit = true;
        ServerDay = VemuUtil.ServerDateTime;
        return CacheDay.DayOfYear == ServerDay.DayOfYear;
    }

    public void SaveIt()
    {
        var json = JSONObject.obj;
        Write(json);
        SideFile.Write(FileName, json.ToString());
    }

    public void Read(JSONObject json)
    {
        CacheDay = json["t1"].safeDate;
        listCacheData = json["t2"].list.ConvertAll(one => new RecommendsItemData
        {
            UID = one["t1"].i,
            Name = one["t2"].str,
            Avatar = one["t3"].str,
            Level = one["t4"].i,
            applyState = one["t5"].b ? FriendRecommendApplyState.AlreadySend : FriendRecommendApplyState.Nil,
        });
    }

    /// <summary>
    /// The keys must match those in Read; t1 and t2 mean one thing at the top and another inside a
    /// player.
    /// </summary>
    public void Write(JSONObject json)
    {
        var list = JSONObject.arr;
        foreach (var player in listCacheData)
        {
            var one = JSONObject.obj;
            one.SetField("t1", player.UID);
            one.SetField("t2", player.Name);
            one.SetField("t3", player.Avatar);
            one.SetField("t4", player.Level);
            // Only AlreadySend survives the file; IsFriend and WaitAccept come back from Read as
            // Nil.
            one.SetField("t5", player.applyState == FriendRecommendApplyState.AlreadySend);
            list.Add(one);
        }
        json.SetField("t1", ServerDay);
        json.SetField("t2", list);
    }
}
