/*
 * Parses a text table of countries into calling code records, once, when the module loads. The
 * records keep the order of the rows.
 */
import type {CallingCode} from '@/api/user/mobile'

// Each row has a key, the calling code, the name and its pinyin. Two uninhabited islands have no code.
const rows = `
AR 54 阿根廷 agenting
AE 971 阿拉伯联合酋长国 alabolianheqiuzhangguo
EG 20 埃及 aiji
IE 353 爱尔兰 aierlan
AT 43 奥地利 aodili
AU 61 澳大利亚 aodaliya
PK 92 巴基斯坦 bajisitan
BR 55 巴西 baxi
BY 375 白俄罗斯 baieluosi
BE 32 比利时 bilishi
PE 51 秘鲁 bilu
IS 354 冰岛 bingdao
PL 48 波兰 bolan
BV (null) 布韦岛 buweidao
DK 45 丹麦 danmai
DE 49 德国 deguo
RU 7 俄罗斯 eluosi
EC 593 厄瓜多尔 eguaduoer
FR 33 法国 faguo
PH 63 菲律宾 feilvbin
FI 358 芬兰 fenlan
CO 57 哥伦比亚 gelunbiya
KZ 7 哈萨克斯坦 hasakesitan
KR 82 韩国 hanguo
NL 31 荷兰 helan
HM (null) 赫德岛和麦克唐纳群岛 hededaohemaiketangnaqundao
CA 1 加拿大 jianada
KH 855 柬埔寨 jianpuzhai
CZ 420 捷克 jieke
QA 974 卡塔尔 kataer
KE 254 肯尼亚 kenniya
LA 856 老挝 laowo
LU 352 卢森堡 lusenbao
RO 40 罗马尼亚 luomaniya
MY 60 马来西亚 malaixiya
US 1 美国 meiguo
MN 976 蒙古 menggu
BD 880 孟加拉国 mengjialaguo
MM 95 缅甸 miandian
MX 52 墨西哥 moxige
ZA 27 南非 nanfei
NP 977 尼泊尔 niboer
NG 234 尼日利亚 niriliya
NO 47 挪威 nuowei
PT 351 葡萄牙 putaoya
JP 81 日本 riben
SE 46 瑞典 ruidian
CH 41 瑞士 ruishi
SA 966 沙特阿拉伯 shatealabo
LK 94 斯里兰卡 sililanka
TW 886 台湾 taiwan
TH 66 泰国 taiguo
TR 90 土耳其 tuerqi
BN 673 文莱 wenlai
UA 380 乌克兰 wukelan
ES 34 西班牙 xibanya
GR 30 希腊 xila
SG 65 新加坡 xinjiapo
NZ 64 新西兰 xinxilan
HU 36 匈牙利 xiongyali
IL 972 以色列 yiselie
IT 39 意大利 yidali
IN 91 印度 yindu
ID 62 印度尼西亚 yindunixiya
GB 44 英国 yingguo
VN 84 越南 yuenan
CL 56 智利 zhili
CN 86 中国 zhongguo
MO 853 中国澳门 zhongguoaomen
HK 852 中国香港 zhongguoxianggang
`

/**
 * Without `trim`, the line breaks next to the backticks would give an empty first and last record.
 */
export const callingCodes: CallingCode[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    // One space separates the columns, so no name may contain a space. The phone code stays a
    // string, and for the two islands it is the text `(null)`, not a null value. It doesn't
    // identify a row either: RU and KZ share 7, and CA and US share 1.
    const [countryCode, phoneCode, countryName, countryPinyin] = row.split(' ')
    return {countryCode, phoneCode, countryName, countryPinyin}
  })
