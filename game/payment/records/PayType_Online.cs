/// <summary>The shop through which a build takes money.</summary>
public enum PayType_Online
{
    /// <summary>
    /// Numbers run on from nil = 0, so a name put in the middle shifts every later one; where
    /// numbers are stored or passed on, append instead.
    /// </summary>
    nil, mi, oppo, qihoo, uc, baidu, anzhi, vivo, lenovo, mz, meizu, kupai, huawei, jinli, wdj, sisanjiujiu, al, xlj, sina, lemon,
    sougou, zy, qikqik, youku, qq_child2, qq_jinshan, qq_liulanqi, qq_shichang, qq_shipin, qq_yingyongbao, qq_zhongxin, qq_guanjia,
    iqiyi, tt, samsung, nubia, htc, yiqisan, kugou, dangle, mzw, cx, pyw, ccplay, gp, ttff, luokuang, ninegame, mmy, hisense,
    ybcl, vemu, ltbl, zte, ios, hxyp_appstore, match, m4399, douyin,
}
