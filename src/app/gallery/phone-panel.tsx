import {View} from 'react-native'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {exitApp} from '@/platform/app-exit'
import type {PlatformError, Reason} from '@/platform/error'
import {files} from '@/platform/files'
import {links} from '@/platform/links'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {position} from '@/platform/position'
import {getEnvAsync} from '@/services/environment'
import {styles} from './style'

const describe = ({fileName, width, height}: Picture) => `${fileName}，${width} × ${height}`

const facilities: Record<string, () => Promise<unknown>> = {
  定位: async () => (await position.locate()).formattedAddress,
  选择图片: async () => describe((await pictures.pick())[0]!),
  拍照: async () => describe(await pictures.take()),
  async 保存图片() {
    const {url} = await getEnvAsync()
    await files.saveToAlbum(`${url}/sandbox/pictures/product/box-1.svg`)
    return '已保存'
  },
  拨打电话: () => links.open('tel:12345'),
  退出应用: async () => exitApp(),
}

const reasons: Record<Reason, string> = {
  denied: '没有权限',
  cancelled: '已取消',
  unavailable: '这台设备上没有',
  failed: '没有成功',
}

const use = (facility: () => Promise<unknown>) =>
  facility().then(
    (answer) => typeof answer === 'string' && Toast.info(answer),
    ({reason}: PlatformError) => Toast.info(reasons[reason]),
  )

/** What the phone can do, or what stands in for it in the browser. */
export const PhonePanel = () => (
  <View style={[styles.card, styles.panel]}>
    <Text style={styles.heading} role="heading">
      手机功能
    </Text>
    <View style={styles.chips}>
      {Object.entries(facilities).map(([name, facility]) => (
        <Button key={name} style={styles.choice} onPress={() => use(facility)}>
          {name}
        </Button>
      ))}
    </View>
  </View>
)
