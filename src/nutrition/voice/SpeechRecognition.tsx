/*
 * Runs the speech recogniser behind a microphone button and hands the parent what is heard. A
 * press only asks for a start or a stop; the listening state and the parent's callbacks follow
 * from the recogniser's events.
 */
import { useSpeechRecognitionEvent } from 'expo-speech-recognition'
import { useEffect, useState } from 'react'
import { logError } from '#/state/errors'
import { askForPermission, permissionAlert } from '#/state/platform/permissions'
import { ErrorText } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { MicrophoneButton } from './MicrophoneButton'
import { recogniser } from './recogniser'
import { speechPermission } from './speechPermission'

interface SpeechRecognitionProps {
  onStart: () => void
  onEnd: () => void
  /** Gets all that has been heard so far. */
  onTextChange: (text: string) => void
}

/** Writes down what the lifter says, from one press to the next or to their first pause. */
export function SpeechRecognition({ onStart, onEnd, onTextChange }: SpeechRecognitionProps) {
  const [isListening, setListening] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  // Serves both the end and the error event, so onEnd may come twice for one session and has to
  // bear that.
  const end = () => {
    setListening(false)
    onEnd()
  }
  useSpeechRecognitionEvent('start', () => {
    setListening(true)
    setFailed(false)
    onStart()
  })
  useSpeechRecognitionEvent('end', end)
  useSpeechRecognitionEvent('result', ({ results }) => onTextChange(results[0]?.transcript ?? ''))
  useSpeechRecognitionEvent('error', ({ error }) => {
    end()
    // An abort is requested by the app itself, as on unmount, so it brings up no message.
    if (error === 'not-allowed') void permissionAlert('Microphone')
    else if (error !== 'aborted') setFailed(true)
  })
  // Leaving ends the recognition at once. Unlike stop, abort doesn't try for a final result.
  useEffect(() => () => recogniser.abort(), [])

  async function toggle() {
    if (isListening) return recogniser.stop()
    if (!(await askForPermission(speechPermission, 'Microphone'))) return
    // Interim results make the text grow while the lifter speaks, and continuous: false lets a
    // pause end the session.
    recogniser.start({ lang: 'en-US', interimResults: true, continuous: false })
  }

  return (
    <Column gap="m">
      <MicrophoneButton isListening={isListening} onPress={() => void toggle().catch(logError)} />
      {hasFailed && (
        <ErrorText textAlign="center" accessibilityLiveRegion="polite">
          We were unable to detect any speech. Please try again.
        </ErrorText>
      )}
    </Column>
  )
}
