/*
 * Demos of HTML text that is as high as its content, each with a fragment for one case: plain
 * growth, a wide table, a broken picture and a script.
 */
import type {Demos} from '@/kit/demo'
import {WithHeightWebView} from '.'

/**
 * Twelve padded cells make a row wider than a phone, so the table has to scroll sideways.
 */
const CELLS = Array.from(
  {length: 12},
  (_, index) => `<td style="border: 1px solid; padding: 8px">第${index + 1}列</td>`,
)

export default {
  随内容增高: () => <WithHeightWebView source={{html: '<h3>用药提醒</h3><p>请仔细阅读说明书，并按说明书使用。</p>'}} />,
  比手机宽的表格: () => (
    <WithHeightWebView source={{html: `<table><tr>${CELLS.join('')}</tr></table><p>表格之后</p>`}} />
  ),
  坏掉的图片: () => (
    <WithHeightWebView source={{html: '<p>图片之前</p><img src="https://nowhere.invalid/a"><p>图片之后</p>'}} />
  ),
  // The script would replace the paragraph if it ran, so the text on the screen tells whether it
  // did.
  自带脚本: () => (
    <WithHeightWebView source={{html: '<p>不会被改写</p><script>document.body.textContent = "改写"</script>'}} />
  ),
} satisfies Demos
