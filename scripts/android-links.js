// A config plugin that app.json names. If Android has ended the app, a link starts it with the intent of its last start,
// and hands over the link's own intent right afterwards. React Native finds the link in the activity's intent, so without
// this the app would open Home or the page of an earlier link.
const {CodeGenerator, withMainActivity} = require('expo/config-plugins')

const newSrc = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`

module.exports = (config) =>
  withMainActivity(config, (android) => {
    const {contents: src} = android.modResults
    // If the file was written by an earlier prebuild, it holds this already, and stays as it is.
    const place = {tag: 'android-links', anchor: /^class MainActivity/, offset: 1, comment: '  //'}
    android.modResults.contents = CodeGenerator.mergeContents({src, newSrc, ...place}).contents
    return android
  })
