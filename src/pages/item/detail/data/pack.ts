import type {ItemDynamicData} from './records'

/** The chosen size, dose or kind, such as "300ml". */
export const packOf = ({sku}: Pick<ItemDynamicData, 'sku'>) => sku?.attributes?.map(({attrVal}) => attrVal).join(' ')
