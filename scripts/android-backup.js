// A config plugin that app.json names. It keeps the app's stored data on the phone, because a new phone would otherwise
// begin with the old one's consent and login. `allowBackup` stops copies to the cloud. Android 12 and later reads the
// rules below before it copies data from phone to phone.
const {AndroidConfig, withAndroidManifest, withDangerousMod} = require('expo/config-plugins')
const {mkdirSync, writeFileSync} = require('node:fs')
const path = require('node:path')

const NAME = 'data_extraction_rules'
const places = ['root', 'file', 'database', 'sharedpref', 'external']
const nothing = places.map((place) => `    <exclude domain="${place}" path="." />`).join('\n')
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`

module.exports = (config) => {
  const named = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults)
    application.$['android:dataExtractionRules'] = `@xml/${NAME}`
    return android
  })
  return withDangerousMod(named, [
    'android',
    (android) => {
      const folder = path.join(android.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, {recursive: true})
      writeFileSync(path.join(folder, `${NAME}.xml`), rules)
      return android
    },
  ])
}
