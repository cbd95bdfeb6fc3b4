/**
 * Lets TypeScript accept imports of sounds and pictures, typed by their default export.
 */
declare module '*.wav' {
  const file: string | number
  export default file
}

declare module '*.mp3' {
  const file: string | number
  export default file
}

declare module '*.jpg' {
  const image: import('react-native').ImageSourcePropType
  export default image
}
