/*
 * Paints the landscape behind the mood card, one of five pictures from rain to bright sun. Each
 * picture is a component that pictureOf builds once from a Scene, and MoodBackground picks one by
 * the mood's whole part. Shapes are painted back to front: sky, sun, clouds, rain, hills.
 */
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'

/** A horizon under its weather. All of it is translucent, so that texts keep their contrast in either theme. */
interface Scene {
  /**
   * Colours the sky, the rain and both rows of hills, so one value sets the tone of the scene.
   */
  air: string
  /**
   * Only the height varies; the sun's x is the same in every scene.
   */
  sun?: { y: number; color: string; hasRays?: boolean }
  /**
   * `x` is also the React key, so the clouds of one scene need different ones. Later clouds are
   * painted over earlier ones.
   */
  clouds: readonly { x: number; y: number; scale: number; color: string }[]
  isRaining?: boolean
}

/**
 * Units of the drawing, not of the screen. It is scaled to cover the card and anchored at the
 * bottom, so the hills stay in view and any cut in height falls on the sky.
 */
const WIDTH = 180
const HEIGHT = 210
/**
 * A paler disc reaches 16 + 9 = 25 from the middle, and rays run from 28 to 33, which leaves a gap
 * between them.
 */
const SUN = { x: 136, radius: 16 }
const CLOUD = 'M11 30a10 10 0 0 1 1-20a15 15 0 0 1 28-3a11.500 11.500 0 0 1 10 23z'
/**
 * Each row of hills is closed along the bottom edge at 210, so its fill reaches down to the
 * ground.
 */
const FAR_HILLS = 'M0 160C34 138 62 142 94 156S150 166 180 146V210H0z'
const NEAR_HILLS = 'M0 180C40 168 78 186 112 178S158 166 180 172V210H0z'
const RAYS = Array.from({ length: 12 }, (_, ray) => 30 * ray)
/**
 * The x of each drop. Every second one starts 6 lower, at 148 instead of 142, so that they don't
 * fall in a row.
 */
const RAIN = [92, 106, 120, 134, 148, 162]

/**
 * Must be called outside of rendering: each call makes a new component type, and React would mount
 * the picture anew if that changed between renders.
 */
const pictureOf = ({ air, sun, clouds, isRaining }: Scene) =>
  function MoodPicture() {
    const sky = useId() // a web page has one of each name
    return (
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMax slice"
        aria-hidden
      >
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0.15} stopColor={air} stopOpacity={0.06} />
          <Stop offset={1} stopColor={air} stopOpacity={0.4} />
        </LinearGradient>
        <Rect width={WIDTH} height={HEIGHT} fill={`url(#${sky})`} />
        {sun && (
          <G x={SUN.x} y={sun.y} fill={sun.color} stroke={sun.color}>
            <Circle r={SUN.radius + 9} fillOpacity={0.2} strokeWidth={0} />
            <Circle r={SUN.radius} fillOpacity={0.85} strokeWidth={0} />
            {sun.hasRays &&
              RAYS.map(angle => (
                <Path
                  key={angle}
                  d={`M0 ${-SUN.radius - 12}v-5`}
                  rotation={angle}
                  strokeWidth={2.5}
                  strokeOpacity={0.7}
                  strokeLinecap="round"
                />
              ))}
          </G>
        )}
        {clouds.map(({ x, y, scale, color }) => (
          <G key={x} x={x} y={y} scale={scale}>
            <Path d={CLOUD} fill={color} fillOpacity={0.6} />
          </G>
        ))}
        {isRaining &&
          RAIN.map((x, drop) => (
            <Path
              key={x}
              d={`M${x} ${142 + 6 * (drop % 2)}l-4 10`}
              stroke={air}
              strokeOpacity={0.6}
              strokeWidth={2}
              strokeLinecap="round"
            />
          ))}
        <Path d={FAR_HILLS} fill={air} fillOpacity={0.22} />
        <Path d={NEAR_HILLS} fill={air} fillOpacity={0.25} />
      </Svg>
    )
  }

const MoodBackgroundImage1 = pictureOf({
  air: '#5B4E9E',
  clouds: [
    { x: 112, y: 84, scale: 1.1, color: '#7D70BD' },
    { x: 82, y: 98, scale: 1.4, color: '#5B4E9E' },
  ],
  isRaining: true,
})

const MoodBackgroundImage2 = pictureOf({
  air: '#6480BD',
  sun: { y: 114, color: '#C3CBE0' },
  clouds: [
    { x: 84, y: 104, scale: 1.3, color: '#6480BD' },
    { x: 128, y: 92, scale: 0.9, color: '#8FA4D1' },
  ],
})

const MoodBackgroundImage3 = pictureOf({
  air: '#4BA9AE',
  sun: { y: 134, color: '#F3D36B' },
  clouds: [{ x: 92, y: 112, scale: 1, color: '#7CC4C7' }],
})

const MoodBackgroundImage4 = pictureOf({
  air: '#A3B23C',
  sun: { y: 120, color: '#F5CB3D' },
  clouds: [{ x: 94, y: 122, scale: 0.7, color: '#CBD489' }],
})

const MoodBackgroundImage5 = pictureOf({
  air: '#E9B116',
  sun: { y: 124, color: '#F9BE1A', hasRays: true },
  clouds: [],
})

/**
 * The position is the lookup index, so the order from dark to bright must stay.
 */
const PICTURES = [
  MoodBackgroundImage1,
  MoodBackgroundImage2,
  MoodBackgroundImage3,
  MoodBackgroundImage4,
  MoodBackgroundImage5,
]

/** From heavy to bright. `mood` is 1 to 5, and 0 when it isn't known. */
export function MoodBackground({ mood }: { mood: number }) {
  // A mood of 3.7 gives index 3, the fourth picture. 5 would point past the end and is held at
  // index 4, so 4 and 5 share the brightest one.
  const Picture = PICTURES[Math.min(PICTURES.length - 1, Math.floor(mood))]!
  return (
    <View style={StyleSheet.absoluteFill}>
      <Picture />
    </View>
  )
}
