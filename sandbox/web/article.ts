import type {Context} from 'hono'
import {html, raw} from 'hono/html'
import {articles} from '../sample/articles'

/** An article on the mall's web site. The app opens it when it shows an agreement in the browser. */
export function articlePage(c: Context) {
  const article = articles(Date.now()).find(({id}) => id === Number(c.req.param('id')))
  if (!article) return c.text('没有找到这篇文章', 404)
  return c.html(
    html`<!doctype html>
      <html lang="zh-CN">
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${article.title}</title>
        <style>
          body {
            max-width: 40em;
            margin: 0 auto;
            padding: 16px 20px 48px;
            font:
              16px/1.75 system-ui,
              sans-serif;
            color: #333;
          }
          h1 {
            font-size: 22px;
          }
          h2 {
            font-size: 17px;
          }
        </style>
        <h1>${article.title}</h1>
        ${raw(article.content)}
      </html>`,
  )
}
