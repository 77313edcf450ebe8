import {useEffect, useLayoutEffect} from 'react'
import {AccessibilityInfo} from 'react-native'
import {NoData} from '@/components/common/no-data'
import type {NoDataProps} from '@/components/common/no-data'
import {isIOS} from '@/kit/platform'
import {drawReason, reasonOf} from '@/services/failures'
import {t} from '@/services/intl'
import {loadAgain} from '@/services/login'
import {useIsScreenShown} from '@/services/navigation'

interface Props extends Omit<NoDataProps, 'hint'> {
  /** The error of the request. The backend's reason, or the network's, then stands in the picture and not in a toast. */
  error?: unknown
  onRetry: () => void
}

/**
 * Takes the place of content that failed to load. A retry is marked as a press, so it may lead a guest to the login.
 * Other `actions` stand before it.
 */
export function LoadFailed({error, onRetry, actions = [], ...props}: Props) {
  const reason = reasonOf(error)
  const isShown = useIsScreenShown()
  // The page tells its failures in an effect, which comes after this one.
  useLayoutEffect(() => (reason && isShown ? drawReason(reason) : undefined), [reason, isShown])
  useEffect(() => {
    if (isIOS && reason) AccessibilityInfo.announceForAccessibility(reason) // iOS has no live regions.
  }, [reason])
  return (
    <NoData
      kind="failed"
      {...props}
      hint={reason}
      aria-live="polite"
      actions={[...actions, {text: t('common.loadFailed.retry'), onPress: () => loadAgain(onRetry)}]}
    />
  )
}
