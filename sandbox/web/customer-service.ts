import type {Context} from 'hono'
import {html} from 'hono/html'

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

/** The customer service's site. It shows what the address tells, and answers a few set questions. */
export function customerServicePage(c: Context) {
  const {name, title, note, amount, picture} = c.req.query()
  return c.html(
    html`<!doctype html>
      <html lang="zh-CN">
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>智能客服</title>
        <style>
          * {
            box-sizing: border-box;
          }
          body {
            max-width: 480px;
            min-height: 100vh;
            margin: 0 auto;
            padding: 16px 12px 116px;
            font:
              15px/1.6 system-ui,
              sans-serif;
            color: #222;
            background: #f7f7f7;
            overflow-wrap: anywhere;
          }
          p {
            width: fit-content;
            max-width: 84%;
            margin: 0 0 12px;
            padding: 10px 14px;
            border-radius: 4px 14px 14px;
            background: #fff;
          }
          p.asked {
            margin-left: auto;
            border-radius: 14px 4px 14px 14px;
            color: #fff;
            background: #17897e;
          }
          p a {
            display: block;
            padding: 8px 0 4px;
            color: #17796f;
            font-weight: 500;
            text-decoration: none;
          }
          section {
            display: flex;
            align-items: center;
            gap: 12px;
            margin-bottom: 12px;
            padding: 12px;
            border-radius: 8px;
            background: #fff;
          }
          section div {
            flex: 1;
          }
          img {
            width: 56px;
            height: 56px;
            border-radius: 4px;
          }
          small {
            display: block;
            color: #6e6e6e;
          }
          b {
            color: #e72420;
          }
          nav {
            position: fixed;
            right: 0;
            bottom: 0;
            left: 0;
            display: flex;
            flex-wrap: wrap;
            gap: 8px;
            max-width: 480px;
            margin: 0 auto;
            padding: 10px 12px;
            background: #fff;
          }
          button {
            padding: 8px 14px;
            border: 1px solid #31b7aa;
            border-radius: 18px;
            font: inherit;
            font-size: 14px;
            color: #17796f;
            background: #fff;
          }
        </style>
        ${
          title &&
          html`<section>
            ${picture && html`<img src="${picture}" alt="" />`}
            <div>${title}<small>${note}</small></div>
            ${amount && html`<b>¥${amount}</b>`}
          </section>`
        }
        <p>${name ? `${name}，您好！` : '您好！'}我是智能客服小澄，${title ? '关于它，' : ''}想了解什么？</p>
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
              document.querySelector('nav').before(answers[index]) // what is asked again comes last again
              scrollTo(0, document.body.scrollHeight)
            }
          })
        </script>
      </html>`,
  )
}
