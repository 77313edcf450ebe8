import {PlatformError, withReason} from '../error'

async function copy(text: string) {
  const {setStringAsync} = await import('expo-clipboard')
  // Browsers that refuse to copy say so with `false`.
  if (!(await setStringAsync(text))) throw new PlatformError('failed')
}

export const copyText = (text: string) => withReason(copy(text))
