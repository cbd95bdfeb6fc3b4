import { G, Path } from 'react-native-svg'

/** A shape of the left half together with its mirror image. */
export function MarkHalves({ shape }: { shape: string }) {
  return (
    <>
      <Path d={shape} />
      <G transform="translate(200 0) scale(-1 1)">
        <Path d={shape} />
      </G>
    </>
  )
}
