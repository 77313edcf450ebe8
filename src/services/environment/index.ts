import {mapValues} from 'es-toolkit/object/mapValues'
import {BUILT_FOR, CLIENT_WEB_DOMAIN, envConfigsMap, findEnvConfig} from '@/constants/environments'
import type {EnvConfig} from '@/constants/environments'
import {getServedEnvironment} from '@/platform/environment-name'
import type {ServedEnvironment} from '@/platform/environment-name/types'
import {setBackend} from '@/platform/own-endpoints'
import {parseUrl} from '@/utils/url'

export interface Env extends EnvConfig {
  /** The host name in `url`, without the port. */
  host: string
  /** The beginnings of links that open the app. */
  prefixes: string[]
}

/** The server chooses the environment in the browser, and the build on a phone. */
export function chooseEnv(served: ServedEnvironment | null): Env {
  const chosen = findEnvConfig(served?.name ?? BUILT_FOR) ?? envConfigsMap.prod
  const config = {...chosen, ...(served && {url: served.url})}
  const {url, scheme} = config
  return {
    ...config,
    sites: mapValues(config.sites, (address) => (address.startsWith('/') ? url : '') + address),
    host: parseUrl(url).hostname,
    prefixes: [url, scheme],
  }
}

const env = chooseEnv(getServedEnvironment())
setBackend(env.url, CLIENT_WEB_DOMAIN)

export const getEnvAsync = async () => env

export const useEnv = () => env
