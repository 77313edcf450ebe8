/*
 * Shows QR codes and barcodes for the demo list, with long, Chinese and missing values among them.
 */
import type {Demos} from '@/kit/demo'
import {KitBarcode} from '.'

export default {
  二维码: () => <KitBarcode value="https://example.com/coupon/8" />,
  中文内容: () => <KitBarcode value="提货码 8302，安心大药房" size={200} />,
  带标志: () => <KitBarcode value="880012345678" size={160} logo={{uri: '/sandbox/pictures/shop/1.svg'}} />,
  条形码: () => <KitBarcode type="barcode" value="880012345678" width={1.7} />,
  代替文字: () => <KitBarcode type="barcode" value="880012345678" height={60} text="8800 1234 5678" />,
  只有条: () => <KitBarcode type="barcode" value={880012345678} height={60} displayValue={false} />,
  // At the default bar width this value is wider than a phone held upright, so the bars shrink.
  很长的内容: () => <KitBarcode type="barcode" value="YHQ-2026-1226-AB83-ZX99-7A" height={60} />,
  深色: () => <KitBarcode value="880012345678" fgColor="#23262E" bgColor="#D8F3F0" />,
  // The empty square keeps its default side of 128.
  还没有内容: () => <KitBarcode />,
} satisfies Demos
