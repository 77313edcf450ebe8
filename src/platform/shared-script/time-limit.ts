const PATIENCE_MS = 20_000

/**
 * Lets a file that doesn't come fail. The next try asks at another address: at the same one, loader and browser would
 * both go on waiting for the old request. If that is answered after all, the next try has the file at once.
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
