/*
 * Checks how the list of certificates is put together, first on plain data and then on the page,
 * where a press opens the large picture.
 */
import {screen} from '@testing-library/react-native'
import {openPage, press} from '@/testing/open-page'
import {certificatesOf} from './certificates'

test('licences are listed once each, before the pharmacists’ certificates, all with a watermark', () => {
  // The second “营业执照” has another code and picture, so the result shows that the first one wins.
  // One licence and one pharmacist have no picture and must still be listed.
  const certificates = certificatesOf({
    shopLicenceTOS: [
      {name: '营业执照', code: '1', picture: ['//host/a.png', '//host/b.png?v=2']},
      {name: '营业执照', code: '2', picture: ['//host/c.png']},
      {name: '药品经营许可证', code: '3', picture: null},
    ],
    pharmacist: [{pharmacistNo: 'ZY1', registrationCertificate: '//host/d.png'}, {pharmacistNo: 'ZY2'}],
  })
  // The watermark is a query parameter: it follows "?" in a plain address, but "&" where the
  // address already has a query such as "?v=2".
  const marked = (start: string) => expect.stringContaining(`${start}x-image-process=image/watermark,`)
  expect(certificates).toEqual([
    {name: '营业执照', code: '1', pictures: [marked('//host/a.png?'), marked('//host/b.png?v=2&')]},
    {name: '药品经营许可证', code: '3', pictures: []},
    {name: '执业药师注册证', code: 'ZY1', pictures: [marked('//host/d.png?')]},
    {name: '执业药师注册证', code: 'ZY2', pictures: []},
  ])
  // A shop with neither list gives an empty array, on which the page's message depends.
  expect(certificatesOf({})).toEqual([])
})

test('a press enlarges a certificate', async () => {
  await openPage('ShopQualificationInfo', {shopId: 301})
  await press('查看大图：营业执照')
  expect(screen.getByTestId('image-view-content')).toBeOnTheScreen()
})
