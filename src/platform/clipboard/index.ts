import {PlatformError, withReason} from '../error'

async function copy(text: string) {
  const {setStringAsync} = await import('expo-clipboard')
  // A browser that refuses to copy answers false instead of throwing.
  if (!(await setStringAsync(text))) throw new PlatformError('failed')
}

export const copyText = (text: string) => withReason(copy(text))
