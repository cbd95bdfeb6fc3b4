/**
 * Contains the Italian text of two guided tours, one for the workout keyboard and one for the
 * program editor. A step pairs a title with a description, and a few steps add button labels, such
 * as the two choices in intro. The keys are in alphabetical order, not tour order: completed comes
 * before intro, so the sequence must be set by the code that shows the steps.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'Premi questo pulsante per confermare un valore e passare al campo successivo.',
      title: 'Pulsante di conferma',
      understood: 'Ho capito',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Un programma è fatto di blocchi, e ogni blocco di settimane.\n\nUsa un blocco per ogni fase, ad esempio quattro settimane di forza seguite da due di scarico.',
      title: 'Blocchi e settimane',
    },
    block_tab: {
      description:
        'Ogni scheda è un blocco del programma. Toccala per vederne le settimane.\n\n• Tienila premuta per rinominare, spostare, duplicare o eliminare il blocco.',
      title: 'Scheda del blocco',
    },
    completed: {
      button: 'Grazie!',
      description: 'Ora sai creare un programma in Trenvo. Crea il primo e buon allenamento!',
      title: 'Tutto pronto!',
    },
    extra_weight_input: {
      description:
        'Il campo «+{{unit}}» aggiunge carico a quello calcolato dal programma.\n\nÈ un modo semplice per progredire: ripeti la stessa settimana aggiungendo ogni volta un po’.',
      title: 'Carico extra',
    },
    intensity_input: {
      description:
        'Indica quanto deve essere dura la serie, in RIR, RPE o percentuale dell’1RM. Il programma ne ricava il carico.',
      title: 'Intensità',
    },
    intro: {
      description:
        'Scopri come creare un programma, dal primo blocco all’ultima serie. Basta un minuto.',
      skip_tutorial_button: 'Salta il tutorial',
      take_the_tour_button: 'Iniziamo!',
      title: 'Ecco l’editor di programmi',
    },
    max_reps_input: {
      description:
        'Inserisci il numero massimo di ripetizioni a cui puntare.\n\nPer un numero esatto anziché un intervallo, scrivi lo stesso valore nei due campi.',
      title: 'Ripetizioni massime',
    },
    max_time_input: {
      description:
        'Inserisci il tempo massimo a cui puntare. Quando lo raggiungi, passa a una variante più dura.',
      title: 'Tempo massimo',
    },
    min_reps_input: {
      description: 'Inserisci il numero minimo di ripetizioni perché la serie sia completa.',
      title: 'Ripetizioni minime',
    },
    min_time_input: {
      description: 'Negli esercizi a tempo come il plank, inserisci la tenuta minima.',
      title: 'Tempo minimo',
    },
    rest_time_input: {
      description:
        'Inserisci il recupero dopo la serie. Il timer dell’allenamento userà questo tempo.',
      title: 'Recupero',
    },
    tempo_input: {
      description:
        'Inserisci quattro cifre per le quattro fasi del movimento, in secondi. Ad esempio, 4020 significa quattro secondi in discesa e due in salita.',
      title: 'Cadenza',
    },
    week_tab: {
      description:
        'Qui trovi le settimane del blocco scelto. Toccane una per programmarne gli allenamenti.\n\n• Tieni premuta una scheda per spostare, duplicare o eliminare la settimana.',
      title: 'Scheda della settimana',
    },
  },
}
