/**
 * Provides the Portuguese texts for the one-repetition-maximum calculator and for the test that
 * measures the same value by lifting. The disclaimer belongs with the estimated figure, since
 * accuracy falls as repetitions rise: a set of 3 is a better basis than a set of 12.
 */
export const one_rep_max = {
  average: 'Média',
  calculators: 'Calculadoras',
  disclaimer:
    'Os resultados da calculadora não são 100% exatos: use-os como ponto de partida para avaliar sua força. Quanto mais repetições, menos precisa é a estimativa.',
  estimate_1rm_from_set: 'Estimar 1RM por uma série',
  formula: 'Fórmula',
  one_rep_max: 'Repetição máxima',
  one_rep_max_calculator: 'Calculadora de 1RM',
}

/**
 * The two-month window for suggested results is written into the sentence, so the text must be
 * edited if the period behind the suggestions changes.
 */
export const rep_max_test = {
  footer: 'Teste a carga máxima que você levanta uma vez em um exercício.',
  list_of_suggested_results_description:
    'Resultados sugeridos com base nos treinos dos últimos dois meses.',
  one_rep_max_test_description:
    'O teste de 1RM determina a carga máxima que você levanta em uma única repetição de um exercício.',
  one_rep_max_test_test: 'Teste de 1RM',
  suggestion: 'Sugestão',
  title: 'Teste de carga máxima',
  workout_plan_maxes_description:
    'Informe seus máximos nos exercícios abaixo para o app estimar as cargas do seu plano.',
}
