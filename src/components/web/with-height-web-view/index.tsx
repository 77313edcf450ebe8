import type {ComponentProps} from 'react'
import {AppWebView} from '@/components/web/app-web-view'
import {readHeight} from '@/platform/web-view/page'
import {HIDE_BROKEN_PICTURES, pageOf} from './page'

interface Props extends Omit<ComponentProps<typeof AppWebView>, 'autoHeight' | 'javaScriptEnabled'> {
  /** Is told how high the content is, at first and after each change. */
  onHeight?(height: number): void
}

/**
 * Rich text within a scrolling page: as high as its content. `html` is a fragment, such as "<p>…</p>". Its own scripts
 * never run; `injectedJavaScript` does.
 */
export function WithHeightWebView({source, injectedJavaScript = '', onHeight, onMessage, ...props}: Props) {
  return (
    <AppWebView
      scrollEnabled={false}
      {...props}
      autoHeight
      javaScriptEnabled={false}
      source={source && 'html' in source ? {html: pageOf(source.html)} : source}
      injectedJavaScript={HIDE_BROKEN_PICTURES + injectedJavaScript}
      onMessage={(event) => {
        const height = readHeight(event.nativeEvent.data)
        if (height === undefined) onMessage?.(event)
        else onHeight?.(height)
      }}
    />
  )
}
