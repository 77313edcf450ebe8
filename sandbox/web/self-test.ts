/*
 * Serves a short questionnaire that works entirely in the browser: ticking a box changes the
 * advice at once, and no answer is sent or stored. The script takes the calm wording from the page
 * itself, so it is written only once and returns when the last tick is removed.
 */
import type {Context} from 'hono'
import {html} from 'hono/html'
import {phonePage} from './page'

/**
 * The script only counts the ticked boxes, so questions can be added or removed here without
 * changing it.
 */
const QUESTIONS = ['最近三个月，经期有明显变化', '常常腰酸，或小腹坠胀', '超过一年没有做过妇科检查']

/** A partner's questionnaire, which opens in the phone's browser. */
export const selfTestPage = (c: Context) =>
  c.html(
    phonePage(
      '女性健康自测',
      html`<style>
          h1 {
            font-size: 22px;
          }
          label {
            display: flex;
            gap: 12px;
            margin-bottom: 8px;
            padding: 14px;
            border-radius: 8px;
            background: #faf0f3;
          }
          output {
            display: block;
            margin: 20px 0;
            font-weight: 500;
          }
          small {
            color: #6e6e6e;
          }
        </style>
        <h1>女性健康自测</h1>
        <p>勾选符合您的情况：</p>
        <form>${QUESTIONS.map((question) => html`<label><input type="checkbox" />${question}</label>`)}</form>
        <output>目前看来状态不错，记得每年做一次检查。</output>
        <small>结果仅供参考，不能代替诊断。关闭本页即可回到商城。</small>
        <script>
          const calm = document.querySelector('output').textContent
          document.querySelector('form').onchange = () => {
            const count = document.querySelectorAll(':checked').length
            document.querySelector('output').textContent = count
              ? '有 ' + count + ' 项需要留意，建议近期到妇科门诊看看。'
              : calm
          }
        </script>`,
    ),
  )
