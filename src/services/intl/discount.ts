import {round} from '@/utils/round'
import {getTextLocale} from './texts'

/**
 * The figure of a discount. The backend sends how many tenths of the price are left to pay. Chinese says just that,
 * "8.5折", and English what is taken off, "15% off".
 */
export function discountFigure(tenths: number | string | null | undefined) {
  const figure = tenths === '' ? NaN : Number(tenths ?? NaN)
  if (Number.isNaN(figure)) return ''
  return round(getTextLocale() === 'zh-CN' ? figure : 100 - 10 * figure, 2)
}
