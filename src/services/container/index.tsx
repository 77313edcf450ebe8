import {useSyncExternalStore} from 'react'
import type {ComponentType, PropsWithChildren, ReactElement, ReactNode} from 'react'
import {createStore} from 'zustand/vanilla'
import type {StoreApi} from 'zustand/vanilla'

type Promised<Value> = Value | Promise<Value>

/**
 * What can be told to plugins from anywhere, by name, and the props that it changes. A plugin's owner adds its own:
 * `declare module '@/services/container' { interface PluginHooks { refreshHost: DesignProps } }`
 */
export interface PluginHooks {}

type Hook = keyof PluginHooks & string

/** Something that the whole app stands in. */
export interface DravelPlugin<Props extends object = any> {
  component: ComponentType<PropsWithChildren<Props>>
  props?: Props
  /** Turns what a hook brings into new props. */
  subscribes?: {[Name in Hook]?: (value: PluginHooks[Name], props: Props) => Promised<Partial<Props>>}
}

/** Made anew for every render. One that makes nothing only has the app wait for it. */
type Source = DravelPlugin | (() => Promised<DravelPlugin | void>)

interface Mounted extends DravelPlugin {
  store: StoreApi<object>
}

function Plugged({plugin: {component: Component, store}, children}: PropsWithChildren<{plugin: Mounted}>) {
  const props = useSyncExternalStore(store.subscribe, store.getState, store.getState)
  return <Component {...props}>{children}</Component>
}

/** Nests the app in its plugins, the first one outermost. */
export class Dravel {
  private sources: {source: Source; isIntercepting: boolean}[] = []
  private mounted: Mounted[] = []
  private app: Promised<ReactNode> = null

  /** An intercepting plugin sends requests: it has to wait for the person's consent. */
  plugin(source: Source, isIntercepting = false) {
    this.sources.push({source, isIntercepting})
    return this
  }

  /** What the next render shows. It may still be in the making. */
  useApp(app: Promised<ReactNode>) {
    this.app = app
  }

  /** "origin" leaves out the plugins that intercept. When one fails there is nothing to show: null. */
  async render(mode: 'all' | 'origin' = 'all'): Promise<ReactElement | null> {
    const chosen = this.sources.filter(({isIntercepting}) => mode === 'all' || !isIntercepting)
    try {
      const made = await Promise.all(chosen.map(async ({source}) => (typeof source === 'function' ? source() : source)))
      this.mounted = made
        .filter((plugin) => !!plugin)
        .map((plugin) => ({...plugin, store: createStore(() => plugin.props ?? {})}))
    } catch (error) {
      console.error(error)
      return null
    }
    return (
      <>
        {this.mounted.reduceRight(
          (app, plugin) => (
            <Plugged plugin={plugin}>{app}</Plugged>
          ),
          await this.app,
        )}
      </>
    )
  }

  /** Changes the props of the plugins that know this hook. `produce` gets their present ones. */
  async trigger<Name extends Hook>(name: Name, produce: (props: PluginHooks[Name]) => Promised<PluginHooks[Name]>) {
    await Promise.all(
      this.mounted.map(async ({store, subscribes}) => {
        const handle = subscribes?.[name]
        if (!handle) return
        const value = await produce(store.getState() as PluginHooks[Name])
        store.setState(await handle(value, store.getState()))
      }),
    )
  }
}

/** The app's own. */
export const dravel = new Dravel()
