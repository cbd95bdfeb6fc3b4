/**
 * Provides the Polish release notes shown as a "what's new" list, together with the headings
 * around it. Notes are grouped first by the outer number, then by release within it, and finally
 * by numbered pairs of title and description. A reader builds the path from those numbers, so the
 * numbering is part of the data's contract and not mere decoration. The outer groups '3' and '4'
 * have different shapes, which any code walking through them has to allow for. Apart from the app
 * name slot in the main title, the texts are fixed sentences that need no values.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Dodaj swoje gumy oporowe z kolorem i oporem, a potem wybieraj je przy zapisywaniu serii. W jednej serii połączysz do pięciu gum.',
        '1_title': 'Gumy oporowe',
        '2_description':
          'Wpisz ciężar i zobacz, jakie talerze założyć na każdą stronę gryfu. Możesz też wskazać, jakie talerze są na Twojej siłowni.',
        '2_title': 'Załaduj sztangę',
        '3_description':
          'Wybierz, kiedy przypominać Ci o wadze i pomiarach ciała: codziennie, co tydzień lub co miesiąc.',
        '3_title': 'Przypomnienia',
      },
      '2': {
        '1_description':
          'Łącz ćwiczenia w superserie i zapisuj je runda po rundzie. Kolejność zmienisz w każdej chwili.',
        '1_title': 'Superserie',
        '2_description':
          'Oznacz serię jako rozgrzewkową lub dropset. Rozgrzewka ma własną literę, więc łatwo policzysz serie robocze.',
        '2_title': 'Typy serii',
        '3_description':
          'Timer przerwy daje teraz sygnał przez ostatnie 3 sekundy, więc między seriami możesz odłożyć telefon.',
        '3_title': 'Dźwięk timera',
        '4_description':
          'Zapisz ustawienie siedziska, chwyt i wszystko, o czym chcesz pamiętać. Notatki widać tuż pod ćwiczeniem.',
        '4_title': 'Notatki do ćwiczeń',
      },
      '3': {
        '1_description':
          'Trzymaj rutyny w folderach i przenoś je, gdy zmienia się Twój trening. Rutyny bez folderu zostają na górze listy.',
        '1_title': 'Foldery rutyn',
        '2_description':
          'Przytrzymaj ikonę aplikacji, aby od razu zacząć rutynę, dodać wagę lub otworzyć kalkulator.',
        '2_title': 'Skróty na ekranie głównym',
      },
      '4': {
        '1_description':
          'Wyeksportuj treningi z dowolnego okresu do pliku CSV i otwórz je w ulubionym arkuszu. Eksport znajdziesz w ustawieniach.',
        '1_title': 'Eksport do CSV',
      },
      '5': {
        '1_description':
          'Zapisuj trudność serii w skali RIR lub RPE. Skalę wybierzesz w ustawieniach treningu, możesz też pokazywać ją jako emoji.',
        '1_title': 'RIR i RPE',
        '2_description':
          'Wpisz ostatnią serię i zobacz, jaki ciężar podniesiesz przy innej liczbie powtórzeń i innym wysiłku.',
        '2_title': 'Kalkulator RIR/RPE',
      },
      '6': {
        '1_description':
          'Planuj na tygodnie naprzód i zawsze wiedz, który trening jest następny. Realizuj własny plan lub wybierz gotowy.',
        '1_title': 'Plany treningowe',
        '2_description':
          'Podziel plan na bloki i tygodnie. Zamiast wpisywać wszystko od nowa, zduplikuj tydzień, przestaw go lub przenieś jego treningi.',
        '2_title': 'Bloki i tygodnie',
        '3_description':
          'Każde przejście planu zapisuje się jako sesja z własnym postępem. Sesję możesz porzucić i później wznowić.',
        '3_title': 'Sesje planu',
        '4_description':
          'Określ intensywność planu przez RIR, RPE lub procent 1RM, a aplikacja obliczy ciężar w każdej serii.',
        '4_title': 'Wskaźnik obciążenia',
        '5_description':
          'Zaplanuj tempo każdej serii i miej je w dzienniku. Kolumnę tempa włączysz w ustawieniach treningu.',
        '5_title': 'Tempo',
      },
      '7': {
        '1_description':
          'Od razu widzisz, które mięśnie pracowały. Im większa objętość, tym mocniejszy kolor mięśnia na sylwetce.',
        '1_title': 'Mapa mięśni',
        '2_description':
          'Mierz talię, ramiona, nogi i nie tylko, i patrz, jak się zmieniają. Niepotrzebne pomiary możesz ukryć.',
        '2_title': 'Pomiary ciała',
        '3_description':
          'Otwórz kalendarz w dzienniku, aby zobaczyć dni treningowe, i dotknij dnia, aby otworzyć trening.',
        '3_title': 'Kalendarz treningów',
      },
      '8': {
        '1_description':
          'Pokaż się innym: dodaj zdjęcie, opis i linki do mediów społecznościowych. Profil możesz w każdej chwili ustawić jako prywatny.',
        '1_title': 'Profil publiczny',
        '2_description':
          'Obserwuj znajomych i oglądaj w aktualnościach ich ostatnie treningi z ćwiczeniami, objętością i rekordami.',
        '2_title': 'Aktualności',
        '3_description': 'Dopinguj znajomych polubieniem lub zapytaj o trening w komentarzu.',
        '3_title': 'Komentarze i polubienia',
        '4_description':
          'Wyślij link do profilu, komu chcesz. Zadziała też u osób, które nie mają jeszcze aplikacji.',
        '4_title': 'Udostępnij profil',
        '5_description':
          'Udostępnij w dowolnej aplikacji obraz trenowanych mięśni razem z podsumowaniem treningu.',
        '5_title': 'Udostępnij trening',
        '6_description':
          'Nowi obserwujący, komentarze i zaproszenia są teraz na jednej liście. Przesuń, aby usunąć, lub oznacz wszystko jako przeczytane.',
        '6_title': 'Lista powiadomień',
        '7_description':
          'Na jednym ekranie zdecydujesz, kto widzi Twój profil i jakie wiadomości od nas dostajesz.',
        '7_title': 'Ustawienia prywatności',
      },
      '9': {
        '1_description':
          'Aplikacja podpowiada ciężar w następnej serii na podstawie poprzednich wyników oraz RIR lub RPE. Włączysz to w ustawieniach treningu.',
        '1_title': 'Sugestie ciężaru',
      },
      '10': {
        '1_description':
          'Czas przerwy i następną serię zobaczysz na ekranie blokady iPhone’a. Nie musisz go już odblokowywać między seriami.',
        '1_title': 'Timer na ekranie blokady',
      },
      '11': {
        '1_description':
          'Sprawdź, ile podniesiesz jeden raz. Na podstawie wyniku plan obliczy Twoje ciężary.',
        '1_title': 'Test ciężaru maksymalnego',
      },
      '12': {
        '1_description':
          'Trenvo mówi już w jedenastu językach, w tym po japońsku, chińsku i arabsku. Wybierz swój w ustawieniach.',
        '1_title': 'Więcej języków',
        '2_description':
          'Wybierz wygląd spośród nowych ciemnych i jasnych motywów. Aplikacja przełącza je razem z telefonem.',
        '2_title': 'Nowe motywy',
        '3_description':
          'Używasz aplikacji po polsku, ale ćwiczenia znasz po angielsku? Włącz angielskie nazwy jednym przełącznikiem w ustawieniach.',
        '3_title': 'Angielskie nazwy ćwiczeń',
        '4_description':
          'Maszyna zajęta? Zamień ćwiczenie na inne na te same mięśnie, nie wychodząc z treningu.',
        '4_title': 'Zamienniki ćwiczeń',
      },
      '13': {
        '1_description':
          'Wybierz dla ćwiczenia wskaźnik, np. 1RM lub różnicę objętości, i miej go przy każdej serii.',
        '1_title': 'Wskaźniki w dzienniku',
        '2_description':
          'Zdecyduj, które kolumny widzisz w dzienniku. Naraz możesz pokazać do czterech.',
        '2_title': 'Wybierz kolumny',
        '3_description':
          'Porównaj na jednym wykresie do trzech krzywych, np. 1RM, objętość i sumę powtórzeń, i zobacz swoje postępy.',
        '3_title': 'Wykresy ćwiczeń',
        '4_description':
          'Zmieniaj ciężar jednym dotknięciem na klawiaturze treningowej. Ustaw własny skok dla sztangi, hantli i maszyn.',
        '4_title': 'Przyciski plus i minus',
        '5_description':
          'Ekran może teraz nie gasnąć, dopóki dziennik jest otwarty. Przełącznik znajdziesz w ustawieniach treningu.',
        '5_title': 'Nie wygaszaj ekranu',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo jest teraz także dla trenerów. Zmień konto na konto trenera, aby:\n• zapraszać podopiecznych i śledzić ich postępy\n• przypisywać plany treningowe\n• zapisywać treningi razem z podopiecznymi',
        '1_title': 'Tryb trenera',
        '2_description':
          'Pisz do znajomych, trenera lub podopiecznych prosto z aplikacji. Zobaczysz, kiedy wiadomość zostanie przeczytana.',
        '2_title': 'Czaty',
        '3_description':
          'Wyślij na czacie trening, rutynę lub cały plan. Druga osoba może je zapisać i od razu trenować.',
        '3_title': 'Treningi na czacie',
        '4_description':
          'Przypisane Ci plany znajdziesz w profilu swojego trenera. W szczegółach planu są też jego notatki dla Ciebie.',
        '4_title': 'Plany od trenera',
        '5_description':
          'Trenerzy mogą trzymać w jednym miejscu notatki, kontuzje oraz daty kontaktu i płatności każdego podopiecznego.',
        '5_title': 'Notatki o podopiecznych',
      },
      {
        '1_description':
          'Ułóż kilka tygodni treningu za jednym razem. Wybierz liczbę tygodni i jednostek, dodaj ćwiczenia i plan gotowy.',
        '1_title': 'Generator mezocyklu',
        '2_description':
          'Zapisz tydzień treningowy jako szablon i wczytuj go w nowych planach. Koniec z wpisywaniem tego samego dwa razy.',
        '2_title': 'Szablony mikrocykli',
        '3_description':
          'Trenerzy mogą teraz trzymać plany w folderach i przełączać się między listą a kartami.',
        '3_title': 'Foldery planów',
        '4_description':
          'Szukasz trenera? Znajdź go w aplikacji, sprawdź usługi w profilu i poproś o współpracę jednym dotknięciem.',
        '4_title': 'Wyszukiwarka trenerów',
        '5_description':
          'Daj się znaleźć nowym klientom. Włącz w ustawieniach prywatności profil publiczny i uzupełnij w nim usługi, tryb i miejsce pracy, a pojawisz się w wyszukiwarce trenerów.',
        '5_title': 'Wyszukiwarka trenerów',
      },
      {
        '1_description':
          'Biblioteka ćwiczeń ma nowy wygląd. Grupuj ćwiczenia według partii ciała lub typu obciążenia i znajduj je w kilka sekund.',
        '1_title': 'Nowa biblioteka ćwiczeń',
        '2_description':
          'Dotknij mięśnia na sylwetce, aby zobaczyć ćwiczenia, które go angażują. Możesz to łączyć z filtrami partii ciała i typu obciążenia.',
        '2_title': 'Filtr według mięśni',
        '3_description': 'Sortuj ćwiczenia od A do Z, w całej bibliotece lub w każdej grupie.',
        '3_title': 'Kolejność alfabetyczna',
        '4_description':
          'Sortuj według popularności, aby najczęściej wykonywane ćwiczenia były na górze listy.',
        '4_title': 'Najpierw popularne',
        '5_description':
          'Chcesz widzieć tylko własne ćwiczenia i te z naszej biblioteki? Ukryj ćwiczenia innych jednym przełącznikiem.',
        '5_title': 'Ukryj ćwiczenia innych',
      },
    ],
  },
  changelog_title: 'Lista zmian',
  see_full_changelog: 'Zobacz pełną listę zmian',
  title: 'Co nowego w {{app_name}}',
}
