/*
 * Supplies the Italian wording for a catalogue of gym exercises as one constant object, with no
 * logic or mutable state. An exercise key leads to an entry with a short display name and a single
 * description string. The descriptions share one shape: setup and movement cues addressed
 * informally to the reader, then a closing sentence that starts with "Errore comune:" and names a
 * typical mistake. The shape of the object comes from a type-only import, which is erased when
 * compiled, so this data does not load the exercises module at run time.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * The annotation makes the compiler check the literal against ExerciseTexts, so a change to that
 * type can surface here as a type error. Keys are identifiers and stay in English; only the
 * strings are translated, and a name need not mirror its key: skullCrusher gives 'French press con
 * bilanciere EZ', while dumbbellOverheadExtension gives 'French press con manubrio'. The mistake
 * sentence sits inside description, not in its own field, so a new entry has to include it in the
 * text. Apostrophes are typographic (’) because a straight one would end the single-quoted string
 * unless escaped. Repeating a key is a compile error.
 */
export const it: ExerciseTexts = {
  benchPress: {
    name: 'Panca piana con bilanciere',
    description:
      'Sdraiati con gli occhi sotto il bilanciere, scapole strette, piedi ben a terra. Abbassa il bilanciere sulla parte bassa del petto e spingilo fin sopra le spalle. Errore comune: far rimbalzare il bilanciere sul petto.',
  },
  inclineBenchPress: {
    name: 'Panca inclinata con bilanciere',
    description:
      'Regola la panca a circa 30 gradi e stringi le scapole. Abbassa il bilanciere appena sotto le clavicole e spingilo dritto verso l’alto. Errore comune: inclinare tanto la panca da farne un lento avanti.',
  },
  declineBenchPress: {
    name: 'Panca declinata con bilanciere',
    description:
      'Blocca le gambe e stacca il bilanciere a braccia tese, meglio con qualcuno che ti assista. Abbassalo alla base dello sterno e spingilo sopra le spalle. Errore comune: abbassare il bilanciere verso il collo.',
  },
  dumbbellBenchPress: {
    name: 'Panca piana con manubri',
    description:
      'Porta su i manubri dalle cosce mentre ti sdrai, polsi sopra i gomiti. Abbassali ai lati del petto fino a sentire l’allungamento, poi spingi in alto e un po’ verso l’interno. Errore comune: lasciare che i polsi si pieghino all’indietro.',
  },
  inclineDumbbellPress: {
    name: 'Panca inclinata con manubri',
    description:
      'Regola la panca a circa 30 gradi e tieni i manubri sopra le spalle. Abbassali ai lati della parte alta del petto, gomiti un po’ chiusi, e spingi. Errore comune: staccare il bacino dalla panca per chiudere la ripetizione.',
  },
  machineChestPress: {
    name: 'Chest press',
    description:
      'Regola il sedile in modo da avere le maniglie all’altezza di metà petto. Spingi fin quasi a tendere le braccia e torna fino ad allungare il petto. Errore comune: lasciare che le spalle vadano in avanti a fine spinta.',
  },
  dumbbellFly: {
    name: 'Croci con manubri',
    description:
      'Sdraiati su una panca piana, manubri sopra il petto, palmi uno di fronte all’altro, gomiti leggermente flessi. Apri le braccia con un ampio arco fino all’altezza del petto e richiudile allo stesso modo. Errore comune: piegare sempre di più i gomiti fino a farne una distensione.',
  },
  cableCrossover: {
    name: 'Croci ai cavi alti',
    description:
      'Regola i due cavi in alto, mettiti al centro, fai un passo avanti e inclina un po’ il busto. Porta le mani in basso, una verso l’altra, davanti al bacino e torna lentamente. Errore comune: spingere con i tricipiti invece di abbracciare con il petto.',
  },
  lowCableFly: {
    name: 'Croci ai cavi bassi',
    description:
      'Regola i due cavi in basso e mettiti un passo avanti, petto in fuori. Porta le mani in alto, una verso l’altra, all’altezza del mento e scendi con controllo. Errore comune: alzare le spalle insieme alle mani.',
  },
  pecDeck: {
    name: 'Pectoral machine',
    description:
      'Regola il sedile in modo da avere le braccia parallele al pavimento, schiena ben appoggiata. Unisci le maniglie, tieni un istante e apri fino ad allungare il petto. Errore comune: lasciare che il peso tiri le spalle troppo indietro.',
  },
  pushUp: {
    name: 'Piegamenti sulle braccia',
    description:
      'Mani poco più larghe delle spalle, corpo in linea dalla testa ai talloni. Abbassa il petto fin quasi a terra e spingi fino a tendere le braccia. Errore comune: lasciar cadere il bacino.',
  },
  inclinePushUp: {
    name: 'Piegamenti con mani rialzate',
    description:
      'Appoggia le mani su una panca o un tavolo stabile; più è alto, più è facile. Abbassa il petto fino al bordo con il corpo dritto e spingi. Errore comune: allungare il collo per arrivare prima al bordo.',
  },
  chestDip: {
    name: 'Dip alle parallele',
    description:
      'Sostieniti sulle parallele a braccia tese e inclina il petto in avanti. Scendi fino ad avere le braccia parallele al pavimento, poi spingi per risalire. Errore comune: scendere così in basso che le spalle vanno in avanti.',
  },
  bandChestPress: {
    name: 'Distensioni per il petto con elastico',
    description:
      'Fissa l’elastico dietro di te all’altezza del petto e avanza fino a metterlo in tensione. Spingi le mani in avanti fino a tendere le braccia e torna lentamente. Errore comune: lasciare che l’elastico riporti indietro le braccia di scatto.',
  },
  deadlift: {
    name: 'Stacco da terra',
    description:
      'Mettiti con il bilanciere sopra metà piede, afferralo all’esterno delle tibie e raddrizza la schiena. Spingi forte i piedi a terra e sali con il bilanciere vicino alle gambe; scendi allo stesso modo. Errore comune: strappare il bilanciere da terra con la schiena curva.',
  },
  barbellRow: {
    name: 'Rematore con bilanciere',
    description:
      'Piega il busto dalle anche fino a rivolgere il petto al pavimento, ginocchia morbide, schiena dritta. Tira il bilanciere alle costole basse e scendi fino a tendere le braccia. Errore comune: raddrizzarsi un po’ a ogni ripetizione.',
  },
  pendlayRow: {
    name: 'Rematore Pendlay',
    description:
      'Bilanciere a terra sopra metà piede, schiena dritta e parallela al pavimento. Tiralo velocemente alla parte bassa del petto e riappoggialo ogni volta. Errore comune: alzare il petto per andare incontro al bilanciere.',
  },
  tBarRow: {
    name: 'Rematore T-bar',
    description:
      'Mettiti a cavallo della barra, prendi la maniglia e piega il busto a schiena dritta. Tira la maniglia all’addome, stringi le scapole e scendi lentamente. Errore comune: caricare tanto che a muovere il peso sono solo le anche.',
  },
  dumbbellRow: {
    name: 'Rematore con manubrio a un braccio',
    description:
      'Una mano e un ginocchio sulla panca, schiena dritta, manubrio sotto la spalla a braccio teso. Tira il gomito verso l’anca e scendi fino ad allungare la schiena. Errore comune: ruotare il busto per lanciare su il peso.',
  },
  chestSupportedRow: {
    name: 'Rematore con manubri su panca inclinata',
    description:
      'Sdraiati a pancia in giù su una panca a circa 40 gradi e lascia pendere le braccia. Tira i manubri ai fianchi, stringi le scapole e scendi lentamente. Errore comune: staccare il petto dalla panca.',
  },
  seatedCableRow: {
    name: 'Pulley basso',
    description:
      'Siediti con il busto eretto e le ginocchia morbide e lascia che il cavo allunghi la schiena. Tira la maniglia all’addome con il petto in fuori, poi torna avanti lentamente. Errore comune: dondolare il busto avanti e indietro.',
  },
  machineRow: {
    name: 'Rematore alla macchina',
    description:
      'Regola il cuscinetto per il petto in modo da arrivare appena alle maniglie a braccia tese. Tira i gomiti dietro il busto, tieni un istante e torna lentamente. Errore comune: alzare le spalle verso le orecchie.',
  },
  latPulldown: {
    name: 'Lat machine',
    description:
      'Afferra la barra con le mani più larghe delle spalle e blocca le cosce sotto i cuscinetti. Tirala alla parte alta del petto, gomiti in basso, e lasciala salire fino a sentire l’allungamento. Errore comune: buttarsi indietro e farne un rematore.',
  },
  neutralGripPulldown: {
    name: 'Lat machine presa neutra',
    description:
      'Prendi la maniglia stretta, palmi uno di fronte all’altro, e siediti con il busto eretto. Tirala alla parte alta del petto e torna fino a tendere le braccia. Errore comune: fermarsi a metà della risalita, proprio dove i dorsali si allungano.',
  },
  pullUp: {
    name: 'Trazioni alla sbarra',
    description:
      'Appenditi alla sbarra, palmi in avanti, mani poco più larghe delle spalle. Tira il petto verso la sbarra fino a superarla con il mento, poi scendi del tutto. Errore comune: scalciare con le gambe.',
  },
  chinUp: {
    name: 'Trazioni presa supina',
    description:
      'Appenditi alla sbarra con i palmi verso di te, mani larghe quanto le spalle. Sali fino a superare la sbarra con il mento e scendi fino a tendere le braccia. Errore comune: fare solo la metà alta del movimento.',
  },
  assistedPullUp: {
    name: 'Trazioni assistite',
    description:
      'Scegli quanto peso ti toglie la macchina e inginocchiati sul supporto a braccia tese. Sali fino a superare le maniglie con il mento e scendi lentamente. Errore comune: non ridurre mai l’aiuto.',
  },
  invertedRow: {
    name: 'Rematore inverso',
    description:
      'Appenditi a corpo dritto sotto una sbarra all’altezza delle anche; con le ginocchia piegate è più facile. Tira il petto alla sbarra e scendi fino a tendere le braccia. Errore comune: lasciar cadere il bacino.',
  },
  straightArmPulldown: {
    name: 'Pulldown a braccia tese',
    description:
      'Di fronte al cavo alto, fai un passo indietro e inclinati leggermente, braccia tese. Porta la barra ad arco fino alle cosce e lasciala risalire all’altezza degli occhi. Errore comune: piegare i gomiti e spingere la barra in basso.',
  },
  facePull: {
    name: 'Face pull',
    description:
      'Metti la corda all’altezza del viso e arretra fino a tendere le braccia. Tirala verso la fronte, mani aperte e pollici indietro. Errore comune: usare tanto peso da farne un rematore al collo.',
  },
  bandPullApart: {
    name: 'Aperture posteriori con elastico',
    description:
      'Tieni un elastico davanti al petto a braccia tese, spalle basse. Allarga le mani fino a toccare il petto con l’elastico e torna lentamente. Errore comune: inarcare la zona lombare per tirare di più.',
  },
  barbellShrug: {
    name: 'Scrollate con bilanciere',
    description:
      'In piedi, tieni il bilanciere a braccia tese davanti alle cosce. Alza le spalle dritte verso le orecchie, tieni un istante e abbassale. Errore comune: ruotare le spalle.',
  },
  dumbbellShrug: {
    name: 'Scrollate con manubri',
    description:
      'In piedi, busto eretto, un manubrio per mano lungo i fianchi. Alza le spalle più che puoi, tieni un istante e abbassale del tutto. Errore comune: piegare le braccia per aiutarsi.',
  },
  backExtension: {
    name: 'Iperestensioni',
    description:
      'Regola il cuscino appena sotto le ossa del bacino e lascia pendere il busto. Sali fino ad avere tutto il corpo in linea, poi scendi lentamente. Errore comune: salire di slancio oltre la linea del corpo.',
  },
  overheadPress: {
    name: 'Lento avanti con bilanciere',
    description:
      'Appoggia il bilanciere sulla parte anteriore delle spalle, gomiti sotto, glutei contratti. Spingilo dritto in alto vicino al viso e finisci con la testa tra le braccia. Errore comune: inclinarsi indietro e spingere con il petto.',
  },
  seatedDumbbellPress: {
    name: 'Lento avanti con manubri da seduto',
    description:
      'Siediti con lo schienale quasi verticale e i manubri accanto alle orecchie. Spingi fino a tendere le braccia e scendi all’altezza delle orecchie. Errore comune: inarcare la zona lombare e staccarla dallo schienale.',
  },
  arnoldPress: {
    name: 'Arnold press',
    description:
      'Tieni i manubri davanti al mento con i palmi verso di te. Apri i gomiti e ruota i palmi in avanti mentre spingi; in discesa fai il contrario. Errore comune: prima ruotare e poi spingere, invece di fare tutto insieme.',
  },
  machineShoulderPress: {
    name: 'Shoulder press',
    description:
      'Regola il sedile in modo che le maniglie partano all’altezza delle spalle. Spingi fin quasi a tendere le braccia e scendi con le mani all’altezza delle orecchie. Errore comune: fermarsi in alto e non usare mai la parte bassa del movimento.',
  },
  pushPress: {
    name: 'Push press',
    description:
      'Appoggia il bilanciere sulla parte anteriore delle spalle, piedi sotto le anche. Piega le gambe scendendo dritto di un palmo, spingi forte con le gambe e finisci con le braccia. Errore comune: sbilanciarsi sulle punte dei piedi.',
  },
  landminePress: {
    name: 'Landmine press a un braccio',
    description:
      'Tieni alla spalla l’estremità di un bilanciere ancorato a terra, piede opposto avanti. Spingi in alto e in avanti, lascia che la scapola segua e torna lentamente. Errore comune: ruotare il busto per spingere via il bilanciere.',
  },
  kettlebellPress: {
    name: 'Lento avanti con kettlebell a un braccio',
    description:
      'Tieni la kettlebell alla spalla con il polso dritto e l’addome contratto. Spingila fino ad avere il braccio accanto all’orecchio e scendi allo stesso modo. Errore comune: inclinarsi dal lato opposto al peso.',
  },
  pikePushUp: {
    name: 'Pike push-up',
    description:
      'Dalla posizione dei piegamenti, avvicina i piedi alle mani fino ad avere il bacino alto. Abbassa la testa a terra davanti alle mani e spingi. Errore comune: abbassare il bacino e farne un normale piegamento.',
  },
  handstandPushUp: {
    name: 'Piegamenti in verticale',
    description:
      'Sali in verticale contro un muro, mani a un palmo di distanza. Abbassa la testa a terra davanti alle mani e spingi fino a tendere le braccia. Errore comune: cadere sulla testa invece di controllare la discesa.',
  },
  lateralRaise: {
    name: 'Alzate laterali con manubri',
    description:
      'In piedi, manubri lungo i fianchi, gomiti leggermente flessi. Alza le braccia di lato fino all’altezza delle spalle, guidando con i gomiti, e scendi lentamente. Errore comune: lanciare su i pesi con le anche.',
  },
  cableLateralRaise: {
    name: 'Alzate laterali ai cavi',
    description:
      'Mettiti di fianco al cavo basso e prendi la maniglia con la mano più lontana. Alza il braccio di lato fino all’altezza della spalla e scendi finché il cavo non te lo porta davanti al corpo. Errore comune: scrollare la spalla per alzare il peso.',
  },
  machineLateralRaise: {
    name: 'Alzate laterali alla macchina',
    description:
      'Regola il sedile in modo da allineare le spalle al perno della macchina. Spingi i cuscinetti con i gomiti fino all’altezza delle spalle e scendi lentamente. Errore comune: tirare con le mani invece di spingere con i gomiti.',
  },
  frontRaise: {
    name: 'Alzate frontali con manubri',
    description:
      'In piedi, manubri davanti alle cosce. Alza le braccia in avanti fino all’altezza degli occhi e scendi con controllo. Errore comune: inclinarsi indietro per far partire il peso.',
  },
  rearDeltFly: {
    name: 'Alzate posteriori con manubri',
    description:
      'Piega il busto fino a rivolgere il petto al pavimento, braccia verso il basso, gomiti morbidi. Apri le braccia di lato fino all’altezza delle spalle e scendi lentamente. Errore comune: tirare indietro i gomiti come in un rematore.',
  },
  reversePecDeck: {
    name: 'Alzate posteriori alla macchina',
    description:
      'Siediti con il petto contro lo schienale e le maniglie all’altezza delle spalle. Apri le braccia fino ad allinearle al corpo e torna lentamente. Errore comune: stringere prima le scapole, così a lavorare è la schiena.',
  },
  uprightRow: {
    name: 'Tirate al mento con bilanciere',
    description:
      'Tieni il bilanciere davanti alle cosce, mani larghe almeno quanto le spalle. Tira i gomiti in alto e in fuori fino all’altezza delle spalle e scendi lentamente. Errore comune: usare una presa stretta e salire fino al mento, cosa che comprime le spalle.',
  },
  backSquat: {
    name: 'Squat con bilanciere',
    description:
      'Appoggia il bilanciere sulla parte alta della schiena, non sul collo; piedi larghi quanto le spalle, punte un po’ in fuori. Scendi tra i talloni fino a portare le anche sotto le ginocchia e risali dritto. Errore comune: lasciare che le ginocchia cedano verso l’interno.',
  },
  frontSquat: {
    name: 'Front squat',
    description:
      'Appoggia il bilanciere sulla parte anteriore delle spalle, gomiti alti. Scendi dritto con il busto eretto e spingi su i gomiti mentre risali. Errore comune: abbassare i gomiti, così il bilanciere rotola in avanti.',
  },
  gobletSquat: {
    name: 'Goblet squat',
    description:
      'Tieni un manubrio in verticale contro il petto, piedi larghi quanto le spalle. Scendi fino a far passare i gomiti tra le ginocchia e risali con il petto alto. Errore comune: staccare i talloni da terra.',
  },
  legPress: {
    name: 'Leg press',
    description:
      'Piedi al centro della pedana, larghi quanto le anche, zona lombare ben appoggiata. Scendi fino a piegare bene le ginocchia e spingi senza bloccarle. Errore comune: scendere così in basso che il bacino si stacca dallo schienale.',
  },
  hackSquat: {
    name: 'Hack squat',
    description:
      'Spalle sotto i cuscinetti, schiena appoggiata, piedi al centro della pedana. Scendi più che puoi senza alzare i talloni e spingi. Errore comune: scendere meno per usare più peso.',
  },
  bulgarianSplitSquat: {
    name: 'Squat bulgaro',
    description:
      'Metti il piede posteriore su una panca e quello anteriore un passo lungo più avanti. Scendi dritto fino a sfiorare il pavimento con il ginocchio posteriore, poi spingi. Errore comune: darsi la spinta con la gamba posteriore.',
  },
  walkingLunge: {
    name: 'Affondi in camminata con manubri',
    description:
      'In piedi, un manubrio per mano e spazio davanti a te. Fai un passo lungo, scendi fino a sfiorare il pavimento con il ginocchio posteriore e prosegui con il passo successivo. Errore comune: camminare come su un filo e perdere l’equilibrio.',
  },
  reverseLunge: {
    name: 'Affondi inversi con manubri',
    description:
      'In piedi, piedi larghi quanto le anche, un manubrio per mano. Fai un passo indietro, scendi fino a sfiorare il pavimento con il ginocchio posteriore e torna su con la gamba anteriore. Errore comune: lasciare che il tallone anteriore si alzi.',
  },
  stepUp: {
    name: 'Step-up con manubri',
    description:
      'Appoggia tutto il piede su un rialzo più o meno all’altezza del ginocchio. Sali su quella gamba senza spingere con l’altra e scendi lentamente. Errore comune: saltare con il piede a terra.',
  },
  legExtension: {
    name: 'Leg extension',
    description:
      'Allinea le ginocchia al perno della macchina, cuscinetto appena sopra i piedi. Distendi del tutto le gambe, tieni un istante e scendi lentamente. Errore comune: calciare su il peso.',
  },
  romanianDeadlift: {
    name: 'Stacco rumeno con bilanciere',
    description:
      'In piedi, bilanciere all’altezza delle anche, ginocchia morbide, scapole basse. Spingi indietro le anche con il bilanciere lungo le gambe finché i femorali non ti fermano, poi risali. Errore comune: piegare le ginocchia per scendere di più.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Stacco rumeno con manubri',
    description:
      'In piedi, manubri davanti alle cosce, ginocchia morbide. Spingi indietro le anche a schiena dritta fino ad allungare i femorali, poi risali. Errore comune: curvare la schiena per toccare terra.',
  },
  sumoDeadlift: {
    name: 'Stacco sumo',
    description:
      'Piedi molto larghi, punte in fuori, tibie contro il bilanciere; afferralo all’interno delle ginocchia. Spingi il pavimento in fuori con i piedi, tieni il petto alto e sali con il bilanciere. Errore comune: far salire prima le anche.',
  },
  trapBarDeadlift: {
    name: 'Stacco con trap bar',
    description:
      'Mettiti al centro della trap bar e prendi le maniglie a schiena dritta. Spingi forte i piedi a terra fino a raddrizzarti del tutto e scendi con controllo. Errore comune: inclinarsi indietro a fine salita.',
  },
  goodMorning: {
    name: 'Good morning',
    description:
      'Appoggia un bilanciere leggero sulla parte alta della schiena, come nello squat, ginocchia morbide. Spingi indietro le anche fino ad avere il busto quasi parallelo al pavimento e risali. Errore comune: iniziare con troppo peso e curvare la schiena.',
  },
  lyingLegCurl: {
    name: 'Leg curl sdraiato',
    description:
      'Sdraiati a pancia in giù, ginocchia appena oltre il bordo, cuscinetto sopra i talloni. Porta i talloni ai glutei e scendi lentamente. Errore comune: staccare il bacino dalla panca.',
  },
  seatedLegCurl: {
    name: 'Leg curl seduto',
    description:
      'Allinea le ginocchia al perno della macchina e blocca il cuscinetto sulle cosce. Tira i talloni sotto il sedile e distendi le gambe lentamente. Errore comune: lasciar tornare il peso di scatto.',
  },
  nordicCurl: {
    name: 'Nordic curl',
    description:
      'Inginocchiati su un tappetino, caviglie bloccate, anche distese. Scendi in avanti più lentamente che puoi, fermati con le mani e spingiti su. Errore comune: piegare le anche per renderlo più facile.',
  },
  standingCalfRaise: {
    name: 'Calf in piedi',
    description:
      'Appoggia gli avampiedi sul bordo, spalle sotto i cuscinetti. Abbassa i talloni fino ad allungare i polpacci, poi sali più che puoi. Errore comune: rimbalzare in basso.',
  },
  seatedCalfRaise: {
    name: 'Calf seduto',
    description:
      'Siediti con i cuscinetti sulle cosce vicino alle ginocchia, talloni liberi. Abbassa i talloni, tieni l’allungamento un istante e sali sulle punte. Errore comune: fare mezze ripetizioni veloci.',
  },
  hipAdduction: {
    name: 'Adductor machine',
    description:
      'Siediti con il busto eretto, cuscinetti all’interno delle ginocchia, e parti da un’apertura ampia ma comoda. Chiudi le gambe, tieni un istante e apri lentamente. Errore comune: lasciare che il peso spalanchi le gambe.',
  },
  bodyweightSquat: {
    name: 'Squat a corpo libero',
    description:
      'In piedi, piedi larghi quanto le spalle, braccia in avanti. Scendi fino a portare le anche sotto le ginocchia e risali. Errore comune: sbilanciarsi sulle punte dei piedi.',
  },
  wallSit: {
    name: 'Sedia al muro',
    description:
      'Appoggia la schiena a un muro e scivola giù fino ad avere le ginocchia ad angolo retto. Tieni la posizione, premi tutta la schiena contro il muro e continua a respirare. Errore comune: appoggiare le mani sulle cosce.',
  },
  kettlebellSwing: {
    name: 'Swing con kettlebell',
    description:
      'Mettiti un passo dietro la kettlebell, piegati dalle anche e portala indietro tra le gambe. Estendi le anche di scatto per farla volare all’altezza del petto e lasciala tornare. Errore comune: fare uno squat e sollevare la kettlebell con le braccia.',
  },
  barbellCurl: {
    name: 'Curl con bilanciere',
    description:
      'In piedi, bilanciere a braccia tese, palmi in avanti, gomiti ai fianchi. Porta il bilanciere alla parte alta del petto e scendi fino a tendere le braccia. Errore comune: inclinarsi indietro per dare slancio.',
  },
  ezBarCurl: {
    name: 'Curl con bilanciere EZ',
    description:
      'Afferra il bilanciere nei tratti inclinati e tieni i gomiti ai fianchi. Sali muovendo solo gli avambracci e scendi lentamente. Errore comune: lasciar andare i gomiti in avanti.',
  },
  dumbbellCurl: {
    name: 'Curl con manubri',
    description:
      'In piedi, manubri lungo i fianchi, palmi verso l’interno. Sali ruotando i palmi verso l’alto e scendi fino a tendere le braccia. Errore comune: saltare la metà bassa del movimento.',
  },
  inclineDumbbellCurl: {
    name: 'Curl su panca inclinata',
    description:
      'Appoggiati allo schienale di una panca a circa 60 gradi e lascia pendere le braccia. Sali muovendo solo gli avambracci e scendi fino al massimo allungamento. Errore comune: portare avanti i gomiti e perdere l’allungamento.',
  },
  hammerCurl: {
    name: 'Curl a martello',
    description:
      'In piedi, manubri lungo i fianchi, pollici in avanti. Sali con i pollici sempre in alto e scendi lentamente. Errore comune: far oscillare i pesi con le anche.',
  },
  preacherCurl: {
    name: 'Curl alla panca Scott',
    description:
      'Regola il sedile in modo che le ascelle poggino in cima al cuscino. Porta su il bilanciere fino ad avere gli avambracci verticali e scendi fin quasi a tendere le braccia. Errore comune: lasciar cadere il peso a fine discesa.',
  },
  concentrationCurl: {
    name: 'Curl concentrato',
    description:
      'Siediti e appoggia il retro del braccio all’interno della coscia. Porta il manubrio alla spalla, contrai e scendi del tutto. Errore comune: tirare indietro la spalla per aiutarsi.',
  },
  cableCurl: {
    name: 'Curl al cavo basso',
    description:
      'Mettiti vicino al cavo basso con la barra in entrambe le mani, palmi in alto. Porta la barra alla parte alta del petto a gomiti fermi e frena il cavo in discesa. Errore comune: stare così lontano che il cavo ti sbilancia.',
  },
  ropeHammerCurl: {
    name: 'Curl a martello con corda',
    description:
      'Aggancia una corda al cavo basso e tienila con i pollici in alto. Portala alle spalle, allarga un po’ le estremità e scendi lentamente. Errore comune: piegare i polsi per finire il movimento.',
  },
  bandCurl: {
    name: 'Curl con elastico',
    description:
      'Sali sull’elastico con entrambi i piedi e tieni le estremità, palmi in avanti. Porta le mani alle spalle e scendi lentamente resistendo all’elastico. Errore comune: tenere i piedi così stretti che in basso l’elastico si allenta.',
  },
  closeGripBenchPress: {
    name: 'Panca presa stretta',
    description:
      'Sdraiati come per la panca piana e afferra il bilanciere alla larghezza delle spalle. Abbassalo sulla parte bassa del petto con i gomiti stretti e spingi. Errore comune: stringere tanto la presa da farsi male ai polsi.',
  },
  tricepsPushdown: {
    name: 'Pushdown al cavo',
    description:
      'Mettiti davanti al cavo alto, barra all’altezza del petto, gomiti ai fianchi. Spingi la barra in basso fino a tendere le braccia e lasciala risalire al petto. Errore comune: piegarsi sulla barra e spingere con le spalle.',
  },
  ropePushdown: {
    name: 'Pushdown con corda',
    description:
      'Tieni la corda al cavo alto con i gomiti ai fianchi. Spingi in basso, apri le estremità accanto alle cosce e torna a gomiti fermi. Errore comune: lasciare che i gomiti vadano in alto e in avanti.',
  },
  overheadCableExtension: {
    name: 'Estensioni sopra la testa al cavo',
    description:
      'Dai le spalle al cavo, corda dietro la testa, un piede avanti. Distendi le braccia in alto e in avanti, poi abbassa gli avambracci fino a sentire l’allungamento. Errore comune: allargare troppo i gomiti.',
  },
  skullCrusher: {
    name: 'French press con bilanciere EZ',
    description:
      'Sdraiati su una panca, bilanciere sopra la fronte, braccia leggermente inclinate indietro. Piega solo i gomiti fino a portare il bilanciere appena dietro la testa, poi distendili. Errore comune: muovere tutto il braccio e farne una distensione.',
  },
  dumbbellOverheadExtension: {
    name: 'French press con manubrio',
    description:
      'Siediti con il busto eretto e tieni un manubrio sopra la testa, entrambe le mani sotto il disco superiore. Abbassalo dietro la testa con i gomiti in alto e distendi le braccia. Errore comune: inarcare la zona lombare.',
  },
  dumbbellKickback: {
    name: 'Kickback con manubri',
    description:
      'Piega il busto e tieni i gomiti alti, in linea con il corpo. Distendi del tutto le braccia, tieni un istante e piegale di nuovo. Errore comune: far oscillare tutto il braccio.',
  },
  benchDip: {
    name: 'Dip su panca',
    description:
      'Mani sul bordo di una panca dietro di te, gambe avanti, bacino vicino alla panca. Piega i gomiti ad angolo retto e spingi fino a tendere le braccia. Errore comune: scendere tanto da farsi male alle spalle.',
  },
  assistedDip: {
    name: 'Dip assistite',
    description:
      'Scegli quanto peso ti toglie la macchina, inginocchiati sul supporto e tieni il busto eretto. Scendi fino ad avere i gomiti ad angolo retto e spingi. Errore comune: inclinarsi in avanti, così il lavoro passa al petto.',
  },
  diamondPushUp: {
    name: 'Piegamenti a diamante',
    description:
      'Mettiti in posizione di piegamento, pollici e indici a contatto sotto il petto. Abbassa il petto alle mani con i gomiti stretti e spingi. Errore comune: lasciare che i gomiti si aprano.',
  },
  wristCurl: {
    name: 'Curl per i polsi con bilanciere',
    description:
      'Appoggia gli avambracci su una panca, palmi in alto, polsi appena oltre il bordo. Lascia rotolare il bilanciere verso le dita, poi chiudi le mani e fletti i polsi verso l’alto. Errore comune: staccare gli avambracci dalla panca.',
  },
  reverseWristCurl: {
    name: 'Curl inverso per i polsi con manubri',
    description:
      'Appoggia gli avambracci su una panca, palmi in basso, polsi appena oltre il bordo. Alza il dorso delle mani più che puoi e scendi lentamente. Errore comune: usare più peso di quanto i polsi riescano ad alzare fino in fondo.',
  },
  reverseCurl: {
    name: 'Curl inverso con bilanciere',
    description:
      'Tieni il bilanciere con i palmi in basso, mani larghe quanto le spalle. Sali con i polsi dritti e i gomiti fermi, poi scendi lentamente. Errore comune: lasciar cadere i polsi.',
  },
  farmersWalk: {
    name: 'Farmers walk',
    description:
      'Solleva due manubri pesanti a schiena dritta e mettiti in piedi con il busto eretto. Cammina a passi corti e rapidi, spalle basse, fino allo scadere del tempo. Errore comune: piegarsi in avanti quando la presa si stanca.',
  },
  deadHang: {
    name: 'Sospensione alla sbarra',
    description:
      'Afferra la sbarra alla larghezza delle spalle, con i pollici intorno. Appenditi a braccia tese, continua a respirare e scendi prima che la presa ceda. Errore comune: dondolare o lasciarsi cadere dalla sbarra.',
  },
  crunch: {
    name: 'Crunch',
    description:
      'Sdraiati a pancia in su, ginocchia piegate, mani ai lati della testa. Arrotola il busto fino a staccare le scapole da terra, espira e torna giù. Errore comune: tirare il collo.',
  },
  cableCrunch: {
    name: 'Crunch al cavo',
    description:
      'Inginocchiati davanti al cavo alto e tieni la corda ai lati della testa. Curva la schiena e porta i gomiti verso le cosce, anche ferme; risali lentamente. Errore comune: piegarsi dalle anche a schiena dritta.',
  },
  declineSitUp: {
    name: 'Sit-up su panca declinata',
    description:
      'Blocca i piedi e incrocia le braccia sul petto, con un disco se è troppo facile. Sali arrotolandoti dalla testa al bacino e srotolati lentamente. Errore comune: lanciare le braccia in avanti per darsi slancio.',
  },
  reverseCrunch: {
    name: 'Crunch inverso',
    description:
      'Sdraiati a pancia in su, ginocchia sopra le anche, mani a terra. Arrotola il bacino verso le costole e scendi lentamente. Errore comune: far oscillare le gambe invece di arrotolare il bacino.',
  },
  hangingKneeRaise: {
    name: 'Sollevamento ginocchia alla sbarra',
    description:
      'Appenditi alla sbarra a braccia tese, gambe ferme. Porta le ginocchia al petto, arrotola il bacino e abbassa le gambe lentamente. Errore comune: passare da una ripetizione all’altra dondolando.',
  },
  hangingLegRaise: {
    name: 'Sollevamento gambe alla sbarra',
    description:
      'Appenditi alla sbarra con braccia e gambe tese. Alza le gambe almeno all’altezza delle anche, arrotola il bacino e scendi lentamente. Errore comune: alzare solo le gambe, senza arrotolare il bacino.',
  },
  bicycleCrunch: {
    name: 'Crunch bicicletta',
    description:
      'Sdraiati a pancia in su, scapole staccate da terra, mani ai lati della testa. Ruota una spalla verso il ginocchio opposto mentre distendi l’altra gamba, poi cambia lato. Errore comune: andare di fretta e ruotare solo i gomiti.',
  },
  russianTwist: {
    name: 'Russian twist',
    description:
      'Siediti con il busto inclinato indietro e la schiena dritta, un peso davanti al petto. Ruota il petto da un lato all’altro e lascia che il peso segua. Errore comune: muovere solo le braccia.',
  },
  abWheelRollout: {
    name: 'Rollout con ruota addominale',
    description:
      'Inginocchiati con la ruota sotto le spalle e porta il bacino in retroversione. Rotola in avanti fin dove la schiena resta dritta e torna tirando con gli addominali. Errore comune: lasciar cedere la zona lombare.',
  },
  deadBug: {
    name: 'Dead bug',
    description:
      'Sdraiati a pancia in su, braccia in alto, ginocchia sopra le anche, zona lombare premuta a terra. Abbassa braccio e gamba opposti mentre espiri, torna e cambia lato. Errore comune: lasciare che la zona lombare si stacchi da terra.',
  },
  pallofPress: {
    name: 'Pallof press',
    description:
      'Mettiti di fianco a un cavo all’altezza del petto e tieni la maniglia al petto con entrambe le mani. Distendi le braccia in avanti, tieni per due respiri e torna. Errore comune: lasciare che il cavo faccia ruotare il busto.',
  },
  plank: {
    name: 'Plank',
    description:
      'Gomiti sotto le spalle, corpo in linea, glutei contratti. Tieni la posizione, spingi i gomiti a terra e continua a respirare. Errore comune: lasciar cadere il bacino o alzarlo troppo.',
  },
  sidePlank: {
    name: 'Plank laterale',
    description:
      'Sdraiati su un fianco, gomito sotto la spalla, piedi uniti. Alza il bacino fino ad avere il corpo in linea e tieni; poi cambia lato. Errore comune: lasciar ruotare in avanti la spalla di sopra.',
  },
  hipThrust: {
    name: 'Hip thrust con bilanciere',
    description:
      'Parte alta della schiena su una panca, bilanciere con protezione sulle anche, tibie verticali a fine salita. Spingi su le anche fino ad avere il busto parallelo al pavimento, costole basse, e scendi con controllo. Errore comune: inarcare la schiena invece di estendere le anche.',
  },
  machineHipThrust: {
    name: 'Hip thrust alla macchina',
    description:
      'Allaccia la cintura sulle anche e metti i piedi in modo da finire con le tibie verticali. Spingi su le anche, contrai un istante e scendi lentamente. Errore comune: spingere con le punte dei piedi.',
  },
  gluteBridge: {
    name: 'Ponte glutei',
    description:
      'Sdraiati a pancia in su, piedi a terra vicino ai glutei. Spingi sui talloni fino ad avere il corpo in linea dalle ginocchia alle spalle. Errore comune: spingere in fuori le costole e inarcare la schiena.',
  },
  singleLegGluteBridge: {
    name: 'Ponte glutei su una gamba',
    description:
      'Sdraiati a pancia in su, un piede a terra e l’altra gamba sollevata. Spingi su il bacino con una gamba sola, tienilo in piano e scendi lentamente. Errore comune: lasciar cadere il lato libero del bacino.',
  },
  cableGluteKickback: {
    name: 'Slanci posteriori al cavo',
    description:
      'Allaccia la cavigliera, mettiti di fronte al cavo basso e inclinati un po’ in avanti. Spingi indietro la gamba fino a distendere l’anca e torna lentamente. Errore comune: inarcare la schiena per slanciare la gamba più in alto.',
  },
  hipAbduction: {
    name: 'Abductor machine',
    description:
      'Siediti con i cuscinetti all’esterno delle ginocchia; inclinati in avanti per far lavorare di più la parte alta dei glutei. Apri le ginocchia, tieni un istante e chiudile lentamente. Errore comune: lasciare che il peso richiuda le gambe di colpo.',
  },
  lateralBandWalk: {
    name: 'Camminata laterale con elastico',
    description:
      'Metti un elastico corto intorno alle gambe, sopra le ginocchia, e scendi in un quarto di squat. Cammina di lato con l’elastico teso e le punte in avanti, poi torna indietro. Errore comune: unire i piedi e far allentare l’elastico.',
  },
  cablePullThrough: {
    name: 'Pull through al cavo',
    description:
      'Dai le spalle al cavo basso e prendi la corda tra le gambe. Spingi indietro le anche fino ad allungare i femorali, poi riportale avanti con forza. Errore comune: tirare la corda con le braccia.',
  },
}
