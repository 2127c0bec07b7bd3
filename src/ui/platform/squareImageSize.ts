/** Of a picture that goes into a document: it is saved and sent with every change of that one. */
export const DOCUMENT_SIDE = 400
export const QUALITY = 0.5
