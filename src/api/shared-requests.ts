import {sendForAll} from './request'

/** Callers that ask for the same thing while its request is under way share one answer. */
export function createSharedRequests<Answer>() {
  const underWay = new Map<string, Promise<Answer>>()
  return function share(what: unknown, ask: () => Promise<Answer>) {
    const key = JSON.stringify(what)
    const answer = underWay.get(key) ?? sendForAll(ask).finally(() => underWay.delete(key))
    underWay.set(key, answer)
    return answer
  }
}
