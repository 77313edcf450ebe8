import type {RouteName} from '@/constants/routes'

/** What the placeholders are called. A page that is built has its own title: its line here can go. */
export const titles: {[Name in RouteName]?: string} = {
  MerchantAudit: '入驻审核',
  MerchantApply: '商家入驻',
  PreNeedRegister: '需求登记',
  EpidemicRegister: '疫情登记',
  InternalPurchase: '员工内购',
  employeeCertification: '员工认证',
  ReleaseCustomerOrder: '代客下单',
  CustomerMarket: '代客选购',
  DoctorQualification: '医师资质',
  OrderManagement: '订单管理',
  OrderSwitchShop: '切换门店',
  OrderAudit: '订单审核',
  OrderCallExpress: '呼叫快递',
  OmsExpressLogistics: '物流信息',
  OmsRefund: '退款处理',
  OmsCallRider: '呼叫骑手',
  OmsSelfDistribution: '商家自配送',
  OmsSelfToExpress: '转快递配送',
  ShopQualificationInfo: '商家资质',
  EmployeeBenefitsStatement: '员工福利说明',
  PatientList: '用药人',
  PatientEdit: '编辑用药人',
  ConsultationInfo: '问诊信息',
  PrescriptionDetail: '处方详情',
}
