/*
 * Opens a component's gallery page in Chinese and finds its states by exact name.
 */
import type {FrameLocator, Page} from '@playwright/test'

export const show = (page: Page, component: string) => page.goto(`/gallery/${component}?language=zh-CN`)

export const demo = (page: Page | FrameLocator, state: string) => page.getByRole('region', {name: state, exact: true})
