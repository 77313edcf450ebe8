/**
 * The space matters: the part before it becomes the banner's title.
 */
const SLOGANS = ['换季护肤 每满200减20', '家庭药箱 常备药低至五折', '关爱长辈 血压计免费校准']

/**
 * The whole slogan is in the address, so it must be encoded. The rate makes a banner 375 wide 160
 * high.
 */
export const demoBanners = SLOGANS.map((slogan, index) => ({
  src: `/sandbox/pictures/banner/${encodeURIComponent(slogan)}.svg`,
  title: slogan.split(' ')[0],
  link: `/banner/${index + 1}`,
  _rate: 750 / 320,
}))

/**
 * Links count from 1 in the order of the entries.
 */
export const demoIcons = Object.entries({
  感冒发热: 'thermometer.teal',
  肠胃消化: 'bowl-steam.orange',
  皮肤外用: 'hand-soap.rose',
  营养保健: 'orange-slice.green',
  家用仪器: 'heartbeat.blue',
  慢病用药: 'pill.blue',
  热销榜单: 'fire.rose',
  门店: 'storefront.teal',
  药师健康课堂: 'book-open-text.orange',
  全部分类: 'squares-four.teal',
  领券中心: 'ticket.rose',
}).map(([title, name], index) => ({title, src: `/sandbox/pictures/entrance/${name}.png`, link: `/icon/${index + 1}`}))
