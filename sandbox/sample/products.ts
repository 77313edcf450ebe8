/*
 * Expands a compact table of categories into the full list of shop items. For each package of each
 * row, products works out an id, and from this id follow the stock, the shop, the campaigns and
 * the limits, so they stay the same from call to call without being stored. priceOf sets the price
 * of the package, pricesOf adds reductions to it, and soldBy or BY_WEIGHT says in which steps it
 * is sold. The final sort goes by the last two digits of the id and is stable, so the list runs
 * 101, 201, 301 and so on through the categories before 102.
 */
import type {FrontItem} from '@/api/item/search'
import {picture} from '../pictures'
import type {Form} from '../pictures/forms'
import {inDays} from './dates'
import {shops} from './shops'

/** 1 no medicine, 2 and 3 over the counter, 4 and 5 on prescription, 6 herbs. */
type MedicineType = '1' | '2' | '3' | '4' | '5' | '6'

/** The price is that of the first package; the others hold more, or are better models. */
type Row = [name: string, medicineType: MedicineType, price: number, ...packages: [string, string, string]]

/**
 * The id becomes the hundreds of the product ids, so it must be unique. Without prices, the second
 * and third package cost 1.85 and 2.6 times the first.
 */
interface Category {
  id: number
  name: string
  /** How its products are drawn. */
  form: Form
  /** What the packages cost, beside the first. */
  prices?: [number, number, number]
  /** Sold in steps of 100 g, at a price for the kilogram. */
  isWeighed?: true
  /** Below the names. */
  lines: string[]
  /**
   * The position of a row is part of its products' ids, and pages and schedules refer to products
   * by number. Add new rows at the end, because a row put in between would shift the ids of those
   * after it. More than 30 rows would make ids collide, since the packages are 30 apart.
   */
  products: Row[]
}

