// The native side of `fetch`.
import type {Clock} from './clock'
import {SharedObject} from './shared-object'
import type {Outside, ReceivedAnswer} from './types'

/**
 * The app can tell failures apart by the code, which a plain `Error` lacks.
 */
const failure = (message: string, code: string) => Object.assign(new Error(message), {code})

/**
 * The two classes work as a pair: a request is created with its response, and `start` fills that
 * response in.
 */
export function createFetchModule({send, encode}: Outside, clock: Clock) {
  class NativeResponse extends SharedObject {
    /**
     * Missing until the request is answered. Until then the status is -1 and there are no headers,
     * and the body can't be read.
     */
    answer?: ReceivedAnswer & {url: string}

    get _rawHeaders() {
      return this.answer?.headers ?? []
    }
    get status() {
      return this.answer?.status ?? -1
    }
    get statusText() {
      return ''
    }
    get url() {
      return this.answer?.url ?? ''
    }
    get redirected() {
      return false
    }
    // The app's `Response` overrides the functions below, so they can't call each other.
    private get content() {
      // `from` makes a new array whose buffer has exactly the length of the text's bytes.
      // `arrayBuffer` relies on that, as it hands out the whole buffer.
      return Uint8Array.from(encode(this.answer!.text))
    }
    async text() {
      return this.answer!.text
    }
    async arrayBuffer() {
      return this.content.buffer
    }
    /**
     * The whole body comes at once, not in pieces.
     */
    async startStreaming() {
      return this.content
    }
    async cancelStreaming() {}
  }

  class NativeRequest extends SharedObject {
    private cancelled?: (error: Error) => void

    constructor(private readonly response: NativeResponse) {
      super()
    }
    start(url: string, {method, headers}: {method: string; headers: [string, string][]}, body: Uint8Array | null) {
      return new Promise<void>((resolve, reject) => {
        this.cancelled = reject
        const answered = (answer: ReceivedAnswer) => {
          // The answer has to be in place before the promise resolves, because the app reads the
          // response right after.
          this.response.answer = {...answer, url}
          resolve()
        }
        // On a phone the answer comes from another thread, so it waits until the app is idle.
        send({url, method, headers, body}).then(
          (answer) => clock.later(() => answered(answer)),
          (error) => clock.later(() => reject(failure(error.message, 'ERR_FETCH'))),
        )
      })
    }
    /**
     * Rejects the promise of `start`, but `send` goes on. When its answer comes, resolving has no
     * effect any more. Before `start` or after the end, cancelling changes nothing.
     */
    async cancel() {
      this.cancelled?.(failure('Fetch request has been canceled', 'ERR_FETCH_REQUEST_CANCELED'))
    }
  }
  return {NativeRequest, NativeResponse}
}
