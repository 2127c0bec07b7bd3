import Icons from '@react-native-vector-icons/material-design-icons'
import type { ComponentProps } from 'react'

/** The material library wants its icons at the start. Their long table is read when one is drawn. */
export default function LibraryIcons(props: ComponentProps<typeof Icons>) {
  return <Icons {...props} />
}
