import {envConfigsMap, environments} from '@/constants/environments'
import type {EnvConfig} from '@/constants/environments'
import {getServedEnvironment} from '@/platform/environment-name'
import type {ServedEnvironment} from '@/platform/environment-name/types'
import {formatUrl} from '@/utils/url'

export interface Env extends EnvConfig {
  /** The name in `url`, without scheme and port. */
  host: string
  /** What links into the app can begin with. */
  prefixes: string[]
}

export function chooseEnv(served: ServedEnvironment | null): Env {
  const chosen = environments.find(({id}) => id === served?.name) ?? environments.find((one) => 'isDefault' in one)!
  const config = {...envConfigsMap[chosen.id], ...(served && {url: served.url})}
  return {...config, host: formatUrl(config.url).hostname, prefixes: [config.url, config.scheme]}
}

// It never changes while the app runs.
const env = chooseEnv(getServedEnvironment())

export const getEnvAsync = async () => env

export const useEnv = () => env
