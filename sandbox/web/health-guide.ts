import type {Context} from 'hono'
import {html} from 'hono/html'
import {phonePage} from './page'

/**
 * The main part moves up by 16px, so the first card overlaps the coloured header. The header's
 * bottom padding of 36px leaves 20px free between its text and the card.
 */
const page = (title: string, lead: string, content: unknown) =>
  phonePage(
    title,
    html`<style>
        body {
          padding: 0;
          font-size: 15px;
          line-height: 1.7;
          background: #f7f7f7;
        }
        header {
          padding: 24px 20px 36px;
          color: #fff;
          background: linear-gradient(135deg, #17897e, #31b7aa);
        }
        h1 {
          margin: 4px 0;
          font-size: 23px;
        }
        h2 {
          margin: 0 0 4px;
          font-size: 16px;
        }
        p {
          margin: 0;
        }
        main {
          margin-top: -16px;
          padding: 0 12px 24px;
        }
        section {
          margin-bottom: 8px;
          padding: 14px 16px;
          border-radius: 8px;
          background: #fff;
        }
        section p,
        footer {
          color: #6e6e6e;
        }
        a {
          display: inline-block;
          margin-bottom: -8px;
          padding: 9px 0;
          color: #17796f;
          font-weight: 500;
          text-decoration: none;
        }
        footer {
          padding-top: 8px;
          font-size: 12px;
          text-align: center;
        }
      </style>
      <header>
        <small>松果健康科普</small>
        <h1>${title}</h1>
        <p>${lead}</p>
      </header>
      <main>
        ${content}
        <footer>内容仅供参考，用药请遵医嘱或咨询药师</footer>
      </main>`,
  )

/**
 * The link to the second page is an absolute path, so it breaks if the site is mounted elsewhere.
 * Its last part may be any word, because the handler only checks that a topic is there.
 */
const guide = page(
  '家庭药箱指南',
  '备得齐，放得对，用得安心',
  html`<section>
      <h2>1. 常用药，少而全</h2>
      <p>感冒、退热、肠胃和外伤用药各备一种就够了。成人药和儿童药分开存放，保留包装与说明书。</p>
      <a href="navigateto://category">去商城按分类选药 ›</a>
    </section>
    <section>
      <h2>2. 避光、干燥、够不着</h2>
      <p>药箱别放在厨房、浴室和窗台，也别放在孩子够得着的地方。</p>
      <a href="/sandbox/web/health-guide/storage">看懂包装上的贮藏条件 ›</a>
    </section>
    <section>
      <h2>3. 每三个月清点一次</h2>
      <p>过期、变色、受潮的药品不要再用，可以交给附近的药房回收。</p>
      <a href="navigateto://stores">找一家附近的门店 ›</a>
    </section>`,
)

/**
 * The page lists these in the order in which they are written.
 */
const CONDITIONS = {
  常温: '10～30℃。多数片剂和胶囊这样存放即可。',
  阴凉处: '不超过 20℃。夏天要留意室温。',
  冷处: '2～10℃。放在冰箱冷藏室，不要贴着后壁，更不能冷冻。',
}

/**
 * The script tries again through `setTimeout` until the bridge exists, then reports once that
 * there is a page to go back to. The first page sends no such message.
 */
const storage = page(
  '药品贮藏条件',
  '三个常见的说法，各指多少度',
  html`${Object.entries(CONDITIONS).map(
      ([name, text]) =>
        html`<section>
          <h2>${name}</h2>
          <p>${text}</p>
        </section>`,
    )}
    <script>
      // In browsers, the app's bridge comes only once the page has loaded.
      function report() {
        if (!window.ReactNativeWebView) return setTimeout(report)
        ReactNativeWebView.postMessage(JSON.stringify({method: 'navigationStateChange', canGoBack: true}))
      }
      report()
    </script>`,
)

/**
 * The site of a partner. It links into the app, and the app's back arrow must lead from its second page to its first.
 */
export const healthGuidePage = (c: Context) => c.html(c.req.param('topic') ? storage : guide)
