/*
 * Opens the page `Activity` on a design page made of the given widgets alone, so that a test can
 * look at one widget without the rest.
 */
import type {Widget} from '../../sandbox/records/design'
import {openPage} from './open-page'
import type {Options} from './open-page'

export const openWidgets = (widgets: Widget[], {before, ...options}: Options = {}, query = '') =>
  openPage(
    'Activity',
    {path: `/trial${query}`},
    {
      ...options,
      async before(sandbox) {
        await sandbox.setData({designPages: {trial: {path: '/trial', title: '试排', widgets}}})
        // The caller's `before` runs last, so it finds the trial page already set.
        await before?.(sandbox)
      },
    },
  )

export const openWidget = (key: string, config: Widget['config'], options?: Options) =>
  openWidgets([{key, config}], options)
