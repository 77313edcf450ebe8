import {Component} from 'react'
import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {styles} from './style'

type Props = PropsWithChildren<{
  /** Before the screen is drawn again. */
  onRetry?: () => void
  /** The way out, where there is one. */
  onHome?: () => void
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
        <Button type="primary" onPress={this.retry}>
          重试
        </Button>
        {this.props.onHome && <Button onPress={this.props.onHome}>回到首页</Button>}
      </View>
    )
  }
}
