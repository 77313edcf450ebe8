import {sourcesOf} from '../own-endpoints'

/** Chrome loads what is in a `credentialless` frame without the login. Other browsers don't know this attribute. */
const SENDS_LOGIN = !('credentialless' in HTMLIFrameElement.prototype)

const list = (addresses: readonly string[]) => ['data:', ...sourcesOf(addresses, SENDS_LOGIN)].join(' ')

const read = (page: Document, selector: string, ...names: string[]) =>
  Array.from(page.querySelectorAll(selector), (element) => names.map((name) => element.getAttribute(name) ?? '')).flat()

/** Addresses of pictures and styles. Each is a whole attribute, or a part of a style or of a list. */
function findFiles(page: Document) {
  const texts = [
    ...read(page, 'img, input', 'src'),
    ...read(page, 'link, image, use', 'href', 'xlink:href'),
    ...read(page, '*', 'srcset', 'srcdoc', 'poster', 'background', 'style'),
    ...Array.from(page.querySelectorAll('style'), ({textContent}) => textContent),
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