// oxfmt-ignore
export const categories: Category[] = [
  {
    id: 1,
    name: '感冒发热',
    form: 'box',
    lines: ['换季家中常备', '按说明书或在药师指导下使用', '家庭药箱里的常客'],
    products: [
      ['布洛芬缓释胶囊', '2', 22.8, '0.3g×24粒', '0.3g×48粒', '0.3g×72粒'],
      ['感冒灵颗粒', '2', 13.5, '10g×9袋', '10g×18袋', '10g×27袋'],
      ['对乙酰氨基酚片', '3', 9.9, '0.5g×20片', '0.5g×40片', '0.5g×60片'],
      ['医用退热贴（儿童型）', '1', 19.8, '6贴', '12贴', '18贴'],
      ['板蓝根颗粒', '3', 12.6, '10g×20袋', '10g×40袋', '10g×60袋'],
      ['连花清热胶囊', '2', 14.8, '0.35g×24粒', '0.35g×48粒', '0.35g×72粒'],
      ['小儿氨酚黄那敏颗粒', '2', 11.9, '6g×10袋', '6g×20袋', '6g×30袋'],
      ['维C银翘片', '3', 8.5, '12片×2板', '12片×4板', '12片×6板'],
    ],
  },
  {
    id: 2,
    name: '肠胃消化',
    form: 'sachet',
    lines: ['旅行箱里的安心', '饭后半小时服用', '独立小袋，外出方便'],
    products: [
      ['蒙脱石散', '2', 18.6, '3g×10袋', '3g×20袋', '3g×30袋'],
      ['口服补液盐散', '3', 26, '5.125g×6袋', '5.125g×12袋', '5.125g×18袋'],
      ['健胃消食颗粒', '3', 16.9, '5g×12袋', '5g×24袋', '5g×36袋'],
      ['益生菌冻干粉', '1', 98, '2g×20条', '2g×40条', '2g×60条'],
      ['铝碳酸镁咀嚼片', '2', 27.5, '0.5g×20片', '0.5g×40片', '0.5g×60片'],
      ['保和颗粒', '3', 15.2, '4.5g×10袋', '4.5g×20袋', '4.5g×30袋'],
      ['水溶性膳食纤维粉', '1', 69, '5g×15条', '5g×30条', '5g×45条'],
      ['乳果糖口服溶液', '3', 32.8, '15ml×6袋', '15ml×12袋', '15ml×18袋'],
    ],
  },
  {
    id: 3,
    name: '皮肤外用',
    form: 'tube',
    lines: ['温和不刺激，敏感肌可用', '薄涂于患处，每日两次', '药师推荐的家庭药箱'],
    products: [
      ['莫匹罗星软膏', '2', 21.5, '2%×10g', '2%×20g', '2%×30g'],
      ['氧化锌软膏', '3', 6.8, '20g', '40g', '60g'],
      ['尿素维E乳膏', '3', 12.9, '20g', '50g', '80g'],
      ['积雪草保湿修护霜', '1', 89, '50g', '100g', '150g'],
      ['炉甘石洗剂', '3', 9.6, '100ml', '200ml', '300ml'],
      ['医用重组胶原蛋白凝胶', '1', 128, '15g', '30g', '45g'],
      ['双氯芬酸二乙胺乳胶剂', '2', 29.9, '20g', '40g', '60g'],
      ['婴儿护臀膏', '1', 45, '60g', '100g', '150g'],
    ],
  },
  {
    id: 4,
    name: '眼耳鼻喉',
    form: 'dropper',
    lines: ['长时间看屏幕，记得让眼睛休息', '开封后请在四周内用完', '细雾喷头，轻柔舒适'],
    products: [
      ['玻璃酸钠滴眼液', '2', 38, '0.1%×10ml', '0.1%×10ml×2支', '0.1%×10ml×3支'],
      ['生理性海水滴鼻液', '1', 25.8, '15ml', '30ml', '60ml'],
      ['维生素D滴剂（儿童型）', '2', 52, '400IU×30粒', '400IU×60粒', '400IU×90粒'],
      ['左氧氟沙星滴眼液', '5', 24, '5ml', '5ml×2支', '5ml×3支'],
      ['布地奈德鼻喷雾剂', '2', 56.5, '64μg×60喷', '64μg×120喷', '64μg×240喷'],
      ['西瓜霜含片', '3', 10.8, '0.6g×24片', '0.6g×48片', '0.6g×72片'],
      ['蒸汽热敷眼罩', '1', 39.9, '10片', '20片', '40片'],
      ['洗耳液', '1', 28, '15ml', '30ml', '45ml'],
    ],
  },
  {
    id: 5,
    name: '维生素与营养',
    form: 'bottle',
    lines: ['每日一片，营养到位', '保健食品不能代替药物', '不添加蔗糖'],
    products: [
      ['维生素C咀嚼片（甜橙味）', '1', 39.9, '100片', '200片', '300片'],
      ['钙维生素D软胶囊', '1', 79, '90粒', '180粒', '270粒'],
      ['深海鱼油软胶囊', '1', 128, '120粒', '240粒', '360粒'],
      ['复合维生素B片', '3', 19.9, '60片', '100片', '200片'],
      ['叶黄素酯软糖', '1', 88, '60粒', '120粒', '180粒'],
      ['褪黑素维生素B6片', '1', 59, '60片', '120片', '180片'],
      ['辅酶Q10软胶囊', '1', 139, '60粒', '120粒', '180粒'],
      ['葡萄糖酸锌口服液', '3', 24.5, '10ml×12支', '10ml×24支', '10ml×36支'],
    ],
  },
  {
    id: 6,
    name: '滋补养生',
    form: 'jar',
    lines: ['产地直采，批批检验', '泡水、煲汤、煮粥都好', '送长辈的心意'],
    products: [
      ['头茬枸杞', '6', 49, '250g', '500g', '1000g'],
      ['西洋参片', '6', 198, '100g', '200g', '300g'],
      ['红枣桂圆膏', '1', 58, '300g', '600g', '900g'],
      ['蜂蜜柚子茶', '1', 36, '480g', '960g', '1440g'],
      ['黄芪片', '6', 42, '250g', '500g', '750g'],
      ['胎菊', '6', 38, '100g', '200g', '300g'],
      ['黑芝麻丸', '1', 46, '9g×10丸', '9g×20丸', '9g×30丸'],
      ['灵芝孢子粉', '1', 268, '1g×30袋', '1g×60袋', '1g×90袋'],
    ],
  },
  {
    id: 7,
    name: '家用仪器',
    form: 'monitor',
    prices: [1, 1.35, 1.8],
    lines: ['两年质保，只换不修', '大屏幕，长辈也看得清', '数据可记录，复诊带给医生看'],
    products: [
      ['上臂式电子血压计', '1', 229, '标准款', '语音款', '蓝牙款'],
      ['血糖仪套装', '1', 159, '含试纸50片', '含试纸100片', '含试纸200片'],
      ['红外额温计', '1', 99, '标准款', '静音款', '语音款'],
      ['指夹式血氧仪', '1', 119, '标准款', '双色屏款', '蓝牙款'],
      ['压缩式雾化器', '1', 269, '标准款', '静音款', '便携款'],
      ['家用制氧机', '1', 1899, '1升机', '3升机', '5升机'],
      ['电动洗鼻器', '1', 149, '成人款', '儿童款', '家庭装'],
      ['筋膜按摩枪', '1', 299, '迷你款', '标准款', '专业款'],
    ],
  },
  {
    id: 8,
    name: '慢病用药',
    form: 'blister',
    lines: ['凭处方销售，药师审核后发货', '按时服药，定期复诊'],
    products: [
      ['苯磺酸氨氯地平片', '4', 29.8, '5mg×28片', '5mg×56片', '5mg×84片'],
      ['阿托伐他汀钙片', '4', 42.5, '20mg×28片', '20mg×56片', '20mg×84片'],
      ['盐酸二甲双胍缓释片', '5', 24.6, '0.5g×60片', '0.5g×120片', '0.5g×180片'],
      ['缬沙坦胶囊', '4', 36, '80mg×28粒', '80mg×56粒', '80mg×84粒'],
      ['瑞舒伐他汀钙片', '4', 39.8, '10mg×28片', '10mg×56片', '10mg×84片'],
      ['琥珀酸美托洛尔缓释片', '4', 33.6, '47.5mg×28片', '47.5mg×56片', '47.5mg×84片'],
      ['阿卡波糖片', '5', 45.9, '50mg×30片', '50mg×60片', '50mg×90片'],
      ['非布司他片', '4', 58, '40mg×14片', '40mg×28片', '40mg×42片'],
    ],
  },
  {
    id: 9,
    name: '母婴护理',
    form: 'tube',
    lines: ['新生儿可用', '无香精，无酒精', '妈妈们的回购清单'],
    products: [
      ['婴儿润肤乳', '1', 68, '200ml', '400ml', '600ml'],
      ['宝宝防晒霜', '1', 98, '30g', '50g', '80g'],
      ['孕妇叶酸片', '3', 35, '0.4mg×31片', '0.4mg×62片', '0.4mg×93片'],
      ['乳头修护霜', '1', 79, '10g', '30g', '50g'],
      ['儿童牙膏（草莓味）', '1', 26.9, '50g', '100g', '150g'],
      ['婴儿洗发沐浴露', '1', 72, '250ml', '500ml', '750ml'],
      ['儿童驱蚊液', '1', 45, '50ml', '100ml', '150ml'],
      ['产妇卫生巾', '1', 32, '10片', '20片', '30片'],
    ],
  },
  {
    id: 10,
    name: '口腔护理',
    form: 'tube',
    lines: ['牙医也在用', '刷牙后再用，效果更好'],
    products: [
      ['抗敏感牙膏', '1', 32.9, '100g', '200g', '300g'],
      ['含氟漱口水', '1', 29, '250ml', '500ml', '1000ml'],
      ['冲牙器', '1', 199, '便携款', '标准款', '家庭款'],
      ['牙线棒', '1', 12.9, '50支', '100支', '200支'],
      ['复方氯己定含漱液', '3', 18.5, '150ml', '300ml', '450ml'],
      ['电动牙刷头', '1', 59, '2支', '4支', '8支'],
      ['假牙清洁片', '1', 25, '30片', '60片', '90片'],
      ['口腔溃疡贴', '1', 22, '6片', '12片', '18片'],
    ],
  },
  {
    id: 11,
    name: '绷带与消毒',
    form: 'box',
    lines: ['家庭、办公室、车上各备一份', '独立包装，干净卫生'],
    products: [
      ['碘伏消毒棉棒', '1', 9.9, '20支', '50支', '100支'],
      ['防水创可贴', '1', 12.8, '20片', '50片', '100片'],
      ['医用外科口罩', '1', 19.9, '20只', '50只', '100只'],
      ['75%酒精消毒湿巾', '1', 14.5, '40片', '80片', '120片'],
      ['弹性绷带', '1', 16, '7.5cm×4.5m', '10cm×4.5m', '15cm×4.5m'],
      ['医用纱布块', '1', 8.8, '10片', '25片', '50片'],
      ['家用急救包', '1', 89, '单人款', '家庭款', '车载款'],
      ['冷热敷袋', '1', 22.5, '小号', '中号', '大号'],
    ],
  },
  {
    id: 12,
    name: '骨骼关节',
    form: 'box',
    lines: ['久坐久站的你', '温热贴敷，轻松一整天'],
    products: [
      ['氨糖软骨素钙片', '1', 139, '60片', '120片', '180片'],
      ['远红外磁疗贴', '1', 35, '5贴', '10贴', '20贴'],
      ['护膝', '1', 79, 'M码', 'L码', 'XL码'],
      ['护腰带', '1', 109, 'M码', 'L码', 'XL码'],
      ['云南草本喷雾剂', '3', 42, '50ml', '85ml', '120ml'],
      ['硫酸氨基葡萄糖胶囊', '2', 48.6, '0.25g×20粒', '0.25g×40粒', '0.25g×60粒'],
      ['发热颈椎贴', '1', 29.9, '6片', '12片', '24片'],
      ['碳酸钙D3片', '3', 45, '600mg×30片', '600mg×60片', '600mg×100片'],
    ],
  },
  {
    id: 13,
    name: '草本饮片',
    form: 'jar',
    prices: [1, 1.35, 1.8],
    isWeighed: true,
    lines: ['按克称重，现称现包', '可代煎，真空小袋装'],
    products: [
      ['陈皮', '6', 128, '一级', '特级', '五年陈'],
      ['茯苓', '6', 76, '一级', '特级', '选货'],
      ['薏苡仁', '6', 24, '一级', '特级', '选货'],
      ['麦冬', '6', 158, '一级', '特级', '选货'],
      ['决明子', '6', 36, '一级', '特级', '选货'],
      ['金银花', '6', 298, '一级', '特级', '选货'],
      ['当归片', '6', 168, '一级', '特级', '选货'],
      ['酸枣仁', '6', 468, '一级', '特级', '选货'],
    ],
  },
  {
    id: 14,
    name: '控糖食品',
    form: 'bottle',
    lines: ['无蔗糖，低升糖', '营养师配餐推荐'],
    products: [
      ['无糖燕麦饼干', '1', 29.9, '200g', '400g', '800g'],
      ['代糖（赤藓糖醇）', '1', 19.9, '40条', '100条', '200条'],
      ['苦荞茶', '1', 35, '250g', '500g', '750g'],
      ['全营养配方粉', '1', 168, '400g', '800g', '1200g'],
      ['魔芋饭', '1', 45, '180g×6盒', '180g×12盒', '180g×24盒'],
      ['高蛋白营养棒', '1', 59, '35g×6根', '35g×12根', '35g×24根'],
      ['中老年乳清蛋白粉', '1', 198, '450g', '900g', '1350g'],
      ['无糖黑芝麻糊', '1', 32, '30g×10袋', '30g×20袋', '30g×30袋'],
    ],
  },
]

