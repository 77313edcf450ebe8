/*
 * Draws a reset and a confirm button side by side and leaves their effects to the parent.
 */
import {View} from 'react-native'
import {BarButton} from '@/components/common/bottom-bar'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

interface Props {
  onCancel: () => void
  onSubmit: () => void
}

const styles = createStyle({row: {flexDirection: 'row', gap: 12, padding: 12}})

/**
 * The handlers are wrapped, so they are called without the press event.
 */
export const FilterButtons = ({onCancel, onSubmit}: Props) => (
  <View style={styles.row}>
    <BarButton type="default" onPress={() => onCancel()}>
      {t('member.search.reset')}
    </BarButton>
    <BarButton onPress={() => onSubmit()}>{t('common.action.confirm')}</BarButton>
  </View>
)
