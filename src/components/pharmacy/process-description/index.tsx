import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {getPatientListApi} from '@/api/basic/patient'
import {Touchable} from '@/components/common/touchable'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {steps} from './steps'
import {styles} from './style'

export interface ConsultationParams {
  /**
   * JSON of the goods: `{shopSkuId, purchaseQty, generalCode, isOTC}[]`. Despite its name, `isOTC` marks medicines that
   * need a prescription.
   */
  shopSku: string
  type?: 'normal' | 'internal'
  /** The page on which the consultation began, such as "Cart". */
  alfrom?: string
  /**
   * The patient whom the form chooses in place of the default one, or of the one who was chosen there. Links can't carry
   * an object, so no link chooses a patient, and the identity number never stands in an address.
   */
  askedFor?: {
    id?: number
    certificateNumber?: string | undefined
    /** If it is given, a patient with this number but another name isn't meant: the number was a mistake. */
    name?: string
    /** Their unanswered demand that the buyer has chosen to replace, so the form doesn't ask about it again. */
    unansweredId?: number
  }
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    ConsultationInfo: ConsultationParams
    /** With `params`, that consultation opens after this page. They are an object, so that no link can bring them. */
    PatientEdit: {type: 'add' | 'edit'; id?: number; params?: ConsultationParams | undefined}
  }
}

interface Props {
  title?: string
  /** Replaces the notes below the steps. */
  descChildren?: () => ReactNode
  isShowAction?: boolean
  /** Called when the buyer has accepted the risks and has at least one patient. */
  onOk?: () => void
  onCancel?: () => void
  /**
   * The parameters of the consultation. A buyer without a patient fills in the patient's form first, which passes them
   * on.
   */
  params?: ConsultationParams | undefined
  titleStyle?: StyleProp<TextStyle>
}

const notes = ['trade.prescription.note.title', 'trade.prescription.note.1', 'trade.prescription.note.2'] as const

/** Explains in five steps how to buy a prescription medicine. */
export function ProcessDescription({title, isShowAction = true, ...props}: Props) {
  const {descChildren, titleStyle} = props
  return (
    <View style={styles.card}>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title ?? t('trade.prescription.title')}
      </Text>
      <View style={styles.steps}>
        <View style={styles.line} />
        {steps.map((step, index) => (
          <Step key={step} step={step} isAbove={index % 2 === 1} />
        ))}
      </View>
      <View style={styles.notes}>
        {descChildren
          ? descChildren()
          : notes.map((note) => (
              <Text key={note} style={styles.note}>
                {t(note)}
              </Text>
            ))}
      </View>
      {isShowAction && <Buttons {...props} />}
    </View>
  )
}

function Step({step, isAbove}: {step: (typeof steps)[number]; isAbove: boolean}) {
  const text = (
    <View style={[styles.text, isAbove && styles.above]}>
      <Text style={styles.stepTitle}>{t(`trade.prescription.step.${step}`)}</Text>
      <Text style={styles.description}>{t(`trade.prescription.step.${step}Text`)}</Text>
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

function Buttons({onOk, onCancel, params}: Props) {
  const [confirm, isBusy, isStillShown] = useSendOnce(async () => {
    const patients = await getPatientListApi()
    if (!(await isStillShown())) return
    if (patients?.length) return onOk?.()
    onCancel?.() // Otherwise the dialog would still be open when the buyer comes back.
    NavigationService.navigate('PatientEdit', {type: 'add', params})
  })
  return (
    <View style={styles.buttons}>
      <Touchable style={styles.button} onPress={() => onCancel?.()}>
        <Text style={styles.cancel}>{t('common.action.cancel')}</Text>
      </Touchable>
      <Touchable aria-busy={isBusy} style={[styles.button, styles.ok]} onPress={() => confirm()}>
        <Text style={styles.okText}>{t('trade.prescription.ok')}</Text>
      </Touchable>
    </View>
  )
}
