/*
 * Draws a post's picture across the full width, named after the workout, or nothing without one.
 */
import type { WorkoutPostDto } from '#/api'
import { ScalableImage } from '#/ui/components/media/ScalableImage'

export function PostImage({ post: { imageUri, workout } }: { post: WorkoutPostDto }) {
  if (!imageUri) return null
  return <ScalableImage source={imageUri} alt={workout.name} style={{ width: '100%' }} />
}
