/*
 * Sizes the note cards so that two fit side by side.
 */
import {themes} from '@/constants/themes'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const GAP = themes.$cardGap
/**
 * Both page margins and the gap between the cards are taken off.
 */
const width = columnWidth(2, 2 * themes.$pageMargin + GAP)

/**
 * A cover 160 wide is 120 high.
 */
export const COVER = {width, height: width * 0.75}

export const styles = createStyle({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingTop: GAP, paddingHorizontal: '$pageMargin'},
  card: {width, marginBottom: 0},
})
