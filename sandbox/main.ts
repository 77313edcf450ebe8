/*
 * Serves one sandbox on PORT, or on 8101 if that is unset, zero or no number.
 */
import {serve} from '@hono/node-server'
import {createSandbox} from '.'

serve({fetch: createSandbox().fetch, port: Number(process.env.PORT) || 8101}, ({port}) =>
  console.log(`The sandbox answers on http://localhost:${port}`),
)
