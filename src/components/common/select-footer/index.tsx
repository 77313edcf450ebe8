import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Checkbox} from '@/kit/checkbox'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** How many rows are ticked. */
  count: number
  isAll: boolean
  onCheckAll: (isChecked: boolean) => void
  onDelete: () => void
}

/** The foot of a list from which several rows can be deleted at once. */
export const SelectFooter = ({count, isAll, onCheckAll, onDelete}: Props) => (
  <BottomBar
    summary={
      <Checkbox checked={isAll} onChange={(isChecked) => onCheckAll(isChecked)}>
        {t('common.selectFooter.selectAll')}
      </Checkbox>
    }
  >
    <BarButton
      type="secondary"
      disabled={count <= 0}
      style={count > 0 && styles.delete}
      textStyle={count > 0 && styles.deleteText}
      onPress={() => onDelete()}
    >
      {t('common.selectFooter.delete', {dataLength: count})}
    </BarButton>
  </BottomBar>
)
