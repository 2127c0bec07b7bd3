import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetScrollView,
  type BottomSheetBackdropProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet'
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ModalLayer } from './ModalLayer'
import { useScreen } from './screen'
import { closedSheet, sheetStep, type SheetEvent } from './sheetPhases'
import { StatusBarText } from './statusBar'
import { useIsFocusedScreen } from './useIsFocusedScreen'
import { useStableComponent } from './useStableComponent'

export interface SheetHandle {
  /** Opens the sheet; an open one goes to its highest stop. */
  expand: () => void
  close: () => void
  collapse: () => void
  snapToIndex: (index: number) => void
  snapToPosition: (position: number | string) => void
  forceClose: () => void
}

export interface SheetProps {
  ref?: Ref<SheetHandle>
  /** Opens and closes the sheet, for callers that keep no handle. */
  isOpen?: boolean
  /** After every closing, however caused. */
  onClose?: () => void
  /** What the user drags the sheet by, above the scrolling content: a bar, a title. */
  header?: ReactNode
  /** Fixed heights at which the sheet rests. Without them it fits its content. */
  snapPoints?: (number | string)[]
  /** How much of the screen's height a sheet that fits its content may take. */
  tallest?: number
  /** What a screen reader calls a sheet without a title. */
  name?: string
  backdropOpacity?: number
  onBackdropPress?: () => void
  /** Off: only the sheet's own buttons, Escape and a drag close it. */
  closesOnBackdropPress?: boolean
  keyboardBehavior?: BottomSheetModalProps['keyboardBehavior']
  style?: BottomSheetModalProps['style']
  scrollStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** By itself the library calls its parts a slider and a button, and has a screen reader take a sheet for one element. */
const unread = { accessible: false, accessibilityRole: null, accessibilityLabel: null }

/**
 * A panel that rises from the bottom over everything else on the screen. Its content exists only while it is open, so
 * each opening starts at the top. Contexts given above the sheet don't reach into it: put a whole form inside.
 */
export function Sheet({
  ref,
  isOpen,
  onClose,
  header,
  snapPoints,
  tallest = 0.8,
  name,
  backdropOpacity = 0.8,
  onBackdropPress,
  closesOnBackdropPress = true,
  keyboardBehavior,
  style,
  scrollStyle,
  contentContainerStyle,
  children,
}: SheetProps) {
  const modal = useRef<BottomSheetModal>(null)
  const state = useRef(closedSheet)
  const [{ phase, isWanted }, setShown] = useState(closedSheet)
  const isFocused = useIsFocusedScreen()
  const { height } = useScreen()

  const handle = (event: SheetEvent) => {
    const [next, command] = sheetStep(state.current, event)
    state.current = next
    setShown(next)
    if (event === 'disappeared') onClose?.()
    if (command) modal.current?.[command]()
  }
  const open = () => handle('open')
  const close = () => handle('close')

  useImperativeHandle(ref, () => ({
    expand: open,
    close,
    collapse: () => modal.current?.collapse(),
    snapToIndex: index => (index < 0 ? close() : modal.current?.snapToIndex(index)),
    snapToPosition: position => modal.current?.snapToPosition(position),
    forceClose: close,
  }))

  const follow = useEffectEvent((shouldBeOpen: boolean) => (shouldBeOpen ? open() : close()))
  useEffect(() => {
    if (isOpen !== undefined) follow(isOpen)
  }, [isOpen])

  const Layer = useStableComponent(({ children: sheet }: { children?: ReactNode }) => (
    <ModalLayer isOpen={phase !== 'closed' && isFocused} aria-label={name} onClose={close}>
      {isWanted && <StatusBarText isLight />}
      {sheet}
      {/* Catches the second of two quick taps, which would choose once more in a sheet that leaves. */}
      {phase !== 'closed' && !isWanted && <View style={StyleSheet.absoluteFill} />}
    </ModalLayer>
  ))
  const Backdrop = useStableComponent((props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      {...unread}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={backdropOpacity}
      pressBehavior="none"
    >
      {closesOnBackdropPress && (
        <Pressable
          role="button"
          aria-label="Close"
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => {
            onBackdropPress?.()
            close()
          }}
        />
      )}
    </BottomSheetBackdrop>
  ))
  const Header = useStableComponent(() => header)

  return (
    <BottomSheetModal
      ref={modal}
      stackBehavior="push"
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      maxDynamicContentSize={height * tallest}
      enableOverDrag={false}
      {...unread}
      keyboardBehavior={keyboardBehavior}
      keyboardBlurBehavior="restore"
      containerComponent={Layer}
      backdropComponent={Backdrop}
      backgroundComponent={null}
      handleComponent={Header}
      style={style}
      onChange={() => handle('appeared')}
      onDismiss={() => handle('disappeared')}
    >
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={scrollStyle}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  )
}
