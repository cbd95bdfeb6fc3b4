/**
 * Gives the title and icon for each value of a user's weightUnit.
 */
export const unitSystems = {
  KG: { title: 'kg, cm', icon: { type: 'MaterialCommunityIcons', name: 'weight-kilogram' } },
  LB: { title: 'lb, st', icon: { type: 'MaterialCommunityIcons', name: 'weight-pound' } },
} as const
