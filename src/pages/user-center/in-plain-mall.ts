import type {Endpoint} from '@/api/types'
import {enterPlainMall} from '@/hooks/use-integral-mall'

/** Whoever comes to this page leaves the special malls. Its requests wait for that: each says where it is made. */
export const inPlainMall =
  <Answer, Payload = void>(endpoint: Endpoint<Answer, Payload>): Endpoint<Answer, Payload> =>
  async (payload) => {
    await enterPlainMall()
    return endpoint(payload)
  }
