/**
 * Feeds the Polish guided tour of the training plan editor, along with a single hint for the
 * confirm button on the workout keyboard. Each step is a small object with a title and a
 * description, and the steps that need an answer from the user carry their own button labels. The
 * intro offers both skipping and starting, while the completed step closes the tour. Keys are
 * sorted alphabetically, so completed stands before intro: the order here says nothing about the
 * order in which steps should appear.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description:
        'Naciśnij ten przycisk, aby zatwierdzić wartość i od razu przejść do następnego pola.',
      title: 'Przycisk zatwierdzania',
      understood: 'Rozumiem',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Plan treningowy składa się z bloków, a każdy blok z tygodni.\n\nKażdemu etapowi treningu poświęć jeden blok, np. cztery tygodnie budowania siły, a po nich dwa lżejsze.',
      title: 'Bloki i tygodnie',
    },
    block_tab: {
      description:
        'Każda zakładka to jeden blok planu. Dotknij jej, aby zobaczyć tygodnie.\n\n• Przytrzymaj zakładkę, aby zmienić nazwę bloku, przenieść go, zduplikować lub usunąć.',
      title: 'Zakładka bloku',
    },
    completed: {
      button: 'Dzięki!',
      description: 'Wiesz już, jak ułożyć plan w Trenvo. Utwórz pierwszy i udanego treningu!',
      title: 'Wszystko gotowe!',
    },
    extra_weight_input: {
      description:
        'W polu „+{{unit}}” dołożysz ciężar do tego, który oblicza plan.\n\nTo prosty sposób na progres: powtarzaj ten sam tydzień i za każdym razem dokładaj trochę więcej.',
      title: 'Dodatkowy ciężar',
    },
    intensity_input: {
      description:
        'Wpisz, jak ciężka ma być seria: jako RIR, RPE lub procent 1RM. Na tej podstawie plan obliczy ciężar.',
      title: 'Intensywność',
    },
    intro: {
      description:
        'Zobacz, jak ułożyć plan treningowy, od pierwszego bloku po ostatnią serię. To zajmie tylko minutę.',
      skip_tutorial_button: 'Pomiń samouczek',
      take_the_tour_button: 'Zaczynamy!',
      title: 'Witaj w edytorze planów',
    },
    max_reps_input: {
      description:
        'Wpisz największą liczbę powtórzeń, do której dążysz w tej serii.\n\nJeśli zamiast zakresu chcesz dokładną liczbę, wpisz tę samą wartość w obu polach.',
      title: 'Maksimum powtórzeń',
    },
    max_time_input: {
      description:
        'Wpisz najdłuższy czas, do którego dążysz. Gdy go osiągniesz, pora na trudniejszy wariant.',
      title: 'Maksymalny czas',
    },
    min_reps_input: {
      description: 'Wpisz najmniejszą liczbę powtórzeń, przy której seria jest zaliczona.',
      title: 'Minimum powtórzeń',
    },
    min_time_input: {
      description:
        'W ćwiczeniach na czas, takich jak deska, wpisz najkrótszy czas, jaki chcesz wytrzymać.',
      title: 'Minimalny czas',
    },
    rest_time_input: {
      description: 'Wpisz, ile ma trwać przerwa po serii. Tyle odliczy timer w dzienniku.',
      title: 'Czas przerwy',
    },
    tempo_input: {
      description:
        'Wpisz cztery cyfry, czyli czas czterech faz ruchu w sekundach. Na przykład 4020 to cztery sekundy w dół i dwie w górę.',
      title: 'Tempo',
    },
    week_tab: {
      description:
        'Tu są tygodnie wybranego bloku. Dotknij tygodnia, aby zaplanować treningi.\n\n• Przytrzymaj zakładkę, aby przenieść, zduplikować lub usunąć tydzień.',
      title: 'Zakładka tygodnia',
    },
  },
}
