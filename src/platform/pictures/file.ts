import type {Pictures} from './types'

export async function getSize(uri: string) {
  const {File} = await import('expo-file-system')
  return new File(uri).size
}

export const nameUri = (uri: string, _fileName: string) => uri

// React Native reads the file itself when it sends the form.
export const toFormPart: Pictures['toFormPart'] = async (file) => file as unknown as Blob
