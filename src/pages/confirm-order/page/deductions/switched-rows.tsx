import {InfoRow} from '@/components/common/info-row'
import {useChoice} from '../use-choice'
import {deduction} from '../amounts'

interface Props {
  label: string
  hint?: string | false
  /** Whether the last answer's amounts include the discount. */
  isOn: boolean
  disabled?: boolean
  /** The promise has to resolve when the backend has answered. */
  change: (isWanted: boolean) => Promise<void>
  /** The label beside the discount. Without it that row is missing. */
  usage: string | false
  discount: Parameters<typeof deduction>[0]
}

/** A switch for something that pays part of the order, such as points, and a row with its discount. */
export function SwitchedRows({label, hint, isOn, disabled, change, usage, discount}: Props) {
  const [value, onChange] = useChoice(isOn, change)
  return (
    <>
      <InfoRow label={label} hint={hint} toggle={{value, disabled, onChange}} />
      {usage && <InfoRow label={usage} value={deduction(discount)} />}
    </>
  )
}
