import wasm from 'zxing-wasm/reader/zxing_reader.wasm'

const overrides = {locateFile: () => wasm}

export async function loadDecoder() {
  // A plain import would put the decoder into the script that all pages wait for. The camera's package imports it this
  // way too.
  const {prepareZXingModule} = await import('barcode-detector')
  // By default the decoder downloads this file from its makers' server.
  prepareZXingModule({overrides})
}
