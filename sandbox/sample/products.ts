import {picture} from '../pictures'
import type {Form} from '../pictures/forms'

interface Row {
  id: number
  name: string
  specification: string
  price: number
  /** The price before, where it was reduced. */
  was?: number
  stock: number
  /** 1 no medicine, 2 and 3 over the counter, 4 and 5 on prescription, 6 herbs. */
  medicineType: '1' | '2' | '3' | '4' | '5' | '6'
}

/** The form decides how the products of a category are drawn. */
export const categories: {id: number; name: string; form: Form; products: Row[]}[] = [
  {
    id: 1,
    name: '感冒发热',
    form: 'box',
    products: [
      {
        id: 101,
        name: '布洛芬缓释胶囊',
        specification: '0.3g×24粒',
        price: 22.8,
        was: 28,
        stock: 260,
        medicineType: '2',
      },
      {id: 102, name: '感冒灵颗粒', specification: '10g×9袋', price: 13.5, stock: 480, medicineType: '2'},
      {
        id: 103,
        name: '对乙酰氨基酚片',
        specification: '0.5g×20片',
        price: 9.9,
        was: 12.5,
        stock: 95,
        medicineType: '3',
      },
      {id: 104, name: '医用退热贴（儿童型）', specification: '6贴', price: 19.8, stock: 130, medicineType: '1'},
    ],
  },
  {
    id: 2,
    name: '肠胃消化',
    form: 'sachet',
    products: [
      {id: 201, name: '蒙脱石散', specification: '3g×10袋', price: 18.6, was: 23, stock: 210, medicineType: '2'},
      {id: 202, name: '口服补液盐散', specification: '5.125g×6袋', price: 26, stock: 88, medicineType: '3'},
      {id: 203, name: '健胃消食颗粒', specification: '5g×12袋', price: 16.9, stock: 340, medicineType: '3'},
      {id: 204, name: '益生菌冻干粉', specification: '2g×20条', price: 98, was: 128, stock: 76, medicineType: '1'},
    ],
  },
  {
    id: 3,
    name: '皮肤外用',
    form: 'tube',
    products: [
      {id: 301, name: '莫匹罗星软膏', specification: '2%×10g', price: 21.5, stock: 150, medicineType: '2'},
      {id: 302, name: '氧化锌软膏', specification: '20g', price: 6.8, stock: 520, medicineType: '3'},
      {id: 303, name: '尿素维E乳膏', specification: '20g', price: 12.9, was: 15.9, stock: 64, medicineType: '3'},
      {id: 304, name: '积雪草保湿修护霜', specification: '50g', price: 89, was: 119, stock: 42, medicineType: '1'},
    ],
  },
  {
    id: 4,
    name: '眼耳鼻喉',
    form: 'dropper',
    products: [
      {id: 401, name: '玻璃酸钠滴眼液', specification: '0.1%×10ml', price: 38, was: 45, stock: 120, medicineType: '2'},
      {id: 402, name: '生理性海水滴鼻液', specification: '15ml', price: 25.8, stock: 90, medicineType: '1'},
      {id: 403, name: '维生素D滴剂（儿童型）', specification: '400IU×30粒', price: 52, stock: 3, medicineType: '2'},
      {id: 404, name: '左氧氟沙星滴眼液', specification: '5ml', price: 24, stock: 70, medicineType: '5'},
    ],
  },
  {
    id: 5,
    name: '维生素与营养',
    form: 'bottle',
    products: [
      {
        id: 501,
        name: '维生素C咀嚼片（甜橙味）',
        specification: '100片',
        price: 39.9,
        was: 59,
        stock: 300,
        medicineType: '1',
      },
      {id: 502, name: '钙维生素D软胶囊', specification: '90粒', price: 79, was: 109, stock: 180, medicineType: '1'},
      {id: 503, name: '深海鱼油软胶囊', specification: '120粒', price: 128, was: 168, stock: 57, medicineType: '1'},
      {id: 504, name: '复合维生素B片', specification: '60片', price: 19.9, stock: 240, medicineType: '3'},
    ],
  },
  {
    id: 6,
    name: '滋补养生',
    form: 'jar',
    products: [
      {id: 601, name: '头茬枸杞', specification: '250g', price: 49, was: 68, stock: 160, medicineType: '6'},
      {id: 602, name: '西洋参片', specification: '100g', price: 198, was: 268, stock: 25, medicineType: '6'},
      {id: 603, name: '红枣桂圆膏', specification: '300g', price: 58, stock: 84, medicineType: '1'},
      {id: 604, name: '蜂蜜柚子茶', specification: '480g', price: 36, stock: 110, medicineType: '1'},
    ],
  },
  {
    id: 7,
    name: '家用仪器',
    form: 'monitor',
    products: [
      {id: 701, name: '上臂式电子血压计', specification: '1台', price: 229, was: 299, stock: 36, medicineType: '1'},
      {id: 702, name: '血糖仪套装', specification: '含试纸50片', price: 159, was: 199, stock: 48, medicineType: '1'},
      {id: 703, name: '红外额温计', specification: '1支', price: 99, was: 149, stock: 72, medicineType: '1'},
      {id: 704, name: '指夹式血氧仪', specification: '1台', price: 119, stock: 0, medicineType: '1'},
    ],
  },
  {
    id: 8,
    name: '慢病用药',
    form: 'blister',
    products: [
      {id: 801, name: '苯磺酸氨氯地平片', specification: '5mg×28片', price: 29.8, stock: 140, medicineType: '4'},
      {id: 802, name: '阿托伐他汀钙片', specification: '20mg×28片', price: 42.5, stock: 105, medicineType: '4'},
      {id: 803, name: '盐酸二甲双胍缓释片', specification: '0.5g×60片', price: 24.6, stock: 190, medicineType: '5'},
      {id: 804, name: '缬沙坦胶囊', specification: '80mg×28粒', price: 36, stock: 66, medicineType: '4'},
    ],
  },
]

/** One shop item for each product, spread over the three shops. */
export const products = () =>
  categories.flatMap(({id: categoryId, form, products: rows}) =>
    rows.map(({price, was, stock, ...row}) => ({
      ...row,
      categoryId,
      form,
      shopId: 301 + (row.id % 3),
      skuId: row.id * 10 + 1,
      mainImage: picture.product({form, id: row.id}),
      salePrc: price,
      originalPrc: was ?? price,
      availableQuantity: stock,
      rxFlag: row.medicineType === '4' || row.medicineType === '5',
    })),
  )
