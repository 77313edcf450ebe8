/**
 * Derives a shop's pharmacist from its id alone, so repeated calls agree: 302 % 7 is 1, the second
 * name.
 */
const NAMES = ['林知微', '周予安', '顾清和', '许南星', '程念白', '叶青禾', '宋知夏']

export const pharmacistOf = (shopId: number) => ({
  name: NAMES[shopId % NAMES.length],
  licence: `ZY00310${String(shopId * 7).padStart(5, '0')}`,
  profile: '执业药师，从业十二年，擅长慢病用药指导和家庭药箱整理。',
})
