import type {MerchantApplication} from '@/api/item/merchant'

/** The mall has refused this application, which is complete otherwise. */
export const refused: MerchantApplication = {
  id: 7,
  status: 'DRAFT',
  name: '青山驳回药业',
  address: '[{"id":310000,"code":"310000","level":1,"name":"上海市"}]',
  detailAddress: '桃林路1号',
  managerCategoryList: [1],
  taxpayersNum: '91310000MA1K00000X',
  authentication: {
    id: 8,
    auditStatus: 'AUDIT_FAILED',
    rejectReason: '企业名称与营业执照不一致',
    lego: '周远',
    legoMobile: '02155550000',
    socialCreditCode: '91310000MA1K00000X',
    branchBankName: '长江银行',
    accountName: '青山药业',
    bankAccount: '6222',
    bizScope: '药品零售',
    companyDsp: '社区药房',
    foundDate: 1_500_000_000_000,
    openDate: 1_500_000_000_000,
    companyAttachment: {files: [{url: '//host/licence.png'}]},
  },
}
