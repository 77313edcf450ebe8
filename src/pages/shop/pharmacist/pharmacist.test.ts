/*
 * These tests open the contact page with a person passed as a route parameter and check the texts
 * that follow from that person's fields. The last one covers links, whose person arrives as text
 * and isn't accepted, so the store's page opens instead.
 */
import {screen} from '@testing-library/react-native'
import {openPage, press} from '@/testing/open-page'

const somebody = {pharmacistName: '林知微', name: '松果湾药房', pharmacistProfile: '执业药师'}
const picture = '//host/r.png'

test.each([
  {facts: {pharmacistNo: 'ZY1', registrationCertificate: picture}, title: '联系药师', tag: '咨询药师'},
  {facts: {registrationCertificate: ''}, title: '联系药师', tag: '咨询药师'},
  {facts: {registrationCertificate: picture, isService: true}, title: '联系客服', tag: '客服'},
])('a person with $facts is shown as $tag', async ({facts, title, tag}) => {
  await openPage('ContactPharmacist', {shopId: 301, person: {...somebody, ...facts}}, {also: ['DoctorQualification']})
  for (const text of [title, tag, '松果湾药房', '执业药师']) expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText('企微二维码')).toBeNull()
  // Only the row with a pharmacistNo offers the qualifications. The other rows end here, once the
  // button is known to be missing.
  if (!('pharmacistNo' in facts)) return expect(screen.queryByText('查看资质')).toBeNull()
  await press('查看资质')
  expect(screen.getByText('ZY1')).toBeOnTheScreen()
})

test('a press enlarges the QR code', async () => {
  const person = {...somebody, pharmacistDimensionalBarcode: '//host/code.png'}
  await openPage('ContactPharmacist', {shopId: 301, person})
  await press('查看大图')
  expect(screen.getByLabelText('关闭')).toBeOnTheScreen()
})

test.each(['ContactPharmacist', 'DoctorQualification'] as const)(
  'a link to %s can’t make up a person: it opens the store’s list of people',
  async (page) => {
    // A link carries text only, so the person goes in as JSON and the shop's id as '301'. The id
    // must come out as the number 301, while the person is dropped.
    const person = JSON.stringify({...somebody, pharmacistDimensionalBarcode: '//evil.example/code.png'})
    const {shown} = await openPage(page, {shopId: '301', person} as never, {also: ['ShopHome']})
    expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301}})
    expect(screen.getAllByText('立即咨询')[0]).toBeOnTheScreen()
  },
)
