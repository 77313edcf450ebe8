import type {CodeFormat} from './types'

/** The formats that a picture can be searched for, one bit each. */
export const BarcodeType = {
  CODE_128: 1,
  CODE_39: 2,
  CODE_93: 4,
  CODABAR: 8,
  DATA_MATRIX: 16,
  EAN_13: 32,
  EAN_8: 64,
  ITF: 128,
  QR_CODE: 256,
  UPC_A: 512,
  UPC_E: 1024,
  PDF_417: 2048,
  AZTEC: 4096,
}

/** What the camera calls them. */
export const CODE_FORMATS: Record<number, CodeFormat> = {
  [BarcodeType.CODE_128]: 'code128',
  [BarcodeType.CODE_39]: 'code39',
  [BarcodeType.CODE_93]: 'code93',
  [BarcodeType.CODABAR]: 'codabar',
  [BarcodeType.DATA_MATRIX]: 'datamatrix',
  [BarcodeType.EAN_13]: 'ean13',
  [BarcodeType.EAN_8]: 'ean8',
  [BarcodeType.ITF]: 'itf14',
  [BarcodeType.QR_CODE]: 'qr',
  [BarcodeType.UPC_A]: 'upc_a',
  [BarcodeType.UPC_E]: 'upc_e',
  [BarcodeType.PDF_417]: 'pdf417',
  [BarcodeType.AZTEC]: 'aztec',
}
