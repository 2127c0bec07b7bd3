import { createContext, use, useEffect, useReducer, useState, type ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { Text, type TextProps } from '#/theme/Text'

/** None where the options have the whole width. */
const ReportBrokenWord = createContext<(() => void) | undefined>(undefined)

/** Options that stand side by side, or one below the other once a word of theirs is too long for that. */
export function SideBySide({ children }: { children: (isStacked: boolean) => ReactNode }) {
  const [isStacked, stack] = useReducer(() => true, false)
  return <ReportBrokenWord value={isStacked ? undefined : stack}>{children(isStacked)}</ReportBrokenWord>
}

/** The text of an option in `SideBySide`. */
export function WholeWords({ children, ...text }: TextProps & { children: string }) {
  const report = use(ReportBrokenWord)
  const [room, setRoom] = useState(Infinity)
  const [longestWord, setLongestWord] = useState<number>()
  // A screen that others cover has no width at all in a browser.
  const isBroken = longestWord !== undefined && room > 0 && longestWord > room
  useEffect(() => {
    if (isBroken) report?.()
  }, [isBroken, report])

  return (
    // In a browser a screen under another one has no width.
    <View style={styles.room} onLayout={event => setRoom(widthOf(event) || Infinity)}>
      <Text {...text}>{children}</Text>
      {report && longestWord === undefined && (
        <View aria-hidden style={styles.hidden}>
          <View style={styles.ruler}>
            <Text {...text} onLayout={event => setLongestWord(widthOf(event))}>
              {children.replaceAll(' ', '\n')}
            </Text>
          </View>
        </View>
      )}
    </View>
  )
}

const widthOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch' },
  hidden: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0 },
  ruler: { width: 2000, flexDirection: 'row' },
})
