/// <summary>Every carrier and shop that a build may name. Max stands for a name that is none of them.</summary>
public enum PaySDKType_WithFile
{
    nil, cm, mm, union, telcom, hm, all, qihoo, oppo, baidu, uc, mi, anzhi, vivo, lenovo, mz, meizu, kupai, huawei, jinli, wdj,
    sisanjiujiu, al, xlj, sina, lemon, sougou, zy, qikqik, youku, qq_child2, qq_jinshan, qq_liulanqi, qq_shichang, qq_shipin,
    qq_yingyongbao, qq_zhongxin, qq_guanjia, iqiyi, tt, samsung, nubia, htc, yiqisan, kugou, dangle, mzw, cx, pyw, ccplay, gp,
    ttff, luokuang, ninegame, mmy, hisense, ios, hxyp_appstore, ybcl, vemu, ltbl, zte, max, m4399, douyin,
}
