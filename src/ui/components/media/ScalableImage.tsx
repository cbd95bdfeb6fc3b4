import { Image, type ImageLoadEventData, type ImageProps } from 'expo-image'
import { useState } from 'react'
import { aspectRatioOf } from './aspectRatioOf'

interface Props extends ImageProps {
  /** Until the picture has loaded; without it the image is a square. */
  placeholderHeight?: number
}

/** An image as high as its picture asks for at its width. */
export function ScalableImage({ placeholderHeight, onLoad, style, ...rest }: Props) {
  const [aspectRatio, setAspectRatio] = useState<number>()
  const isWaiting = aspectRatio === undefined && placeholderHeight !== undefined
  const shape = isWaiting ? { height: placeholderHeight } : { aspectRatio: aspectRatio ?? 1 }

  function load(event: ImageLoadEventData) {
    setAspectRatio(aspectRatioOf(event.source))
    onLoad?.(event)
  }

  return <Image {...rest} style={[style, shape]} onLoad={load} />
}
