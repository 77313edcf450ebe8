import type {FrameLocator, Page} from '@playwright/test'

/** Opens a component's page of the gallery, in Chinese. */
export const show = (page: Page, component: string) => page.goto(`/gallery/${component}?language=zh-CN`)

/** One of the states that it shows there. */
export const demo = (page: Page | FrameLocator, state: string) => page.getByRole('region', {name: state, exact: true})
