import { useFormikContext } from 'formik'
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
  type RefObject,
} from 'react'
import { View, type NativeMethods, type ScrollView } from 'react-native'
import { ErrorText, type TextProps } from '#/theme/Text'
import { FormContent } from './FormContent'

/** Where in the window a view is. */
const placeOf = (view: Pick<NativeMethods, 'measureInWindow'>) =>
  new Promise<{ top: number; height: number }>(resolve =>
    view.measureInWindow((_left, top, _width, height) => resolve({ top, height })),
  )

const ErrorPlaces = createContext(new Set<View>())

/** What is wrong with a field. */
export function FieldErrorText(props: TextProps) {
  const places = use(ErrorPlaces)
  const join = (place: View | null) => {
    if (!place) return
    places.add(place)
    return () => void places.delete(place)
  }
  return (
    <View ref={join}>
      <ErrorText accessibilityLiveRegion="polite" {...props} />
    </View>
  )
}

interface ErrorsInSightProps {
  /** In which the form lies. */
  scrollView: RefObject<ScrollView | null>
  children: ReactNode
}

/** The fields of a long form. What is wrong may lie above the button that was pressed: then it scrolls there. */
export function ErrorsInSight({ scrollView, children }: ErrorsInSightProps) {
  const [places] = useState(() => new Set<View>())
  const content = useRef<View>(null)
  const { submitCount, isSubmitting, isValid } = useFormikContext()
  const showFirst = useEffectEvent(async () => {
    if (isSubmitting || isValid || !places.size || !scrollView.current || !content.current) return
    // At once: the page may be left meanwhile.
    const [frame, start, errors] = await Promise.all([
      placeOf(scrollView.current as unknown as NativeMethods),
      placeOf(content.current),
      Promise.all([...places].map(placeOf)),
    ])
    const first = Math.min(...errors.map(({ top }) => top))
    const isInSight = frame.top <= first && first < frame.top + frame.height
    if (!isInSight) scrollView.current?.scrollTo({ y: first - start.top - frame.height / 3 })
  })
  useEffect(() => {
    if (submitCount) void showFirst()
  }, [submitCount, isSubmitting])

  return (
    <ErrorPlaces value={places}>
      <FormContent ref={content}>{children}</FormContent>
    </ErrorPlaces>
  )
}
