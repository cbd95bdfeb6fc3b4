import { useState } from 'react'

/** A state that may be empty. */
export const useNilState = <T>(initial?: T) => useState(initial)
