/*
 * Holds the styles of both the short section on the item's page and the layer with all
 * evaluations. A filter's label is 20 + 2 × 4 + 2 × 1 = 30 high, so its radius of 15 makes round
 * ends, while its touchable fills the bar's 52.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  evaluation: {gap: 8},
  all: {alignSelf: 'center', minWidth: 96},

  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  filters: {height: 52, backgroundColor: '$white'},
  filterRow: {alignItems: 'center', flexDirection: 'row', paddingHorizontal: 8},
  filterReach: {height: 52, justifyContent: 'center', paddingHorizontal: 4},
  filter: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: 15,
    fontSize: 13,
    lineHeight: 20,
    color: '$colorTextSecondary',
    backgroundColor: '$colorBackground',
    overflow: 'hidden',
  },
  chosenFilter: {borderColor: '$primaryColor', color: '$primaryDeep', backgroundColor: '$primaryTint'},
})
