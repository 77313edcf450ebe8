/*
 * Renders one social account as a row whose button binds it at once, or unbinds it after a
 * confirmation. Both requests go through `change`, and `onChange` then reloads the list. Whether
 * the account is bound comes only from the props, so the row shows its new state once the parent
 * passes a new account.
 */
import {getApiUserWebThirdPartListBound, postApiUserWebThirdPartUnbind} from '@/api/user/third-party'
import {Icon} from '@/components/common/icon'
import {useSendOnce} from '@/hooks/use-send-once'
import {Button} from '@/kit/button'
import {SectionItem} from '@/pages/settings/shared/section-item'
import {findIfLost} from '@/services/failures'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {createStyle} from '@/utils/style'
import type {BindableAccount} from './accounts'

interface Props {
  account: BindableAccount
  onChange: () => Promise<unknown>
}

export function AccountRow({account: {type, icon, name, isBound, bind}, onChange}: Props) {
  const [change, isBusy] = useSendOnce(async (send: () => Promise<void>) => {
    // This callback tells whether the change took place although its answer got lost: the fresh
    // list must differ from the `isBound` that the row was drawn with. When binding, `isBound` is
    // false, so finding the type in the list gives true.
    await findIfLost(send(), async () => {
      const isBoundNow = !!(await getApiUserWebThirdPartListBound())?.includes(type)
      return isBoundNow !== isBound
    })
    await onChange()
  })
  const unbind = () => postApiUserWebThirdPartUnbind({thirdAccountType: type})
  const askToUnbind = () =>
    showConfirmDialog(t(name), t('user.bindAccountManage.unbind'), () => change(unbind), {
      okText: t('user.bindAccountManage.unbind.ok'),
      isOkFilled: true,
    })
  const state = t(isBound ? 'user.bindAccountManage.haveBind' : 'user.bindAccountManage.addBind')
  return (
    <SectionItem
      icon={<Icon type={icon} size={24} />}
      extra={
        <Button
          aria-label={`${t(name)} ${state}`}
          capsule
          size="small"
          type={isBound ? 'default' : 'secondary'}
          loading={isBusy}
          style={styles.button}
          onPress={() => (isBound ? askToUnbind() : change(bind))}
        >
          {state}
        </Button>
      }
    >
      {t(name)}
    </SectionItem>
  )
}

const styles = createStyle({
  button: {minWidth: 80}, // The button keeps its width when the spinner shows.
})
