/*
 * Draws a tappable gradient banner with an icon and a translated caption, and a press goes through
 * `openPartner` with id 3. It takes no props, so `memo` spares it the page's renders.
 */
import {memo} from 'react'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {openPartner} from './entries'
import {styles} from './style'

/** Opens a partner's forum about health. */
export const Community = memo(function Community() {
  return (
    <Touchable onPress={() => openPartner(3)}>
      <GradientWrapper start="#FFF6E0" end="#FFEAC4" style={styles.community}>
        <Icon type="group" size={19} color="#EB8D01" />
        <Text style={styles.communityText}>{t('user.home.community')}</Text>
      </GradientWrapper>
    </Touchable>
  )
})
