import {picture} from '../pictures'
import type {Hue} from '../pictures/colours'
import type {Category} from '../records/goods'

/**
 * Categories on three levels, and the products in the lowest. The first top category has the id 1, and the products
 * from 101 on. If a store and a parcel shop both list a product, give it a neighbour that is in stock. Otherwise the
 * two offers appear side by side.
 */
// oxfmt-ignore
const tree: Record<string, Record<string, Record<string, number[]>>> = {
  感冒发热: {退热止痛: {退烧药: [101, 103, 109, 111, 113, 114, 115, 117], 儿童退热: [104, 110, 116]}, 感冒用药: {感冒药: [102, 107, 108], 清热解毒: [105, 106, 112]}},
  肠胃消化: {肠道用药: {止泻补液: [201, 202], 润肠通便: [207, 208], 益生菌: [204]}, 胃部用药: {健胃消食: [203, 205, 206]}},
  皮肤外用: {皮肤用药: {抗菌止痒: [301, 305], 消炎消肿: [302, 307]}, 皮肤护理: {保湿护手霜: [303, 304], 屏障修护: [306, 308]}},
  眼耳鼻喉: {眼部护理: {滴眼液: [401, 404], 护眼与营养: [403, 407]}, 耳鼻咽喉: {鼻腔护理: [402, 405], 咽喉与耳部: [406, 408]}},
  营养保健: {基础营养: {维生素: [501, 504], 钙片与矿物质: [502, 508]}, 膳食补充: {鱼油与辅酶: [503, 507], 护眼与睡眠: [505, 506]}},
  滋补养生: {传统滋补: {人参黄芪: [602, 605], 灵芝与丸剂: [607, 608]}, 养生茶饮: {枸杞菊花: [601, 606], 果茶冲饮: [603, 604]}},
  家用仪器: {健康监测: {血压与血糖: [701, 702], 体温与血氧: [703, 704]}, 护理理疗: {呼吸护理: [705, 706], 洗护与按摩: [707, 708]}},
  慢病用药: {心脑血管: {高血压: [801, 804, 806], 高血脂: [802, 805]}, 代谢疾病: {血糖与尿酸: [803, 807, 808]}},
  母婴护理: {宝宝护理: {洗护润肤: [901, 905, 906], 防晒驱蚊: [902, 907]}, 妈妈护理: {孕期与产后: [903, 904, 908]}},
  口腔护理: {日常清洁: {牙膏漱口水: [1001, 1002], 洁牙用品: [1003, 1004, 1006, 1007]}, 专项护理: {口腔用药: [1005, 1008]}},
  绷带与消毒: {消毒防护: {消毒与口罩: [1101, 1103, 1104]}, 伤口护理: {包扎敷料: [1102, 1105, 1106], 家庭急救: [1107, 1108]}},
  骨骼关节: {骨骼营养: {氨糖与钙片: [1201, 1206, 1208]}, 外用与护具: {贴膏喷剂: [1202, 1205, 1207], 护具: [1203, 1204]}},
  草本饮片: {日常调理: {健脾祛湿: [1301, 1302, 1303], 清热明目: [1305, 1306]}, 滋养安神: {养血安神: [1304, 1307, 1308]}},
  控糖食品: {控糖饮食: {主食点心: [1401, 1405, 1408], 代糖与茶: [1402, 1403]}, 营养补充: {营养粉与营养棒: [1404, 1406, 1407]}},
  服务与礼品: {健康服务: {到店检测: [1501]}, 卡券礼品: {礼品与会员: [1502, 1503, 1504]}},
}

// oxfmt-ignore
const logos: Record<string, [mark: string, hue: Hue]> = {
  感冒发热: ['thermometer', 'teal'], 肠胃消化: ['bowl-steam', 'orange'], 皮肤外用: ['hand-soap', 'rose'],
  眼耳鼻喉: ['eye', 'blue'], 营养保健: ['orange-slice', 'green'], 滋补养生: ['tea-bag', 'orange'],
  家用仪器: ['heartbeat', 'blue'], 慢病用药: ['pill', 'blue'], 母婴护理: ['baby', 'rose'],
  口腔护理: ['tooth', 'teal'], 绷带与消毒: ['bandaids', 'rose'], 骨骼关节: ['bone', 'orange'],
  草本饮片: ['plant', 'green'], 控糖食品: ['grains', 'gold'], 服务与礼品: ['gift', 'rose'],
}

/** An id tells where a category is: 5012 is the second category below 1, and 50121 the first one below that. */
export function categories() {
  const rows: Category[] = []
  const idsByProduct: Record<number, number[]> = {}
  Object.entries(tree).forEach(([name, seconds], index) => {
    const top = index + 1
    rows.push({id: top, name, level: 1, logo: picture.entrance(...logos[name])})
    Object.entries(seconds).forEach(([name, thirds], index) => {
      const second = 5000 + top * 10 + index + 1
      rows.push({id: second, name, level: 2, parentId: top})
      Object.entries(thirds).forEach(([name, productIds], index) => {
        const third = second * 10 + index + 1
        rows.push({id: third, name, level: 3, parentId: second})
        for (const id of productIds) idsByProduct[id] = [top, second, third]
      })
    })
  })
  return {rows, idsByProduct}
}
