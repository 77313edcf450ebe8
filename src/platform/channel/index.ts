import {getNativeModule} from '../native-module'

const native = getNativeModule<{lazyInit(): Promise<void>}>('ChannelManager')

/**
 * Starts the native module that reports from which app store the app was installed. Call it only after the person has
 * agreed to the privacy terms.
 */
export async function startChannel() {
  await native?.lazyInit?.()
}
