/*
 * Catches an error thrown while its children are drawn and shows a failure view in their place.
 * The thrown error sets hasFailed, and the retry button clears it, which mounts the children anew
 * with fresh state.
 */
import {Component} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {NoData} from '@/components/common/no-data'
import {release} from '@/platform/release'
import {t} from '@/services/intl'
import {styles} from './style'

type Props = PropsWithChildren<{
  onHome?: () => void
}>

export class ErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  /**
   * The flag is cleared only if release.update() returns something falsy. If the children throw
   * again, the failure view comes back.
   */
  retry = () => release.update() || this.setState({hasFailed: false})

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  override render() {
    return this.state.hasFailed ? <Failure onRetry={this.retry} onHome={this.props.onHome} /> : this.props.children
  }
}

function Failure({onRetry, onHome}: Props & {onRetry: () => void}) {
  return (
    <View style={styles.failed} role="alert" testID="error-boundary">
      <NoData
        kind="broken"
        actions={[
          onHome && {text: t('common.pageFailed.home'), onPress: onHome},
          {text: t('common.loadFailed.retry'), onPress: onRetry},
        ]}
      />
    </View>
  )
}
