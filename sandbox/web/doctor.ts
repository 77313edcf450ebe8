/*
 * Plays a doctor's consultation about a demand for prescription medicine. Other code adds a
 * session and a demand to `talks` and gets the path of a page. The page offers three replies, and
 * the chosen one is posted back, changes the demand and shows up after a reload. The demand itself
 * is the only record of the answer.
 */
import {Hono} from 'hono'
import {html} from 'hono/html'
import type {Demand} from '../records/pharmacy'
import type {Session} from '../session'
import {answerInquiry, type DoctorsAnswer} from '../trade/demands'
import {goodsOf} from '../trade/goods'
import {settle} from '../trade/settle'
import {chatPage} from './chat'
import {secretPages} from './secret-pages'

/**
 * The keys are also the values of the buttons and the only answers that the POST accepts. `said`
 * is the user's line, `answer` the doctor's.
 */
const TALKS: Record<DoctorsAnswer, {said: string; answer: string}> = {
  prescribe: {
    said: '一直在用，效果很好',
    answer: '好的，处方已经开好，药师审核通过后就可以购买。请按时服药，定期复查。',
  },
  doubt: {
    said: '一直在用，这次想多开几盒备着',
    answer: '处方已经按您说的数量开好了。用量超出了说明书，药师审核时可能会退回。',
  },
  decline: {
    said: '没用过，也没去医院看过',
    answer: '第一次用处方药，需要先到医院当面检查，这次就不给您开药了。祝您早日康复！',
  },
}

/**
 * Reads the answer back from the demand. Undefined means that the doctor still waits for a reply,
 * and any status besides the two named here counts as a prescription.
 */
function answerOf({status, isDoubtful}: Demand): DoctorsAnswer | undefined {
  if (status === 'WAITING_SYC') return undefined
  if (status === 'CLOSE') return 'decline'
  return isDoubtful ? 'doubt' : 'prescribe'
}

export const talks = secretPages<{session: Session; demand: Demand}>('/sandbox/web/doctor')

export const doctorPage = new Hono()
  .get('/:id', (c) => {
    // An unknown id fails with a 404 here, before anything is rendered.
    const {session, demand} = talks.find(c.req.param('id'))
    const {patient, lines, backUrl = 'navigateto://buyer/prescription-list'} = demand
    const medicines = lines.map(({shopSkuId, quantity}) => {
      const {product, sku} = goodsOf(session.data, shopSkuId)
      return html`${product.name}<small>${sku.specification} × ${quantity}</small>`
    })
    // Once there is an answer, the page shows the finished talk in place of the buttons, so a
    // reload offers no second choice.
    const answer = answerOf(demand)
    const talk = answer && TALKS[answer]
    return c.html(
      chatPage(
        '在线问诊',
        html`<section><div>${medicines}</div></section>
          <p>${patient.name}，您好！我是全科医生顾明远。</p>
          <p>
            ${patient.diseases_names?.length ? `您登记的病症是${patient.diseases_names.join('、')}。` : ''}想买的药以前用过吗？
          </p>
          ${
            talk
              ? html`<p class="asked">${talk.said}</p>
                  <p>${talk.answer}<a href="${backUrl}">返回商城 ›</a></p>`
              : html`<nav>
                    ${Object.entries(TALKS).map(([value, {said}]) => html`<button value="${value}">${said}</button>`)}
                  </nav>
                  <script>
                    document.querySelector('nav').onclick = async ({target: {value}}) => {
                      if (!value) return
                      await fetch('', {
                        method: 'POST',
                        headers: {'design-site-locale': 'zh-CN'},
                        body: new URLSearchParams({answer: value}),
                      })
                      location.reload()
                    }
                  </script>`
          }`,
      ),
    )
  })
  .post('/:id', async (c) => {
    const {session, demand} = talks.find(c.req.param('id'))
    settle(session.data, session.now)
    const {answer} = await c.req.parseBody()
    // `hasOwn` also refuses inherited names such as "toString", which `in` would let through.
    if (typeof answer !== 'string' || !Object.hasOwn(TALKS, answer)) return c.body(null, 400)
    answerInquiry(demand, answer as DoctorsAnswer, session.now)
    return c.body(null, 204)
  })
