/*
 * Holds the German name and description of each exercise in the library. Nothing is computed here:
 * `toRecord` in library.ts looks up each exercise by its key and copies both texts into the record
 * under `de`. The order of the entries therefore has no effect on the library, and what counts is
 * that each text stands under the right key.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * The type demands an entry for every exercise, so a new one in the library fails the type check
 * until it has its German texts. Keys must match those of the exercises and are never translated.
 * Each description is used as it stands, unlike the English one, which is assembled from parts: it
 * has to contain the starting position, the movement and the sentence that begins with 'Häufiger
 * Fehler:', full stop included. The type can't notice if one of these is missing. The search test
 * runs over records with these names, so it is worth running after a name changes.
 */
export const de: ExerciseTexts = {
  benchPress: {
    name: 'Langhantel-Bankdrücken',
    description:
      'Leg dich mit den Augen unter die Stange, Schulterblätter zusammengezogen, Füße flach am Boden. Senke die Stange zur unteren Brust und drücke sie hoch, bis sie über den Schultern steht. Häufiger Fehler: die Stange von der Brust abprallen lassen.',
  },
  inclineBenchPress: {
    name: 'Langhantel-Schrägbankdrücken',
    description:
      'Stell die Bank auf etwa 30 Grad und zieh die Schulterblätter zusammen. Senke die Stange bis knapp unter die Schlüsselbeine und drücke sie gerade nach oben. Häufiger Fehler: die Bank so steil stellen, dass es zum Schulterdrücken wird.',
  },
  declineBenchPress: {
    name: 'Negativ-Bankdrücken',
    description:
      'Hak die Beine ein und nimm die Stange mit gestreckten Armen heraus, am besten mit Hilfe. Senke sie zum unteren Ende des Brustbeins und drücke sie über die Schultern. Häufiger Fehler: die Stange zum Hals hin senken.',
  },
  dumbbellBenchPress: {
    name: 'Kurzhantel-Bankdrücken',
    description:
      'Nimm die Kurzhanteln beim Hinlegen von den Oberschenkeln mit nach oben, Handgelenke über den Ellbogen. Senke sie neben die Brust, bis du eine Dehnung spürst, und drücke sie nach oben und leicht nach innen. Häufiger Fehler: die Handgelenke nach hinten abknicken.',
  },
  inclineDumbbellPress: {
    name: 'Kurzhantel-Schrägbankdrücken',
    description:
      'Stell die Bank auf etwa 30 Grad und halte die Kurzhanteln über den Schultern. Senke sie seitlich neben die obere Brust, die Ellbogen halb angelegt, und drücke sie hoch. Häufiger Fehler: die Hüfte von der Bank heben, um die Wiederholung zu schaffen.',
  },
  machineChestPress: {
    name: 'Brustpresse',
    description:
      'Stell den Sitz so ein, dass die Griffe auf Höhe der Brustmitte sind. Drücke, bis die Arme fast gestreckt sind, und geh zurück, bis die Brust gedehnt wird. Häufiger Fehler: die Schultern am Ende nach vorn rollen lassen.',
  },
  dumbbellFly: {
    name: 'Fliegende mit Kurzhanteln',
    description:
      'Leg dich auf eine flache Bank, die Kurzhanteln über der Brust, Handflächen zueinander, Ellbogen leicht gebeugt. Öffne die Arme in weitem Bogen bis auf Brusthöhe und schließe sie auf demselben Weg. Häufiger Fehler: die Ellbogen immer stärker beugen, bis es ein Drücken ist.',
  },
  cableCrossover: {
    name: 'Überkreuzziehen am Kabelzug',
    description:
      'Stell beide Rollen hoch, mach dazwischen einen Schritt nach vorn und lehn dich etwas vor. Führe die Hände nach unten vor der Hüfte zusammen und geh langsam zurück. Häufiger Fehler: mit dem Trizeps drücken, statt mit der Brust zu umarmen.',
  },
  lowCableFly: {
    name: 'Fliegende am Kabelzug von unten',
    description:
      'Stell beide Rollen ganz nach unten und steh einen Schritt davor, Brust raus. Führe die Hände nach oben auf Kinnhöhe zusammen und senke sie kontrolliert. Häufiger Fehler: die Schultern mit hochziehen.',
  },
  pecDeck: {
    name: 'Butterfly an der Maschine',
    description:
      'Stell den Sitz so ein, dass die Oberarme waagerecht sind, der Rücken am Polster. Führe die Griffe zusammen, halte kurz und öffne, bis die Brust gedehnt wird. Häufiger Fehler: sich die Schultern vom Gewicht weit nach hinten ziehen lassen.',
  },
  pushUp: {
    name: 'Liegestütze',
    description:
      'Hände etwas weiter als die Schultern, der Körper eine Linie vom Kopf bis zu den Fersen. Senke die Brust bis knapp über den Boden und drück dich weg, bis die Arme gestreckt sind. Häufiger Fehler: die Hüfte durchhängen lassen.',
  },
  inclinePushUp: {
    name: 'Liegestütze mit erhöhten Händen',
    description:
      'Stütz die Hände auf eine Bank oder einen stabilen Tisch; je höher, desto leichter. Senke die Brust mit geradem Körper zur Kante und drück dich wieder hoch. Häufiger Fehler: den Kopf vorstrecken, um die Kante früher zu erreichen.',
  },
  chestDip: {
    name: 'Dips für die Brust',
    description:
      'Stütz dich mit gestreckten Armen auf den Barren und neige den Oberkörper nach vorn. Geh tiefer, bis die Oberarme waagerecht sind, und drück dich hoch. Häufiger Fehler: so tief absacken, dass die Schultern nach vorn rollen.',
  },
  bandChestPress: {
    name: 'Brustdrücken mit Widerstandsband',
    description:
      'Befestige das Band hinter dir auf Brusthöhe und geh vor, bis es gespannt ist. Drücke beide Hände nach vorn, bis die Arme gestreckt sind, und geh langsam zurück. Häufiger Fehler: die Arme vom Band zurückschnellen lassen.',
  },
  deadlift: {
    name: 'Kreuzheben',
    description:
      'Steh so, dass die Stange über der Fußmitte liegt, greif sie außerhalb der Schienbeine und mach den Rücken gerade. Drück den Boden weg und richte dich auf, die Stange dicht an den Beinen; senke sie ebenso. Häufiger Fehler: die Stange mit rundem Rücken vom Boden reißen.',
  },
  barbellRow: {
    name: 'Vorgebeugtes Langhantelrudern',
    description:
      'Beug dich in der Hüfte vor, bis die Brust zum Boden zeigt, Knie locker, Rücken gerade. Zieh die Stange zu den unteren Rippen und senke sie, bis die Arme gestreckt sind. Häufiger Fehler: sich mit jeder Wiederholung etwas weiter aufrichten.',
  },
  pendlayRow: {
    name: 'Pendlay-Rudern',
    description:
      'Die Stange liegt über der Fußmitte am Boden, der Rücken ist gerade und waagerecht. Zieh sie schnell zur unteren Brust und setz sie jedes Mal wieder ab. Häufiger Fehler: der Stange mit der Brust entgegenkommen.',
  },
  tBarRow: {
    name: 'T-Bar-Rudern',
    description:
      'Steh über der Stange, nimm den Griff und beug dich mit geradem Rücken vor. Zieh den Griff zum Bauch, drück die Schulterblätter zusammen und senke ihn langsam. Häufiger Fehler: so viel auflegen, dass nur noch die Hüfte das Gewicht bewegt.',
  },
  dumbbellRow: {
    name: 'Einarmiges Kurzhantelrudern',
    description:
      'Eine Hand und ein Knie auf der Bank, Rücken gerade, die Hantel hängt unter der Schulter. Zieh den Ellbogen zur Hüfte zurück und senke das Gewicht, bis der Rücken gedehnt wird. Häufiger Fehler: den Rumpf verdrehen, um das Gewicht hochzuwerfen.',
  },
  chestSupportedRow: {
    name: 'Kurzhantelrudern auf der Schrägbank',
    description:
      'Leg dich bäuchlings auf eine Bank mit etwa 40 Grad Neigung und lass die Arme hängen. Zieh die Hanteln neben den Körper, drück die Schulterblätter zusammen und senke sie langsam. Häufiger Fehler: die Brust vom Polster heben.',
  },
  seatedCableRow: {
    name: 'Rudern am Kabelzug',
    description:
      'Sitz aufrecht mit lockeren Knien und lass das Kabel den Rücken dehnen. Zieh den Griff mit erhobener Brust zum Bauch und streck dich dann langsam nach vorn. Häufiger Fehler: mit dem Rumpf vor- und zurückschwingen.',
  },
  machineRow: {
    name: 'Rudern an der Maschine',
    description:
      'Stell das Brustpolster so ein, dass du die Griffe mit gestreckten Armen gerade noch erreichst. Zieh die Ellbogen hinter den Körper, halte kurz und geh langsam zurück. Häufiger Fehler: die Schultern zu den Ohren ziehen.',
  },
  latPulldown: {
    name: 'Latziehen',
    description:
      'Greif die Stange weiter als schulterbreit und klemm die Oberschenkel unter das Polster. Zieh sie zur oberen Brust, Ellbogen nach unten, und lass sie hochgehen, bis du gedehnt wirst. Häufiger Fehler: sich weit zurücklehnen und daraus Rudern machen.',
  },
  neutralGripPulldown: {
    name: 'Latziehen im Neutralgriff',
    description:
      'Nimm den engen Griff, die Handflächen zueinander, und sitz aufrecht. Zieh ihn zur oberen Brust und geh zurück, bis die Arme gestreckt sind. Häufiger Fehler: auf halbem Weg nach oben aufhören, wo der Latissimus gedehnt würde.',
  },
  pullUp: {
    name: 'Klimmzüge',
    description:
      'Häng dich an die Stange, Handflächen nach vorn, Hände etwas weiter als die Schultern. Zieh die Brust zur Stange, bis das Kinn darüber ist, und lass dich ganz herunter. Häufiger Fehler: mit den Beinen Schwung holen.',
  },
  chinUp: {
    name: 'Klimmzüge im Untergriff',
    description:
      'Häng dich schulterbreit an die Stange, die Handflächen zu dir. Zieh dich hoch, bis das Kinn darüber ist, und senke dich, bis die Arme gestreckt sind. Häufiger Fehler: nur die obere Hälfte der Bewegung machen.',
  },
  assistedPullUp: {
    name: 'Klimmzüge mit Unterstützung',
    description:
      'Wähle, wie viel die Maschine trägt, und knie dich mit gestreckten Armen auf das Polster. Zieh dich hoch, bis das Kinn über den Griffen ist, und senke dich langsam. Häufiger Fehler: die Hilfe nie verringern.',
  },
  invertedRow: {
    name: 'Australische Klimmzüge',
    description:
      'Häng dich mit geradem Körper unter eine Stange auf Hüfthöhe; mit gebeugten Knien ist es leichter. Zieh die Brust zur Stange und senke dich, bis die Arme gestreckt sind. Häufiger Fehler: die Hüfte durchhängen lassen.',
  },
  straightArmPulldown: {
    name: 'Latziehen mit gestreckten Armen',
    description:
      'Steh vor einer hohen Rolle, geh einen Schritt zurück und neige dich mit langen Armen leicht vor. Führe die Stange im Bogen zu den Oberschenkeln und lass sie bis auf Augenhöhe steigen. Häufiger Fehler: die Ellbogen beugen und die Stange nach unten drücken.',
  },
  facePull: {
    name: 'Face Pulls',
    description:
      'Stell ein Seil auf Gesichtshöhe und geh zurück, bis die Arme gestreckt sind. Zieh das Seil zur Stirn, die Hände auseinander, die Daumen nach hinten. Häufiger Fehler: so viel Gewicht nehmen, dass es ein Rudern zum Hals wird.',
  },
  bandPullApart: {
    name: 'Band Pull-Aparts',
    description:
      'Halte ein Band mit gestreckten Armen vor der Brust, Schultern tief. Zieh die Hände auseinander, bis das Band die Brust berührt, und geh langsam zurück. Häufiger Fehler: ins Hohlkreuz gehen, um das Band weiter zu ziehen.',
  },
  barbellShrug: {
    name: 'Schulterheben mit der Langhantel',
    description:
      'Steh aufrecht, die Stange hängt an gestreckten Armen vor den Oberschenkeln. Zieh die Schultern gerade hoch zu den Ohren, halte kurz und senke sie. Häufiger Fehler: mit den Schultern kreisen.',
  },
  dumbbellShrug: {
    name: 'Schulterheben mit Kurzhanteln',
    description:
      'Steh aufrecht mit je einer Kurzhantel an den Seiten. Zieh die Schultern so hoch wie möglich, halte kurz und lass sie ganz sinken. Häufiger Fehler: die Arme zu Hilfe nehmen und beugen.',
  },
  backExtension: {
    name: 'Rückenstrecken',
    description:
      'Stell das Polster knapp unter die Hüftknochen und lass den Oberkörper hängen. Heb den Rumpf, bis der Körper eine gerade Linie ist, und senke ihn langsam. Häufiger Fehler: über die gerade Linie hinaus schwingen.',
  },
  overheadPress: {
    name: 'Langhantel-Schulterdrücken',
    description:
      'Leg die Stange vorn auf die Schultern, die Ellbogen darunter, das Gesäß fest. Drücke sie dicht am Gesicht gerade hoch, bis der Kopf zwischen den Armen ist. Häufiger Fehler: sich zurücklehnen und mit der Brust drücken.',
  },
  seatedDumbbellPress: {
    name: 'Kurzhantel-Schulterdrücken im Sitzen',
    description:
      'Sitz an einer steilen Lehne, die Kurzhanteln neben den Ohren. Drücke sie hoch, bis die Arme gestreckt sind, und senke sie auf Ohrenhöhe. Häufiger Fehler: den unteren Rücken von der Lehne wölben.',
  },
  arnoldPress: {
    name: 'Arnold Press',
    description:
      'Halte die Kurzhanteln vor dem Kinn, die Handflächen zu dir. Öffne die Ellbogen und dreh beim Drücken die Handflächen nach vorn; abwärts geht es umgekehrt. Häufiger Fehler: erst drehen und dann drücken statt beides zugleich.',
  },
  machineShoulderPress: {
    name: 'Schulterpresse',
    description:
      'Stell den Sitz so ein, dass die Griffe auf Schulterhöhe beginnen. Drücke, bis die Arme fast gestreckt sind, und senke die Hände auf Ohrenhöhe. Häufiger Fehler: weit oben aufhören und den unteren Teil nie nutzen.',
  },
  pushPress: {
    name: 'Schwungdrücken',
    description:
      'Leg die Stange vorn auf die Schultern, die Füße unter der Hüfte. Geh eine Handbreit gerade in die Knie, stoß dich mit den Beinen ab und bring es mit den Armen zu Ende. Häufiger Fehler: nach vorn auf die Zehen kippen.',
  },
  landminePress: {
    name: 'Einarmiges Landmine-Drücken',
    description:
      'Halte das Ende einer verankerten Stange an der Schulter, der andere Fuß steht vorn. Drücke nach oben und vorn, lass das Schulterblatt folgen und geh langsam zurück. Häufiger Fehler: den Rumpf verdrehen, um die Stange wegzuschieben.',
  },
  kettlebellPress: {
    name: 'Einarmiges Kettlebell-Drücken',
    description:
      'Halte die Kettlebell an der Schulter, Handgelenk gerade, Bauch fest. Drücke sie hoch, bis der Oberarm neben dem Ohr ist, und senke sie ebenso. Häufiger Fehler: sich vom Gewicht weglehnen.',
  },
  pikePushUp: {
    name: 'Pike-Liegestütze',
    description:
      'Geh aus dem Liegestütz mit den Füßen heran, bis die Hüfte hoch steht. Senke den Kopf vor den Händen zum Boden und drück dich wieder hoch. Häufiger Fehler: die Hüfte senken, sodass es ein Liegestütz wird.',
  },
  handstandPushUp: {
    name: 'Handstand-Liegestütze',
    description:
      'Schwing dich an einer Wand in den Handstand, die Hände eine Handlänge davon entfernt. Senke den Kopf vor den Händen zum Boden und drück dich hoch, bis die Arme gestreckt sind. Häufiger Fehler: auf den Kopf fallen, statt den Weg nach unten zu kontrollieren.',
  },
  lateralRaise: {
    name: 'Seitheben mit Kurzhanteln',
    description:
      'Steh mit den Kurzhanteln an den Seiten, die Ellbogen leicht gebeugt. Heb die Arme seitlich auf Schulterhöhe, die Ellbogen voran, und senke sie langsam. Häufiger Fehler: die Gewichte mit der Hüfte hochschwingen.',
  },
  cableLateralRaise: {
    name: 'Seitheben am Kabelzug',
    description:
      'Steh seitlich an einer tiefen Rolle und nimm den Griff mit der entfernten Hand. Heb den Arm seitlich auf Schulterhöhe und senke ihn, bis das Kabel ihn vor den Körper zieht. Häufiger Fehler: das Gewicht mit dem Nacken hochziehen.',
  },
  machineLateralRaise: {
    name: 'Seitheben an der Maschine',
    description:
      'Stell den Sitz so ein, dass sich die Maschine um deine Schultergelenke dreht. Drücke die Polster mit den Ellbogen auf Schulterhöhe und senke sie langsam. Häufiger Fehler: mit den Händen ziehen, statt mit den Ellbogen zu drücken.',
  },
  frontRaise: {
    name: 'Frontheben mit Kurzhanteln',
    description:
      'Steh mit den Kurzhanteln vor den Oberschenkeln. Heb die Arme nach vorn auf Augenhöhe und senke sie kontrolliert. Häufiger Fehler: sich zurücklehnen, um das Gewicht in Gang zu bringen.',
  },
  rearDeltFly: {
    name: 'Vorgebeugtes Seitheben',
    description:
      'Beug dich vor, bis die Brust zum Boden zeigt, Arme hängend, Ellbogen locker. Öffne die Arme seitlich auf Schulterhöhe und senke sie langsam. Häufiger Fehler: die Ellbogen wie beim Rudern nach hinten ziehen.',
  },
  reversePecDeck: {
    name: 'Reverse Butterfly',
    description:
      'Sitz mit der Brust am Polster, die Griffe auf Schulterhöhe. Öffne die Arme, bis sie auf einer Linie mit dem Körper sind, und geh langsam zurück. Häufiger Fehler: zuerst die Schulterblätter zusammenziehen, sodass der Rücken arbeitet.',
  },
  uprightRow: {
    name: 'Aufrechtes Rudern',
    description:
      'Halte die Stange vor den Oberschenkeln, die Hände mindestens schulterbreit. Zieh die Ellbogen nach oben und außen auf Schulterhöhe und senke die Stange langsam. Häufiger Fehler: eng greifen und bis zum Kinn ziehen, was die Schultern einklemmt.',
  },
  backSquat: {
    name: 'Langhantel-Kniebeuge',
    description:
      'Leg die Stange auf den oberen Rücken, nicht auf den Nacken; Füße schulterbreit, Zehen leicht nach außen. Setz dich zwischen die Fersen, bis die Hüfte unter den Knien ist, und komm gerade hoch. Häufiger Fehler: die Knie nach innen fallen lassen.',
  },
  frontSquat: {
    name: 'Frontkniebeuge',
    description:
      'Leg die Stange vorn auf die Schultern, die Ellbogen hoch. Geh mit aufrechter Brust gerade in die Hocke und drück beim Aufstehen die Ellbogen nach oben. Häufiger Fehler: die Ellbogen sinken lassen, sodass die Stange nach vorn rollt.',
  },
  gobletSquat: {
    name: 'Goblet-Kniebeuge',
    description:
      'Halte eine Kurzhantel aufrecht vor der Brust, die Füße schulterbreit. Geh in die Hocke, bis die Ellbogen zwischen den Knien sind, und steh mit erhobener Brust auf. Häufiger Fehler: die Fersen vom Boden heben.',
  },
  legPress: {
    name: 'Beinpresse',
    description:
      'Füße hüftbreit in die Mitte der Platte, der untere Rücken flach am Polster. Senke die Platte, bis die Knie gut gebeugt sind, und drücke, ohne sie durchzustrecken. Häufiger Fehler: so tief gehen, dass sich das Becken vom Polster rollt.',
  },
  hackSquat: {
    name: 'Hackenschmidt-Kniebeuge',
    description:
      'Schultern unter die Polster, Rücken flach, Füße in der Mitte der Platte. Geh so tief, wie es mit flachen Fersen geht, und drück dich hoch. Häufiger Fehler: weniger tief gehen, um mehr Gewicht zu bewegen.',
  },
  bulgarianSplitSquat: {
    name: 'Bulgarische Kniebeuge',
    description:
      'Stell den hinteren Fuß auf eine Bank, den vorderen einen langen Schritt davor. Geh gerade nach unten, bis das hintere Knie fast den Boden berührt, und drück dich hoch. Häufiger Fehler: sich mit dem hinteren Bein abstoßen.',
  },
  walkingLunge: {
    name: 'Ausfallschritte im Gehen',
    description:
      'Steh aufrecht mit je einer Kurzhantel in der Hand und Platz vor dir. Mach einen langen Schritt, senke das hintere Knie bis knapp über den Boden und geh weiter. Häufiger Fehler: wie auf einem Seil gehen und das Gleichgewicht verlieren.',
  },
  reverseLunge: {
    name: 'Ausfallschritte rückwärts',
    description:
      'Steh hüftbreit mit je einer Kurzhantel in der Hand. Mach einen Schritt zurück, senke das hintere Knie bis knapp über den Boden und komm mit dem vorderen Bein hoch. Häufiger Fehler: die vordere Ferse abheben lassen.',
  },
  stepUp: {
    name: 'Step-ups mit Kurzhanteln',
    description:
      'Stell einen ganzen Fuß auf eine etwa kniehohe Box. Steh auf diesem Bein auf, ohne mit dem anderen nachzuhelfen, und senke dich langsam. Häufiger Fehler: vom unteren Fuß abspringen.',
  },
  legExtension: {
    name: 'Beinstrecker',
    description:
      'Bring die Knie auf eine Linie mit dem Gelenk der Maschine, das Polster knapp über den Füßen. Streck die Beine ganz, halte kurz und senke sie langsam. Häufiger Fehler: das Gewicht hochkicken.',
  },
  romanianDeadlift: {
    name: 'Rumänisches Kreuzheben',
    description:
      'Steh mit der Stange an der Hüfte, Knie locker, Schulterblätter tief. Schieb die Hüfte zurück, die Stange an den Beinen, bis dich die Beinrückseite bremst; richte dich auf. Häufiger Fehler: die Knie beugen, um tiefer zu kommen.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Rumänisches Kreuzheben mit Kurzhanteln',
    description:
      'Steh mit den Kurzhanteln vor den Oberschenkeln, Knie locker. Schieb die Hüfte mit geradem Rücken zurück, bis die Beinrückseite gedehnt wird, und richte dich auf. Häufiger Fehler: den Rücken runden, um den Boden zu berühren.',
  },
  sumoDeadlift: {
    name: 'Sumo-Kreuzheben',
    description:
      'Steh breit, Zehen nach außen, Schienbeine an der Stange, und greif sie zwischen den Knien. Drück den Boden mit den Füßen auseinander, halte die Brust hoch und steh auf. Häufiger Fehler: die Hüfte zuerst hochschießen lassen.',
  },
  trapBarDeadlift: {
    name: 'Kreuzheben mit der Trap-Bar',
    description:
      'Steh in der Mitte des Rahmens und nimm die Griffe mit geradem Rücken. Drück den Boden weg, bis du aufrecht stehst, und senke die Stange kontrolliert. Häufiger Fehler: sich oben zurücklehnen.',
  },
  goodMorning: {
    name: 'Good Mornings',
    description:
      'Leg eine leichte Stange wie zur Kniebeuge auf den oberen Rücken, Knie locker. Schieb die Hüfte zurück, bis der Rumpf fast waagerecht ist, und richte dich auf. Häufiger Fehler: zu schwer anfangen und den Rücken runden.',
  },
  lyingLegCurl: {
    name: 'Beinbeuger liegend',
    description:
      'Leg dich bäuchlings hin, die Knie knapp über der Kante, das Polster über den Fersen. Zieh die Fersen zum Gesäß und senke sie langsam. Häufiger Fehler: die Hüfte vom Polster heben.',
  },
  seatedLegCurl: {
    name: 'Beinbeuger sitzend',
    description:
      'Bring die Knie auf eine Linie mit dem Gelenk der Maschine und fixiere das Oberschenkelpolster. Zieh die Fersen unter den Sitz und lass die Beine langsam lang werden. Häufiger Fehler: das Gewicht zurückschnellen lassen.',
  },
  nordicCurl: {
    name: 'Nordic Curls',
    description:
      'Knie dich auf ein Polster, die Knöchel fixiert, die Hüfte gestreckt. Senke dich so langsam wie möglich nach vorn, fang dich ab und drück dich zurück. Häufiger Fehler: in der Hüfte abknicken, um es leichter zu machen.',
  },
  standingCalfRaise: {
    name: 'Wadenheben stehend',
    description:
      'Steh mit den Fußballen auf der Kante, die Schultern unter den Polstern. Lass die Fersen sinken, bis die Waden gedehnt werden, und geh so hoch wie möglich. Häufiger Fehler: unten federn.',
  },
  seatedCalfRaise: {
    name: 'Wadenheben sitzend',
    description:
      'Sitz mit den Polstern auf den Oberschenkeln nahe den Knien, die Fersen frei. Lass die Fersen sinken, halte die Dehnung kurz und drück dich auf die Zehen. Häufiger Fehler: schnelle halbe Wiederholungen machen.',
  },
  hipAdduction: {
    name: 'Adduktorenmaschine',
    description:
      'Sitz aufrecht, die Polster innen an den Knien, und beginne weit, aber bequem. Drück die Beine zusammen, halte kurz und öffne sie langsam. Häufiger Fehler: sich die Beine vom Gewicht aufreißen lassen.',
  },
  bodyweightSquat: {
    name: 'Kniebeuge ohne Gewicht',
    description:
      'Steh schulterbreit, die Arme vor dir. Setz dich, bis die Hüfte unter den Knien ist, und steh wieder auf. Häufiger Fehler: nach vorn auf die Zehen kippen.',
  },
  wallSit: {
    name: 'Wandsitzen',
    description:
      'Lehn den Rücken an eine Wand und rutsch hinunter, bis die Knie im rechten Winkel sind. Halte die Position, drück den ganzen Rücken an die Wand und atme weiter. Häufiger Fehler: die Hände auf die Oberschenkel stützen.',
  },
  kettlebellSwing: {
    name: 'Kettlebell-Swing',
    description:
      'Steh einen Schritt hinter der Kettlebell, beug dich in der Hüfte und hol sie zwischen den Beinen nach hinten. Streck die Hüfte schnell, sodass die Kugel auf Brusthöhe schwebt; lass sie zurückschwingen. Häufiger Fehler: in die Hocke gehen und mit den Armen heben.',
  },
  barbellCurl: {
    name: 'Langhantel-Curls',
    description:
      'Steh aufrecht, die Stange an gestreckten Armen, Handflächen nach vorn, Ellbogen an den Seiten. Führe die Stange zur oberen Brust und senke sie, bis die Arme gestreckt sind. Häufiger Fehler: sich zurücklehnen und die Stange hochschwingen.',
  },
  ezBarCurl: {
    name: 'SZ-Curls',
    description:
      'Greif die Stange an den schrägen Stellen und halte die Ellbogen an den Seiten. Beuge die Arme, ohne die Oberarme zu bewegen, und senke die Stange langsam. Häufiger Fehler: die Ellbogen nach vorn wandern lassen.',
  },
  dumbbellCurl: {
    name: 'Kurzhantel-Curls',
    description:
      'Steh mit den Kurzhanteln an den Seiten, die Handflächen nach innen. Beuge die Arme und dreh dabei die Handflächen nach oben; senke, bis die Arme gestreckt sind. Häufiger Fehler: die untere Hälfte der Bewegung weglassen.',
  },
  inclineDumbbellCurl: {
    name: 'Schrägbank-Curls',
    description:
      'Lehn dich auf einer Bank mit etwa 60 Grad zurück und lass die Arme hängen. Beuge sie, ohne die Oberarme zu bewegen, und senke bis in die volle Dehnung. Häufiger Fehler: die Ellbogen nach vorn nehmen, womit die Dehnung wegfällt.',
  },
  hammerCurl: {
    name: 'Hammercurls',
    description:
      'Steh mit den Kurzhanteln an den Seiten, die Daumen nach vorn. Beuge die Arme, die Daumen immer oben, und senke die Gewichte langsam. Häufiger Fehler: die Gewichte aus der Hüfte schwingen.',
  },
  preacherCurl: {
    name: 'Scott-Curls',
    description:
      'Stell den Sitz so ein, dass die Achseln oben auf dem Polster liegen. Beuge die Arme, bis die Unterarme senkrecht stehen, und senke die Stange bis fast zur Streckung. Häufiger Fehler: unten unkontrolliert fallen lassen.',
  },
  concentrationCurl: {
    name: 'Konzentrationscurls',
    description:
      'Setz dich und stütz die Rückseite eines Oberarms innen an den Oberschenkel. Führe die Hantel zur Schulter, spanne an und senke sie ganz. Häufiger Fehler: die Schulter zu Hilfe nehmen und zurückziehen.',
  },
  cableCurl: {
    name: 'Curls am Kabelzug',
    description:
      'Steh nah an einer tiefen Rolle, die Stange in beiden Händen, Handflächen nach oben. Führe sie zur oberen Brust, die Ellbogen still, und bremse das Kabel auf dem Weg nach unten. Häufiger Fehler: so weit weg stehen, dass dich das Kabel umzieht.',
  },
  ropeHammerCurl: {
    name: 'Hammercurls am Seil',
    description:
      'Häng ein Seil an eine tiefe Rolle und halte es mit den Daumen nach oben. Führe es zu den Schultern, zieh die Enden etwas auseinander und senke langsam. Häufiger Fehler: die Bewegung aus den Handgelenken beenden.',
  },
  bandCurl: {
    name: 'Curls mit Widerstandsband',
    description:
      'Steh mit beiden Füßen auf dem Band und halte die Enden, Handflächen nach vorn. Führe die Hände zu den Schultern und senke sie langsam gegen das Band. Häufiger Fehler: so eng stehen, dass das Band unten schlaff ist.',
  },
  closeGripBenchPress: {
    name: 'Enges Bankdrücken',
    description:
      'Leg dich wie zum Bankdrücken hin und greif die Stange schulterbreit. Senke sie mit engen Ellbogen zur unteren Brust und drücke sie hoch. Häufiger Fehler: so eng greifen, dass die Handgelenke schmerzen.',
  },
  tricepsPushdown: {
    name: 'Trizepsdrücken am Kabelzug',
    description:
      'Steh an einer hohen Rolle, die Stange auf Brusthöhe, die Ellbogen an den Seiten. Drücke sie nach unten, bis die Arme gestreckt sind, und lass sie zur Brust steigen. Häufiger Fehler: sich über die Stange lehnen und mit den Schultern drücken.',
  },
  ropePushdown: {
    name: 'Trizepsdrücken am Seil',
    description:
      'Halte das Seil an einer hohen Rolle, die Ellbogen an den Seiten. Drücke nach unten, öffne die Enden neben den Oberschenkeln und geh mit ruhigen Ellbogen zurück. Häufiger Fehler: die Ellbogen nach oben und vorn wandern lassen.',
  },
  overheadCableExtension: {
    name: 'Trizepsstrecken über Kopf am Kabelzug',
    description:
      'Dreh der Rolle den Rücken zu, das Seil hinter dem Kopf, ein Fuß vorn. Streck die Arme nach oben und vorn und lass die Unterarme sinken, bis du gedehnt wirst. Häufiger Fehler: die Ellbogen weit nach außen stellen.',
  },
  skullCrusher: {
    name: 'Stirndrücken mit der SZ-Stange',
    description:
      'Leg dich auf eine Bank, die Stange über der Stirn, die Oberarme leicht nach hinten geneigt. Beuge nur die Ellbogen, bis die Stange knapp hinter dem Kopf ist, und streck sie. Häufiger Fehler: die Oberarme bewegen, sodass es ein Drücken wird.',
  },
  dumbbellOverheadExtension: {
    name: 'Trizepsstrecken über Kopf mit Kurzhantel',
    description:
      'Sitz aufrecht und halte eine Kurzhantel mit beiden Händen unter der oberen Scheibe über dem Kopf. Senke sie hinter den Kopf, die Ellbogen nach oben, und streck die Arme. Häufiger Fehler: ins Hohlkreuz gehen.',
  },
  dumbbellKickback: {
    name: 'Trizeps-Kickbacks',
    description:
      'Beug dich vor und halte die Oberarme auf Höhe des Rumpfs. Streck die Ellbogen ganz, halte kurz und beuge sie wieder. Häufiger Fehler: den ganzen Arm schwingen.',
  },
  benchDip: {
    name: 'Dips an der Bank',
    description:
      'Hände auf die Kante einer Bank hinter dir, Beine nach vorn, Hüfte nah an der Bank. Beuge die Ellbogen bis zum rechten Winkel und drück dich hoch, bis die Arme gestreckt sind. Häufiger Fehler: so tief gehen, dass die Schultern schmerzen.',
  },
  assistedDip: {
    name: 'Dips mit Unterstützung',
    description:
      'Wähle, wie viel die Maschine trägt, knie dich auf das Polster und halte den Körper aufrecht. Senke dich, bis die Ellbogen im rechten Winkel sind, und drück dich hoch. Häufiger Fehler: sich vorlehnen, was die Arbeit auf die Brust verlagert.',
  },
  diamondPushUp: {
    name: 'Diamant-Liegestütze',
    description:
      'Liegestützposition, Daumen und Zeigefinger berühren sich unter der Brust. Senke die Brust mit engen Ellbogen zu den Händen und drück dich hoch. Häufiger Fehler: die Ellbogen nach außen stellen.',
  },
  wristCurl: {
    name: 'Handgelenkcurls mit der Langhantel',
    description:
      'Leg die Unterarme auf eine Bank, Handflächen nach oben, die Handgelenke knapp über der Kante. Lass die Stange zu den Fingern rollen, schließ die Hand und beuge die Handgelenke nach oben. Häufiger Fehler: die Unterarme von der Bank heben.',
  },
  reverseWristCurl: {
    name: 'Umgekehrte Handgelenkcurls',
    description:
      'Leg die Unterarme auf eine Bank, Handflächen nach unten, die Handgelenke knapp über der Kante. Heb die Handrücken so hoch wie möglich und senke sie langsam. Häufiger Fehler: mehr Gewicht nehmen, als die Handgelenke ganz heben können.',
  },
  reverseCurl: {
    name: 'Langhantel-Curls im Obergriff',
    description:
      'Halte die Stange schulterbreit, die Handflächen nach unten. Beuge die Arme mit geraden Handgelenken und ruhigen Ellbogen und senke die Stange langsam. Häufiger Fehler: die Handgelenke hängen lassen.',
  },
  farmersWalk: {
    name: 'Farmers Walk',
    description:
      'Heb zwei schwere Kurzhanteln mit geradem Rücken auf und steh aufrecht. Geh mit kurzen, schnellen Schritten, Schultern tief, bis die Zeit um ist. Häufiger Fehler: sich vorbeugen, wenn der Griff müde wird.',
  },
  deadHang: {
    name: 'Hängen an der Stange',
    description:
      'Greif eine Stange schulterbreit, die Daumen darum. Häng mit gestreckten Armen, atme weiter und steig ab, bevor der Griff aufgeht. Häufiger Fehler: schwingen oder sich fallen lassen.',
  },
  crunch: {
    name: 'Crunches',
    description:
      'Leg dich auf den Rücken, Knie gebeugt, Hände neben dem Kopf. Roll die Schulterblätter vom Boden, atme aus und roll zurück. Häufiger Fehler: am Nacken ziehen.',
  },
  cableCrunch: {
    name: 'Crunches am Kabelzug',
    description:
      'Knie dich vor eine hohe Rolle und halte das Seil neben dem Kopf. Runde den Rücken und bring die Ellbogen zu den Oberschenkeln, die Hüfte still; komm langsam hoch. Häufiger Fehler: sich mit geradem Rücken aus der Hüfte verbeugen.',
  },
  declineSitUp: {
    name: 'Sit-ups auf der Schrägbank',
    description:
      'Hak die Füße ein und kreuze die Arme vor der Brust, mit einer Scheibe, wenn es zu leicht ist. Roll dich vom Kopf bis zur Hüfte auf und langsam wieder ab. Häufiger Fehler: mit den Armen Schwung holen.',
  },
  reverseCrunch: {
    name: 'Umgekehrte Crunches',
    description:
      'Leg dich auf den Rücken, die Knie über der Hüfte, die Hände am Boden. Roll das Becken zu den Rippen und senke es langsam. Häufiger Fehler: die Beine schwingen, statt das Becken einzurollen.',
  },
  hangingKneeRaise: {
    name: 'Knieheben im Hang',
    description:
      'Häng dich mit gestreckten Armen und ruhigen Beinen an eine Stange. Bring die Knie zur Brust, roll das Becken ein und senke die Beine langsam. Häufiger Fehler: von einer Wiederholung in die nächste schwingen.',
  },
  hangingLegRaise: {
    name: 'Beinheben im Hang',
    description:
      'Häng dich mit gestreckten Armen und Beinen an eine Stange. Heb die Beine mindestens auf Hüfthöhe, roll das Becken ein und senke sie langsam. Häufiger Fehler: nur aus der Hüfte heben, ohne das Becken einzurollen.',
  },
  bicycleCrunch: {
    name: 'Fahrrad-Crunches',
    description:
      'Leg dich auf den Rücken, Schulterblätter vom Boden gelöst, Hände neben dem Kopf. Dreh eine Schulter zum Knie gegenüber, während sich das andere Bein streckt, und wechsle. Häufiger Fehler: hindurchhetzen und nur die Ellbogen drehen.',
  },
  russianTwist: {
    name: 'Russian Twist',
    description:
      'Sitz zurückgelehnt mit gerader Wirbelsäule und halte ein Gewicht vor der Brust. Dreh die Brust von einer Seite zur anderen und lass das Gewicht folgen. Häufiger Fehler: nur die Arme bewegen.',
  },
  abWheelRollout: {
    name: 'Bauchroller',
    description:
      'Knie dich hin, das Rad unter den Schultern, und kipp das Becken nach hinten. Roll so weit vor, wie der Rücken gerade bleibt, und zieh dich mit dem Bauch zurück. Häufiger Fehler: den unteren Rücken durchhängen lassen.',
  },
  deadBug: {
    name: 'Dead Bug',
    description:
      'Leg dich auf den Rücken, Arme nach oben, Knie über der Hüfte, der untere Rücken am Boden. Senke beim Ausatmen Arm und Bein gegenüber, komm zurück und wechsle. Häufiger Fehler: den unteren Rücken vom Boden lösen.',
  },
  pallofPress: {
    name: 'Pallof Press',
    description:
      'Steh seitlich zu einer Rolle auf Brusthöhe, beide Hände mit dem Griff an der Brust. Drücke die Hände gerade nach vorn, halte zwei Atemzüge und hol sie zurück. Häufiger Fehler: sich den Rumpf vom Kabel drehen lassen.',
  },
  plank: {
    name: 'Unterarmstütz',
    description:
      'Ellbogen unter den Schultern, der Körper eine Linie, das Gesäß fest. Halte die Linie, drück den Boden weg und atme weiter. Häufiger Fehler: die Hüfte durchhängen lassen oder hochschieben.',
  },
  sidePlank: {
    name: 'Seitstütz',
    description:
      'Leg dich auf die Seite, den Ellbogen unter der Schulter, die Füße zusammen. Heb die Hüfte, bis der Körper eine Linie ist, und halte; dann wechsle die Seite. Häufiger Fehler: die obere Schulter nach vorn rollen.',
  },
  hipThrust: {
    name: 'Hip Thrust mit der Langhantel',
    description:
      'Oberer Rücken an einer Bank, die gepolsterte Stange über der Hüfte, die Schienbeine oben senkrecht. Drück die Hüfte hoch, bis der Rumpf waagerecht ist, Rippen tief, und senke kontrolliert. Häufiger Fehler: ins Hohlkreuz gehen, statt die Hüfte zu strecken.',
  },
  machineHipThrust: {
    name: 'Hip Thrust an der Maschine',
    description:
      'Schnall den Gurt über die Hüfte und stell die Füße so, dass die Schienbeine am Ende senkrecht sind. Drück die Hüfte hoch, spanne kurz an und senke sie langsam. Häufiger Fehler: über die Zehen drücken.',
  },
  gluteBridge: {
    name: 'Beckenheben',
    description:
      'Leg dich auf den Rücken, die Füße flach und nah am Gesäß. Drück dich über die Fersen hoch, bis der Körper von den Knien bis zu den Schultern gerade ist. Häufiger Fehler: die Rippen hochdrücken und ins Hohlkreuz gehen.',
  },
  singleLegGluteBridge: {
    name: 'Einbeiniges Beckenheben',
    description:
      'Leg dich auf den Rücken, ein Fuß flach, das andere Bein in der Luft. Drück die Hüfte mit einem Bein hoch, halte sie waagerecht und senke langsam. Häufiger Fehler: die freie Seite des Beckens absinken lassen.',
  },
  cableGluteKickback: {
    name: 'Kickbacks am Kabelzug',
    description:
      'Befestige eine Manschette am Knöchel, steh mit dem Gesicht zur tiefen Rolle und neige dich leicht vor. Drück das Bein nach hinten, bis die Hüfte gestreckt ist, und geh langsam zurück. Häufiger Fehler: ins Hohlkreuz gehen und das Bein hochschwingen.',
  },
  hipAbduction: {
    name: 'Abduktorenmaschine',
    description:
      'Sitz mit den Polstern außen an den Knien; vorgebeugt arbeitet der obere Teil des Gesäßes mehr. Drück die Knie auseinander, halte kurz und schließe sie langsam. Häufiger Fehler: sich die Beine vom Gewicht zuschlagen lassen.',
  },
  lateralBandWalk: {
    name: 'Seitwärtsgehen mit Band',
    description:
      'Leg ein kurzes Band über den Knien um die Beine und geh leicht in die Hocke. Geh seitwärts, das Band gespannt, die Zehen nach vorn, und dann zurück. Häufiger Fehler: die Füße zusammenziehen, sodass das Band schlaff wird.',
  },
  cablePullThrough: {
    name: 'Pull Through am Kabelzug',
    description:
      'Steh mit dem Rücken zu einer tiefen Rolle und nimm das Seil zwischen den Beinen. Schieb die Hüfte zurück, bis die Beinrückseite gedehnt wird, und bring sie kräftig nach vorn. Häufiger Fehler: mit den Armen am Seil ziehen.',
  },
}
