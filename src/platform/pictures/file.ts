import type {Pictures} from './types'

async function open(uri: string) {
  const {File} = await import('expo-file-system')
  return new File(uri)
}

export const getSize = async (uri: string) => (await open(uri)).size

export const nameUri = (uri: string, _fileName: string) => uri

// On phones `fetch` is Expo's. It refuses React Native's `{uri}` in a form, and calls `bytes` of a form's part instead.
export const toFormPart: Pictures['toFormPart'] = async ({uri, name, type}) => {
  const file = await open(uri)
  return {name, type, bytes: () => file.bytes()} as unknown as Blob
}
