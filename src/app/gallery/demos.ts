import type {Demos} from '@/kit/demo'

/** Metro, the bundler, offers this function. */
declare const require: {
  context(folder: string, isDeep: true, file: RegExp, mode: 'lazy'): Files
}

interface Files {
  (file: string): Promise<{default: Demos}>
  keys(): string[]
}

const files = require.context('../..', true, /^\.\/(kit|components|design)\/.+\/demo\.tsx$/, 'lazy')

export interface Component {
  /** As in the gallery's address: "toast", or "order/line" for a shared widget. */
  name: string
  room: string
  load: () => Promise<{default: Demos}>
}

export const components = files.keys().map((file): Component => {
  const [, room, ...folders] = file.split('/')
  return {name: folders.slice(0, -1).join('/'), room: room!, load: () => files(file)}
})
