/*
 * Lets the user finish a payment on a web page. Other code adds a session and a payment and gets
 * the page's path; the GET shows the question with its choices, and the POST ends the payment with
 * the one chosen. The script then moves on to "payresult", which has to be registered before
 * "/:id", or it would be taken for an id.
 */
import {Hono} from 'hono'
import {html} from 'hono/html'
import {askToPay, endPaying} from '../apps/paying'
import type {Payment} from '../records/trade'
import {localeOf} from '../service'
import type {Session} from '../session'
import {settle} from '../trade/settle'
import {phonePage} from './page'
import {secretPages} from './secret-pages'

export const paymentPages = secretPages<{session: Session; payment: Payment}>('/sandbox/web/payment')

/** The site on which people without Alipay's app pay. The app closes the site when it reaches "/payresult". */
export const paymentPage = new Hono()
  .get('/payresult', (c) => c.text('支付已结束，请返回商城'))
  .get('/:id', (c) => {
    const {session, payment} = paymentPages.find(c.req.param('id'))
    // The text and the choices are optional, so a question without choices gives a form without
    // buttons.
    const {title, text = '', choices = []} = askToPay(session.data, payment, 'alipay', localeOf(c.req.query('locale')))
    return c.html(
      phonePage(
        title,
        html`<style>
            h1 {
              font-size: 20px;
            }
            p {
              white-space: pre-line;
            }
            button {
              width: 100%;
              margin-top: 12px;
              padding: 12px;
              border: 0;
              border-radius: 8px;
              font: inherit;
              color: #fff;
              background: #1268e0;
            }
            button + button {
              color: #222;
              background: #eee;
            }
          </style>
          <h1>${title}</h1>
          <p>${text}</p>
          <form>
            ${choices.map(({value, label}) => html`<button name="choice" value="${value}">${label}</button>`)}
          </form>
          <script>
            // Any other way to the next page would add a step to the app's own way back.
            document.querySelector('form').onsubmit = async (event) => {
              event.preventDefault()
              await fetch('', {
                method: 'POST',
                headers: {'design-site-locale': 'zh-CN'},
                body: new FormData(event.target, event.submitter),
              })
              location.replace('payresult')
            }
          </script>`,
      ),
    )
  })
  .post('/:id', async (c) => {
    const {session, payment} = paymentPages.find(c.req.param('id'))
    const {data, now} = session
    // Settles the data first, so that the payment ends on data that is up to date for the same
    // `now`.
    settle(data, now)
    const {choice} = await c.req.parseBody()
    // The page posts to its own address, query included, so the locale of the GET arrives here as
    // well.
    const locale = localeOf(c.req.query('locale'))
    endPaying({data, now, locale}, payment, {choice: String(choice), fields: {}})
    return c.body(null, 204)
  })