/**
 * One package of a row, so each row yields three products with their own ids, stock and shop.
 * Product 101 has the itemId 20_101, the SKU 1011 and the code SG101. The diseases in pharmacy.ts
 * have codes of the same form, so a code alone does not tell which of the two is meant.
 */
export interface Product extends FrontItem {
  name: string
  availableQuantity: number
  frontSkuList: {generalCode: string}[]
  categoryId: number
  /** What is bought: a product has one SKU. */
  skuId: number
  /**
   * The package alone, such as 0.3g×24粒. It is also the end of name and itemName.
   */
  specification: string
  /** How much of it one person may buy. */
  quota: number | null
}

/** More costs less a piece, and ends as prices do: 42.2 → 41.9, 268.6 → 268. */
const priceOf = (price: number, factor: number) => {
  // The first package keeps the price from the table. The rounding below would turn 22.8 into
  // 22.9.
  if (factor === 1) return price
  // From 99.5 up to 100 the result is 99.9, and from 100 on the decimals are cut off.
  return price * factor < 100 ? Math.round(price * factor) - 0.1 : Math.floor(price * factor)
}

/** One shop item for each package, spread over the three shops. Ids tell the category: 101 to 199 belong to the first. */
export const products = (): Product[] => {
  // Fetched once for the whole list, not again for each product.
  const allShops = shops()
  const all = categories.flatMap((category) =>
    category.products.flatMap(([name, medicineType, price, ...packages], row) =>
      packages.map((specification, pack) => {
        // The second package of the second row in category 1 is 100 + 30 + 1 + 1 = 132. The first
        // packages thus have the low numbers, 101 to 108, which the pages use.
        const id = category.id * 100 + pack * 30 + row + 1
        // toFixed removes the noise of floating-point arithmetic, and the plus sign makes the text
        // a number again. A first package at 22.8 leads to 41.9 and 58.9 for the others.
        const salePrc = +priceOf(price, (category.prices ?? [1, 1.85, 2.6])[pack]!).toFixed(2)
        // Multiples of 26, such as 104, are sold out, and ids with a remainder of 15, such as 301,
        // have 3 left. The others get 20 to 499; 101 has 397. It has to be ??, because || would
        // replace the 0 as well.
        const stock = [0, 3][(id * 7) % 26] ?? 20 + ((id * 37) % 480)
        // With three shops, a plain id % 3 would equal the index into CAMPAIGNS, and each shop
        // would have just one kind of campaign. 101 % 29 is 14, which leads to the third shop.
        const shop = allShops[(id % 29) % allShops.length]! // out of step with the campaigns: each shop has some of each
        // The advertising line moves on with the package, so neighbouring sizes of a product show
        // different ones; where a category has only two lines, the first and third size share one.
        // Weighed goods take BY_WEIGHT in place of soldBy and so have no limits on quantity.
        return {
          id,
          itemId: 20_000 + id,
          skuId: id * 10 + 1,
          defaultSkuId: id * 10 + 1,
          name: `${name} ${specification}`,
          itemName: `${name} ${specification}`,
          specification,
          advertise: category.lines[(row + pack) % category.lines.length],
          categoryId: category.id,
          mainImage: picture.product({form: category.form, id}),
          ...pricesOf(id, salePrc, medicineType),
          inStock: stock ? 1 : 0,
          availableQuantity: stock,
          medicineType,
          rxFlag: medicineType === '4' || medicineType === '5',
          frontSkuList: [{generalCode: `SG${id}`}],
          quota: medicineType === '2' ? 5 : null,
          ...(category.isWeighed ? BY_WEIGHT : soldBy(id)),
          shopId: shop.id,
          shopName: shop.name,
          shopType: shop.shopType,
          merchantId: shop.merchantId,
          distributeMode: shop.distributeMode,
          commerceType: 'GENERAL_COMMERCE',
        }
      }),
    ),
  )
  // Else every list would begin with one medicine in three sizes.
  return all.sort((a, b) => (a.id % 100) - (b.id % 100))
}

