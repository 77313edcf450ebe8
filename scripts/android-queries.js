// A config plugin that app.json names. Since Android 11, an app can only find other apps that its manifest asks for.
// Without this, `links.canOpen` says no even if the other app is installed.
const {withAndroidManifest} = require('expo/config-plugins')

const intentFor = (scheme) => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
})

module.exports = (config, {schemes}) =>
  withAndroidManifest(config, (android) => {
    const {manifest} = android.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    // If the manifest was written by an earlier prebuild, it holds these already.
    const kept = (queries.intent ?? []).filter(({data}) => !schemes.includes(data?.[0].$['android:scheme']))
    manifest.queries = [{...queries, intent: [...kept, ...schemes.map(intentFor)]}, ...others]
    return android
  })
