/*
 * Draws the coloured band that tells how a payment stands, with a back button above the text and
 * the ways on below it. `ResultBand` takes its colours from `isPaid` alone, and places its
 * children in a row. `Way` is the button meant for that row.
 */
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {HeaderButton} from '@/components/common/header/header-button'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

type Props = PropsWithChildren<{
  isPaid?: boolean
  icon?: IconType
  text: string
  /**
   * Empty text draws nothing: `!!` keeps an empty string from landing outside a `Text`, which
   * React Native doesn't allow.
   */
  note?: string | undefined
}>

/** The top of a page without a header. Its children are the buttons that lead on (`Way`). */
export function ResultBand({isPaid, icon, text, note, children}: Props) {
  // A missing `isPaid` counts as unpaid, so a pending payment gets amber too.
  const ink = isPaid ? themes.$primaryDeep : themes.$colorTextAmber
  // The live region lets a screen reader speak the new text when the status changes on the open
  // page.
  return (
    <View style={[styles.band, isPaid && styles.paid]}>
      <HeaderButton icon="left" label={t('common.modal.backBtn')} onPress={NavigationService.goBack} />
      <View aria-live="polite" style={styles.status}>
        {!!icon && <Icon type={icon} size={28} color={ink} />}
        <Text role="heading" style={[styles.statusText, {color: ink}]}>
          {text}
        </Text>
      </View>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.ways}>{children}</View>
    </View>
  )
}

interface WayProps {
  text: string
  /** Fills the button that most people want next. */
  isMain?: boolean
  isBusy?: boolean
  onPress: () => unknown
}

/**
 * The result of `onPress` is dropped, so a handler that returns a promise has to deal with its own
 * failure.
 */
export const Way = ({text, isMain, isBusy, onPress}: WayProps) => (
  <Button
    capsule
    type={isMain ? 'primary' : 'secondary'}
    loading={isBusy}
    style={styles.way}
    onPress={() => void onPress()}
  >
    {text}
  </Button>
)
