/**
 * Types the default export of imported sound files.
 */
declare module '*.wav' {
  const file: string | number
  export default file
}

declare module '*.mp3' {
  const file: string | number
  export default file
}
