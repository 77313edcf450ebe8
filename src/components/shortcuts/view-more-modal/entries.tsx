/*
 * Turns a page's choice of menu entries into the list that the menu draws. A choice is a key of
 * `table`, or an object whose `type` names the entry to start from, and `entriesOf` resolves the
 * choices in the order given.
 */
import type {ReactNode} from 'react'
import type {IconType} from '@/components/common/icon'
import {MessagesButton} from '@/components/shortcuts/messages-button'
import type {MessageId} from '@/locales/zh-cn'
import {NavigationService} from '@/services/navigation'
import type {PlainRoute} from '@/services/navigation/types'
import {openCart} from '@/services/shopping-mode'
import {styles} from './style'

export interface Entry {
  icon?: IconType
  text?: MessageId
  onPress?: () => void
  iconRender?: () => ReactNode
}

/**
 * Returns a handler instead of navigating, so building the table opens no page.
 */
const to = (page: PlainRoute) => () => NavigationService.navigate(page)

const table = {
  message: {
    iconRender: () => <MessagesButton badgeIconStyle={styles.icon} />,
    text: 'common.viewMoreModal.messageBtn',
    onPress: to('MessageCenter'),
  },
  home: {icon: 'user-home', text: 'common.viewMoreModal.homeBtn', onPress: to('Home')},
  collect: {icon: 'favorite', text: 'member.myCollection.myCollection', onPress: to('MyCollection')},
  history: {icon: 'browse-footprint', text: 'member.browserRecord.browserLog', onPress: to('BrowseRecord')},
  cart: {icon: 'shopping-cart', text: 'common.viewMoreModal.cartBtn', onPress: openCart},
} satisfies Record<string, Entry>

/** An entry of `table`, as it is or with some fields replaced. An unknown `type` makes a new entry. */
export type EntryChoice = keyof typeof table | ({type: string} & Entry)

/**
 * The wider type allows a lookup with any string, which gives `undefined` for an unknown one.
 */
const known: Partial<Record<string, Entry>> = table

export const entriesOf = (choices: readonly EntryChoice[] = []) =>
  choices.flatMap((choice): Entry | [] => {
    // `flatMap` drops the empty array, so an unknown key adds no entry.
    if (typeof choice === 'string') return known[choice] ?? []
    const {type, ...own} = choice
    // The choice's own fields come last and win: `{type: 'cart', text: …}` keeps the cart's icon
    // and handler under another text.
    return {...known[type], ...own}
  })
