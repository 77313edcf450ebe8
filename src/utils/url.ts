const URL_PARTS = /^(?:(?:(https?):)?\/\/([\w.-]+)(?::\d+)?)?(\/[^?#]*)?(\?[^#]*)?(#[^]*)?$/

/** Takes an address or a path apart. A text that is neither gives the path "/". */
export function formatUrl(url = '') {
  const [, protocol = '', hostname = '', pathname = '/', search = '', hash = ''] = URL_PARTS.exec(url) ?? []
  return {protocol, hostname, pathname, search, querystring: search.slice(1), hash, url: pathname + search}
}

/** "?a=1&b=2&b=3" → {a: '1', b: ['2', '3']} */
export function getQueryData(search = ''): Record<string, string | string[]> {
  const query = new URLSearchParams(search.slice(1))
  return Object.fromEntries(
    [...query.keys()].map((key) => {
      const values = query.getAll(key)
      return [key, values.length > 1 ? values : values[0]!]
    }),
  )
}
