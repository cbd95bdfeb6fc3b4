/**
 * Words the one-rep-max calculator and the guided test in French. The calculator estimates from a
 * set, so its disclaimer warns that precision drops as repetitions rise, while the test texts
 * speak of a load really lifted once.
 */
export const one_rep_max = {
  average: 'Moyenne',
  calculators: 'Calculateurs',
  disclaimer:
    'Les résultats du calculateur ne sont pas exacts à 100 % : prends-les comme point de départ pour évaluer ta force. Plus il y a de répétitions, moins l’estimation est précise.',
  estimate_1rm_from_set: 'Estimer le 1RM d’après une série',
  formula: 'Formule',
  one_rep_max: 'Charge maximale',
  one_rep_max_calculator: 'Calculateur de 1RM',
}

/**
 * The span of two months in the suggestion text is fixed prose. If the period used to gather
 * results changes, this sentence must change with it.
 */
export const rep_max_test = {
  footer: 'Teste la charge maximale que tu peux soulever une fois sur un exercice.',
  list_of_suggested_results_description:
    'Résultats suggérés d’après tes séances des deux derniers mois.',
  one_rep_max_test_description:
    'Le test de 1RM détermine la charge maximale que tu peux soulever sur une seule répétition d’un exercice.',
  one_rep_max_test_test: 'Test de 1RM',
  suggestion: 'Suggestion',
  title: 'Test de charge maximale',
  workout_plan_maxes_description:
    'Saisis tes maxis sur les exercices ci-dessous pour que l’app estime les charges de ton programme.',
}
