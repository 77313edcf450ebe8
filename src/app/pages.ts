/*
 * Ties route names to the modules that draw their pages. An entry is either a module that is
 * already in memory or a function that imports it, so whoever reads the map has to tell the two
 * apart before using `default`. Home's module is imported at the top and therefore needs no wait;
 * `prepareHome` reaches the same module for its `prepare`. Route names and folders often differ,
 * and several routes share one module.
 */
import type {ComponentType} from 'react'
import type {RouteName} from '@/constants/routes'
import * as home from '@/pages/home'

/**
 * An `import()` gives the whole module, so a page has to be its default export. Other exports may
 * stand beside it, as `prepare` does in Home's module.
 */
type PageFile = {default: ComponentType}

/**
 * The pages that are built. A route without one shows a placeholder. Each is loaded when it is first opened, save
 * Home, which comes with the start.
 */
export const pages: {[Name in RouteName]?: PageFile | (() => Promise<PageFile>)} = {
  // The path stands here as a literal because the bundler finds modules by reading the code. A
  // path put together from the route's name wouldn't be found.
  About: () => import('@/pages/settings/about'),
  Activity: () => import('@/pages/activity'),
  // `SelectAddress` opens this module too, so a change to the list shows on both routes.
  AddressManage: () => import('@/pages/address/list'),
  Advertisement: () => import('@/pages/advertisement'),
  AdviceFeedback: () => import('@/pages/settings/feedback'),
  AliasHome: home,
  // The same module as `Market`.
  AliasMarket: () => import('@/pages/market'),
  // The same module as `UserCenter`.
  AliasUserCenter: () => import('@/pages/user-center'),
  AppSetting: () => import('@/pages/settings/app'),
  AuthorizedQrcode: () => import('@/pages/authorized-qrcode'),
  BindAccount: () => import('@/pages/login/bind-mobile'),
  BindAccountManage: () => import('@/pages/settings/social'),
  CreateAddress: () => import('@/pages/address/form'),
  CustomerService: () => import('@/pages/customer-service'),
  DestroyAccount: () => import('@/pages/settings/delete-account'),
  ForgetPassword: () => import('@/pages/login/forget-password'),
  Guide: () => import('@/pages/guide'),
  Home: home,
  IntegrateThirdHome: () => import('@/pages/partner-service'),
  InvoiceCreate: () => import('@/pages/invoice/form'),
  InvoiceList: () => import('@/pages/invoice/list'),
  LiveList: () => import('@/pages/live/list'),
  LiveSearch: () => import('@/pages/live/search'),
  Login: () => import('@/pages/login/form'),
  LogoutCause: () => import('@/pages/settings/delete-reason'),
  Market: () => import('@/pages/market'),
  MessageCenter: () => import('@/pages/messages/center'),
  MessageList: () => import('@/pages/messages/list'),
  NearbyStore: () => import('@/pages/location/nearby-stores'),
  OpenGateway: () => import('@/pages/login/gateway'),
  PersonalInfoDetail: () => import('@/pages/privacy/collected-detail'),
  PersonalInfoList: () => import('@/pages/privacy/collected'),
  PoiMapPicker: () => import('@/pages/location/map-picker'),
  PoiPicker: () => import('@/pages/location/picker'),
  PolicyEx: () => import('@/pages/privacy/summary'),
  PrivacySetting: () => import('@/pages/privacy/settings'),
  ScanPage: () => import('@/pages/scan-page'),
  SelectAddress: () => import('@/pages/address/list'),
  ShareInfoDoc: () => import('@/pages/privacy/sharing'),
  ShopMap: () => import('@/pages/shop/map'),
  SwitchLocation: () => import('@/pages/location/switch'),
  UpdateName: () => import('@/pages/settings/name'),
  UpdatePassword: () => import('@/pages/settings/password'),
  UpdatePhone: () => import('@/pages/settings/phone'),
  Upgrade: () => import('@/pages/upgrade'),
  UserCenter: () => import('@/pages/user-center'),
  UserSetting: () => import('@/pages/settings/account'),
  VipCode: () => import('@/pages/member-code'),
  WebPage: () => import('@/pages/web-page'),
  WechatLogin: () => import('@/pages/login/wechat'),
}

/** Sends for what Home shows, and ends when that has come or failed. */
export const prepareHome = () => home.prepare()
