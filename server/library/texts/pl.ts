/*
 * Holds the Polish wording for a catalogue of strength exercises: a display name and a short
 * how-to text under each exercise key. It is plain constant data with no functions, so a reader
 * picks an exercise by key and takes its two strings, as in pl.pullUp.name, which gives
 * 'Podciąganie nachwytem'. The shape comes from the exercise module through a type-only import,
 * which is erased when compiled, so loading these texts does not load that module at run time.
 * Keys stay in English camelCase and act as identifiers; only the string values are meant for
 * Polish readers.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * The annotation makes the compiler check this literal against ExerciseTexts, so change keys
 * together with that type and translate only the values. Each description is one string in a fixed
 * order: setup, movement or hold, then a closing 'Częsty błąd:' sentence naming one typical
 * mistake. That label is ordinary text inside the string, not a separate field, so keep its
 * spelling uniform. Instructions address the reader informally in the singular ('Opuść', 'Cię').
 * Near-identical exercises differ by small details: pullUp has palms forward, chinUp palms facing
 * the lifter; the bench is about 30 degrees for inclineDumbbellPress but about 60 for
 * inclineDumbbellCurl.
 */
export const pl: ExerciseTexts = {
  benchPress: {
    name: 'Wyciskanie sztangi na ławce płaskiej',
    description:
      'Połóż się z oczami pod sztangą, łopatki ściągnięte, stopy płasko na podłodze. Opuść sztangę do dolnej części klatki i wyciśnij ją nad barki. Częsty błąd: odbijanie sztangi od klatki.',
  },
  inclineBenchPress: {
    name: 'Wyciskanie sztangi na ławce skośnej',
    description:
      'Ustaw ławkę pod kątem około 30 stopni i ściągnij łopatki. Opuść sztangę tuż pod obojczyki i wyciśnij ją prosto w górę. Częsty błąd: tak stroma ławka, że robi się z tego wyciskanie na barki.',
  },
  declineBenchPress: {
    name: 'Wyciskanie sztangi głową w dół',
    description:
      'Zaczep nogi i zdejmij sztangę na prostych ramionach, najlepiej z asekuracją. Opuść ją do dołu mostka i wyciśnij nad barki. Częsty błąd: opuszczanie sztangi w stronę szyi.',
  },
  dumbbellBenchPress: {
    name: 'Wyciskanie hantli na ławce płaskiej',
    description:
      'Kładąc się, unieś hantle z ud, nadgarstki nad łokciami. Opuść je obok klatki, aż poczujesz rozciąganie, i wyciśnij w górę, lekko do środka. Częsty błąd: odginanie nadgarstków do tyłu.',
  },
  inclineDumbbellPress: {
    name: 'Wyciskanie hantli na ławce skośnej',
    description:
      'Ustaw ławkę pod kątem około 30 stopni i trzymaj hantle nad barkami. Opuść je po bokach górnej części klatki, łokcie lekko przy ciele, i wyciśnij. Częsty błąd: odrywanie bioder od ławki, żeby dokończyć powtórzenie.',
  },
  machineChestPress: {
    name: 'Wyciskanie na maszynie na klatkę piersiową',
    description:
      'Ustaw siedzisko tak, by uchwyty były na wysokości środka klatki. Wyciśnij, aż ramiona będą prawie proste, i wróć, aż klatka się rozciągnie. Częsty błąd: wysuwanie barków do przodu pod koniec ruchu.',
  },
  dumbbellFly: {
    name: 'Rozpiętki z hantlami',
    description:
      'Połóż się na płaskiej ławce, hantle nad klatką, dłonie do siebie, łokcie lekko ugięte. Rozłóż ramiona szerokim łukiem do wysokości klatki i tak samo je złącz. Częsty błąd: coraz mocniejsze zginanie łokci, aż wychodzi wyciskanie.',
  },
  cableCrossover: {
    name: 'Krzyżowanie linek wyciągu górnego',
    description:
      'Ustaw oba bloczki wysoko, zrób krok do przodu między nimi i lekko się pochyl. Ściągnij dłonie w dół i złącz je przed biodrami, potem wróć powoli. Częsty błąd: pchanie tricepsem zamiast obejmowania klatką.',
  },
  lowCableFly: {
    name: 'Krzyżowanie linek wyciągu dolnego',
    description:
      'Ustaw oba bloczki na dole i stań krok przed nimi z wypiętą klatką. Unieś i złącz dłonie na wysokości brody, potem opuść je z kontrolą. Częsty błąd: unoszenie barków razem z dłońmi.',
  },
  pecDeck: {
    name: 'Rozpiętki na maszynie',
    description:
      'Ustaw siedzisko tak, by ramiona były równolegle do podłogi, plecy przy oparciu. Złącz uchwyty, zatrzymaj na chwilę i rozewrzyj, aż klatka się rozciągnie. Częsty błąd: pozwalanie, by ciężar ciągnął barki daleko za ciało.',
  },
  pushUp: {
    name: 'Pompki',
    description:
      'Dłonie nieco szerzej niż barki, ciało w jednej linii od głowy do pięt. Opuść klatkę tuż nad podłogę i odepchnij się do wyprostu ramion. Częsty błąd: opadanie bioder.',
  },
  inclinePushUp: {
    name: 'Pompki z rękami na podwyższeniu',
    description:
      'Oprzyj dłonie na ławce lub stabilnym stole; im wyżej, tym łatwiej. Opuść klatkę do krawędzi z prostym ciałem i odepchnij się. Częsty błąd: wyciąganie szyi, by szybciej sięgnąć krawędzi.',
  },
  chestDip: {
    name: 'Pompki na poręczach na klatkę piersiową',
    description:
      'Podeprzyj się na poręczach na prostych ramionach i pochyl klatkę do przodu. Zejdź, aż ramiona będą równolegle do podłogi, i wyciśnij się w górę. Częsty błąd: schodzenie tak nisko, że barki uciekają do przodu.',
  },
  bandChestPress: {
    name: 'Wyciskanie gumy na klatkę piersiową',
    description:
      'Zaczep gumę za sobą na wysokości klatki i odejdź, aż się napnie. Wypchnij obie dłonie do wyprostu ramion i wróć powoli. Częsty błąd: pozwalanie, by guma szarpnęła ramiona do tyłu.',
  },
  deadlift: {
    name: 'Martwy ciąg',
    description:
      'Stań tak, by sztanga była nad środkiem stóp, chwyć ją na zewnątrz goleni i wyprostuj plecy. Odepchnij podłogę i wstań ze sztangą blisko nóg; opuść ją tak samo. Częsty błąd: szarpanie sztangi z zaokrąglonymi plecami.',
  },
  barbellRow: {
    name: 'Wiosłowanie sztangą w opadzie tułowia',
    description:
      'Pochyl się w biodrach, aż klatka będzie skierowana do podłogi, kolana miękkie, plecy proste. Przyciągnij sztangę do dolnych żeber i opuść do wyprostu ramion. Częsty błąd: prostowanie się trochę z każdym powtórzeniem.',
  },
  pendlayRow: {
    name: 'Wiosłowanie Pendlaya',
    description:
      'Sztanga na podłodze nad środkiem stóp, plecy proste i równoległe do podłogi. Przyciągnij ją szybko do dołu klatki i za każdym razem odłóż. Częsty błąd: unoszenie klatki do sztangi.',
  },
  tBarRow: {
    name: 'Wiosłowanie półsztangą',
    description:
      'Stań okrakiem nad sztangą, chwyć uchwyt i pochyl się z prostymi plecami. Przyciągnij uchwyt do brzucha, ściągnij łopatki i powoli opuść. Częsty błąd: taki ciężar, że poruszają nim tylko biodra.',
  },
  dumbbellRow: {
    name: 'Wiosłowanie hantlem jednorącz',
    description:
      'Dłoń i kolano na ławce, plecy proste, hantel wisi pod barkiem. Pociągnij łokieć w stronę biodra i opuść ciężar, aż plecy się rozciągną. Częsty błąd: skręcanie tułowia, żeby podrzucić ciężar.',
  },
  chestSupportedRow: {
    name: 'Wiosłowanie hantlami na ławce skośnej',
    description:
      'Połóż się przodem na ławce ustawionej pod kątem około 40 stopni, ręce zwisają. Przyciągnij hantle do boków, ściągnij łopatki i powoli opuść. Częsty błąd: odrywanie klatki od oparcia.',
  },
  seatedCableRow: {
    name: 'Przyciąganie linki wyciągu dolnego siedząc',
    description:
      'Siedź prosto z miękkimi kolanami i pozwól, by linka rozciągnęła plecy. Przyciągnij uchwyt do brzucha z uniesioną klatką, potem powoli sięgnij do przodu. Częsty błąd: bujanie tułowiem w przód i w tył.',
  },
  machineRow: {
    name: 'Wiosłowanie na maszynie',
    description:
      'Ustaw oparcie klatki tak, by ledwo sięgać uchwytów na prostych ramionach. Pociągnij łokcie za tułów, zatrzymaj na chwilę i wróć powoli. Częsty błąd: unoszenie barków do uszu.',
  },
  latPulldown: {
    name: 'Ściąganie drążka wyciągu górnego',
    description:
      'Chwyć drążek szerzej niż barki i zablokuj uda pod wałkiem. Ściągnij go do górnej części klatki, łokcie w dół, i pozwól mu wrócić, aż się rozciągniesz. Częsty błąd: mocne odchylanie się i zamiana ruchu w wiosłowanie.',
  },
  neutralGripPulldown: {
    name: 'Ściąganie drążka wyciągu górnego chwytem neutralnym',
    description:
      'Weź wąski uchwyt, dłonie do siebie, i siedź prosto. Ściągnij go do górnej części klatki i wróć do wyprostu ramion. Częsty błąd: zatrzymywanie się w połowie drogi w górę, gdzie rozciągają się najszersze.',
  },
  pullUp: {
    name: 'Podciąganie nachwytem',
    description:
      'Zawiśnij na drążku, dłonie do przodu, nieco szerzej niż barki. Ciągnij klatkę do drążka, aż broda będzie nad nim, i opuść się do końca. Częsty błąd: wymachiwanie nogami.',
  },
  chinUp: {
    name: 'Podciąganie podchwytem',
    description:
      'Zawiśnij na drążku na szerokość barków, dłonie do siebie. Podciągnij się, aż broda będzie nad drążkiem, i opuść do wyprostu ramion. Częsty błąd: robienie tylko górnej połowy ruchu.',
  },
  assistedPullUp: {
    name: 'Podciąganie na maszynie ze wspomaganiem',
    description:
      'Wybierz, ile dźwiga maszyna, i klęknij na podkładce z prostymi ramionami. Podciągnij się, aż broda będzie nad uchwytami, i powoli opuść. Częsty błąd: niezmniejszanie pomocy z czasem.',
  },
  invertedRow: {
    name: 'Podciąganie australijskie',
    description:
      'Zawiśnij z prostym ciałem pod drążkiem na wysokości bioder; z ugiętymi kolanami jest łatwiej. Przyciągnij klatkę do drążka i opuść się do wyprostu ramion. Częsty błąd: opadanie bioder ku podłodze.',
  },
  straightArmPulldown: {
    name: 'Ściąganie drążka prostymi rękami',
    description:
      'Stań przodem do górnego bloczka, cofnij się i lekko pochyl z wyciągniętymi ramionami. Ściągnij drążek łukiem do ud i pozwól mu wrócić na wysokość oczu. Częsty błąd: zginanie łokci i wypychanie drążka w dół.',
  },
  facePull: {
    name: 'Przyciąganie liny do twarzy',
    description:
      'Ustaw linę na wysokości twarzy i cofnij się do wyprostu ramion. Pociągnij ją do czoła, dłonie na boki, kciuki do tyłu. Częsty błąd: taki ciężar, że wychodzi wiosłowanie do szyi.',
  },
  bandPullApart: {
    name: 'Rozciąganie gumy przed klatką piersiową',
    description:
      'Trzymaj gumę przed klatką na prostych ramionach, barki nisko. Rozciągnij ją, aż dotknie klatki, i wróć powoli. Częsty błąd: wyginanie lędźwi, by rozciągnąć gumę dalej.',
  },
  barbellShrug: {
    name: 'Szrugsy ze sztangą',
    description:
      'Stań ze sztangą na prostych ramionach przed udami. Unieś barki prosto do uszu, zatrzymaj na chwilę i opuść. Częsty błąd: krążenie barkami.',
  },
  dumbbellShrug: {
    name: 'Szrugsy z hantlami',
    description:
      'Stań prosto z hantlem w każdej dłoni po bokach. Unieś barki jak najwyżej, zatrzymaj na chwilę i pozwól im całkiem opaść. Częsty błąd: pomaganie sobie zginaniem ramion.',
  },
  backExtension: {
    name: 'Prostowanie tułowia na ławce rzymskiej',
    description:
      'Ustaw podkładkę tuż pod kośćmi biodrowymi i pozwól tułowiowi zwisać. Unieś go, aż ciało będzie jedną prostą linią, i powoli opuść. Częsty błąd: wymach powyżej prostej linii.',
  },
  overheadPress: {
    name: 'Wyciskanie żołnierskie',
    description:
      'Oprzyj sztangę z przodu na barkach, łokcie pod nią, pośladki napięte. Wyciśnij ją prosto w górę blisko twarzy i zakończ z głową między ramionami. Częsty błąd: odchylanie się i wyciskanie klatką.',
  },
  seatedDumbbellPress: {
    name: 'Wyciskanie hantli siedząc',
    description:
      'Usiądź przy stromym oparciu z hantlami przy uszach. Wyciśnij do wyprostu ramion i opuść na wysokość uszu. Częsty błąd: odrywanie lędźwi od oparcia.',
  },
  arnoldPress: {
    name: 'Arnoldki',
    description:
      'Trzymaj hantle przed brodą, dłonie do siebie. Wyciskając, rozchylaj łokcie i obracaj dłonie do przodu; w dół na odwrót. Częsty błąd: najpierw obrót, a potem wyciskanie, zamiast obu naraz.',
  },
  machineShoulderPress: {
    name: 'Wyciskanie na maszynie na barki',
    description:
      'Ustaw siedzisko tak, by uchwyty na starcie były na wysokości barków. Wyciśnij, aż ramiona będą prawie proste, i opuść dłonie na poziom uszu. Częsty błąd: zatrzymywanie się wysoko i pomijanie dołu ruchu.',
  },
  pushPress: {
    name: 'Push press',
    description:
      'Oprzyj sztangę z przodu na barkach, stopy pod biodrami. Zejdź prosto w dół na szerokość dłoni, odbij się nogami i dokończ ramionami. Częsty błąd: przechylanie się na palce.',
  },
  landminePress: {
    name: 'Wyciskanie półsztangi jednorącz',
    description:
      'Trzymaj koniec zakotwiczonej sztangi przy barku, przeciwna stopa z przodu. Wypchnij w górę i do przodu, pozwól łopatce podążyć i wróć powoli. Częsty błąd: skręcanie tułowia, by odepchnąć sztangę.',
  },
  kettlebellPress: {
    name: 'Wyciskanie kettlebell jednorącz',
    description:
      'Trzymaj kettlebell przy barku z prostym nadgarstkiem i napiętym brzuchem. Wyciśnij, aż ramię będzie przy uchu, i opuść tak samo. Częsty błąd: odchylanie się od ciężaru.',
  },
  pikePushUp: {
    name: 'Pompki pike',
    description:
      'Z pozycji pompki podejdź stopami, aż biodra będą wysoko. Opuść głowę do podłogi przed dłońmi i odepchnij się. Częsty błąd: opuszczanie bioder, przez co wychodzi zwykła pompka.',
  },
  handstandPushUp: {
    name: 'Pompki w staniu na rękach',
    description:
      'Stań na rękach przy ścianie, dłonie na długość dłoni od niej. Opuść głowę do podłogi przed dłońmi i wyciśnij się do wyprostu ramion. Częsty błąd: opadanie na głowę zamiast kontrolowanego zejścia.',
  },
  lateralRaise: {
    name: 'Wznosy hantli bokiem',
    description:
      'Stań z hantlami po bokach i lekko ugiętymi łokciami. Unieś ramiona bokiem do wysokości barków, prowadząc łokciami, i powoli opuść. Częsty błąd: podrzucanie ciężaru biodrami.',
  },
  cableLateralRaise: {
    name: 'Wznosy bokiem na wyciągu dolnym',
    description:
      'Stań bokiem do dolnego bloczka i chwyć uchwyt dalszą dłonią. Unieś ramię bokiem do wysokości barku i opuść, aż linka pociągnie je przed ciało. Częsty błąd: wciąganie ciężaru karkiem.',
  },
  machineLateralRaise: {
    name: 'Wznosy bokiem na maszynie',
    description:
      'Ustaw siedzisko tak, by maszyna obracała się wokół stawów barkowych. Wypchnij wałki łokciami do wysokości barków i powoli opuść. Częsty błąd: ciągnięcie dłońmi zamiast pchania łokciami.',
  },
  frontRaise: {
    name: 'Wznosy hantli przodem',
    description:
      'Stań z hantlami przed udami. Unieś ramiona przodem do wysokości oczu i opuść z kontrolą. Częsty błąd: odchylanie się, by ruszyć ciężar.',
  },
  rearDeltFly: {
    name: 'Odwrotne rozpiętki z hantlami',
    description:
      'Pochyl się, aż klatka będzie skierowana do podłogi, ręce zwisają, łokcie miękkie. Rozłóż ramiona na boki do wysokości barków i powoli opuść. Częsty błąd: ciągnięcie łokci do tyłu jak w wiosłowaniu.',
  },
  reversePecDeck: {
    name: 'Odwrotne rozpiętki na maszynie',
    description:
      'Usiądź klatką do oparcia, uchwyty na wysokości barków. Rozłóż ramiona, aż będą w linii z ciałem, i wróć powoli. Częsty błąd: zaczynanie od ściągania łopatek, przez co pracują plecy.',
  },
  uprightRow: {
    name: 'Podciąganie sztangi wzdłuż tułowia',
    description:
      'Trzymaj sztangę przed udami, dłonie co najmniej na szerokość barków. Pociągnij łokcie w górę i na boki do wysokości barków i powoli opuść. Częsty błąd: wąski chwyt i ciągnięcie do brody, co uciska barki.',
  },
  backSquat: {
    name: 'Przysiad ze sztangą na plecach',
    description:
      'Połóż sztangę na górze pleców, nie na karku; stopy na szerokość barków, palce lekko na zewnątrz. Usiądź między piętami, aż biodra będą niżej niż kolana, i wstań prosto. Częsty błąd: uciekanie kolan do środka.',
  },
  frontSquat: {
    name: 'Przysiad ze sztangą z przodu',
    description:
      'Oprzyj sztangę z przodu na barkach, łokcie wysoko. Zejdź prosto w dół z pionową klatką, a wstając, pchaj łokcie w górę. Częsty błąd: opuszczanie łokci, przez co sztanga zjeżdża do przodu.',
  },
  gobletSquat: {
    name: 'Przysiad goblet',
    description:
      'Trzymaj hantel pionowo przy klatce, stopy na szerokość barków. Przysiądź, aż łokcie znajdą się między kolanami, i wstań z uniesioną klatką. Częsty błąd: odrywanie pięt od podłogi.',
  },
  legPress: {
    name: 'Wyciskanie nogami na suwnicy',
    description:
      'Stopy na środku platformy na szerokość bioder, lędźwie płasko na oparciu. Opuść platformę, aż kolana będą mocno ugięte, i wypchnij bez blokowania ich. Częsty błąd: schodzenie tak nisko, że miednica odrywa się od oparcia.',
  },
  hackSquat: {
    name: 'Hack przysiad',
    description:
      'Barki pod wałkami, plecy płasko, stopy na środku platformy. Zejdź tak nisko, jak pozwalają płaskie pięty, i odepchnij się w górę. Częsty błąd: skracanie ruchu, by wziąć większy ciężar.',
  },
  bulgarianSplitSquat: {
    name: 'Przysiad bułgarski',
    description:
      'Postaw tylną stopę na ławce, a przednią długi krok przed nią. Zejdź prosto w dół, aż tylne kolano prawie dotknie podłogi, i odepchnij się. Częsty błąd: odbijanie się tylną nogą.',
  },
  walkingLunge: {
    name: 'Wykroki chodzone z hantlami',
    description:
      'Stań prosto z hantlem w każdej dłoni i miejscem przed sobą. Zrób długi krok, zejdź tylnym kolanem tuż nad podłogę i przejdź dalej. Częsty błąd: stawianie stóp jak na linie i utrata równowagi.',
  },
  reverseLunge: {
    name: 'Zakroki z hantlami',
    description:
      'Stań na szerokość bioder z hantlem w każdej dłoni. Zrób krok w tył, opuść tylne kolano tuż nad podłogę i wróć przednią nogą. Częsty błąd: odrywanie przedniej pięty.',
  },
  stepUp: {
    name: 'Wejścia na podwyższenie z hantlami',
    description:
      'Postaw całą stopę na skrzyni mniej więcej na wysokości kolana. Wstań na tej nodze bez pomocy drugiej i powoli się opuść. Częsty błąd: odskakiwanie z dolnej stopy.',
  },
  legExtension: {
    name: 'Prostowanie nóg na maszynie',
    description:
      'Ustaw kolana w osi obrotu maszyny, wałek tuż nad stopami. Wyprostuj nogi do końca, zatrzymaj na chwilę i powoli opuść. Częsty błąd: wykopywanie ciężaru.',
  },
  romanianDeadlift: {
    name: 'Rumuński martwy ciąg ze sztangą',
    description:
      'Stań ze sztangą przy biodrach, kolana miękkie, łopatki nisko. Cofaj biodra ze sztangą wzdłuż nóg, aż zatrzymają Cię dwugłowe; wstań. Częsty błąd: zginanie kolan, by zejść niżej.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Rumuński martwy ciąg z hantlami',
    description:
      'Stań z hantlami przed udami, kolana miękkie. Cofnij biodra z prostymi plecami, aż dwugłowe się rozciągną, i wstań. Częsty błąd: zaokrąglanie pleców, by dotknąć podłogi.',
  },
  sumoDeadlift: {
    name: 'Martwy ciąg sumo',
    description:
      'Stań szeroko, palce na zewnątrz, golenie przy sztandze, i chwyć ją między kolanami. Rozpychaj podłogę stopami, trzymaj klatkę w górze i wstań. Częsty błąd: wystrzeliwanie bioder jako pierwszych.',
  },
  trapBarDeadlift: {
    name: 'Martwy ciąg ze sztangą heksagonalną',
    description:
      'Stań na środku ramy i chwyć uchwyty z prostymi plecami. Odepchnij podłogę, aż staniesz prosto, i opuść z kontrolą. Częsty błąd: odchylanie się na górze.',
  },
  goodMorning: {
    name: 'Dzień dobry ze sztangą',
    description:
      'Połóż lekką sztangę na górze pleców jak do przysiadu, kolana miękkie. Cofnij biodra, aż tułów będzie prawie równoległy do podłogi, i wstań. Częsty błąd: za duży ciężar na start i zaokrąglanie pleców.',
  },
  lyingLegCurl: {
    name: 'Uginanie nóg leżąc',
    description:
      'Połóż się przodem, kolana tuż za krawędzią, wałek nad piętami. Zegnij nogi, ciągnąc pięty do pośladków, i powoli opuść. Częsty błąd: odrywanie bioder od ławki.',
  },
  seatedLegCurl: {
    name: 'Uginanie nóg siedząc',
    description:
      'Ustaw kolana w osi obrotu maszyny i zablokuj uda. Ściągnij pięty pod siedzisko i pozwól nogom powoli się wyprostować. Częsty błąd: pozwalanie, by ciężar gwałtownie wrócił.',
  },
  nordicCurl: {
    name: 'Żuraw',
    description:
      'Klęknij na podkładce z przytrzymanymi kostkami i prostymi biodrami. Opuszczaj się do przodu jak najwolniej, podeprzyj się i odepchnij z powrotem. Częsty błąd: zginanie się w biodrach dla ułatwienia.',
  },
  standingCalfRaise: {
    name: 'Wspięcia na palce stojąc',
    description:
      'Stań przednią częścią stóp na krawędzi, barki pod wałkami. Opuść pięty, aż łydki się rozciągną, i wespnij się jak najwyżej. Częsty błąd: sprężynowanie na dole.',
  },
  seatedCalfRaise: {
    name: 'Wspięcia na palce siedząc',
    description:
      'Usiądź z wałkami na udach blisko kolan, pięty wolne. Opuść pięty, przytrzymaj rozciągnięcie i wespnij się na palce. Częsty błąd: szybkie połówki powtórzeń.',
  },
  hipAdduction: {
    name: 'Przywodzenie nóg na maszynie',
    description:
      'Usiądź prosto, wałki po wewnętrznej stronie kolan, start szeroko, ale wygodnie. Ściśnij nogi, zatrzymaj na chwilę i powoli rozchyl. Częsty błąd: pozwalanie, by ciężar rozrzucił nogi.',
  },
  bodyweightSquat: {
    name: 'Przysiad bez obciążenia',
    description:
      'Stań na szerokość barków z rękami przed sobą. Usiądź, aż biodra będą niżej niż kolana, i wstań. Częsty błąd: przechylanie się na palce.',
  },
  wallSit: {
    name: 'Krzesełko przy ścianie',
    description:
      'Oprzyj plecy o ścianę i zsuń się, aż kolana będą pod kątem prostym. Utrzymaj pozycję, dociśnij całe plecy do ściany i oddychaj. Częsty błąd: opieranie dłoni na udach.',
  },
  kettlebellSwing: {
    name: 'Swing z kettlebell',
    description:
      'Stań krok za kettlebellem, pochyl się w biodrach i cofnij go zamachem między nogi. Dynamicznie wyprostuj biodra, by kula wzleciała na wysokość klatki; pozwól jej wrócić. Częsty błąd: przysiadanie i unoszenie kuli rękami.',
  },
  barbellCurl: {
    name: 'Uginanie ramion ze sztangą',
    description:
      'Stań prosto ze sztangą na prostych ramionach, dłonie do przodu, łokcie przy bokach. Unieś sztangę do górnej części klatki i opuść do wyprostu ramion. Częsty błąd: odchylanie się i podrzucanie sztangi.',
  },
  ezBarCurl: {
    name: 'Uginanie ramion ze sztangą łamaną',
    description:
      'Chwyć sztangę na łamanych odcinkach, łokcie przy bokach. Ugnij ramiona, nie ruszając ich górną częścią, i powoli opuść. Częsty błąd: wysuwanie łokci do przodu.',
  },
  dumbbellCurl: {
    name: 'Uginanie ramion z hantlami',
    description:
      'Stań z hantlami po bokach, dłonie do środka. Uginaj, obracając dłonie w górę; opuść do wyprostu ramion. Częsty błąd: pomijanie dolnej połowy ruchu.',
  },
  inclineDumbbellCurl: {
    name: 'Uginanie ramion z hantlami na ławce skośnej',
    description:
      'Połóż się na ławce pod kątem około 60 stopni i pozwól rękom zwisać. Ugnij je bez ruszania górnej części ramion i opuść do pełnego rozciągnięcia. Częsty błąd: wysuwanie łokci, co odbiera rozciągnięcie.',
  },
  hammerCurl: {
    name: 'Uginanie ramion chwytem młotkowym',
    description:
      'Stań z hantlami po bokach, kciuki do przodu. Uginaj z kciukami cały czas w górze i powoli opuszczaj. Częsty błąd: bujanie ciężarem z bioder.',
  },
  preacherCurl: {
    name: 'Uginanie ramion na modlitewniku',
    description:
      'Ustaw siedzisko tak, by pachy opierały się na górze podkładki. Ugnij, aż przedramiona będą pionowo, i opuść prawie do wyprostu. Częsty błąd: opadanie na dół bez kontroli.',
  },
  concentrationCurl: {
    name: 'Uginanie skoncentrowane z hantlem',
    description:
      'Usiądź i oprzyj tył ramienia o wewnętrzną stronę uda. Unieś hantel do barku, napnij i opuść do końca. Częsty błąd: pomaganie sobie cofaniem barku.',
  },
  cableCurl: {
    name: 'Uginanie ramion na wyciągu dolnym',
    description:
      'Stań blisko dolnego bloczka z drążkiem w obu dłoniach, dłonie w górę. Przyciągnij go do górnej części klatki z nieruchomymi łokciami i hamuj linkę w dół. Częsty błąd: stanie tak daleko, że linka Cię przewraca.',
  },
  ropeHammerCurl: {
    name: 'Uginanie ramion z liną chwytem młotkowym',
    description:
      'Przypnij linę do dolnego bloczka i trzymaj ją z kciukami w górze. Przyciągnij ją do barków, lekko rozchyl końce i powoli opuść. Częsty błąd: kończenie ruchu nadgarstkami.',
  },
  bandCurl: {
    name: 'Uginanie ramion z gumą',
    description:
      'Stań obiema stopami na gumie i trzymaj końce, dłonie do przodu. Unieś dłonie do barków i powoli opuść, stawiając opór gumie. Częsty błąd: tak wąskie ustawienie, że guma na dole jest luźna.',
  },
  closeGripBenchPress: {
    name: 'Wyciskanie sztangi wąskim chwytem',
    description:
      'Połóż się jak do wyciskania i chwyć sztangę na szerokość barków. Opuść ją do dolnej części klatki z łokciami przy ciele i wyciśnij. Częsty błąd: tak wąski chwyt, że bolą nadgarstki.',
  },
  tricepsPushdown: {
    name: 'Prostowanie ramion na wyciągu górnym',
    description:
      'Stań przy górnym bloczku z drążkiem na wysokości klatki, łokcie przy bokach. Wypchnij drążek w dół do wyprostu ramion i pozwól mu wrócić. Częsty błąd: pochylanie się nad drążkiem i pchanie barkami.',
  },
  ropePushdown: {
    name: 'Prostowanie ramion z liną na wyciągu górnym',
    description:
      'Trzymaj linę przy górnym bloczku z łokciami przy bokach. Wypchnij w dół, rozchyl końce przy udach i wróć z nieruchomymi łokciami. Częsty błąd: wędrowanie łokci w górę i do przodu.',
  },
  overheadCableExtension: {
    name: 'Prostowanie ramion z liną nad głową',
    description:
      'Odwróć się tyłem do bloczka, lina za głową, jedna stopa z przodu. Wyprostuj ramiona w górę i do przodu i opuść przedramiona, aż poczujesz rozciąganie. Częsty błąd: szerokie rozstawianie łokci.',
  },
  skullCrusher: {
    name: 'Wyciskanie francuskie leżąc',
    description:
      'Połóż się na ławce ze sztangą nad czołem, ramiona lekko odchylone do tyłu. Zginaj tylko łokcie, aż sztanga będzie tuż za głową, i wyprostuj. Częsty błąd: ruszanie ramionami, przez co wychodzi wyciskanie.',
  },
  dumbbellOverheadExtension: {
    name: 'Wyciskanie francuskie hantli oburącz',
    description:
      'Usiądź prosto i trzymaj hantel nad głową obiema dłońmi pod górnym talerzem. Opuść go za głowę z łokciami w górze i wyprostuj ramiona. Częsty błąd: wyginanie lędźwi.',
  },
  dumbbellKickback: {
    name: 'Prostowanie ramion z hantlami w opadzie tułowia',
    description:
      'Pochyl się i trzymaj ramiona na wysokości tułowia. Wyprostuj łokcie do końca, zatrzymaj na chwilę i zegnij. Częsty błąd: machanie całym ramieniem.',
  },
  benchDip: {
    name: 'Pompki tyłem na ławce',
    description:
      'Dłonie na krawędzi ławki za Tobą, nogi wyciągnięte, biodra blisko ławki. Zegnij łokcie do kąta prostego i wyciśnij się do wyprostu ramion. Częsty błąd: schodzenie tak nisko, że bolą barki.',
  },
  assistedDip: {
    name: 'Pompki na poręczach ze wspomaganiem',
    description:
      'Wybierz, ile dźwiga maszyna, klęknij na podkładce i trzymaj ciało pionowo. Opuść się, aż łokcie będą pod kątem prostym, i wyciśnij się w górę. Częsty błąd: pochylanie się, co przenosi pracę na klatkę.',
  },
  diamondPushUp: {
    name: 'Pompki diamentowe',
    description:
      'Pozycja pompki, kciuki i palce wskazujące stykają się pod klatką. Opuść klatkę do dłoni z łokciami przy ciele i odepchnij się. Częsty błąd: rozstawianie łokci na boki.',
  },
  wristCurl: {
    name: 'Uginanie nadgarstków ze sztangą',
    description:
      'Oprzyj przedramiona na ławce, dłonie w górę, nadgarstki tuż za krawędzią. Pozwól sztandze stoczyć się na palce, potem zamknij dłoń i ugnij nadgarstki w górę. Częsty błąd: odrywanie przedramion od ławki.',
  },
  reverseWristCurl: {
    name: 'Prostowanie nadgarstków z hantlami',
    description:
      'Oprzyj przedramiona na ławce, dłonie w dół, nadgarstki tuż za krawędzią. Unieś grzbiety dłoni jak najwyżej i powoli opuść. Częsty błąd: ciężar większy, niż nadgarstki uniosą do końca.',
  },
  reverseCurl: {
    name: 'Uginanie ramion ze sztangą nachwytem',
    description:
      'Trzymaj sztangę na szerokość barków, dłonie w dół. Ugnij z prostymi nadgarstkami i nieruchomymi łokciami, potem powoli opuść. Częsty błąd: opadanie nadgarstków.',
  },
  farmersWalk: {
    name: 'Spacer farmera',
    description:
      'Podnieś dwa ciężkie hantle z prostymi plecami i stań prosto. Idź krótkimi, szybkimi krokami, barki nisko, aż minie czas. Częsty błąd: pochylanie się, gdy chwyt słabnie.',
  },
  deadHang: {
    name: 'Zwis na drążku',
    description:
      'Chwyć drążek na szerokość barków, kciuki wokół niego. Wiś na prostych ramionach, oddychaj i zejdź, zanim chwyt puści. Częsty błąd: bujanie się lub zeskakiwanie.',
  },
  crunch: {
    name: 'Spięcia brzucha',
    description:
      'Połóż się na plecach z ugiętymi kolanami i dłońmi przy głowie. Zwijając się, oderwij łopatki od podłogi, zrób wydech i wróć. Częsty błąd: ciągnięcie za kark.',
  },
  cableCrunch: {
    name: 'Spięcia brzucha na wyciągu',
    description:
      'Klęknij przed górnym bloczkiem i trzymaj linę przy głowie. Zaokrąglij plecy i prowadź łokcie do ud, biodra nieruchome; wracaj powoli. Częsty błąd: kłanianie się w biodrach z prostymi plecami.',
  },
  declineSitUp: {
    name: 'Brzuszki na ławce skośnej',
    description:
      'Zaczep stopy i skrzyżuj ręce na klatce, z talerzem, jeśli jest za łatwo. Zwijaj się od głowy po biodra i powoli rozwijaj. Częsty błąd: wyrzucanie rąk dla rozpędu.',
  },
  reverseCrunch: {
    name: 'Odwrotne brzuszki',
    description:
      'Połóż się na plecach, kolana nad biodrami, dłonie na podłodze. Podwiń miednicę w stronę żeber i powoli opuść. Częsty błąd: machanie nogami zamiast podwijania bioder.',
  },
  hangingKneeRaise: {
    name: 'Unoszenie kolan w zwisie',
    description:
      'Zawiśnij na drążku z prostymi ramionami i nieruchomymi nogami. Przyciągnij kolana do klatki, podwiń miednicę i powoli opuść nogi. Częsty błąd: bujanie się z powtórzenia w powtórzenie.',
  },
  hangingLegRaise: {
    name: 'Unoszenie nóg w zwisie',
    description:
      'Zawiśnij na drążku z prostymi ramionami i nogami. Unieś nogi co najmniej do wysokości bioder, podwiń miednicę i powoli opuść. Częsty błąd: unoszenie samymi biodrami bez podwijania miednicy.',
  },
  bicycleCrunch: {
    name: 'Brzuszki rowerek',
    description:
      'Połóż się na plecach, łopatki nad podłogą, dłonie przy głowie. Skręć bark do przeciwnego kolana, gdy druga noga się prostuje, i zmień stronę. Częsty błąd: pośpiech i skręcanie samymi łokciami.',
  },
  russianTwist: {
    name: 'Rosyjski twist',
    description:
      'Usiądź, odchyl się z prostym kręgosłupem i trzymaj ciężar przed klatką. Obracaj klatkę z boku na bok, a ciężar niech podąża. Częsty błąd: ruszanie samymi rękami.',
  },
  abWheelRollout: {
    name: 'Rolowanie kółkiem na brzuch',
    description:
      'Klęknij z kółkiem pod barkami i podwiń miednicę. Jedź do przodu, dopóki plecy pozostają proste, i wróć siłą brzucha. Częsty błąd: opadanie lędźwi.',
  },
  deadBug: {
    name: 'Martwy robak',
    description:
      'Połóż się na plecach, ręce w górze, kolana nad biodrami, lędźwie dociśnięte do podłogi. Z wydechem opuść przeciwną rękę i nogę, wróć i zmień stronę. Częsty błąd: odrywanie lędźwi od podłogi.',
  },
  pallofPress: {
    name: 'Wyciskanie Pallofa',
    description:
      'Stań bokiem do bloczka na wysokości klatki, obie dłonie na uchwycie przy klatce. Wypchnij dłonie prosto przed siebie, wytrzymaj dwa oddechy i wróć. Częsty błąd: pozwalanie, by linka skręciła tułów.',
  },
  plank: {
    name: 'Deska',
    description:
      'Łokcie pod barkami, ciało w jednej linii, pośladki napięte. Utrzymaj linię, odpychaj podłogę i oddychaj. Częsty błąd: opadanie lub wypychanie bioder w górę.',
  },
  sidePlank: {
    name: 'Deska bokiem',
    description:
      'Połóż się na boku z łokciem pod barkiem i złączonymi stopami. Unieś biodra, aż ciało będzie jedną linią, i wytrzymaj; potem zmień stronę. Częsty błąd: przetaczanie górnego barku do przodu.',
  },
  hipThrust: {
    name: 'Hip thrust ze sztangą',
    description:
      'Górna część pleców o ławkę, sztanga z osłoną na biodrach, golenie na górze pionowo. Wypchnij biodra, aż tułów będzie poziomo, żebra nisko, i opuść z kontrolą. Częsty błąd: wyginanie pleców zamiast prostowania bioder.',
  },
  machineHipThrust: {
    name: 'Hip thrust na maszynie',
    description:
      'Zapnij pas na biodrach i ustaw stopy tak, by golenie na końcu ruchu były pionowo. Wypchnij biodra, napnij na chwilę i powoli opuść. Częsty błąd: odpychanie się palcami stóp.',
  },
  gluteBridge: {
    name: 'Mostek biodrowy',
    description:
      'Połóż się na plecach, stopy płasko blisko pośladków. Odepchnij się piętami, aż ciało będzie proste od kolan do barków. Częsty błąd: wypychanie żeber i wyginanie pleców.',
  },
  singleLegGluteBridge: {
    name: 'Mostek biodrowy na jednej nodze',
    description:
      'Połóż się na plecach, jedna stopa płasko, druga noga w powietrzu. Wypchnij biodra jedną nogą, trzymaj je równo i powoli opuść. Częsty błąd: opadanie wolnej strony miednicy.',
  },
  cableGluteKickback: {
    name: 'Odwodzenie nogi w tył na wyciągu',
    description:
      'Zapnij opaskę na kostce, stań przodem do dolnego bloczka i lekko się pochyl. Odepchnij nogę do tyłu, aż biodro będzie proste, i wróć powoli. Częsty błąd: wyginanie pleców i wymach nogą w górę.',
  },
  hipAbduction: {
    name: 'Odwodzenie nóg na maszynie',
    description:
      'Usiądź z wałkami po zewnętrznej stronie kolan; pochylenie mocniej angażuje górę pośladków. Rozepchnij kolana, zatrzymaj na chwilę i powoli złącz. Częsty błąd: pozwalanie, by ciężar zatrzasnął nogi.',
  },
  lateralBandWalk: {
    name: 'Chód bokiem z gumą',
    description:
      'Załóż krótką gumę na nogi nad kolanami i lekko przysiądź. Idź bokiem z napiętą gumą i palcami do przodu, potem wróć. Częsty błąd: dociąganie stóp tak blisko, że guma się luzuje.',
  },
  cablePullThrough: {
    name: 'Pull through na wyciągu',
    description:
      'Stań tyłem do dolnego bloczka i chwyć linę między nogami. Cofnij biodra, aż dwugłowe się rozciągną, i wypchnij je do przodu. Częsty błąd: ciągnięcie liny rękami.',
  },
}
