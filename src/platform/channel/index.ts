import {getNativeModule} from '../native-module'

const native = getNativeModule<{lazyInit(): Promise<void>}>('ChannelManager')

/** Starts what tells the operator through which store the app came. Only after the person's consent. */
export async function startChannel() {
  await native?.lazyInit?.()
}
