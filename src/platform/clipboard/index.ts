/*
 * Copies text on a phone, loading the clipboard library at the first use and giving failures a
 * reason.
 */
import {withReason} from '../error'

async function copy(text: string) {
  const {setStringAsync} = await import('expo-clipboard')
  await setStringAsync(text)
}

export const copyText = (text: string) => withReason(copy(text))
