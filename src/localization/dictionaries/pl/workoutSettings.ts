/**
 * Explains training terms in tooltips and labels the switches of the workout log, in Polish. The
 * tooltips define the measures that the settings then turn on, such as RIR, RPE, tempo and
 * previous results, so both constants have to use the same terms. Values are plain strings,
 * grouped under one key when a switch has both a title and an explanation.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Dotknij grupy mięśniowej, aby zobaczyć wykonane ćwiczenia.',
    title: 'Zobacz postępy podopiecznego',
  },
  workout: {
    current_results_description:
      'Zapisuj szczegóły treningu: liczbę powtórzeń, ciężar i czas każdego ćwiczenia.',
    current_results_title: 'Bieżący wynik',
    exercise_units: 'Jednostka ćwiczenia',
    previous_results_description:
      'Poprzedni wynik to ciężar, powtórzenia lub czas ćwiczenia z wcześniejszego treningu.',
    previous_results_title: 'Poprzedni wynik',
    rest_time: 'Przerwa to czas na odpoczynek po jednej serii, zanim zaczniesz następną.',
    rir: 'RIR (powtórzenia w zapasie) określa, ile powtórzeń dałoby się jeszcze zrobić do upadku mięśniowego.',
    rpe: 'RPE to skala odczuwanego wysiłku od 0 do 10, gdzie 0 oznacza brak wysiłku, a 10 wysiłek maksymalny.',
    tempo_description:
      'Tempo to szybkość wykonywania ćwiczenia. Cztery cyfry określają czas faz ruchu: ekscentrycznej, maksymalnego rozciągnięcia, koncentrycznej i izometrycznej.',
    tempo_title: 'Tempo',
  },
}

/**
 * Some footers state conditions that belong to the feature's behaviour. Weight suggestions ask for
 * a previous result of at most 12 repetitions with RIR or RPE recorded, and a current result of at
 * most 12: a previous set of 10 at RIR 2 qualifies, one of 13 does not. The panel limit of 4 is
 * typed into configure_panel, while visible_cells_limit speaks of a maximum without giving the
 * number. The intensity prompt under required_plan_params quotes the switch „Skala intensywności”
 * by name, so renaming intensity_indicator.title means changing the quote too. With RIR as the
 * indicator, as_emoji_title becomes "RIR jako emoji".
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'Po wpisaniu serii timer zaczyna odliczać czas ustawiony ostatnio na poprzednim treningu.',
    title: 'Automatyczny timer',
  },
  autofill_sets: {
    footer:
      'Gdy dodajesz ćwiczenia lub powtarzasz trening, liczba serii, ciężar, powtórzenia, RIR/RPE i przerwy uzupełniają się z ostatniego treningu.',
    title: 'Uzupełniaj ostatnie wyniki',
  },
  automatic_approve_sets: {
    footer:
      'Seria zatwierdzi się sama po wpisaniu powtórzeń i kilogramów, co uruchomi timer przerwy.',
    title: 'Automatyczne zatwierdzanie serii',
  },
  automatic_navigation: 'Automatyczna nawigacja',
  automatic_navigation_footer:
    'Naciśnięcie klawisza usuwania w pustym polu przenosi do poprzedniego pola lub do ostatniego pola ćwiczenia powyżej.',
  automation: 'Automatyzacja',
  compare_metrics_hint:
    'W treningu z planu lub rutyny cele mogą się różnić od poprzednich wyników. Wskaźniki, takie jak różnica objętości, ciężaru czy powtórzeń, możesz porównywać z celami lub z wynikami ostatniego treningu.',
  compare_metrics_with_goal: 'Porównuj wskaźniki z celem',
  compare_metrics_with_previous_result: 'Porównuj z poprzednim wynikiem',
  configure_panel: {
    description: 'Wybierz do 4 opcji widocznych w panelu treningu.',
    title: 'Konfiguracja panelu',
  },
  increment_weight_button: 'Skok ciężaru',
  increment_weight_button_footer:
    'Każdy suwak ustawia domyślny skok przycisków plus i minus na klawiaturze dla danego sprzętu, np. 2 kg dla hantli i 2,5 kg dla sztangi.',
  intensity_as_separated_input: {
    label: 'Włącza automatyczne przejście do pola RPE/RIR i ukrywa skalę na klawiaturze',
    title: 'Intensywność w osobnym polu',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} jako emoji',
    footer: 'Zapisuj intensywność w RPE lub RIR, zależnie od swojej metody treningowej i celów.',
    title: 'Skala intensywności',
  },
  keep_screen_on: {
    label: 'Ekran nie gaśnie, gdy dziennik treningowy jest otwarty.',
    title: 'Nie wygaszaj ekranu',
  },
  load_latest_goals: 'Wczytaj ostatnie cele',
  required_plan_params: {
    intensity: {
      confirm_button: 'Włącz skalę intensywności',
      description:
        'Ten plan zawiera ćwiczenia z określoną intensywnością. Aby w pełni z niego skorzystać, włącz w dzienniku opcję „Skala intensywności” (RPE/RIR).',
      title: 'Intensywność w planie',
    },
    tempo: {
      confirm_button: 'Włącz tempo',
      description:
        'Ten plan zawiera ćwiczenia z określonym tempem. Aby w pełni z niego skorzystać, włącz w dzienniku opcję „Tempo”.',
      title: 'Tempo w planie',
    },
  },
  set_settings: 'Ustawienia serii',
  show_metrics: 'Pokaż wskaźniki',
  show_previous_results: 'Pokaż poprzednie wyniki',
  show_previous_results_footer:
    'Poprzednie wyniki pochodzą z:\n• powtarzanego treningu lub rutyny,\n• ostatniego treningu w planie,\n• ręcznie wczytanego celu,\n• historii dodawanego ćwiczenia.',
  show_rest_time: 'Pokaż czas przerwy',
  show_scale_name: 'Pokaż skalę {{scale_name}}',
  show_tempo: 'Pokaż tempo',
  timer_sound_ticker: {
    label: 'Timer daje sygnał przez ostatnie 3 sekundy odliczania.',
    title: 'Dźwięk timera',
  },
  visible_cells_limit: {
    description:
      'Masz już włączoną maksymalną liczbę kolumn. Aby dodać nową, wyłącz jedną z widocznych, żeby dziennik pozostał czytelny.',
    title: 'Limit kolumn',
  },
  weight_suggestions: {
    footer:
      'Wymagania:\n• poprzedni wynik ma najwyżej 12 powtórzeń\n• poprzedni wynik ma RIR/RPE\n• bieżący wynik ma najwyżej 12 powtórzeń',
    label: 'Automatycznie oblicza sugerowany ciężar z wpisanych danych według algorytmu RIR/RPE.',
    title: 'Sugestie ciężaru',
  },
  workout_form: 'Formularz treningu',
}
