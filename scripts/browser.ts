import {execFileSync} from 'node:child_process'
import {existsSync, mkdirSync, renameSync, rmSync, writeFileSync} from 'node:fs'
import path from 'node:path'
import type {BrowserContextOptions, LaunchOptions} from '@playwright/test'

/**
 * The browser for all checks. On Linux it comes with the project's packages, so nothing must be installed. On other
 * systems it is the installed Chrome.
 */
export function getBrowser(): LaunchOptions {
  const ignoreDefaultArgs = ['--hide-scrollbars'] // People's browsers show them, and on computers they take up room.
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    // Playwright misses the requests of frames that run in a process of their own.
    return {channel: 'chrome', ignoreDefaultArgs, args: ['--disable-site-isolation-trials']}
  }
  const folder = path.resolve('node_modules/@sparticuz/chromium/unpacked')
  if (!existsSync(folder)) unpack(folder)
  return {
    ignoreDefaultArgs,
    executablePath: path.join(folder, 'chromium'),
    env: {...process.env, LD_LIBRARY_PATH: path.join(folder, 'al2023/lib'), FONTCONFIG_PATH: folder},
  }
}

/** Every page that a check opens gets this, because the app starts in the browser's language, which would be English. */
export const inChina: BrowserContextOptions = {locale: 'zh-CN', timezoneId: 'Asia/Shanghai'}

function unpack(folder: string) {
  // The package unpacks into the folder for temporary files, and believes that files which are there already are
  // complete. So it gets a folder of its own, which is renamed when everything is unpacked.
  const unpacking = `${folder}.${process.pid}`
  mkdirSync(unpacking, {recursive: true})
  const script = `import('@sparticuz/chromium').then(({default: chromium}) => chromium.executablePath())`
  // With this variable the package believes that it runs in a cloud, and also unpacks libraries that a bare machine
  // lacks.
  const env = {...process.env, TMPDIR: unpacking, AWS_LAMBDA_JS_RUNTIME: 'nodejs20.x'}
  execFileSync(process.execPath, ['--eval', script], {env, stdio: 'inherit'})
  // Without any font, texts would be zero pixels wide.
  const fonts = `<dir>${folder}/fonts</dir><include ignore_missing="yes">/etc/fonts/fonts.conf</include>`
  writeFileSync(path.join(unpacking, 'fonts.conf'), `<?xml version="1.0"?><fontconfig>${fonts}</fontconfig>`)
  try {
    renameSync(unpacking, folder)
  } catch (error) {
    if (!existsSync(folder)) throw error
    rmSync(unpacking, {recursive: true}) // Another process has unpacked the browser meanwhile.
  }
}
