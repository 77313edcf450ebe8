import {sourcesOf} from '../own-endpoints'

/** Chrome loads what is in a `credentialless` frame without the login. Other browsers don't know this attribute. */
const SENDS_LOGIN = !('credentialless' in HTMLIFrameElement.prototype)

const list = (addresses: readonly string[]) => ['data:', ...sourcesOf(addresses, SENDS_LOGIN)].join(' ')

// A picture with the name "querySelectorAll" replaces this function of its page, and a field with the name "getAttribute"
// that of its form. So both come from their prototypes.
export const findAll = (page: Document, selector: string): Element[] =>
  Array.from(Document.prototype.querySelectorAll.call(page, selector))

const read = (page: Document, selector: string, ...names: string[]) =>
  findAll(page, selector).flatMap((element) =>
    names.map((name) => Element.prototype.getAttribute.call(element, name) ?? ''),
  )

/** Addresses of pictures and styles. Each is a whole attribute, or a part of a style or of a list. */
function findFiles(page: Document) {
  const texts = [
    ...read(page, 'img, input', 'src'),
    ...read(page, 'link, image, use', 'href', 'xlink:href'),
    ...read(page, '*', 'srcset', 'srcdoc', 'poster', 'background', 'style'),
    ...findAll(page, 'style').map(({textContent}) => textContent),
  ]
  const words = texts.flatMap((text) => [text, ...text.split(/[\s"'(),]+/)])
  return [...new Set(words)].filter((word) => /^\s*(https?:)?\//i.test(word))
}

/**
 * Lets a text load from the other sites that it names, and the mall's files that it names, but never from an endpoint.
 * Whatever this search misses doesn't load.
 */
export const policyOf = (page: Document) =>
  [
    `frame-src ${list(read(page, 'iframe', 'src'))}`,
    `media-src ${list(read(page, 'video, audio, source', 'src'))}`,
    `default-src 'unsafe-inline' ${list(findFiles(page))}`,
  ].join('; ')
