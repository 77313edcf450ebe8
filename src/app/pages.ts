import type {ComponentType} from 'react'
import type {RouteName} from '@/constants/routes'

type PageFile = {default: ComponentType}

/**
 * The pages that are built. A route without one shows a placeholder. Each is loaded when it is first opened, save one
 * that must come with the start: `import * as home from '@/pages/home'`, and here `Home: home`.
 */
export const pages: {[Name in RouteName]?: PageFile | (() => Promise<PageFile>)} = {
  Advertisement: () => import('@/pages/advertisement'),
  AuthorizedQrcode: () => import('@/pages/authorized-qrcode'),
  Guide: () => import('@/pages/guide'),
  ScanPage: () => import('@/pages/scan-page'),
  Upgrade: () => import('@/pages/upgrade'),
}
