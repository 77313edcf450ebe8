import {Component} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {Press} from './press'
import {Text} from '@/kit/text'
import {styles} from './style'

type Props = PropsWithChildren<{
  /** Before the screen is drawn again. */
  onRetry?: () => void
}>

/** Shows a way on in place of a screen that failed to draw or to load. */
export class ErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false}

  retry = () => {
    this.props.onRetry?.()
    this.setState({hasFailed: false})
  }

  static getDerivedStateFromError() {
    return {hasFailed: true}
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <View style={styles.failed} role="alert">
        <Text style={styles.failedText}>页面出错了</Text>
        <Press title="重试" onPress={this.retry} />
      </View>
    )
  }
}
