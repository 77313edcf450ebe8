import type {ComponentProps} from 'react'
import {Tabs} from '@/kit/tabs'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

interface Props<Args, Field extends keyof Args> extends Pick<ComponentProps<typeof Tabs>, 'type' | 'onPressCurrent'> {
  /** The result of `usePagination`. */
  list: {args: Args; reload: (filters?: Partial<Args>) => void}
  /** The argument that the tabs change. */
  by: Field
  /** A `note`, such as the number of rows, stands in brackets after the title. */
  tabs: readonly {title: MessageId; note?: number; value?: Args[Field]}[]
}

/** Tabs that filter a list of `usePagination`. Each tab stands for a value of one argument. */
export const ListTabs = <Args, Field extends keyof Args>({list, by, tabs, ...look}: Props<Args, Field>) => (
  <Tabs
    {...look}
    tabs={tabs.map(({title, note}) => ({
      title: note === undefined ? t(title) : t('common.withNote', {text: t(title), note}),
    }))}
    page={tabs.findIndex(({value}) => value === list.args[by])}
    onChange={(index) => list.reload({[by]: tabs[index]?.value} as Partial<Args>)}
  />
)
