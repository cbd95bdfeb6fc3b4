/**
 * Provides the Portuguese wording for starting, finishing, sharing and reopening a workout. The
 * start options lead to generating, building or repeating a session, and the finishing texts then
 * deal with incomplete sets and with differences from the routine it came from. Everything is
 * static text, so the choice between alternatives, such as updating a routine or creating a new
 * one, rests with the calling code.
 */
export const new_workout_sheet = {
  generate_schema: 'Gerar um treino',
  generate_schema_desc:
    'Escolha o objetivo e os exercícios para criar rápido um treino básico, depois ajuste do seu jeito',
  new_workout: 'Novo treino',
  new_workout_footer: 'Monte seu treino escolhendo cada exercício.',
  repeat_workout: 'Repetir treino',
  repeat_workout_desc: 'Repetir um treino do histórico',
  repeat_workout_from_routine: 'Repetir o treino de uma rotina',
}

/**
 * workout_created_with ends in the preposition "com", so it is an opening that needs a name
 * straight after it and cannot stand alone.
 */
export const share_workout = {
  copy_to_clipboard: 'Copiar texto',
  full_screen: 'Tela cheia',
  no_images_to_share: 'Nenhuma imagem para compartilhar',
  other_share_options: 'Outras formas de compartilhar',
  preview: 'Prévia',
  select_content: 'Escolher conteúdo',
  share_snapchat: 'Compartilhar no Snapchat',
  workout_copied_to_clipboard_message:
    'O treino foi copiado. Cole-o abaixo da publicação ou mensagem.',
  workout_created_with: 'Treino criado com',
}

/**
 * Incomplete sets have two ways out: complete returns to the sets, while discard_invalid_sets
 * finishes without them. routine_diff is built from a verb and a counted noun, so "Você adicionou"
 * with a set count of 2 gives "Você adicionou 2 séries". Neither noun has a zero form, so a count
 * of 0 has no wording of its own. update_results_description lists exactly what is copied to the
 * routine (rests, repetitions, loads, added or removed sets) and must change along with that
 * behaviour.
 */
export const submit_workout = {
  all_workout_incorrect: 'Sem dados',
  all_workout_incorrect_description: 'Complete as séries que faltam',
  clone_featured_routine_message:
    'Para acompanhar melhor seu progresso, duplique esta rotina. Assim você pode personalizá-la e ver sua evolução.',
  clone_this_routine: 'Duplicar rotina',
  complete: 'Voltar às séries',
  complete_missing_sets: 'Completar as séries que faltam',
  create_new_routine: 'Criar nova rotina',
  create_new_routine_for_workout_description:
    'Você pode criar uma rotina a partir deste treino para acompanhar melhor seus resultados.',
  discard_invalid_sets: 'Descartar séries incompletas',
  enter_name_for_routine: 'Dê um nome à rotina',
  have_note_completed_all_series: 'Você não concluiu todas as séries.',
  have_note_completed_all_series_description:
    'Quer preencher o que falta ou concluir o treino e remover as séries incompletas?',
  missing_sets_description: 'Há séries vazias. Quer excluí-las e concluir o treino?',
  name_cannot_be_empty: 'O nome não pode ficar vazio',
  new_routine_will_be_created: 'Uma nova rotina será criada',
  number_of_exercises: 'Número de exercícios',
  routine_diff: {
    added: 'Você adicionou',
    exercise: {
      few: '{{count}} exercícios',
      one: '{{count}} exercício',
      other: '{{count}} exercícios',
    },
    removed: 'Você removeu',
    reordered_exercises: 'A ordem dos exercícios mudou',
    set: {
      few: '{{count}} séries',
      one: '{{count}} série',
      other: '{{count}} séries',
    },
  },
  routine_has_been_modified: 'A rotina foi alterada',
  routine_modified_description_1:
    'Adicionar ou remover exercícios desta rotina distorceria os gráficos de volume.',
  routine_modified_description_2: 'Crie uma nova rotina para acompanhar os próximos resultados.',
  select_photo: 'Escolher foto',
  share_workout_on_trenvo: 'Compartilhar treino no Trenvo',
  update_results: 'Atualizar todos os resultados',
  update_results_description:
    'Leva para a rotina os descansos, repetições, cargas e séries adicionadas ou removidas neste treino',
  workout_cant_be_longer: 'O treino não pode passar de {{hours}} horas.',
  workout_name_is_required: 'O nome do treino é obrigatório',
}

export const workout_details = {
  achievements: 'Conquistas',
  header: 'Detalhes',
  not_found: 'Treino não encontrado',
  show_summary: 'Ver resumo',
}
