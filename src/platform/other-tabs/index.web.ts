import type {OtherTabs} from './types'

export const otherTabs: OtherTabs = {
  onWrite: (key, listener) =>
    window.addEventListener('storage', (event) => {
      if (event.key === key && event.newValue) listener(event.newValue)
    }),
  reload: () => window.location.reload(),
}
