/*
 * Draws the bar with the invitation code and the confirm button, and the two sheets that may come
 * up before a card is opened. The only state held here is the typed code; `useOpening` holds the
 * rest and decides on each press what comes next. Saving the profile calls `confirm` again, so the
 * opening goes on from its start with the new answers.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {laterSheet} from '@/components/common/later-sheet'
import {chosenStoreNote} from '@/components/shop/store-choice/chosen-store-note'
import {Text, TextInput} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'
import {useOpening} from './use-opening'
import type {Opening} from './use-opening'

/**
 * Both sheets are imported dynamically, so their code isn't part of this module.
 */
const ProfileDialog = laterSheet(() => import('./profile-dialog'))
const OldCardsSheet = laterSheet(() => import('./old-cards-sheet'))

/** The invitation code and the button at the foot of both pages that open a member card. */
export function CardOpening(props: Opening) {
  const [inviteCode, setInviteCode] = useState('')
  // The field keeps the text as typed, and only the trimmed code goes to the hook. A code of
  // nothing but spaces thus counts as none.
  const {confirm, bind, isBusy, isOpened, profile, offered, ...sheets} = useOpening(props, inviteCode.trim())
  // React wants `key` apart from the spread props, and `open` is no prop of the dialog. While the
  // key is 0, the dialog isn't drawn. A new key mounts it afresh, so that its fields start from
  // `known` again.
  const {key: profileKey, open: _ask, ...profileSheet} = sheets.profileSheet
  const {key: oldCardsKey, open: _offer, ...oldCardsSheet} = sheets.oldCardsSheet
  const label = t('member.openCard.inviteCode')
  return (
    <>
      <BottomBar
        above={chosenStoreNote(props.store)}
        summary={
          <View style={styles.invite}>
            <Text style={styles.inviteLabel}>{label}</Text>
            <TextInput
              aria-label={label}
              placeholder={t('member.openCard.optional')}
              value={inviteCode}
              onChangeText={setInviteCode}
              style={styles.inviteCode}
            />
          </View>
        }
      >
        <BarButton loading={isBusy && !isOpened} disabled={isOpened} onPress={() => void confirm()}>
          {t(isOpened ? 'member.openCard.opened' : 'member.openCard.confirm')}
        </BarButton>
      </BottomBar>
      {profileKey > 0 && <ProfileDialog key={profileKey} {...profileSheet} known={profile} onSaved={confirm} />}
      {offered && (
        <OldCardsSheet
          key={oldCardsKey}
          {...oldCardsSheet}
          cards={offered.oldCards}
          storeName={offered.store.name}
          onBind={bind}
        />
      )}
    </>
  )
}
