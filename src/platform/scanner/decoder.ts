import wasm from 'zxing-wasm/reader/zxing_reader.wasm'

const overrides = {locateFile: () => wasm}

export async function loadDecoder() {
  // The camera's package loads it this way too. Imported plainly here, it would be in the file that all pages wait for.
  const {prepareZXingModule} = await import('barcode-detector')
  // Left alone, the decoder fetches this file from a server of its makers.
  prepareZXingModule({overrides})
}
