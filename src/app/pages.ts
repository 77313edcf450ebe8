import type {ComponentType} from 'react'
import type {RouteName} from '@/constants/routes'

export type LoadPage = () => Promise<{default: ComponentType}>

/** The pages that are built. A route without one shows a placeholder. Each is loaded when it is first opened. */
export const pages: {[Name in RouteName]?: LoadPage} = {
  Advertisement: () => import('@/pages/advertisement'),
  AuthorizedQrcode: () => import('@/pages/authorized-qrcode'),
  Guide: () => import('@/pages/guide'),
  ScanPage: () => import('@/pages/scan-page'),
  Upgrade: () => import('@/pages/upgrade'),
}
