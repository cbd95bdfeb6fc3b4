/**
 * Words two ways of finding a one-repetition maximum in Italian: a calculator that estimates it
 * from a set, and a test that measures it by lifting. The disclaimer goes with the estimate, which
 * grows less precise as repetitions rise.
 */
export const one_rep_max = {
  average: 'Media',
  calculators: 'Calcolatori',
  disclaimer:
    'I risultati del calcolatore non sono esatti al 100%: usali come punto di partenza per valutare la tua forza. Più sono le ripetizioni, meno precisa è la stima.',
  estimate_1rm_from_set: 'Stima l’1RM da una serie',
  formula: 'Formula',
  one_rep_max: 'Massimale',
  one_rep_max_calculator: 'Calcolatore 1RM',
}

/**
 * The maxes entered here feed the plan's loads: with 100 kg, a set at 80% comes to 80 kg.
 */
export const rep_max_test = {
  footer: 'Testa il carico massimo che riesci a sollevare una volta in un esercizio.',
  list_of_suggested_results_description:
    'Risultati suggeriti in base agli allenamenti degli ultimi due mesi.',
  one_rep_max_test_description:
    'Il test dell’1RM stabilisce il carico massimo che puoi sollevare in una sola ripetizione di un esercizio.',
  one_rep_max_test_test: 'Test 1RM',
  suggestion: 'Suggerimento',
  title: 'Test del massimale',
  workout_plan_maxes_description:
    'Inserisci i tuoi massimali negli esercizi qui sotto, così l’app può stimare i carichi del programma.',
}
