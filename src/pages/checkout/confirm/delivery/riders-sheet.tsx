/*
 * Lets the buyer pick one type of riders. Confirming closes the sheet and reports the type, while
 * cancelling or the back key only closes it.
 */
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Picker} from '@/kit/picker'
import {t} from '@/services/intl'

interface Props {
  visible: boolean
  onClose: () => void
  options: {value: string; label: string}[]
  chosen: string | null | undefined
  onChoose: (type: string) => void
}

export default function RidersSheet({visible, onClose, options, chosen, onChoose}: Props) {
  useBackKey(onClose, visible)
  return (
    <Picker<string>
      title={t('trade.preorder.riders.title')}
      data={options}
      defaultValue={chosen ?? undefined}
      visible={visible}
      onConfirm={([type]) => {
        // Closes even if nothing was picked, but then reports no choice.
        onClose()
        if (type) onChoose(type)
      }}
      onCancel={onClose}
    />
  )
}
