/** Phones read barcodes by themselves. */
export const prepareBarcodeReader = () => {}
