import {html} from 'hono/html'

/** The content may begin with its own styles. */
export const phonePage = (title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body {
          max-width: 480px;
          margin: 0 auto;
          padding: 20px;
          font:
            16px/1.6 system-ui,
            sans-serif;
          color: #222;
        }
      </style>
      ${content}
    </html>`
