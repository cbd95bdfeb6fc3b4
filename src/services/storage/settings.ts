/*
 * Opens one storage of the device through the platform layer and lists the keys for it in a single
 * table. The instance is created when the module is first loaded, and all importers share it. The
 * table holds names only, without types or defaults, so the code that reads a setting has to know
 * what its value means and what applies while nothing is stored.
 */
import { storage } from '#/platform/storage'

/** Settings and flags of the device; they outlive a sign-out. */
export const globalMMKV = storage.instance()

/**
 * The texts are what counts on a device, not the property names: a property can be renamed along
 * with its uses, but under a changed text the value stored before is no longer found. A text can't
 * be derived from its path either: SHOW_EXERCISES_IN_ENGLISH in LOG_SETTINGS is
 * 'settings.exerciseInEnglish', and MACHINE_OTHER has 'machine_and_other'. Two equal texts in one
 * storage would share a value, so a new one has to differ from those in all groups. `as const`
 * gives each its literal type and makes the table read-only for the compiler.
 */
export const MMKVKeys = {
  BRANCH: {
    COACH_INVITATION_TOKEN: 'branch.coach_invitation_token',
  },
  DEVICE: {
    CONFIG: { id: 'device' },
    KEYS: {
      DEVICE_INFO: 'deviceInfo',
      LAST_ASSIGNED_USER_ID: 'lastAssignedUserId',
    },
  },
  EXERCISE_CHART: 'exercise_chart',
  EXERCISE_CHART_CURVE_TYPE: 'exercise_chart_curve_type',
  TOOLTIP: {
    FINISH_PROFILE_SHOWN: 'tooltip.finish_profile_shown',
    CLASSIC_APP_SHOWN: 'tooltip.classic_app_shown',
    PUPIL_BODY_VOLUME_SHOWN: 'tooltip.pupil_body_volume_shown',
  },
  PLANS: {
    ADMIN_VIEW: 'plans.admin_view',
  },
  COACH: {
    PUPIL_LIST: { ACTIVE_GROUP: 'coach.pupil_list.active_group' },
  },
  COACH_PLANS: {
    IS_ACCORDION_VIEW: 'coach_plans.is_accordion_view',
  },
  CYCLE_PLANNER: {
    ILLUSTRATIONS_VISIBLE: 'cycle_planner.illustrations_visible',
    REST_TIME_SPINNER_MODE: 'cycle_planner.rest_time_spinner_mode',
  },
  DEV: {
    EXERCISE_ROW_ACCORDION: 'dev.exercise_row_accordion',
    MESSAGE_TEMPLATES: 'dev.message_templates',
  },
  NOTIFICATIONS: {
    PERMISSION_REQUEST_SHOW_AT: 'notifications.permission_request_show_at',
  },
  OFFLINE_SIMULATION: 'offlineSimulation',
  OPEN_COUNT: 'open_count',
  DOWNLOADED_FOR: 'downloaded_for',
  LANGUAGE: 'language',
  BETAS: 'betas',
  THEME: {
    DARK: 'theme.dark',
    LIGHT: 'theme.light',
    APP_STYLE: 'theme.appStyle',
  },
  LOG_SETTINGS: {
    SHOW_EXERCISE_LIST: 'settings.showExerciseList',
    SHOW_BEST_REP_MAX: 'settings.showBestRepMax',
    SHOW_BEST_REPS: 'settings.showBestReps',
    SHOW_BEST_WEIGHT: 'settings.showBestWeight',
    SHOW_BEST_VOLUME: 'settings.showBestVolume',
    SHOW_BEST_TIME: 'settings.showBestTime',
    SHOW_EXERCISES_IN_ENGLISH: 'settings.exerciseInEnglish',
  },
  WORKOUT_SETTINGS: {
    TIMER_SOUND_TICKER: 'workout_settings.timer_sound_ticker',
    AUTO_APPROVE_SETS: 'workout_settings.auto_approve_sets',
    RESULT_SUGGESTION: 'workout_settings.result_suggestion',
    RPE_AS_EMOJI: 'workout_settings.rpe_as_emoji',
    SHOW_RPE: 'workout_settings.show_rpe',
    SHOW_METRICS: 'workout_settings.show_metrics',
    // Stored without the group's prefix since the first release.
    INTENSITY_INDICATOR: 'intensity_indicator',
    METRIC_DIFF_FROM_PREVIOUS: 'workout_settings.metric_diff_from_previous',
    INTENSITY_SEPARATED_INPUT: 'workout_settings.intensity_separated_input',
    ALWAYS_ON: 'workout_settings.always_on',
    SHOW_TEMPO: 'workout_settings.show_tempo',
    STOPWATCH: 'workout_settings.stopwatch',
  },
  EXERCISE_FILTERS: {
    BODY_PART: 'exercise_filters.bodyPart',
    WEIGHT_TYPE: 'exercise_filters.weightType',
    VISUALIZATION: 'exercise_filters.visualization',
    HIDE_USERS_EXERCISES: 'exercise_filters.hideUsersExercises',
    KEEP_FILTERS: 'exercise_filters.keepFilters',
    HIDE_NON_PUBLIC: 'exercise_filters.hideNonPublic',
  },
  INCREMENT_DECREMENT_KEYBOARD_BUTTON: {
    BARBEL: {
      KG: 'increment_decrement_keyboard_button.barbel.KG',
      LB: 'increment_decrement_keyboard_button.barbel.LB',
    },
    DUMBBELL: {
      KG: 'increment_decrement_keyboard_button.dumbbell.KG',
      LB: 'increment_decrement_keyboard_button.dumbbell.LB',
    },
    MACHINE_OTHER: {
      KG: 'increment_decrement_keyboard_button.machine_and_other.KG',
      LB: 'increment_decrement_keyboard_button.machine_and_other.LB',
    },
  },
} as const
