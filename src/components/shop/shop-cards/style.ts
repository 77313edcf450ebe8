/*
 * Styles the row and the column of a shop, which share a white, rounded base.
 */
import {createStyle} from '@/utils/style'

const card = {borderRadius: '$radius_common', backgroundColor: '$white'} as const

/**
 * The automatic top margin of `tags` pushes them to the lower edge when their container is taller
 * than its content.
 */
export const styles = createStyle({
  row: {...card, flexDirection: 'row', gap: 8, padding: 8},
  column: {...card, alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 12},
  logo: {borderRadius: '$radius_sm'},
  topLogo: {marginBottom: 4},
  beside: {flex: 1, gap: 4, paddingVertical: 2},
  name: {fontSize: 16, lineHeight: 22, color: '$colorText'},
  centred: {textAlign: 'center'},
  distance: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  tags: {marginTop: 'auto'},
  // The padding balances the space that each tag has at its right.
  centredTags: {justifyContent: 'center', paddingLeft: 4},
})
