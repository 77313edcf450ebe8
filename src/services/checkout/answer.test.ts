import {resolveReferences} from './answer'

test("references in the backend's answer are replaced by their values", () => {
  const gift = {giftSendType: 'ALL'}
  const answer = {
    renderTradeContractRspVO: {
      renderTradeOrderTOList: [
        {
          sellerId: 11,
          renderTradeOrderLineRspVOList: [
            {tradeOrderLinePrice: {displayUnitAmt: {$ref: '$root.renderTradeContractRspVO.needPayAmt'}}},
            {matchedAllBenefitList: [{$ref: '$root.extObj["a.b"]'}, '@id:1']},
          ],
        },
      ],
      needPayAmt: 12.5,
      platformDiscountAmt: {$ref: '$root.'},
    },
    extObj: {'a.b': gift, shared: {'@id': '@id:1', playType: 'SECKILL'}},
  }
  const read = resolveReferences(JSON.parse(JSON.stringify(answer)))
  const {renderTradeOrderTOList, platformDiscountAmt} = read.renderTradeContractRspVO!
  // "$root." leaves an empty path, which finds no value.
  expect(platformDiscountAmt).toBeUndefined()
  expect(renderTradeOrderTOList![0]!.renderTradeOrderLineRspVOList).toEqual([
    {tradeOrderLinePrice: {displayUnitAmt: 12.5}},
    {matchedAllBenefitList: [gift, {playType: 'SECKILL'}]},
  ])
})
