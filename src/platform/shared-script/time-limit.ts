const PATIENCE_MS = 20_000

/**
 * Gives up a file that doesn't arrive in time. The next try adds "?again=…" to the address, because both Expo's loader
 * and the browser would go on waiting for the old request. If the old request is answered after all, the next try has
 * the file at once.
 */
export function withTimeLimit(load: (address: string) => Promise<void>) {
  const addresses = new Map<string, string>()
  const arrived = new Set<string>()
  return (file: string) =>
    new Promise<void>((resolve, reject) => {
      if (arrived.has(file)) return resolve()
      const timer = setTimeout(() => {
        addresses.set(file, `${file}?again=${Date.now()}`)
        reject(new Error(`${file} did not come`))
      }, PATIENCE_MS)
      load(addresses.get(file) ?? file)
        .then(() => {
          arrived.add(file)
          resolve()
        }, reject)
        .finally(() => clearTimeout(timer))
    })
}
