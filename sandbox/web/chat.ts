import {html} from 'hono/html'
import {phonePage} from './page'

/**
 * Each `p` is a message from the other side, each `p.asked` one from the user. The `nav` holds what the user can say.
 */
export const chatPage = (title: string, content: unknown) =>
  phonePage(
    title,
    html`<style>
        * {
          box-sizing: border-box;
        }
        body {
          min-height: 100vh;
          padding: 16px 12px 116px;
          font-size: 15px;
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
      ${content}`,
  )
