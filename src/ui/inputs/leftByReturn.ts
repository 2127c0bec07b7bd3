/**
 * For a field of several lines that the return key leaves, where it would begin a new one. Browsers know only this older
 * property, and only together with a handler.
 */
export const leftByReturn = { blurOnSubmit: true, onSubmitEditing: () => {} }
