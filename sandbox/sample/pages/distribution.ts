/*
 * Describes two pages for people who sell by sharing: the goods they can promote, and the banner
 * above the application form. Each call builds a new page, but the imported `inset` is a shared
 * object, which `designPages` copies afterwards.
 */
import type {DesignPage} from '../../records/design'
import {banner, headline, header, inset, varieties} from './parts'

/**
 * `SHOP` and `MERCHANT` are ids joined by commas in one string, so a new product is added inside
 * the quotes.
 */
export const distributionZone = (): DesignPage => ({
  path: '/distribution/zone',
  title: '推广卖货',
  widgets: [
    headline(['orange', '推广卖货 好物分享，成交得佣金', 501, 601, 1102]),
    {
      key: 'distribution-section',
      config: {
        ...header('高佣好物', '/distribution/search'),
        SHOP: '10501,30601',
        MERCHANT: '90502,90402',
        VARIETY: varieties(505, 1102, 602, 603),
        __styles: inset,
      },
    },
  ],
})

/** This page is shown above the form with which people apply to sell. */
export const recruiting = (): DesignPage => ({
  path: '/distribution/recruit',
  title: '分销员申请',
  widgets: [
    {
      key: 'image',
      config: {
        __styles: {marginLeft: '12px', marginRight: '12px', marginTop: '6px', borderRadius: '8px', overflow: 'hidden'},
        image: banner(351, 132, ['orange', '分享赚佣金 每成交一单，都有您的一份', 501, 602, 1102]),
      },
    },
  ],
})
