import { redact } from '#/platform/redact'
import { EnvConfig } from '#/services/config'
import { errorReporter } from './errorReporter'

const silent = (..._values: unknown[]) => {}

/** Only `log` and `warn` leave a trace: in the next crash report. */
export const logger = {
  debug: silent,
  error: silent,
  log: errorReporter.log,
  apiLog: silent,
  info: silent,
  prettyLog: silent,
  tracking(...values: unknown[]) {
    if (!EnvConfig.CONSOLE_EVENT_TRACKING) return
    const time = new Date().toLocaleTimeString()
    console.log(`[${time}] 📈📈`, ...values.map((value) => redact.data(value)))
  },
  warn: errorReporter.warning,
}
