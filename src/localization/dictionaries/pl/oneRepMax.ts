/**
 * Offers the Polish texts for two ways to find a one-rep max: estimating it from a set by formula,
 * and testing it with a real lift. The disclaimer states the limit of estimates, which get less
 * accurate as repetitions rise.
 */
export const one_rep_max = {
  average: 'Średnia',
  calculators: 'Kalkulatory',
  disclaimer:
    'Wyniki kalkulatora nie są w 100% dokładne, więc traktuj je jako punkt wyjścia do oceny swojej siły. Im więcej powtórzeń, tym mniej dokładny jest szacowany ciężar maksymalny.',
  estimate_1rm_from_set: 'Oszacuj 1RM z serii',
  formula: 'Wzór',
  one_rep_max: 'Ciężar maksymalny',
  one_rep_max_calculator: 'Kalkulator 1RM',
}

/**
 * The two-month window for suggestions is fixed in the text, so it must agree with the period the
 * suggestions are drawn from.
 */
export const rep_max_test = {
  footer: 'Sprawdź, jaki największy ciężar podniesiesz w danym ćwiczeniu jeden raz.',
  list_of_suggested_results_description:
    'Proponowane wyniki na podstawie Twoich treningów z ostatnich dwóch miesięcy.',
  one_rep_max_test_description:
    'Test 1RM służy do ustalenia największego ciężaru, jaki da się podnieść w danym ćwiczeniu jeden raz.',
  one_rep_max_test_test: 'Test 1RM',
  suggestion: 'Propozycja',
  title: 'Test ciężaru maksymalnego',
  workout_plan_maxes_description:
    'Wpisz swoje maksy w poniższych ćwiczeniach, aby aplikacja mogła dobrać ciężary w planie treningowym.',
}
