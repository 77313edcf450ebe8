import type {Context} from 'hono'
import {html, raw} from 'hono/html'
import {phonePage} from './page'

/** The number of the purchase comes after the "#", so only the browser can read it. */
const script = raw(`<script>
  const asked = new URLSearchParams(location.hash.split('?')[1])
  const isKnown = asked.get('order') && asked.get('identify')
  document.querySelector('b').textContent = asked.get('order') || '—'
  document.querySelector('p').textContent = isKnown
    ? '发票已开具，正在为您准备 PDF 文件。'
    : '没有找到这笔消费的发票，请联系门店。'
</script>`)

export const storeInvoicePage = (c: Context) =>
  c.html(
    phonePage(
      '电子发票',
      html`<h1>电子发票</h1>
        <small>销售单号</small>
        <div><b></b></div>
        <p></p>
        ${script}`,
    ),
  )
