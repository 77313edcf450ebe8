import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {getPatientListApi} from '@/api/basic/patient'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {useStillShown} from '@/hooks/use-still-shown'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/** What the consultation is about. */
export interface ConsultationParams {
  /** JSON of the goods: `{shopSkuId, purchaseQty, generalCode, isOTC}[]`. */
  shopSku: string
  type: 'normal' | 'internal'
  /** Where it was begun, such as "Cart". */
  alfrom: string
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ConsultationInfo: ConsultationParams
    /** `params`: JSON of what the page behind it, the consultation, is opened with. */
    PatientEdit: {type: 'add' | 'edit'; id?: number; from?: string; params?: string}
  }
}

interface Props {
  title?: string
  /** In place of the notes below the steps. */
  descChildren?: () => ReactNode
  /** Off, it only explains. */
  isShowAction?: boolean
  /** In place of the two buttons. */
  actionRender?: () => ReactNode
  okText?: string
  cancelText?: string
  /** The buyer knows the risk, and there is somebody whom the medicine is for. */
  onOk?: () => void
  onCancel?: () => void
  /** For the consultation. Who has no patient yet enters one first, and gets there from that form. */
  params?: Partial<ConsultationParams>
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

const steps = [
  {title: '咨询开方', description: '互联网医院问诊'},
  {title: '提交订单', description: '凭处方购买药品'},
  {title: '填写信息', description: '提交药品需求'},
  {title: '药店审方', description: '药师审核处方'},
  {title: '订单发货', description: '药品快递签收'},
]

const notes = [
  '注：',
  '1、当您的处方审核通过后可在处方或需求单入口查看购买该药品；',
  '2、因为平台购药需求较多，药师审核需要一定时间，审核后会以短信通知您，请您稍作等待',
]

/** How a medicine on prescription is bought, in five steps. */
export function ProcessDescription({title = '处方药购买流程和安全说明', isShowAction = true, ...props}: Props) {
  const {descChildren, actionRender, style, titleStyle} = props
  return (
    <View style={[styles.card, style]}>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <View style={styles.steps}>
        <View style={styles.line} />
        {steps.map((step, index) => (
          <Step key={step.title} {...step} isAbove={index % 2 === 1} />
        ))}
      </View>
      <View style={styles.notes}>
        {descChildren
          ? descChildren()
          : notes.map((note) => (
              <Text key={note} style={styles.note}>
                {note}
              </Text>
            ))}
      </View>
      {isShowAction && (actionRender ? actionRender() : <Buttons {...props} />)}
    </View>
  )
}

function Step({title, description, isAbove}: (typeof steps)[number] & {isAbove: boolean}) {
  const text = (
    <View style={[styles.text, isAbove && styles.above]}>
      <Text style={styles.stepTitle}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  )
  return (
    <View style={styles.step}>
      {isAbove ? text : <View style={styles.text} />}
      <View style={styles.dot} />
      {isAbove ? <View style={styles.text} /> : text}
    </View>
  )
}

function Buttons({okText = '我已知晓风险', cancelText = '取消', onOk, onCancel, params = {}}: Props) {
  const isStillShown = useStillShown()
  const [confirm, isBusy] = useSendOnce(async () => {
    const patients = await getPatientListApi()
    if (!(await isStillShown())) return
    if (patients?.length !== 0) return onOk?.()
    NavigationService.navigate('PatientEdit', {
      type: 'add',
      from: 'ProcessDescription',
      params: JSON.stringify(params),
    })
  })
  return (
    <View style={styles.buttons}>
      <Touchable style={styles.button} onPress={() => onCancel?.()}>
        <Text style={styles.cancel}>{cancelText}</Text>
      </Touchable>
      <Touchable aria-busy={isBusy} style={[styles.button, styles.ok, isBusy && styles.busy]} onPress={() => confirm()}>
        <Text style={styles.okText}>{okText}</Text>
      </Touchable>
    </View>
  )
}
