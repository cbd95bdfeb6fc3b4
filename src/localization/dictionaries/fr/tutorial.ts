/**
 * Supplies the French texts of a guided tour through the workout keyboard and the program editor.
 * The outer key picks the screen, the next one the step, and the step's own keys give a title, a
 * description and, where the step has buttons, their captions. The object is constant data with no
 * logic, so a text is reached by its key path, as in workout_program, intro, title. Steps stand in
 * alphabetical order, which puts completed before intro, so their position here says nothing about
 * the sequence of the tour.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'Appuie sur ce bouton pour valider une valeur et passer au champ suivant.',
      title: 'Bouton de validation',
      understood: 'Compris',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Un programme se compose de blocs, et chaque bloc de semaines.\n\nPrévois un bloc par phase, par exemple quatre semaines de force suivies de deux semaines plus légères.',
      title: 'Blocs et semaines',
    },
    block_tab: {
      description:
        'Chaque onglet est un bloc de ton programme. Touche-le pour voir ses semaines.\n\n• Maintiens un onglet pour renommer, déplacer, dupliquer ou supprimer le bloc.',
      title: 'Onglet de bloc',
    },
    completed: {
      button: 'Merci !',
      description:
        'Tu sais maintenant créer un programme dans Trenvo. Crée le premier, et bonne séance !',
      title: 'À toi de jouer !',
    },
    extra_weight_input: {
      description:
        'Le champ « +{{unit}} » ajoute du poids à la charge calculée par le programme.\n\nUne façon simple de progresser : refais la même semaine en ajoutant un peu à chaque fois.',
      title: 'Charge en plus',
    },
    intensity_input: {
      description:
        'Indique la difficulté de la série en RIR, en RPE ou en pourcentage de ton 1RM. Le programme en déduit ta charge.',
      title: 'Intensité',
    },
    intro: {
      description:
        'Découvre comment créer un programme, du premier bloc à la dernière série. Ça ne prend qu’une minute.',
      skip_tutorial_button: 'Passer le tutoriel',
      take_the_tour_button: 'C’est parti !',
      title: 'Bienvenue dans l’éditeur de programmes',
    },
    max_reps_input: {
      description:
        'Indique le plus grand nombre de répétitions à viser.\n\nPour un nombre exact plutôt qu’une plage, saisis la même valeur dans les deux champs.',
      title: 'Répétitions maximales',
    },
    max_time_input: {
      description:
        'Indique la durée la plus longue à viser. Une fois atteinte, passe à une variante plus dure.',
      title: 'Durée maximale',
    },
    min_reps_input: {
      description: 'Indique le plus petit nombre de répétitions pour que la série compte.',
      title: 'Répétitions minimales',
    },
    min_time_input: {
      description:
        'Pour les exercices chronométrés comme le gainage, indique la durée minimale à tenir.',
      title: 'Durée minimale',
    },
    rest_time_input: {
      description:
        'Indique le repos après la série. Le minuteur de ta séance utilisera cette durée.',
      title: 'Temps de repos',
    },
    tempo_input: {
      description:
        'Saisis quatre chiffres pour les quatre phases du mouvement, en secondes. Par exemple, 4020 : quatre secondes de descente, deux de montée.',
      title: 'Tempo',
    },
    week_tab: {
      description:
        'Voici les semaines du bloc choisi. Touche une semaine pour prévoir ses séances.\n\n• Maintiens un onglet pour déplacer, dupliquer ou supprimer la semaine.',
      title: 'Onglet de semaine',
    },
  },
}