/**
 * The index is id % 3, so the order decides which product gets which campaign. The products share
 * these objects, and a change to one would show in all products that have it.
 */
const CAMPAIGNS = [
  {playType: 'FULL_DEDUCTION', playTags: '满99减10'},
  {playType: 'COUPON', playTags: '满59减5'},
  {playType: 'FULL_OFF', playTags: '2件8.5折'},
]

/** A third are reduced, some of them for members only. Medicines on prescription may not be advertised. */
function pricesOf(id: number, salePrc: number, medicineType: MedicineType) {
  // Without a reduction the three prices are equal.
  const plain = {salePrc, lowPrc: salePrc, originalPrc: salePrc}
  // This must come before the campaigns are chosen. Such products have no campaigns field at all,
  // whereas the others have at least an empty list.
  if (medicineType === '4' || medicineType === '5') return plain
  // 101 % 4 is 1 and 101 % 3 is 2, so product 101 gets the third campaign. 102 gets none.
  const campaigns = id % 4 === 1 ? [CAMPAIGNS[id % CAMPAIGNS.length]!] : []
  // A remainder of 2 by 9 is also one of 2 by 3, so this case must be decided before the general
  // reduction at the end, which would otherwise take it. The sale price stays as it is; only the
  // member price is lower: 101 costs 22.8, and 20.5 for members.
  if (id % 9 === 2) {
    const memberPrice = +(salePrc * 0.9).toFixed(1)
    return {...plain, campaigns: [{playType: 'MEMBERBENEFITS', memberPrice}, ...campaigns]}
  }
  // Two thirds of the ids leave here with equal prices, perhaps with a campaign.
  if (id % 3 !== 2) return {...plain, campaigns}
  const running = {playType: 'STRAIGHT_DOWN', campaignStartAt: inDays(-3), campaignEndAt: inDays(4)}
  // The reduction raises the original price and leaves the sale price: 104 sells at 19.8 instead
  // of 25. Odd ids also get the running campaign with its start and end; for even ids the spread
  // of 0 adds nothing.
  return {...plain, originalPrc: Math.round(salePrc * 1.25), campaigns, ...(id % 2 && running)}
}

/**
 * The step of 0.1 kg is the 100 g by which these goods are sold, and their price is for a whole
 * kilogram.
 */
const BY_WEIGHT = {businessType: 'WEIGH', sku: {adjustStep: 0.1, marketingUnit: 'kg'}}

/** Some goods are sold only a few at a time. */
function soldBy(id: number) {
  // An id that meets both conditions gets only the minimum, as 135 does. 102 is sold from 2
  // pieces, 161 up to 3, and for the rest the spread of false adds no limit.
  const limits = id % 11 === 3 ? {minLimitQty: 2} : id % 13 === 5 && {maxLimitQty: 3}
  return {businessType: 'NORMAL', sku: {adjustStep: 1, marketingUnit: '件'}, ...limits}
}
