/*
 * Declares the scan page's messages, each with its id and a Chinese default text.
 */
import {defineMessages} from '@/services/intl'

export const texts = defineMessages({
  title: {id: 'common.scan.title', defaultMessage: '扫一扫'},
  notice: {id: 'common.modal.tipTitle', defaultMessage: '提示'},
  formatError: {id: 'common.scan.formatError', defaultMessage: '格式错误'},
  ok: {id: 'common.modal.okBtn', defaultMessage: '确定'},
})
