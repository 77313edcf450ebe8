import type {Pictures} from './types'

const read = async (uri: string) => (await fetch(uri)).blob()

export const getSize = async (uri: string) => (await read(uri)).size

/**
 * The app expects that a file's address ends in a name with an extension, as on a phone. The browser's addresses
 * ("blob:…/2f1c") don't, so the name is added behind a "#", which the browser ignores.
 */
export function nameUri(uri: string, fileName: string) {
  const [extension = ''] = /\.\w+$/.exec(fileName) ?? []
  return `${uri}#${uri.slice(uri.lastIndexOf('/'))}${extension}`
}

export const toFormPart: Pictures['toFormPart'] = async ({uri, name, type}) => new File([await read(uri)], name, {type})
