/*
 * Styles for a section of product cards that reuses the recommend list's title, row and card, and
 * the height that one row takes up.
 */
import {productCardHeight, recommendListStyles} from '@/components/product/product-card/style'
import {createStyle} from '@/utils/style'

const {recommendTitle: title, recommendContent: row, itemWrap: card} = recommendListStyles

export const ROW_HEIGHT = productCardHeight() + Number(card.marginBottom)

export const styles = {...createStyle({section: {paddingTop: 12, paddingHorizontal: '$pageMargin'}}), title, row, card}
