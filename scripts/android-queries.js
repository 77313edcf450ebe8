// A config plugin, named in app.json. Since version 11 Android hides from an app all others that its manifest doesn't ask
// for, and `links.canOpen` then says no although the other app is there.
const {withAndroidManifest} = require('expo/config-plugins')

const intentFor = (scheme) => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
})

module.exports = (config, {schemes}) =>
  withAndroidManifest(config, (android) => {
    const {manifest} = android.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    // A second prebuild finds what the first one has written.
    const kept = (queries.intent ?? []).filter(({data}) => !schemes.includes(data?.[0].$['android:scheme']))
    manifest.queries = [{...queries, intent: [...kept, ...schemes.map(intentFor)]}, ...others]
    return android
  })
