/*
 * State that may be `undefined`, and starts so without an initial value.
 */
import { useState } from 'react'

export const useNilState = <T>(initial?: T) => useState(initial)
