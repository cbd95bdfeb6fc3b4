/**
 * Words the Italian screens that build a mesocycle out of weekly microcycles, together with the
 * templates that store a microcycle for reuse. The legend fixes the scale the other texts rely on:
 * a microcycle lasts one week, a mesocycle usually 2 to 6 weeks, a macrocycle usually 6 to 12
 * months. The user chooses sessions per microcycle and weeks per mesocycle, so 3 sessions over 4
 * weeks make 12 sessions. The header keys are in capitals and must match the set type exactly,
 * since property lookup is case-sensitive. The unit_plural forms hold a lower-case noun without a
 * number, so the caller has to add the count.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Definisci il mesociclo',
  },
  define_microcycle: {
    description: 'Aggiungi esercizi a ogni seduta della settimana.',
    title: 'Definisci il microciclo',
  },
  enter_template_name: 'Inserisci il nome del modello',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Serie allenanti',
    WARM_UP: 'Serie di riscaldamento',
  },
  legend: {
    macrocycle: {
      description:
        'Il macrociclo è il periodo più lungo: comprende più mesocicli e dura di solito da 6 a 12 mesi.',
      title: 'Macrociclo',
    },
    mesocycle: {
      description: 'Il mesociclo è un periodo che dura di solito da 2 a 6 settimane.',
      title: 'Mesociclo',
    },
    microcycle: {
      description: 'Il microciclo è il periodo più breve e dura una settimana.',
      title: 'Microciclo',
    },
  },
  load_workout_parameters: 'Carica parametri',
  merge_sets: 'Unisci le serie',
  microcycle_template_changed:
    'Il modello di microciclo «{{name}}» è stato modificato. Vuoi aggiornarlo o salvarne uno nuovo?',
  save_as_template_button: 'Salva come modello',
  save_as_template_description: 'Vuoi salvare questo microciclo come modello?',
  select_number_of_units: {
    footer: 'Quante sedute deve avere il microciclo?',
    header_title: 'Scegli il numero di sedute',
    title: 'Numero di sedute',
  },
  select_number_of_weeks: {
    footer: 'Quante settimane deve avere il mesociclo?',
    header_title: 'Scegli il numero di settimane',
    title: 'Numero di settimane',
  },
  select_parameters_template: 'Scegli un modello di parametri',
  select_unit: 'Scegli seduta',
  split_sets: 'Separa le serie',
  tab_bar: {
    hide_exercise_illustrations: 'Nascondi le illustrazioni',
    rest_time_field_options: 'Opzioni del campo recupero',
    save_as_template: 'Salva come modello',
    sets_field_options: 'Opzioni del campo serie',
    show_exercise_illustrations: 'Mostra le illustrazioni',
    switch_to_keyboard: 'Passa alla tastiera',
    switch_to_segmented_control: 'Passa ai pulsanti',
    switch_to_spinner: 'Passa alla rotella',
    switch_to_text_field: 'Passa al campo di testo',
    template_saved_toast: 'Modello salvato!',
    template_updated_toast: 'Modello aggiornato!',
  },
  template: 'Modello',
  title: 'Generatore di mesocicli',
  unit: 'Seduta',
  unit_name: 'Nome della seduta',
  unit_plural: {
    few: 'sedute',
    many: 'sedute',
    one: 'seduta',
    other: 'sedute',
  },
  workout_parameters: 'Parametri di allenamento',
}

/**
 * Wording for generating a single workout from main and accessory exercises. The set and
 * repetition ranges are prose only, so editing them changes what users read and not what gets
 * generated; keep the two in step. They run from few repetitions to many: power at 3-5 sets of 1-3
 * gives 3 to 15 in total, strength 16 to 36, hypertrophy 24 to 48, endurance 24 to 60. The modal
 * content is an array whose order follows the advice: compound lifts first, then progress,
 * accessories and balance. Some title emoji are several code points joined together, so cutting a
 * title by length can split them.
 */
export const workout_generator = {
  accessory_exercises: 'Esercizi complementari',
  accessory_exercises_subtitle: 'Esercizi più leggeri che completano l’allenamento.',
  add_accessory_exercises: 'Aggiungi complementari',
  add_main_exercises: 'Aggiungi esercizi principali',
  find_out_more_modal: {
    content: [
      {
        description:
          'Metti squat, stacchi, distensioni e rematori all’inizio, quando hai più energie. Coinvolgono più muscoli e permettono i carichi più alti.',
        title: 'Inizia dai multiarticolari',
      },
      {
        description:
          'Aggiungi un po’ di carico o una ripetizione agli esercizi principali appena puoi. La forza nasce da piccoli passi, settimana dopo settimana.',
        title: 'Progredisci nei fondamentali',
      },
      {
        description:
          'Usa esercizi più leggeri per i muscoli che i fondamentali trascurano o per quelli carenti.',
        title: 'Aggiungi i complementari',
      },
      {
        description:
          'Distribuisci le serie su tutti i gruppi muscolari durante la settimana e allena il dorso quanto il petto.',
        title: 'Mantieni l’equilibrio muscolare',
      },
    ],
    footnote:
      'Adatta ogni programma al tuo livello, ai tuoi obiettivi e alla tua salute. Nel dubbio, chiedi a un coach o a un medico.',
    title: 'Come programmare l’allenamento 🧠📝',
  },
  generated_workout: 'Allenamento generato',
  include_warm_ups: 'Includi riscaldamento',
  main_exercises: 'Esercizi principali',
  main_exercises_subtitle: 'I fondamentali su cui si basa l’allenamento.',
  select_number_of_series_for_each_exercise: 'Scegli il numero di serie per esercizio',
  select_workout_type: 'Scegli il tipo di allenamento',
  warm_up_series: 'Serie di riscaldamento',
  workout_types: {
    endurance: {
      description:
        'Resisti più a lungo. Di solito 2-3 serie da 12-20 ripetizioni con carichi leggeri.',
      title: 'Resistenza 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Metti massa. Di solito 3-4 serie da 8-12 ripetizioni con carichi moderati.',
      title: 'Ipertrofia 💪',
    },
    power: {
      description:
        'Solleva pesante e veloce. Di solito 3-5 serie da 1-3 ripetizioni con recuperi lunghi.',
      title: 'Potenza ⚡',
    },
    strength: {
      description: 'Diventa più forte. Di solito 4-6 serie da 4-6 ripetizioni con carichi alti.',
      title: 'Forza 🏋️‍♂️',
    },
  },
}
