import {partition} from 'es-toolkit/array/partition'
import {system} from '../system'

// The login is a cookie, so it goes along with whatever the app loads from the backend, such as a picture. Some
// endpoints change something although they are only read: "/api/basic/patient/delete/1" deletes a patient. So no address
// that others wrote may lead to an endpoint.

/** Until the backend is known, every host counts as its own. */
const own = {url: 'https://localhost', domains: ['']}

/** `domain` is the one below which other sites get the login too. */
export const setBackend = (url: string, domain: string) =>
  Object.assign(own, {url, domains: [`.${new URL(url).hostname}`, `.${domain}`]})

/**
 * Android reads some letters as others when it loads an address: "ß" as "ss", and U+1806 as nothing. So a host with such
 * letters, which `URL` writes as "xn--…", counts as the backend's.
 */
const isOwn = (host: string) =>
  /[^\w.:[\]-]|\bxn--/.test(host) || own.domains.some((domain) => `.${host.replace(/\.$/, '')}`.endsWith(domain))

/** Servers read "//api/", "/%61pi/" and "/x%2F../api/" in different ways, so a folder `api` counts at any depth. */
function isEndpoint(path: string) {
  const letter = (_: string, code: string) => String.fromCharCode(parseInt(code, 16))
  return /[/\\]api(?![\w-])/i.test(path.replace(/%(?:25)*([2-7][\da-f])/gi, letter))
}

/** "https://a.example\@b.example" leads to a.example, but on an iPhone to b.example. */
const HAS_TWO_HOSTS = /^[^/?#]*\/\/[^/?#\\]*\\[^/?#]*@/

/**
 * Tells whether an address may load by itself, although others may have written it. It can be a picture's, a video's or
 * a site's. All may, save the backend's endpoints.
 */
export function mayLoadByItself(address: string) {
  if (/^data:/i.test(address)) return true
  if (HAS_TWO_HOSTS.test(address)) return false
  try {
    const {protocol, hostname, pathname} = new URL(address, own.url)
    return !/^https?:$/.test(protocol) || !isOwn(hostname) || !isEndpoint(pathname)
  } catch {
    return false
  }
}

/**
 * Lists what a Content-Security-Policy must name, so that these addresses may load: other sites, and single files on the
 * mall's hosts.
 *
 * A file on another site can redirect to an endpoint, and after a redirect browsers compare only the host with the list.
 * So with `isStrict`, the list has no files on the backend's own host if it has other sites.
 */
export function sourcesOf(addresses: readonly string[], isStrict: boolean) {
  const urls = addresses.filter(mayLoadByItself).map((address) => new URL(address, own.url))
  // In a policy, "https://*" would be every host, and a path that ends with "/" or "%2F" its whole folder.
  const [ours, others] = partition(
    urls.filter(({origin}) => /^https?:\/\/[\w.:-]+$/.test(origin)),
    ({hostname}) => isOwn(hostname),
  )
  const backend = new URL(own.url).hostname
  const files = ours.filter(
    ({hostname, pathname}) =>
      !/(\/|%2f)$/i.test(pathname) && !(isStrict && others.length && hostname.replace(/\.$/, '') === backend),
  )
  const encoded = ({origin, pathname}: URL) => origin + pathname.replace(/[;,&]/g, encodeURIComponent)
  return [...new Set([...others.map(({origin}) => origin), ...files.map(encoded)])]
}

/** "//host/a.png" → "https://host/a.png". Phones can't load the short form. */
export const withHttps = (url?: string | null) => (url?.startsWith('//') ? `https:${url}` : url || '')

/** Released apps refuse plain http, unless their backend is on it. Browsers decide by themselves. */
export const needsHttps = () => !system.isBrowser && own.url.startsWith('https:')

/** The address at which a picture, a video or a file loads. Ask `mayLoadByItself` first, or take `loadable`. */
export function loadedAddress(address: string) {
  const whole = withHttps(address)
  // Some servers write the port of plain http, at which no https answers: "http://host:80/a.png".
  return needsHttps() ? whole.replace(/^http:(\/\/[^/?#]*?)(:80)?(?=[/?#]|$)/i, 'https:$1') : whole
}

export const EMPTY_FILE = 'data:,'

/**
 * The whole address of what may load. In place of an address that may not, this returns that of an empty file, which
 * fails like a broken picture.
 */
export const loadable = (address: string) => (mayLoadByItself(address) ? loadedAddress(address) : EMPTY_FILE)
