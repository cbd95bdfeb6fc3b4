/*
 * Hands the period and the curve's shape to exercise charts below; without a provider the defaults
 * here apply.
 */
import { createContext } from 'react'
import type { SmoothCurve } from '../kit/types'
import type { ChartPeriod } from '../periods'

export const PeriodContext = createContext<ChartPeriod>('3m')
export const CurveContext = createContext<SmoothCurve>('curveMonotoneX')
