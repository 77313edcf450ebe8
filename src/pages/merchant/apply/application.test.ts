/*
 * Checks both directions of the conversion between a stored application and the form. One stored
 * application goes through `valuesOf` and `toRequest` and must come back with its content and ids.
 * The other cases cover unreadable addresses and a first application.
 */
import type {MerchantApplication} from '@/api/item/merchant'
import {toRequest, valuesOf} from './application'

/**
 * Both levels have the same name, so they can be told apart only by their id, code and level.
 */
const districts = [
  {id: 310000, code: '310000', level: 1, name: '上海市'},
  {id: 310100, code: '310100', level: 2, name: '上海市'},
]
/**
 * These texts must pass through both conversions unchanged, so the stored and the expected
 * application share them.
 */
const texts = {lego: '周远', legoMobile: '021-5555', socialCreditCode: '91310000MA1K00000X', companyFunding: '99.5'}

/**
 * The founding date lies one day before 1970 began in UTC. Being negative, it shows that such
 * early dates survive. The picture's address lacks a protocol, which the form adds.
 */
const stored: MerchantApplication = {
  id: 7,
  status: 'DRAFT',
  name: '青山药业',
  address: JSON.stringify(districts),
  detailAddress: '桃林路1号',
  managerCategoryList: [3, 4],
  taxpayersType: 'SMALL_SCALE',
  taxpayersNum: '9131',
  authentication: {
    ...texts,
    id: 8,
    auditStatus: 'AUDIT_FAILED',
    foundDate: -86_400_000,
    closeDate: null,
    companyAttachment: {files: [{url: '//host/licence.png'}]},
  },
}

// The tax number moves from the company to the papers on the way, and both statuses are dropped.
// The empty closing date is left out of the request.
test('a stored application fills the form, and is sent again with the same ids', () => {
  // The round trip through JSON drops the undefined fields, as a request does.
  expect(JSON.parse(JSON.stringify(toRequest(valuesOf(stored), stored)))).toEqual({
    merchant: {
      id: 7,
      name: '青山药业',
      address: stored.address,
      detailAddress: '桃林路1号',
      managerCategoryList: [3, 4],
      taxpayersType: 'SMALL_SCALE',
      controlModel: 'MANUAL',
      businessType: 'NOT_SELF_SUPPORT',
    },
    authentication: {
      ...texts,
      id: 8,
      taxpayersNum: '9131',
      foundDate: -86_400_000,
      companyAttachment: {files: [{url: 'https://host/licence.png'}]},
      createType: 'APPLY',
    },
  })
})

// Covers an empty text, an empty list, broken JSON and no address at all. None of them may throw,
// since the form couldn't open then.
test.each(['', '[]', '{', null])('the stored address %j leaves the field empty', (address) => {
  expect(valuesOf({...stored, address}).address).toBeUndefined()
})

test('a first application is sent without ids, and with an empty list of licences', () => {
  expect(JSON.parse(JSON.stringify(toRequest({name: '青山药业'}, null)))).toEqual({
    merchant: {name: '青山药业', managerCategoryList: [], controlModel: 'MANUAL', businessType: 'NOT_SELF_SUPPORT'},
    authentication: {companyAttachment: {files: []}, createType: 'APPLY'},
  })
})
