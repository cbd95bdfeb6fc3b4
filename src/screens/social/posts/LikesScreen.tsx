/** The route's title is all that it shows. */
export default function LikesScreen() {
  return null
}
