import {Component, use} from 'react'
import type {PropsWithChildren} from 'react'
import {defineMessages, IntlContext} from 'react-intl'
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
    return this.state.hasFailed ? <Failure onRetry={this.retry} onHome={this.props.onHome} /> : this.props.children
  }
}

const texts = defineMessages({
  failed: {id: 'common.pageFailed.title', defaultMessage: '页面出错了'},
  retry: {id: 'common.loadFailed.retry', defaultMessage: '重试'},
  home: {id: 'common.pageFailed.home', defaultMessage: '回到首页'},
})

function Failure({onRetry, onHome}: Props) {
  const intl = use(IntlContext) // none when the start itself has failed
  const read = (name: keyof typeof texts) => intl?.formatMessage(texts[name]) ?? texts[name].defaultMessage
  return (
    <View style={styles.failed} role="alert">
      <Text style={styles.failedText}>{read('failed')}</Text>
      <Button type="primary" onPress={onRetry}>
        {read('retry')}
      </Button>
      {onHome && <Button onPress={onHome}>{read('home')}</Button>}
    </View>
  )
}
