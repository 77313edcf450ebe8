/*
 * Offers the reasons in a picker and passes on the confirmed one, with the back key tied to
 * onClose while the picker is visible.
 */
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Picker} from '@/kit/picker'
import {t} from '@/services/intl'

interface Props {
  visible: boolean
  onClose: () => void
  options: {value: string; label: string}[]
  chosen: string | undefined
  onChoose: (reason: string) => void
}

export default function ReasonSheet({visible, onClose, options, chosen, onChoose}: Props) {
  useBackKey(onClose, visible)
  return (
    <Picker<string>
      title={t('trade.asApply.afterSaleReasons')}
      data={options}
      defaultValue={chosen}
      visible={visible}
      onConfirm={([reason]) => {
        // Closes in either case; confirming without a reason changes nothing.
        onClose()
        if (reason) onChoose(reason)
      }}
      onCancel={onClose}
    />
  )
}
