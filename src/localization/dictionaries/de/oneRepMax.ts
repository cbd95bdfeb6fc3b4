/**
 * Labels the calculator that estimates a one-repetition maximum from a set, and the test that
 * finds it by lifting. The disclaimer warns that the estimate gets less exact as repetitions rise.
 */
export const one_rep_max = {
  average: 'Durchschnitt',
  calculators: 'Rechner',
  disclaimer:
    'Die Ergebnisse sind Schätzwerte und ein guter Ausgangspunkt, um deine Kraft einzuordnen. Je mehr Wiederholungen du eingibst, desto ungenauer wird die Schätzung.',
  estimate_1rm_from_set: '1RM aus einem Satz schätzen',
  formula: 'Formel',
  one_rep_max: 'Maximalkraft (1RM)',
  one_rep_max_calculator: '1RM-Rechner',
}

/**
 * The period of two months is written into list_of_suggested_results_description, so it must
 * change together with the range the suggestions come from.
 */
export const rep_max_test = {
  footer: 'Finde heraus, wie viel Gewicht du in einer Übung genau einmal schaffst.',
  list_of_suggested_results_description: 'Vorschläge aus deinen Workouts der letzten zwei Monate.',
  one_rep_max_test_description:
    'Mit dem 1RM-Test findest du heraus, wie viel Gewicht du in einer Übung genau einmal schaffst.',
  one_rep_max_test_test: '1RM-Test',
  suggestion: 'Vorschlag',
  title: 'Maximalkrafttest',
  workout_plan_maxes_description:
    'Trag deine Bestwerte für diese Übungen ein. Daraus schätzt die App die passenden Gewichte für deinen Trainingsplan.',
}
