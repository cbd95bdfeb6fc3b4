import { calculateVolume } from './calculations'
import { calculateRepMax } from './repMax'
import { calculateWeightRPE, computeRPEChart } from './rpeChart'

/** @public */
export const patterns = { calculateRepMax, calculateVolume, computeRPEChart, calculateWeightRPE }
