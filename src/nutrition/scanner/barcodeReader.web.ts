// Both come with the camera's package, which uses the same copies.
import { prepareZXingModule } from 'barcode-detector'
import reader from 'zxing-wasm/reader/zxing_reader.wasm'

/** Browsers without a reader of their own take ours: by itself the package would fetch one from the internet. */
export const prepareBarcodeReader = () =>
  prepareZXingModule({ overrides: { locateFile: () => reader as unknown as string } })
