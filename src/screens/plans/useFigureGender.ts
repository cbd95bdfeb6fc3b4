import type { WorkoutProgramDto } from '#/api'
import { useRole } from '#/auth/authStore'

/** A plan of the catalogue shows the body it is meant for; any other the user's own. */
export function useFigureGender({ isFeatured, preferredGender }: WorkoutProgramDto) {
  const { isAdmin } = useRole()
  return (isFeatured || isAdmin) && preferredGender === 'Female' ? preferredGender : undefined
}
