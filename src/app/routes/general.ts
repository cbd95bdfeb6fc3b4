/*
 * Describes screens that are not tied to one area: lists, inputs and notes in the group 'generic',
 * two previews above the signed-in app, and the placeholder of a pane. What they show comes from
 * their params, and all but the placeholder have address: null.
 */
import type { GeneralParams } from '#/navigation/params/general'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const generalRoutes = {
  GenericList: {
    load: () => import('#/ui/components/screens/GenericListScreen'),
    groups: ['generic'],
    address: null,
  },
  CheckboxList: {
    load: () => import('#/ui/components/screens/CheckboxListScreen'),
    groups: ['generic'],
    address: null,
  },
  ReorderList: {
    // Header and options go together here as in Notes: 'baseModal' with the headerModal preset.
    load: () => import('#/ui/components/screens/ReorderListScreen'),
    groups: ['generic'],
    address: null,
    header: 'baseModal',
    options: StaticNav.headerModal,
  },
  Inputs: {
    load: () => import('#/ui/components/screens/InputsScreen'),
    groups: ['generic'],
    address: null,
    header: 'formEditHeader',
  },
  Notes: {
    load: () => import('#/ui/components/screens/NotesScreen'),
    groups: ['generic'],
    address: null,
    header: 'baseModal',
    options: StaticNav.headerModal,
  },
  AttachmentPreview: {
    load: () => import('#/ui/components/media/AttachmentPreviewScreen'),
    groups: ['rootAuthorized'],
    address: null,
    options: StaticNav.transparentModal,
  },
  VisualizationPreview: {
    load: () => import('#/screens/workout/VisualizationPreviewScreen'),
    groups: ['rootAuthorized'],
    address: null,
    options: StaticNav.transparentModal,
  },
  Placeholder: {
    // Without header or animation, it appears in the pane at once and with no transition.
    load: () => import('../navigation/DetailedPlaceholderScreen'),
    groups: ['pane'],
    options: { headerShown: false, animation: 'none' },
  },
} satisfies Routes<GeneralParams>
