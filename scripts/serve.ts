/*
 * Serves a built app and its backend at one local address, through a front that listens on a free
 * port.
 */
import {serve} from '@hono/node-server'
import type {AddressInfo} from 'node:net'
import {createSandbox} from '../sandbox'
import {createFront, listen} from './front'

/** With the variables BACKEND and ENVIRONMENT, a real backend replaces the sandbox. */
export async function serveBuild(folder: string) {
  const {BACKEND, ENVIRONMENT = 'prod'} = process.env
  const environment = BACKEND ? ENVIRONMENT : 'sandbox'
  // The sandbox starts only if BACKEND is unset, since `??` skips its right side otherwise.
  const backend = new URL(BACKEND ?? `http://127.0.0.1:${await startSandbox()}`)
  const port = await listen(createFront({app: folder, backend, environment}), 0)
  return `http://localhost:${port}`
}

const startSandbox = () =>
  new Promise<number>((resolve) => {
    // Port 0 lets the system choose, so the number is known only in this callback.
    serve({fetch: createSandbox().fetch, port: 0}, ({port}: AddressInfo) => resolve(port))
  })
