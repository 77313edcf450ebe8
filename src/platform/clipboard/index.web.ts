import {PlatformError} from '../error'

/** Pages over plain http and some apps' own browsers refuse `navigator.clipboard`, but mostly allow this. */
function copyFromField(text: string) {
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

/** Call this directly in the press. Browsers allow copying only for a moment after it, so nothing may load first. */
export async function copyText(text: string) {
  try {
    await navigator.clipboard.writeText(text)
  } catch {
    if (!copyFromField(text)) throw new PlatformError('failed')
  }
}
