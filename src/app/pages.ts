import type {ComponentType} from 'react'
import type {RouteName} from '@/constants/routes'
import * as home from '@/pages/home'

type PageFile = {default: ComponentType}

/**
 * The pages that are built. A route without one shows a placeholder. Each is loaded when it is first opened, save
 * Home, which comes with the start.
 */
export const pages: {[Name in RouteName]?: PageFile | (() => Promise<PageFile>)} = {
  Activity: () => import('@/pages/activity'),
  Advertisement: () => import('@/pages/advertisement'),
  AliasHome: home,
  AliasMarket: () => import('@/pages/market'),
  AuthorizedQrcode: () => import('@/pages/authorized-qrcode'),
  Guide: () => import('@/pages/guide'),
  Home: home,
  Market: () => import('@/pages/market'),
  ScanPage: () => import('@/pages/scan-page'),
  Upgrade: () => import('@/pages/upgrade'),
}

/** Sends for what Home shows, and ends when that has come or failed. */
export const prepareHome = () => home.prepare()
