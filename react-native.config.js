// On iPhones this library isn't linked. It can ask for the position at any time, also while the app is closed. Apple's
// check would want a text that explains why, although the app never asks so.
module.exports = {
  dependencies: {'@react-native-community/geolocation': {platforms: {ios: null}}},
}
