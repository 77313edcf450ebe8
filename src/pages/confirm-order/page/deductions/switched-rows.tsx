import {InfoRow} from '@/components/common/info-row'
import {deduction} from '../amounts'

interface Props {
  label: string
  hint?: string | false
  isOn: boolean
  disabled?: boolean
  onChange: (isWanted: boolean) => void
  /** The label beside the discount. Without it that row is missing. */
  usage: string | false
  discount: Parameters<typeof deduction>[0]
}

/** A switch for something that pays part of the order, such as points, and a row with its discount. */
export function SwitchedRows({label, hint, isOn, disabled, onChange, usage, discount}: Props) {
  return (
    <>
      <InfoRow label={label} hint={hint} toggle={{value: isOn, disabled, onChange}} />
      {usage && <InfoRow label={usage} value={deduction(discount)} />}
    </>
  )
}
