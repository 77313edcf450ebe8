import {Modal} from '@/kit/modal'
import type {AnyStyle} from '@/kit/theme'
import {styles} from './style'

type AlertOptions = NonNullable<Parameters<typeof Modal.alert>[0]>
type Title = AlertOptions['title']
type Remark = AlertOptions['remark']

interface OkOptions extends Pick<AlertOptions, 'about' | 'ofApp' | 'onClose'> {
  /** The defaults of `okText` and `cancelText` are "Confirm" and "Cancel" in the person's language. */
  okText?: string
  isOkFilled?: boolean
}

interface ConfirmOptions extends Omit<AlertOptions, 'title' | 'remark' | 'actions'>, OkOptions {
  cancelText?: string
  onCancel?: () => void
}

const closeThen = (next?: () => void) => (close: () => void) => {
  close()
  next?.()
}

/** Returns a function that closes the dialog. Longer texts go into `children`. */
export function showConfirmDialog(title: Title, remark: Remark, onOk?: () => void, options: ConfirmOptions = {}) {
  const {okText, cancelText, onCancel, isOkFilled, ...alertOptions} = options
  // The back key must not press a cancel button that does something of its own, such as "不保存".
  const escape = !cancelText || !onCancel
  return Modal.alert({
    title,
    remark,
    actions: [
      {text: cancelText, escape, onPress: closeThen(onCancel), style: !isOkFilled && styles.quiet},
      {text: okText, onPress: closeThen(onOk), style: isOkFilled ? styles.filled : styles.main},
    ],
    ...alertOptions,
  })
}

interface QuestionOptions extends Omit<ConfirmOptions, 'onCancel' | 'onClose'> {
  /** If this is aborted, the dialog closes as if the person had cancelled it, or doesn't open at all. */
  signal?: AbortSignal | undefined
}

/** Resolves to false if the person cancels or closes the dialog. */
export const askYesNo = (title: Title, remark: Remark, {signal, ...options}: QuestionOptions = {}) =>
  new Promise<boolean>((answer) => {
    const refuse = () => answer(false)
    if (signal?.aborted) return refuse()
    const close = showConfirmDialog(title, remark, () => answer(true), {...options, onCancel: refuse, onClose: refuse})
    signal?.addEventListener('abort', () => {
      close()
      refuse()
    })
  })

/** A dialog with a single button. Returns a function that closes it. `active` is the style of a filled button. */
const notice =
  (active: AnyStyle) =>
  (title: Title, remark: Remark, onOk?: () => void, {okText, isOkFilled, ...options}: OkOptions = {}) => {
    const ok = {text: okText, onPress: closeThen(onOk), style: isOkFilled ? active : styles.plain}
    return Modal.alert({title, remark, actions: [ok], ...options})
  }

export const errorModal = notice(styles.filled)
export const successModal = notice(styles.mainOnWhite)
