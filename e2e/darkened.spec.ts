/*
 * Photographs the page with the member's codes while Chrome darkens it, and has a barcode reader
 * find both codes in the picture.
 */
import {readFileSync} from 'node:fs'
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader'
import {expect, test} from './support'

test.use({deviceScaleFactor: 3})

test('a scanner reads the member’s codes on a phone that darkens web pages', async ({page, sandbox}) => {
  const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')).buffer as ArrayBuffer
  prepareZXingModule({overrides: {wasmBinary}})
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setAutoDarkModeOverride', {enabled: true})
  await sandbox.signIn()
  await page.goto('/memeber-ship-code')
  await expect(page.getByRole('img', {name: '二维码'})).toBeVisible()
  // Without `tryInvert` the reader doesn't look for light codes on a dark ground, so codes whose
  // colours were swapped would be missing from the list.
  const codes = await readBarcodes(await page.screenshot(), {tryInvert: false})
  expect(codes.map(({format}) => format)).toEqual(['Code128', 'QRCode'])
  await devTools.detach()
})
