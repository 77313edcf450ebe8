import type {Pictures} from './types'

export async function getSize(uri: string) {
  const {File} = await import('expo-file-system')
  return new File(uri).size
}

export const nameUri = (uri: string, _fileName: string) => uri

// A phone's forms take the address of a file, and read the file while they are sent.
export const toFormPart: Pictures['toFormPart'] = async ({uri, name, type}) => ({uri, name, type}) as unknown as Blob
