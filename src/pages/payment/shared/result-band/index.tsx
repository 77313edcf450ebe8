import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {LightStatusBar} from '@/components/common/light-status-bar'
import {OutlineButton} from '@/components/common/outline-button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type Props = PropsWithChildren<{
  colours: {start: string; end: string}
  icon?: IconType
  /** How the payment has ended. */
  text: string
  /** A smaller line below. */
  note?: string | undefined
}>

/** The top of a page without a header. Its children are the `Way`s on. */
export function ResultBand({colours, icon, text, note, children}: Props) {
  return (
    <GradientWrapper {...colours} style={styles.band}>
      <LightStatusBar />
      <HeaderButton
        icon="left"
        label={t('common.modal.backBtn')}
        style={styles.back}
        onPress={NavigationService.back}
      />
      <View style={styles.status}>
        {!!icon && <Icon type={icon} size={28} color="#fff" />}
        <Text role="heading" style={styles.statusText}>
          {text}
        </Text>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.ways}>{children}</View>
    </GradientWrapper>
  )
}

interface WayProps {
  text: string
  /** What most people want next. */
  isMain?: boolean
  isBusy?: boolean
  onPress: () => unknown
}

export const Way = ({text, isMain, isBusy, onPress}: WayProps) => (
  <OutlineButton isMain={isMain} loading={isBusy} style={styles.way} onPress={() => void onPress()}>
    {text}
  </OutlineButton>
)
