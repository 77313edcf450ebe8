/*
 * Builds what a product's detail page says about it: HTML blocks, leaflet and certificate
 * pictures, a licence number and grouped attribute rows. Each result is computed from the record
 * passed in, and nothing is kept between calls. `isMedicine` is the shared switch: it chooses the
 * long text, decides whether there is a leaflet, and decides whether a licence number appears
 * among the facts.
 */
import {uniq} from 'es-toolkit'
import type {AttributeGroup} from '@/api/item/product'
import {isOverTheCounter, needsPrescription} from '@/utils/medicine'
import {picture} from '../pictures'
import type {Hue} from '../pictures/colours'
import type {Category, Product} from '../records/goods'

/**
 * The position in this list matters, as `descriptionOf` picks by index. Adding, removing or moving
 * a hue recolours the banners of existing products.
 */
const HUES: Hue[] = ['teal', 'blue', 'orange', 'rose', 'violet', 'green', 'gold']

const isMedicine = (product: Product) =>
  needsPrescription(product.medicineType) || isOverTheCounter(product.medicineType)

/**
 * `index` is a position in `skus` and must exist there, or reading the specification throws.
 */
const picturedPack = ({form, id, name, skus}: Product, index: number) => ({
  form,
  id,
  name,
  size: skus[index].specification,
})

export function descriptionOf(product: Product) {
  const {id, name, advertise, skus, itemType} = product
  // Gifts leave before a banner is built, so they may have fewer packs than the banners below ask
  // for.
  if (itemType === 'GIFT') return []
  // The remainder ties the colour to the id, so a product looks the same on each call: 702 % 7 is
  // 2, which gives orange.
  const hue = HUES[id % HUES.length]
  const banner = (title: string, subtitle: string, packs: number[], isStrong = false) =>
    `<img src="${picture.sheet({
      width: 375,
      height: 250,
      tiles: [{hue, title, subtitle, isStrong, goods: packs.map((pack) => picturedPack(product, pack))}],
    })}">`
  // The part before the first space is compared, so '10mg 24片' and '10mg 48片' are listed once, as
  // '10mg'.
  const sizes = uniq(skus.map(({specification}) => specification.split(' ')[0])).join('、')
  // The second banner reads packs 1, 0 and 2, which puts the default-position pack in the middle.
  // Products other than gifts therefore need at least three SKUs.
  return [
    `<div>${banner(name, advertise, [0], true)}${banner('可选规格', sizes, [1, 0, 2])}</div>`,
    `<div style="padding: 12px; color: #333; font-size: 14px; line-height: 1.8">${textOf(product)}</div>`,
  ]
}

const SERVICE = `<h3>购买须知</h3>
<p>门店商品由附近药房发货，快递商品由仓库发出。收到后请先核对品名、规格、批号和有效期，再签收。</p>
<p>药品属于特殊商品，除质量问题外，售出后不予退换。其他商品在不影响二次销售的情况下，签收后七天内可以申请退货。</p>`

const MEDICINE = `<h3>用药提醒</h3>
<p>请仔细阅读说明书，并按说明书使用，或在药师指导下购买和使用。</p>
<p>对本品成份过敏者禁用，过敏体质者慎用。孕妇、哺乳期妇女、儿童和老年人，请先咨询医生或药师。</p>
<p>如正在使用其他药品，使用本品前请咨询医生或药师，避免同时服用含有相同成份的药品。</p>
<h3>怎样保存</h3>
<p>密封，放在阴凉干燥处，远离厨房和浴室。请将药品放在儿童不能接触的地方，性状发生改变时不要使用。</p>
<h3>什么时候该去看医生</h3>
<p>用药三天后症状没有缓解，或出现皮疹、呼吸不畅、持续高热等情况，请立即停药，并带上药品包装就医。</p>`

/**
 * The full stop after the advertising line is added here, so the record should hold the line
 * without one.
 */
const textOf = (product: Product) =>
  isMedicine(product) ? MEDICINE + SERVICE : `<p>${product.advertise}。</p>${SERVICE}`

export const salePolicyOf = ({name}: Category) => `<p><b>${name}</b>类商品的售后服务：</p>
<p>一、签收时请核对商品。如有破损、错发、漏发或临近有效期，请在签收后 48 小时内联系客服，由我们承担往返运费。</p>
<p>二、药品属于特殊商品，除质量问题外，售出后不予退换；其他商品未拆封且不影响二次销售的，签收后七天内可以申请退货。</p>
<p>三、退款会在门店收到商品并确认后的一至三个工作日内，按原支付方式退回。</p>`

/**
 * The result is a list in both cases: one picture for a medicine, an empty list for other goods,
 * so callers need no null check.
 */
export const leafletOf = (product: Product) =>
  isMedicine(product)
    ? [
        picture.leaflet({
          title: `${product.name}说明书`,
          rows: [
            ['药品名称', product.name],
            ['规格', product.skus.map(({specification}) => specification).join('；')],
            ['用法用量', '详见包装内说明书。请遵医嘱，或在药师指导下使用。'],
            ['不良反应', '偶见恶心、头晕、皮疹，停药后一般可自行消失。如持续不适，请及时就医。'],
            ['禁忌', '对本品任何成份过敏者禁用。'],
            ['注意事项', '不能同时服用含有相同成份的其他药品。服药期间不宜饮酒。'],
            ['贮藏', '密封，置阴凉干燥处。'],
            ['有效期', '24个月'],
            ['生产企业', product.brand.name],
          ],
        }),
      ]
    : []

/** Medical devices have a certificate of registration. Their ids are those from 700 to 799. */
export const certificatesOf = ({id, name, brand}: Product) =>
  Math.floor(id / 100) === 7
    ? [
        picture.leaflet({
          title: '医疗器械注册证',
          rows: [
            ['注册证编号', `沪械注准2026207${id}`],
            ['注册人', brand.name],
            ['产品名称', name],
            ['适用范围', '供家庭日常健康监测和护理使用。'],
            ['有效期', '自批准之日起五年。'],
          ],
        }),
      ]
    : []

/**
 * Rows without a value disappear, because `flatMap` flattens the empty list to nothing and keeps a
 * plain object as it is.
 */
const shown = (facts: [attrKey: string, attrVal: string | undefined][]) =>
  facts.flatMap(([attrKey, attrVal]) => (attrVal ? {attrKey, attrVal, isDisplay: true} : []))

/**
 * Adding the id, instead of joining strings, keeps the leading digits and the length: id 42 gives
 * H20200042.
 */
export const licenceOf = (product: Product) => (isMedicine(product) ? `国药准字H${20_200_000 + product.id}` : undefined)

/**
 * An undefined value is the way to leave a row out. So the licence shows for medicines, the unit
 * for goods sold by weight, and the doping row for products marked as such.
 */
export function factsOf(product: Product): AttributeGroup[] {
  const {name, brand, skus, unitName, businessType, origin, isDoping} = product
  return [
    {
      group: 'BASIC',
      otherAttributes: shown([
        ['商品名称', name],
        ['品牌', brand.name],
        ['规格', skus.map(({specification}) => specification).join('；')],
        ['批准文号', licenceOf(product)],
        ['产地', origin ?? '中国'],
      ]),
    },
    {
      group: 'COMMON',
      otherAttributes: shown([
        ['保质期', '24个月'],
        ['销售单位', businessType === 'WEIGH' ? unitName : undefined],
        ['是否兴奋剂', isDoping ? '是' : undefined],
      ]),
    },
  ]
}
