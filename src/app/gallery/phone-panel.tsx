/*
 * Offers a button for each of several phone functions, to try them by hand. A press runs the
 * function, and its promise ends in a toast: the answer if that is a string, or a text for the
 * reason if it was rejected. The HTML view below shows a pressed link in a toast as well.
 */
import {View} from 'react-native'
import {MALL_NAME} from '@/constants/names'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {exitApp} from '@/platform/app-exit'
import {clearCache, getCacheSize} from '@/platform/cache'
import {copyText} from '@/platform/clipboard'
import type {PlatformError, Reason} from '@/platform/error'
import {files} from '@/platform/files'
import {HtmlView} from '@/platform/html-view'
import {links} from '@/platform/links'
import {pictures} from '@/platform/pictures'
import type {Picture} from '@/platform/pictures/types'
import {position} from '@/platform/position'
import {scanImage} from '@/platform/scanner'
import {getEnvAsync} from '@/services/environment'
import {openOneClickLogin} from '@/services/one-click-login'
import {styles} from './style'

const describe = ({fileName, width, height}: Picture) => `${fileName}，${width} × ${height}`

/**
 * The keys are the texts on the buttons, and the buttons keep this order. A function that resolves
 * to something other than a string shows no toast of its own.
 */
const facilities: Record<string, () => Promise<unknown>> = {
  定位: async () => (await position.locate()).formattedAddress,
  选择图片: async () => describe((await pictures.pick())[0]!),
  拍照: async () => describe(await pictures.take()),
  async 保存图片() {
    const {url} = await getEnvAsync()
    await files.saveToAlbum(`${url}/sandbox/pictures/product/box-1.svg`)
    return '已保存'
  },
  async 识别条码() {
    // A rejected pick, for example a cancelled one, skips the scan and goes straight to the toast
    // with the reason.
    const [{uri}] = await pictures.pick()
    const {data} = await scanImage(uri)
    return data ?? '图片里没有条码'
  },
  复制文字: () => copyText(MALL_NAME).then(() => '已复制'),
  async 清除缓存() {
    // The size has to be read before the cache is cleared, or the toast couldn't tell how much was
    // removed.
    const bytes = await getCacheSize()
    await clearCache()
    // Parts of a KB are rounded up: 2049 bytes give 3 KB, and 0 bytes give 0 KB.
    return `已清除 ${Math.ceil(bytes / 1024)} KB`
  },
  // The toast comes from the callback here. It reads reasons, which is declared further down, but
  // runs only after a press, when the whole module has been loaded.
  一键登录: () => openOneClickLogin(undefined, undefined, ({content}) => Toast.info(content ?? reasons.unavailable)),
  拨打电话: () => links.open('tel:12345'),
  退出应用: async () => exitApp(),
}

/**
 * The Record type makes the compiler ask for a text whenever Reason gets a new member.
 */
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
    <HtmlView
      html={'这是一段网页文字，它可以<a href="https://example.com/">请应用打开链接</a>。'}
      onLink={(link) => Toast.info(link)}
    />
  </View>
)
