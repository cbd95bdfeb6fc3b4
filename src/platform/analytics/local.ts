/*
 * Turns analytics calls into entries of the local log, under "events"; they all pass through
 * record, which drops them while isEnabled is false.
 */
import { localLog } from '../localLog'
import { storedId } from '../storedId'
import type { Analytics } from './types'

/**
 * Kept in memory only, so a choice to turn it off must be set again after a restart.
 */
let isEnabled = true

function record(name: string, params?: object) {
  if (isEnabled) localLog.add('events', name, params)
}

/** Keeps on the device what an analytics service would get. */
export const localAnalytics: Analytics = {
  logEvent: record,
  logScreenView: (view) => record('screen_view', view),
  logShare: (share) => record('share', share),
  logSelectContent: (selection) => record('select_content', selection),
  logSearch: (search) => record('search', search),
  logSignUp: (signUp) => record('sign_up', signUp),
  setUserId: (id) => record('user_id', { id }),
  setUserProperties: (values) => record('user_properties', values),
  setEnabled(isOn) {
    isEnabled = isOn
  },
  // Does not ask isEnabled.
  installationId: async () => storedId('installation'),
}
