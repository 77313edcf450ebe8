import {screen} from '@testing-library/react-native'
import type {RouteParams} from '@/services/navigation/types'
import {openPage, press} from '@/testing/open-page'

const person = {pharmacistName: '林知微', name: '松果湾药房', desc: '执业药师'}
const licences = {pharmacistNo: 'ZY1', registrationCertificate: '//host/r.png', pharmacistCertificate: '//host/p.png'}

test.each<{params: RouteParams['ContactPharmacist']; title: string; tag: string; hasLicences: boolean}>([
  {params: licences, title: '联系药师', tag: '咨询药师', hasLicences: true},
  {params: {registrationCertificate: ''}, title: '联系药师', tag: '咨询药师', hasLicences: false},
  {params: {fromCustomerService: true}, title: '联系客服', tag: '客服', hasLicences: false},
])('$tag, with licences: $hasLicences', async ({params, title, tag, hasLicences}) => {
  const {shown} = await openPage('ContactPharmacist', {...person, ...params})
  for (const text of [title, tag, '松果湾药房', '执业药师']) expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText('企微二维码')).toBeNull()
  if (!hasLicences) return expect(screen.queryByText('查看资质')).toBeNull()
  await press('查看资质')
  const {desc: _, ...passed} = {...person, ...licences}
  expect(shown()).toMatchObject({name: 'DoctorQualification', params: passed})
})

test('the code shows in large', async () => {
  await openPage('ContactPharmacist', {...person, barcode: '//host/code.png'})
  await press('查看大图')
  expect(screen.getByLabelText('关闭')).toBeOnTheScreen()
})
