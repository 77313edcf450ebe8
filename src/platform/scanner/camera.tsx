import {CameraView} from 'expo-camera'
import type {CameraMountError} from 'expo-camera'
import {StyleSheet} from 'react-native'
import type {CodeCameraProps} from './types'

// Only this file may import the package. Code that two lazy files share would go into the script that all pages wait
// for.
export {scanFromURLAsync} from 'expo-camera'

export default function Camera({formats, torch, zoom, onRead, onProblem}: CodeCameraProps & {zoom?: number}) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{barcodeTypes: formats}}
      enableTorch={torch}
      zoom={zoom}
      onBarcodeScanned={({data}) => onRead({data})}
      onMountError={(error) => onProblem(reasonOf(error))}
    />
  )
}

// Browsers ask for the permission only when the camera starts. Their errors have a name.
const reasonOf = (error: CameraMountError) =>
  'name' in error && error.name === 'NotAllowedError' ? 'denied' : 'unavailable'
