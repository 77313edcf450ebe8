import {memo} from 'react'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {NativeLinearGradient} from '@/kit/gradient'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {openPartner} from './entries'
import {styles} from './style'

const HONEY = ['#FFF6E0', '#FFEAC4'] as const
const LEFT = {x: 0, y: 0}
const RIGHT = {x: 1, y: 0}

/** Opens a partner's forum about health. */
export const Community = memo(function Community() {
  return (
    <Touchable onPress={() => openPartner(3)}>
      <NativeLinearGradient colors={HONEY} start={LEFT} end={RIGHT} style={styles.community}>
        <Icon type="group" size={19} color="#EB8D01" />
        <Text style={styles.communityText}>{t('user.home.community')}</Text>
      </NativeLinearGradient>
    </Touchable>
  )
})
