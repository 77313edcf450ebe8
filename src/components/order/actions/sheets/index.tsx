/*
 * Chooses the component for a `Sheet` value. Once both strings are ruled out, only the object form
 * is left, so its `together` and `contract` can be spread as props.
 */
import type {Job, Sheet} from '@/components/order/actions/types'
import {ClaimSheet} from './claim'
import {PickUpCode} from './pick-up-code'
import {TogetherSheet} from './together'

interface Props extends Pick<Job, 'order' | 'refreshData'> {
  sheet: Sheet
  untilChange: () => AbortSignal
  visible: boolean
  onClose: () => void
}

export default function ActionSheet({sheet, refreshData, untilChange, ...props}: Props) {
  if (sheet === 'claim') return <ClaimSheet {...props} />
  if (sheet === 'pickUpCode') return <PickUpCode {...props} />
  return <TogetherSheet {...props} {...sheet} {...{refreshData, untilChange}} />
}
