import {prepareZXingModule} from 'barcode-detector'
import wasm from 'zxing-wasm/reader/zxing_reader.wasm'

// Left alone, the decoder fetches this file from a server of its makers.
prepareZXingModule({overrides: {locateFile: () => wasm}})
