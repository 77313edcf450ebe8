import {Modal} from '@/kit/modal'
import type {AnyStyle} from '@/kit/theme'
import {styles} from './style'

type AlertOptions = NonNullable<Parameters<typeof Modal.alert>[0]>
type Title = AlertOptions['title']
type Remark = AlertOptions['remark']

interface OkOptions extends Pick<AlertOptions, 'ofApp' | 'onClose'> {
  /** "Confirm" in the person's language unless given, and likewise `cancelText`. */
  okText?: string
  /** Draws the button filled. */
  activeOk?: boolean
}

interface ConfirmOptions extends Omit<AlertOptions, 'title' | 'remark' | 'actions'>, OkOptions {
  cancelText?: string
  onCancel?: () => void
}

const closeThen = (next?: () => void) => (close: () => void) => {
  close()
  next?.()
}

/** Asks before something is done. Text that is more than a remark goes into `children`. Returns what closes the dialog. */
export function showConfirmDialog(title: Title, remark: Remark, onOk?: () => void, options: ConfirmOptions = {}) {
  const {okText, cancelText, onCancel, activeOk, ...alertOptions} = options
  // A button with a text and a deed of its own, such as "不保存", is a choice that the back key must not make.
  const escape = !cancelText || !onCancel
  return Modal.alert({
    title,
    remark,
    actions: [
      {text: cancelText, escape, onPress: closeThen(onCancel), style: !activeOk && styles.quiet},
      {text: okText, onPress: closeThen(onOk), style: activeOk ? styles.filled : styles.main},
    ],
    ...alertOptions,
  })
}

/** The same question, for whoever waits for the answer. To close the dialog is to say no. */
export const askYesNo = (title: Title, remark: Remark, options?: Omit<ConfirmOptions, 'onCancel' | 'onClose'>) =>
  new Promise<boolean>((answer) => {
    const refuse = () => answer(false)
    showConfirmDialog(title, remark, () => answer(true), {...options, onCancel: refuse, onClose: refuse})
  })

const notice =
  (active: AnyStyle) =>
  (title: Title, remark: Remark, onOk?: () => void, {okText, activeOk, ...options}: OkOptions = {}) => {
    const ok = {text: okText, onPress: closeThen(onOk), style: activeOk ? active : styles.plain}
    Modal.alert({title, remark, actions: [ok], ...options})
  }

export const errorModal = notice(styles.filled)
export const successModal = notice(styles.mainOnWhite)
