import type {Pictures} from './types'

const read = async (uri: string) => (await fetch(uri)).blob()

export const getSize = async (uri: string) => (await read(uri)).size

/**
 * On a phone the address of a file ends in a name with an extension, and the app goes by that. The browser's addresses
 * ("blob:…/2f1c") end without one, but nobody minds what stands behind a "#".
 */
export function nameUri(uri: string, fileName: string) {
  const [extension = ''] = /\.\w+$/.exec(fileName) ?? []
  return `${uri}#${uri.slice(uri.lastIndexOf('/'))}${extension}`
}

export const toFormPart: Pictures['toFormPart'] = async ({uri, name, type}) => new File([await read(uri)], name, {type})
