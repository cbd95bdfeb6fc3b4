/**
 * Provides the English wording for the one-rep-max calculator and the strength test. The
 * disclaimer matters to how results are read: an estimate from 3 repetitions deserves more trust
 * than one from 15.
 */
export const one_rep_max = {
  average: 'Average',
  calculators: 'Calculators',
  disclaimer:
    'The results provided by the calculator are not 100% accurate and should be used as a starting point for understanding your strength capabilities. It is important to note that the accuracy of the estimated max decreases with an increase in the number of repetitions.',
  estimate_1rm_from_set: 'Estimate 1RM from set',
  formula: 'Formula',
  one_rep_max: 'One Rep Max',
  one_rep_max_calculator: '1RM Calculator',
}

/**
 * The suggestion text names a period of two months as fixed words, so it must be edited whenever
 * the period used for the search changes.
 */
export const rep_max_test = {
  footer: 'Test the maximum weight that you can lift for a single repetition of a given exercise.',
  list_of_suggested_results_description:
    'Found suggested results based on your training sessions over the past two months.',
  one_rep_max_test_description:
    '1RM assessment is used to determine the maximum weight that can be lifted in a single repetition for a given exercise.',
  one_rep_max_test_test: '1RM Test',
  suggestion: 'Suggestion',
  title: 'One Rep Max Test',
  workout_plan_maxes_description:
    'Enter your maximum results for the exercises below so the app can estimate the weight you should use in your workout plan.',
}
