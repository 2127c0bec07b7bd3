/** `text` must not be empty. */
export const capitalizeFirstLetter = <T extends string>(text: T) =>
  (text.charAt(0).toUpperCase() + text.slice(1)) as Capitalize<T>

/** Raises the first plain letter, digit or underscore of each word, whatever signs stand before it. */
export const capitalizeFullString = (text: string) =>
  text.replace(/\S+/g, word => word.replace(/\w/, first => first.toUpperCase()))
