/*
 * Assembles the Portuguese dictionary from its topic modules into one object. Each module exports
 * one or more sections, which are imported by name and placed at the top level, so a section's
 * export name is also its lookup key. The topic split is invisible to readers of the dictionary:
 * messages, for instance, comes from the chat module yet sits beside charts. The Dictionary import
 * is type-only and disappears at run time.
 */
import type { Dictionary } from '../types'
import { alerts, error_boundary, errors, not_supported_version, toast, validation } from './alerts'
import { calendar } from './calendar'
import { charts } from './charts'
import { messages } from './chat'
import { coach, coach_migration, invitation, trainer } from './coach'
import { common, empty_list_component, intl, order, photo, sorting, time, units } from './common'
import { enums } from './enums'
import {
  exercise,
  exercise_details,
  exercise_filters,
  exercise_form,
  exercise_list,
} from './exercises'
import { cycles_gen, workout_generator } from './generator'
import { camera_roll, help, information } from './help'
import { locale_languages, localization } from './languages'
import { notifications, push_notification } from './notifications'
import { auth, onboarding } from './onboarding'
import { one_rep_max, rep_max_test } from './oneRepMax'
import {
  workout_blocks,
  workout_plan_pre_workout,
  workout_plan_session,
  workout_plans,
} from './plans'
import {
  analytics,
  bands,
  bar_calculator,
  bodyweight,
  overview,
  rpe_rir_calculator,
  statistics,
} from './progress'
import { folder, new_routine, routine } from './routines'
import { logs, logs_settings, settings, themes } from './settings'
import { message_banner, newsletter, popover, profile, share, social } from './social'
import { tutorial } from './tutorial'
import { whats_new } from './whatsNew'
import {
  dynamicIsland,
  visualization,
  workout,
  workout_default_names,
  workout_set,
} from './workout'
import { new_workout_sheet, share_workout, submit_workout, workout_details } from './workoutReview'
import { tooltip, workout_settings } from './workoutSettings'

/**
 * The annotation makes the compiler compare this object with Dictionary: a required section left
 * out, or an unknown one added here, is a compile error. Extra keys inside an imported section
 * aren't reported, because excess-property checks apply to fresh object literals and the sections
 * arrive as variables. To add a section, export it from a module, import it above and list it
 * here. Shorthand properties keep names identical, including the camel-case dynamicIsland;
 * renaming an export without an alias would change the public key.
 */
export const pt: Dictionary = {
  alerts,
  analytics,
  auth,
  bands,
  bar_calculator,
  bodyweight,
  calendar,
  camera_roll,
  charts,
  coach,
  coach_migration,
  common,
  cycles_gen,
  dynamicIsland,
  empty_list_component,
  enums,
  error_boundary,
  errors,
  exercise,
  exercise_details,
  exercise_filters,
  exercise_form,
  exercise_list,
  folder,
  help,
  information,
  intl,
  invitation,
  locale_languages,
  localization,
  logs,
  logs_settings,
  message_banner,
  messages,
  new_routine,
  new_workout_sheet,
  newsletter,
  not_supported_version,
  notifications,
  onboarding,
  one_rep_max,
  order,
  overview,
  photo,
  popover,
  profile,
  push_notification,
  rep_max_test,
  routine,
  rpe_rir_calculator,
  settings,
  share,
  share_workout,
  social,
  sorting,
  statistics,
  submit_workout,
  themes,
  time,
  toast,
  tooltip,
  trainer,
  tutorial,
  units,
  validation,
  visualization,
  whats_new,
  workout,
  workout_blocks,
  workout_default_names,
  workout_details,
  workout_generator,
  workout_plan_pre_workout,
  workout_plan_session,
  workout_plans,
  workout_set,
  workout_settings,
}
