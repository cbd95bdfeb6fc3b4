/**
 * Labels a one-rep-max calculator and a one-rep-max test in Spanish, keeping the two apart: the
 * first estimates a maximum from a set, the second finds it by lifting. The disclaimer carries the
 * rule that an estimate loses precision as repetitions rise, so a set of 3 is a better basis than
 * a set of 12. The strings have no slots, so they can be shown exactly as stored.
 */
export const one_rep_max = {
  average: 'Media',
  calculators: 'Calculadoras',
  disclaimer:
    'Los resultados de la calculadora no son exactos al 100 %: tómalos como punto de partida para conocer tu fuerza. Cuantas más repeticiones, menos precisa es la estimación.',
  estimate_1rm_from_set: 'Estimar 1RM con una serie',
  formula: 'Fórmula',
  one_rep_max: 'Repetición máxima',
  one_rep_max_calculator: 'Calculadora de 1RM',
}

/**
 * The two-month window for suggested results is written into the sentence as words, not passed in,
 * so the text has to be edited whenever that period changes. workout_plan_maxes_description tells
 * the user that the maxes entered here feed the weights of a plan, which matches the footnote in
 * workout_plans.requires_intensity_info.
 */
export const rep_max_test = {
  footer: 'Comprueba el peso máximo que puedes levantar una vez en un ejercicio.',
  list_of_suggested_results_description:
    'Resultados sugeridos según tus entrenos de los dos últimos meses.',
  one_rep_max_test_description:
    'El test de 1RM determina el peso máximo que puedes levantar una sola vez en un ejercicio.',
  one_rep_max_test_test: 'Test de 1RM',
  suggestion: 'Sugerencia',
  title: 'Test de 1RM',
  workout_plan_maxes_description:
    'Indica tus máximos en estos ejercicios para que la app calcule los pesos de tu plan.',
}
