/*
 * Serves a chat in which the questions and answers are fixed and already part of the page, so no
 * message goes to the server. The query may name what the user was looking at, which is then shown
 * on top.
 */
import type {Context} from 'hono'
import {html} from 'hono/html'
import {chatPage} from './chat'

/**
 * Buttons and hidden answers are both rendered from this list, and the script pairs them by index,
 * so the two must keep the same order. A link holds the app's route first and its words second.
 */
const ANSWERS = [
  {
    question: '什么时候能送到？',
    answer: '门店配送约半小时到达，快递一般需要 2～3 天。每一步都可以在订单里看到。',
    link: ['buyer/orders', '查看我的订单'],
  },
  {
    question: '怎么申请退款？',
    answer: '还没有发货的订单可以直接取消；已经收到的商品，请在订单详情里申请售后。',
    link: ['buyer/after-sales', '查看退款与售后'],
  },
  {
    question: '附近有门店吗？',
    answer: '松果湾药房的门店里有执业药师，可以当面咨询，也可以自提。',
    link: ['nearby-stores', '看看附近的门店'],
  },
]

export function customerServicePage(c: Context) {
  // All three are optional. Without a title the whole card is left out, the note and amount
  // included, and the greeting drops its reference to it.
  const {title, note, amount} = c.req.query()
  return c.html(
    chatPage(
      '智能客服',
      html`${
          title &&
          html`<section>
            <div>${title}<small>${note}</small></div>
            ${amount && html`<b>¥${amount}</b>`}
          </section>`
        }
        <p>您好！我是智能客服小澄，${title ? '关于它，' : ''}想了解什么？</p>
        ${ANSWERS.map(
          ({question, answer, link: [path, words]}) =>
            html`<div hidden>
              <p class="asked">${question}</p>
              <p>${answer}<a href="navigateto://${path}">${words} ›</a></p>
            </div>`,
        )}
        <nav>${ANSWERS.map(({question}) => html`<button>${question}</button>`)}</nav>
        <script>
          const answers = document.querySelectorAll('div[hidden]')
          document.querySelectorAll('button').forEach((button, index) => {
            button.onclick = () => {
              answers[index].hidden = false
              document.querySelector('nav').before(answers[index]) // An answer that is asked for again moves to the end.
              scrollTo(0, document.body.scrollHeight)
            }
          })
        </script>`,
    ),
  )
}
