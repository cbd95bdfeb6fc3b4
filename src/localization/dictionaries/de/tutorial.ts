/**
 * Supplies the German wording for two guided tours: one hint about the confirm key on the workout
 * keyboard and a longer walk through the plan editor. Most steps pair a title with a description,
 * and button labels sit beside them only where needed: two in intro, one in completed. Keys are
 * sorted alphabetically, so completed stands before intro and their position says nothing about
 * display order. Blank lines and bullets are part of the strings as \n\n and •. {{unit}} must
 * survive translation unchanged, because it is replaced at runtime; with kg the field reads „+kg“.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description:
        'Mit dieser Taste bestätigst du einen Wert und springst direkt ins nächste Feld.',
      title: 'Bestätigen-Taste',
      understood: 'Verstanden',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Ein Trainingsplan besteht aus Blöcken und jeder Block aus Wochen.\n\nNimm einen Block für jede Phase deines Trainings, zum Beispiel vier Wochen Kraftaufbau und danach zwei leichtere Wochen.',
      title: 'Blöcke und Wochen',
    },
    block_tab: {
      description:
        'Jeder Tab steht für einen Block in deinem Plan. Tippe darauf, um die Wochen darin zu sehen.\n\n• Halte einen Tab gedrückt, um den Block umzubenennen, zu verschieben, zu duplizieren oder zu löschen.',
      title: 'Block-Tab',
    },
    completed: {
      button: 'Danke!',
      description:
        'Jetzt weißt du, wie du in Trenvo einen Trainingsplan baust. Leg deinen ersten Plan an und viel Spaß beim Training!',
      title: 'Du bist startklar!',
    },
    extra_weight_input: {
      description:
        'Im Feld „+{{unit}}“ legst du zusätzliches Gewicht auf das, was der Plan berechnet.\n\nSo steigerst du dich ganz einfach: Wiederhole dieselbe Woche und leg jedes Mal ein bisschen drauf.',
      title: 'Zusatzgewicht',
    },
    intensity_input: {
      description:
        'Gib an, wie hart der Satz sein soll: als RIR, RPE oder Prozentsatz deines 1RM. Daraus berechnet der Plan dein Gewicht.',
      title: 'Intensität',
    },
    intro: {
      description:
        'Lern auf einer kurzen Tour, wie du einen Trainingsplan baust, vom ersten Block bis zum letzten Satz. Das dauert nur eine Minute.',
      skip_tutorial_button: 'Überspringen',
      take_the_tour_button: 'Los geht’s!',
      title: 'Willkommen im Plan-Editor',
    },
    max_reps_input: {
      description:
        'Gib an, wie viele Wiederholungen du in diesem Satz höchstens schaffen willst.\n\nWenn du eine feste Zahl statt eines Bereichs möchtest, trag in beide Felder denselben Wert ein.',
      title: 'Maximale Wiederholungen',
    },
    max_time_input: {
      description:
        'Gib die längste Zeit an, die du schaffen willst. Hast du sie erreicht, wird es Zeit für eine schwerere Variante.',
      title: 'Maximale Zeit',
    },
    min_reps_input: {
      description: 'Gib an, ab wie vielen Wiederholungen der Satz als geschafft zählt.',
      title: 'Minimale Wiederholungen',
    },
    min_time_input: {
      description:
        'Gib bei Übungen auf Zeit, zum Beispiel Plank, die kürzeste Zeit an, die du halten willst.',
      title: 'Minimale Zeit',
    },
    rest_time_input: {
      description:
        'Gib an, wie lange du nach dem Satz Pause machst. Der Timer im Workout übernimmt die Zeit.',
      title: 'Pausenzeit',
    },
    tempo_input: {
      description:
        'Gib vier Ziffern für die vier Phasen der Bewegung ein, jeweils in Sekunden. 4020 heißt zum Beispiel: vier Sekunden runter und zwei Sekunden hoch.',
      title: 'Tempo',
    },
    week_tab: {
      description:
        'Hier findest du die Wochen des ausgewählten Blocks. Tippe auf eine Woche, um ihre Workouts zu planen.\n\n• Halte einen Tab gedrückt, um die Woche zu verschieben, zu duplizieren oder zu löschen.',
      title: 'Wochen-Tab',
    },
  },
}
