/*
 * Shows the labels by which the stores are filtered, and a drawer to change them. The choice
 * exists twice: `chosen` belongs to the caller, and Choices keeps a draft of it while the drawer
 * is used. Presses on labels change only the draft. The caller gets it when `submit` passes the
 * codes on and closes the drawer.
 */
import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {xor} from 'es-toolkit/array/xor'
import {Answered} from '@/components/common/answered'
import {FilterButtons} from '@/components/common/filter-buttons'
import {Icon} from '@/components/common/icon'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import type {useShopLabels} from '@/components/shop/labels'
import {themes} from '@/constants/themes'
import {Chips} from '@/kit/chips'
import {Drawer} from '@/kit/drawer'
import {Tag} from '@/kit/tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  labels: ReturnType<typeof useShopLabels>
  /** The codes of the chosen labels. */
  chosen: readonly string[]
  onChoose: (codes: string[]) => void
}

export function LabelFilter({labels, chosen, onChoose}: Props) {
  const [isOpen, setOpen] = useState(false)
  const {top, bottom} = useSafeAreaInsets()
  // This goes through the labels, not through `chosen`, so the tags keep the order of the labels:
  // with {A: 'x', B: 'y'}, the chosen codes B, A give x, y. A code without a known label is left
  // out. Until the labels are loaded, a filtered list therefore shows no tags, rather than
  // claiming that all stores are shown.
  const names = Object.entries(labels.data ?? {}).flatMap(([code, name]) => (chosen.includes(code) ? name : []))
  const submit = (codes: string[]) => {
    onChoose(codes)
    setOpen(false)
  }
  return (
    <View style={styles.filter}>
      <SideScroller contentContainerStyle={styles.tags}>
        {(chosen.length ? names : [t('item.store.all')]).map((name) => (
          <Tag key={name} viewStyle={styles.tag} textStyle={styles.tagText}>
            {name}
          </Tag>
        ))}
      </SideScroller>
      <Touchable style={styles.open} onPress={() => setOpen(true)}>
        <Icon type="filter" size={16} color={themes.$colorText} />
        <Text style={styles.modeText}>{t('member.search.filter')}</Text>
      </Touchable>
      <Drawer
        position="right"
        label={t('member.search.filter')}
        visible={isOpen}
        onClose={setOpen}
        sidebarStyle={[styles.drawer, {paddingTop: top, paddingBottom: bottom}]}
        sidebar={
          <Answered answer={labels}>{(all) => <Choices labels={all} first={chosen} onSubmit={submit} />}</Answered>
        }
      />
    </View>
  )
}

interface ChoicesProps {
  labels: Record<string, string>
  first: readonly string[]
  onSubmit: (codes: string[]) => void
}

/**
 * Pressing a label toggles its code: xor(['A'], ['B']) gives A, B, and a second press gives A
 * again. Cancelling empties the draft but neither closes the drawer nor changes the list of
 * stores. For that, the empty draft has to be submitted.
 */
function Choices({labels, first, onSubmit}: ChoicesProps) {
  // `first` is read only on mounting, so a later change of it doesn't overwrite the draft.
  const [codes, setCodes] = useState([...first])
  return (
    <>
      <Text role="heading" style={styles.drawerTitle}>
        {t('member.search.filter')}
      </Text>
      <ScrollView style={styles.choices} contentContainerStyle={styles.chips}>
        {Object.entries(labels).map(([code, name]) => (
          <Chips
            key={code}
            size="medium"
            selected={codes.includes(code)}
            style={[styles.chip, !codes.includes(code) && styles.free]}
            onChange={() => setCodes(xor(codes, [code]))}
          >
            {name}
          </Chips>
        ))}
      </ScrollView>
      <FilterButtons onCancel={() => setCodes([])} onSubmit={() => onSubmit(codes)} />
    </>
  )
}
