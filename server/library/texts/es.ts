/*
 * Supplies the Spanish wording for a catalogue of strength exercises as one constant object, with
 * no logic of its own. Each entry is keyed by an English camelCase identifier and holds a display
 * name and a description, so the key ties a text to its exercise while the wording can change
 * freely. Entries run roughly by body area: chest, back, shoulders, legs, arms, trunk and finally
 * glutes. The shape comes from ExerciseTexts, imported as a type only, so the import vanishes when
 * compiled and this module loads nothing from the exercise list at run time.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * Descriptions share one pattern, in the informal imperative: a sentence for the setup, one for
 * the movement, then "Error frecuente:" with a typical mistake. For benchPress that is lying down,
 * lowering and pressing, then bouncing the bar. Some texts lean on others: closeGripBenchPress
 * refers to the bench press setup and goodMorning to the squat bar position, so keep them
 * consistent. farmersWalk tells the reader to walk until time runs out, which presumes a timed
 * set. Take care with hipAdduction and hipAbduction, whose names differ only in "aductores" and
 * "abductores" while their movements are opposite.
 */
export const es: ExerciseTexts = {
  benchPress: {
    name: 'Press de banca con barra',
    description:
      'Túmbate con los ojos bajo la barra, los omóplatos juntos y los pies planos. Baja la barra a la parte inferior del pecho y empújala hasta que quede sobre los hombros. Error frecuente: rebotar la barra en el pecho.',
  },
  inclineBenchPress: {
    name: 'Press inclinado con barra',
    description:
      'Pon el banco a unos 30 grados y junta los omóplatos. Baja la barra hasta justo debajo de las clavículas y empújala recta hacia arriba. Error frecuente: inclinar tanto el banco que se convierte en un press de hombros.',
  },
  declineBenchPress: {
    name: 'Press declinado con barra',
    description:
      'Engancha las piernas y saca la barra con los brazos rectos, mejor con ayuda. Bájala a la base del esternón y empújala sobre los hombros. Error frecuente: bajar la barra hacia el cuello.',
  },
  dumbbellBenchPress: {
    name: 'Press de banca con mancuernas',
    description:
      'Sube las mancuernas desde los muslos al tumbarte, con las muñecas sobre los codos. Bájalas junto al pecho hasta notar un estiramiento y empuja hacia arriba y un poco hacia dentro. Error frecuente: doblar las muñecas hacia atrás.',
  },
  inclineDumbbellPress: {
    name: 'Press inclinado con mancuernas',
    description:
      'Pon el banco a unos 30 grados y sujeta las mancuernas sobre los hombros. Bájalas a los lados del pecho superior, con los codos algo recogidos, y empuja. Error frecuente: levantar la cadera del banco para acabar la repetición.',
  },
  machineChestPress: {
    name: 'Press de pecho en máquina',
    description:
      'Ajusta el asiento para que los agarres queden a la altura del centro del pecho. Empuja hasta casi estirar los brazos y vuelve hasta que el pecho se estire. Error frecuente: dejar que los hombros se adelanten al final.',
  },
  dumbbellFly: {
    name: 'Aperturas con mancuernas',
    description:
      'Túmbate en un banco plano, mancuernas sobre el pecho, palmas enfrentadas y codos algo doblados. Abre los brazos en un arco amplio hasta la altura del pecho y ciérralos igual. Error frecuente: doblar cada vez más los codos hasta convertirlo en un press.',
  },
  cableCrossover: {
    name: 'Cruce de poleas',
    description:
      'Pon las dos poleas arriba, da un paso al frente entre ellas e inclínate un poco. Lleva las manos abajo y júntalas delante de la cadera; vuelve despacio. Error frecuente: empujar con el tríceps en vez de abrazar con el pecho.',
  },
  lowCableFly: {
    name: 'Cruce de poleas desde abajo',
    description:
      'Pon las dos poleas abajo y colócate un paso por delante, con el pecho alto. Sube y junta las manos a la altura de la barbilla y bájalas con control. Error frecuente: encoger los hombros al subir las manos.',
  },
  pecDeck: {
    name: 'Aperturas en máquina',
    description:
      'Ajusta el asiento para que los brazos queden paralelos al suelo, con la espalda en el respaldo. Junta los agarres, aguanta un momento y abre hasta estirar el pecho. Error frecuente: dejar que el peso lleve los hombros muy por detrás del cuerpo.',
  },
  pushUp: {
    name: 'Flexiones',
    description:
      'Manos un poco más abiertas que los hombros y el cuerpo en línea de la cabeza a los talones. Baja el pecho casi hasta el suelo y empuja hasta estirar los brazos. Error frecuente: dejar caer la cadera.',
  },
  inclinePushUp: {
    name: 'Flexiones inclinadas',
    description:
      'Apoya las manos en un banco o una mesa firme; cuanto más alto, más fácil. Baja el pecho al borde con el cuerpo recto y vuelve a empujar. Error frecuente: adelantar el cuello para llegar antes al borde.',
  },
  chestDip: {
    name: 'Fondos en paralelas',
    description:
      'Apóyate en las paralelas con los brazos rectos e inclina el pecho hacia delante. Baja hasta que los brazos queden paralelos al suelo y empuja. Error frecuente: bajar tanto que los hombros se adelantan.',
  },
  bandChestPress: {
    name: 'Press de pecho con banda elástica',
    description:
      'Fija la banda detrás de ti a la altura del pecho y avanza hasta tensarla. Empuja las dos manos hasta estirar los brazos y vuelve despacio. Error frecuente: dejar que la banda devuelva los brazos de golpe.',
  },
  deadlift: {
    name: 'Peso muerto',
    description:
      'Colócate con la barra sobre el centro del pie, agárrala por fuera de las espinillas y pon la espalda recta. Empuja el suelo y levántate con la barra pegada a las piernas; bájala igual. Error frecuente: arrancar la barra del suelo con la espalda redondeada.',
  },
  barbellRow: {
    name: 'Remo con barra',
    description:
      'Inclínate desde la cadera hasta que el pecho mire al suelo, rodillas sueltas y espalda recta. Lleva la barra a las costillas inferiores y bájala hasta estirar los brazos. Error frecuente: incorporarse un poco en cada repetición.',
  },
  pendlayRow: {
    name: 'Remo Pendlay',
    description:
      'Barra en el suelo sobre el centro del pie, espalda recta y paralela al suelo. Lleva la barra rápido a la parte baja del pecho y déjala en el suelo cada vez. Error frecuente: levantar el pecho para ir al encuentro de la barra.',
  },
  tBarRow: {
    name: 'Remo en barra T',
    description:
      'Ponte a horcajadas sobre la barra, coge el agarre e inclínate con la espalda recta. Lleva el agarre al abdomen, junta los omóplatos y bájalo despacio. Error frecuente: cargar tanto que solo la cadera mueve el peso.',
  },
  dumbbellRow: {
    name: 'Remo con mancuerna a una mano',
    description:
      'Una mano y una rodilla en el banco, espalda recta y la mancuerna colgando bajo el hombro. Lleva el codo atrás hacia la cadera y baja el peso hasta estirar la espalda. Error frecuente: girar el tronco para lanzar el peso.',
  },
  chestSupportedRow: {
    name: 'Remo con mancuernas en banco inclinado',
    description:
      'Túmbate boca abajo en un banco a unos 40 grados con los brazos colgando. Lleva las mancuernas a los costados, junta los omóplatos y baja despacio. Error frecuente: despegar el pecho del respaldo.',
  },
  seatedCableRow: {
    name: 'Remo sentado en polea',
    description:
      'Siéntate erguido con las rodillas sueltas y deja que el cable estire la espalda. Lleva el agarre al abdomen con el pecho alto y luego estírate despacio hacia delante. Error frecuente: balancear el tronco.',
  },
  machineRow: {
    name: 'Remo en máquina',
    description:
      'Ajusta el apoyo del pecho para llegar justo a los agarres con los brazos rectos. Lleva los codos por detrás del cuerpo, aguanta un momento y vuelve despacio. Error frecuente: encoger los hombros hacia las orejas.',
  },
  latPulldown: {
    name: 'Jalón al pecho',
    description:
      'Agarra la barra con las manos más abiertas que los hombros y fija los muslos bajo el rodillo. Llévala a la parte alta del pecho, codos abajo, y déjala subir hasta estirarte. Error frecuente: echarse muy atrás y convertirlo en un remo.',
  },
  neutralGripPulldown: {
    name: 'Jalón al pecho con agarre neutro',
    description:
      'Coge el agarre estrecho con las palmas enfrentadas y siéntate erguido. Llévalo a la parte alta del pecho y vuelve hasta estirar los brazos. Error frecuente: parar a mitad de la subida, donde se estirarían los dorsales.',
  },
  pullUp: {
    name: 'Dominadas',
    description:
      'Cuélgate de la barra, palmas al frente, manos algo más abiertas que los hombros. Lleva el pecho hacia la barra hasta pasarla con la barbilla y baja del todo. Error frecuente: dar patadas con las piernas.',
  },
  chinUp: {
    name: 'Dominadas supinas',
    description:
      'Cuélgate de la barra con las palmas hacia ti, manos a la anchura de los hombros. Sube hasta pasar la barra con la barbilla y baja hasta estirar los brazos. Error frecuente: hacer solo la mitad superior del movimiento.',
  },
  assistedPullUp: {
    name: 'Dominadas asistidas',
    description:
      'Elige cuánto carga la máquina y arrodíllate en la plataforma con los brazos rectos. Sube hasta que la barbilla pase los agarres y baja despacio. Error frecuente: no reducir nunca la ayuda.',
  },
  invertedRow: {
    name: 'Remo invertido',
    description:
      'Cuélgate con el cuerpo recto bajo una barra a la altura de la cadera; con las rodillas dobladas es más fácil. Lleva el pecho a la barra y baja hasta estirar los brazos. Error frecuente: dejar caer la cadera.',
  },
  straightArmPulldown: {
    name: 'Jalón con brazos rectos',
    description:
      'De cara a una polea alta, retrocede e inclínate un poco con los brazos largos. Lleva la barra en arco a los muslos y déjala subir a la altura de los ojos. Error frecuente: doblar los codos y empujar la barra hacia abajo.',
  },
  facePull: {
    name: 'Face pull',
    description:
      'Pon una cuerda a la altura de la cara y retrocede hasta estirar los brazos. Tira de la cuerda hacia la frente, manos separadas y pulgares hacia atrás. Error frecuente: usar tanto peso que se convierte en un remo al cuello.',
  },
  bandPullApart: {
    name: 'Aperturas con banda elástica',
    description:
      'Sujeta una banda delante del pecho con los brazos rectos y los hombros bajos. Separa las manos hasta que la banda toque el pecho y vuelve despacio. Error frecuente: arquear la zona lumbar para estirar más la banda.',
  },
  barbellShrug: {
    name: 'Encogimientos con barra',
    description:
      'De pie, con la barra colgando delante de los muslos. Sube los hombros rectos hacia las orejas, aguanta un instante y bájalos. Error frecuente: hacer círculos con los hombros.',
  },
  dumbbellShrug: {
    name: 'Encogimientos con mancuernas',
    description:
      'De pie y erguido, con una mancuerna en cada mano a los lados. Sube los hombros todo lo que puedas, aguanta un instante y déjalos caer del todo. Error frecuente: doblar los brazos para ayudarse.',
  },
  backExtension: {
    name: 'Extensión lumbar',
    description:
      'Pon el apoyo justo debajo de los huesos de la cadera y deja colgar el tronco. Súbelo hasta que el cuerpo sea una línea recta y bájalo despacio. Error frecuente: subir con impulso más allá de la línea recta.',
  },
  overheadPress: {
    name: 'Press militar con barra',
    description:
      'Apoya la barra delante en los hombros, codos debajo y glúteos firmes. Empújala recta cerca de la cara y acaba con la cabeza entre los brazos. Error frecuente: echarse atrás y empujar con el pecho.',
  },
  seatedDumbbellPress: {
    name: 'Press de hombros sentado con mancuernas',
    description:
      'Siéntate contra un respaldo casi vertical con las mancuernas junto a las orejas. Empuja hasta estirar los brazos y baja a la altura de las orejas. Error frecuente: separar la zona lumbar del respaldo.',
  },
  arnoldPress: {
    name: 'Press Arnold',
    description:
      'Sujeta las mancuernas delante de la barbilla con las palmas hacia ti. Abre los codos y gira las palmas al frente mientras empujas; al bajar, al revés. Error frecuente: girar primero y empujar después en vez de hacerlo a la vez.',
  },
  machineShoulderPress: {
    name: 'Press de hombros en máquina',
    description:
      'Ajusta el asiento para que los agarres empiecen a la altura de los hombros. Empuja hasta casi estirar los brazos y baja las manos al nivel de las orejas. Error frecuente: parar arriba y no usar nunca la parte baja.',
  },
  pushPress: {
    name: 'Push press',
    description:
      'Apoya la barra delante en los hombros, con los pies bajo la cadera. Flexiona un palmo en vertical, impúlsate con las piernas y termina con los brazos. Error frecuente: irse hacia las puntas de los pies.',
  },
  landminePress: {
    name: 'Press landmine a una mano',
    description:
      'Sujeta el extremo de una barra anclada junto al hombro, con el otro pie delante. Empuja arriba y al frente, deja que el omóplato acompañe y vuelve despacio. Error frecuente: girar el tronco para apartar la barra.',
  },
  kettlebellPress: {
    name: 'Press con kettlebell a una mano',
    description:
      'Sujeta la kettlebell en el hombro con la muñeca recta y el abdomen firme. Empújala hasta que el brazo quede junto a la oreja y bájala igual. Error frecuente: inclinarse al lado contrario del peso.',
  },
  pikePushUp: {
    name: 'Flexiones en pica',
    description:
      'Desde la posición de flexión, acerca los pies hasta que la cadera quede alta. Baja la cabeza al suelo por delante de las manos y empuja. Error frecuente: bajar la cadera y convertirlo en una flexión.',
  },
  handstandPushUp: {
    name: 'Flexiones en parada de manos',
    description:
      'Sube al pino contra una pared, con las manos a un palmo de ella. Baja la cabeza al suelo por delante de las manos y empuja hasta estirar los brazos. Error frecuente: caer sobre la cabeza en vez de controlar la bajada.',
  },
  lateralRaise: {
    name: 'Elevaciones laterales con mancuernas',
    description:
      'De pie, con las mancuernas a los lados y los codos algo doblados. Sube los brazos a los lados hasta la altura de los hombros, guiando con los codos, y baja despacio. Error frecuente: lanzar el peso con la cadera.',
  },
  cableLateralRaise: {
    name: 'Elevaciones laterales en polea',
    description:
      'Colócate de lado a una polea baja y coge el agarre con la mano lejana. Sube el brazo hasta la altura del hombro y bájalo hasta que el cable lo cruce por delante. Error frecuente: subir el peso con el cuello.',
  },
  machineLateralRaise: {
    name: 'Elevaciones laterales en máquina',
    description:
      'Ajusta el asiento para que la máquina gire en torno a tus hombros. Empuja los rodillos con los codos hasta la altura de los hombros y baja despacio. Error frecuente: tirar con las manos en vez de empujar con los codos.',
  },
  frontRaise: {
    name: 'Elevaciones frontales con mancuernas',
    description:
      'De pie, con las mancuernas delante de los muslos. Sube los brazos al frente hasta los ojos y bájalos con control. Error frecuente: echarse atrás para arrancar el peso.',
  },
  rearDeltFly: {
    name: 'Pájaros con mancuernas',
    description:
      'Inclínate hasta que el pecho mire al suelo, brazos colgando y codos sueltos. Abre los brazos a los lados hasta la altura de los hombros y baja despacio. Error frecuente: llevar los codos atrás como en un remo.',
  },
  reversePecDeck: {
    name: 'Aperturas inversas en máquina',
    description:
      'Siéntate con el pecho en el respaldo y los agarres a la altura de los hombros. Abre los brazos hasta alinearlos con el cuerpo y vuelve despacio. Error frecuente: juntar primero los omóplatos, con lo que trabaja la espalda.',
  },
  uprightRow: {
    name: 'Remo al mentón con barra',
    description:
      'Sujeta la barra delante de los muslos, manos al menos a la anchura de los hombros. Lleva los codos arriba y afuera hasta los hombros y baja despacio. Error frecuente: agarrar estrecho y subir a la barbilla, lo que pinza los hombros.',
  },
  backSquat: {
    name: 'Sentadilla con barra',
    description:
      'Pon la barra en la parte alta de la espalda, no en el cuello; pies a la anchura de los hombros, puntas algo afuera. Siéntate entre los talones hasta que la cadera baje de las rodillas y sube recto. Error frecuente: dejar que las rodillas se metan hacia dentro.',
  },
  frontSquat: {
    name: 'Sentadilla frontal',
    description:
      'Apoya la barra delante en los hombros con los codos altos. Baja recto con el pecho erguido y sube los codos al levantarte. Error frecuente: bajar los codos, con lo que la barra rueda hacia delante.',
  },
  gobletSquat: {
    name: 'Sentadilla goblet',
    description:
      'Sujeta una mancuerna vertical contra el pecho, pies a la anchura de los hombros. Baja hasta que los codos pasen entre las rodillas y sube con el pecho alto. Error frecuente: levantar los talones.',
  },
  legPress: {
    name: 'Prensa de piernas',
    description:
      'Pies en el centro de la plataforma a la anchura de la cadera, zona lumbar apoyada. Baja hasta doblar bien las rodillas y empuja sin bloquearlas. Error frecuente: bajar tanto que la pelvis se despega del respaldo.',
  },
  hackSquat: {
    name: 'Sentadilla hack',
    description:
      'Hombros bajo los apoyos, espalda plana y pies en el centro de la plataforma. Baja todo lo que puedas con los talones apoyados y empuja. Error frecuente: acortar la bajada para mover más peso.',
  },
  bulgarianSplitSquat: {
    name: 'Sentadilla búlgara',
    description:
      'Apoya el pie de atrás en un banco y el de delante a un paso largo. Baja recto hasta que la rodilla de atrás casi toque el suelo y empuja. Error frecuente: impulsarse con la pierna de atrás.',
  },
  walkingLunge: {
    name: 'Zancadas caminando con mancuernas',
    description:
      'De pie, con una mancuerna en cada mano y espacio delante. Da un paso largo, baja la rodilla de atrás casi al suelo y sigue avanzando. Error frecuente: pisar como en una cuerda floja y perder el equilibrio.',
  },
  reverseLunge: {
    name: 'Zancadas hacia atrás con mancuernas',
    description:
      'De pie, pies a la anchura de la cadera y una mancuerna en cada mano. Da un paso atrás, baja la rodilla de atrás casi al suelo y vuelve con la pierna de delante. Error frecuente: levantar el talón de delante.',
  },
  stepUp: {
    name: 'Subidas al cajón con mancuernas',
    description:
      'Pon todo el pie en un cajón a la altura de la rodilla. Sube con esa pierna sin ayudarte de la otra y baja despacio. Error frecuente: saltar con el pie de abajo.',
  },
  legExtension: {
    name: 'Extensión de piernas',
    description:
      'Alinea las rodillas con el eje de la máquina y el rodillo justo sobre los pies. Estira del todo las piernas, aguanta un momento y baja despacio. Error frecuente: subir el peso de una patada.',
  },
  romanianDeadlift: {
    name: 'Peso muerto rumano con barra',
    description:
      'De pie, barra en la cadera, rodillas sueltas y omóplatos bajos. Lleva la cadera atrás con la barra pegada a las piernas hasta que los isquios te frenen; incorpórate. Error frecuente: doblar las rodillas para bajar más.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Peso muerto rumano con mancuernas',
    description:
      'De pie, mancuernas delante de los muslos y rodillas sueltas. Lleva la cadera atrás con la espalda recta hasta estirar los isquios e incorpórate. Error frecuente: redondear la espalda para tocar el suelo.',
  },
  sumoDeadlift: {
    name: 'Peso muerto sumo',
    description:
      'Abre mucho los pies, puntas afuera, espinillas en la barra, y agárrala por dentro de las rodillas. Separa el suelo con los pies, mantén el pecho alto y levántate. Error frecuente: subir primero la cadera.',
  },
  trapBarDeadlift: {
    name: 'Peso muerto con barra hexagonal',
    description:
      'Colócate en el centro del marco y coge los agarres con la espalda recta. Empuja el suelo hasta quedar erguido y baja con control. Error frecuente: echarse atrás al final.',
  },
  goodMorning: {
    name: 'Buenos días con barra',
    description:
      'Pon una barra ligera en la parte alta de la espalda como en la sentadilla, rodillas sueltas. Lleva la cadera atrás hasta que el tronco quede casi paralelo al suelo e incorpórate. Error frecuente: empezar con demasiado peso y redondear la espalda.',
  },
  lyingLegCurl: {
    name: 'Curl femoral tumbado',
    description:
      'Túmbate boca abajo con las rodillas justo fuera del borde y el rodillo sobre los talones. Lleva los talones a los glúteos y baja despacio. Error frecuente: levantar la cadera del apoyo.',
  },
  seatedLegCurl: {
    name: 'Curl femoral sentado',
    description:
      'Alinea las rodillas con el eje de la máquina y fija el apoyo de los muslos. Lleva los talones bajo el asiento y deja que las piernas se estiren despacio. Error frecuente: dejar que el peso vuelva de golpe.',
  },
  nordicCurl: {
    name: 'Curl nórdico',
    description:
      'Arrodíllate en una colchoneta con los tobillos sujetos y la cadera recta. Baja hacia delante lo más despacio que puedas, frénate con las manos y vuelve empujando. Error frecuente: doblar la cadera para que sea más fácil.',
  },
  standingCalfRaise: {
    name: 'Elevación de talones de pie',
    description:
      'Ponte en el borde sobre la parte delantera de los pies, con los hombros bajo los apoyos. Baja los talones hasta estirar los gemelos y sube todo lo que puedas. Error frecuente: rebotar abajo.',
  },
  seatedCalfRaise: {
    name: 'Elevación de talones sentado',
    description:
      'Siéntate con los apoyos en los muslos cerca de las rodillas y los talones libres. Baja los talones, aguanta el estiramiento un momento y sube a las puntas. Error frecuente: hacer medias repeticiones rápidas.',
  },
  hipAdduction: {
    name: 'Máquina de aductores',
    description:
      'Siéntate erguido con los apoyos por dentro de las rodillas y una apertura amplia pero cómoda. Junta las piernas, aguanta un momento y ábrelas despacio. Error frecuente: dejar que el peso abra las piernas de golpe.',
  },
  bodyweightSquat: {
    name: 'Sentadilla sin peso',
    description:
      'De pie, pies a la anchura de los hombros y brazos al frente. Siéntate hasta que la cadera baje de las rodillas y levántate. Error frecuente: caer hacia las puntas de los pies.',
  },
  wallSit: {
    name: 'Sentadilla en la pared',
    description:
      'Apoya la espalda en una pared y baja hasta que las rodillas estén en ángulo recto. Mantén la posición, pega toda la espalda a la pared y sigue respirando. Error frecuente: apoyar las manos en los muslos.',
  },
  kettlebellSwing: {
    name: 'Swing con kettlebell',
    description:
      'Colócate un paso detrás de la kettlebell, inclínate y llévala atrás entre las piernas. Extiende la cadera de golpe para que la pesa flote hasta el pecho; déjala volver. Error frecuente: hacer una sentadilla y subir la pesa con los brazos.',
  },
  barbellCurl: {
    name: 'Curl con barra',
    description:
      'De pie, barra colgando, palmas al frente y codos a los lados. Sube la barra a la parte alta del pecho y bájala hasta estirar los brazos. Error frecuente: echarse atrás para balancear la barra.',
  },
  ezBarCurl: {
    name: 'Curl con barra EZ',
    description:
      'Coge la barra por las partes inclinadas con los codos a los lados. Súbela sin mover la parte alta del brazo y bájala despacio. Error frecuente: dejar que los codos se adelanten.',
  },
  dumbbellCurl: {
    name: 'Curl con mancuernas',
    description:
      'De pie, mancuernas a los lados y palmas hacia dentro. Sube girando las palmas hacia arriba; baja hasta estirar los brazos. Error frecuente: saltarse la mitad inferior del movimiento.',
  },
  inclineDumbbellCurl: {
    name: 'Curl inclinado con mancuernas',
    description:
      'Recuéstate en un banco a unos 60 grados y deja colgar los brazos. Sube sin mover la parte alta del brazo y baja hasta el estiramiento completo. Error frecuente: adelantar los codos, lo que quita el estiramiento.',
  },
  hammerCurl: {
    name: 'Curl martillo',
    description:
      'De pie, mancuernas a los lados y pulgares al frente. Sube con los pulgares siempre arriba y baja despacio. Error frecuente: balancear el peso desde la cadera.',
  },
  preacherCurl: {
    name: 'Curl predicador',
    description:
      'Ajusta el asiento para que las axilas descansen en lo alto del apoyo. Sube hasta que los antebrazos queden verticales y baja casi hasta estirar los brazos. Error frecuente: dejar caer el peso abajo sin control.',
  },
  concentrationCurl: {
    name: 'Curl concentrado',
    description:
      'Siéntate y apoya la parte de atrás del brazo en la cara interna del muslo. Sube la mancuerna al hombro, aprieta y bájala del todo. Error frecuente: llevar el hombro atrás para ayudarse.',
  },
  cableCurl: {
    name: 'Curl en polea baja',
    description:
      'Colócate cerca de una polea baja con la barra en las dos manos, palmas arriba. Sube a la parte alta del pecho con los codos quietos y frena el cable al bajar. Error frecuente: alejarse tanto que el cable te tira.',
  },
  ropeHammerCurl: {
    name: 'Curl martillo con cuerda',
    description:
      'Engancha una cuerda a una polea baja y sujétala con los pulgares arriba. Llévala a los hombros, separa un poco los extremos y baja despacio. Error frecuente: doblar las muñecas para acabar el movimiento.',
  },
  bandCurl: {
    name: 'Curl con banda elástica',
    description:
      'Pisa la banda con los dos pies y sujeta los extremos, palmas al frente. Lleva las manos a los hombros y baja despacio frenando la banda. Error frecuente: juntar tanto los pies que la banda queda floja abajo.',
  },
  closeGripBenchPress: {
    name: 'Press de banca con agarre cerrado',
    description:
      'Túmbate como en el press de banca y agarra la barra a la anchura de los hombros. Bájala a la parte inferior del pecho con los codos pegados y empuja. Error frecuente: agarrar tan estrecho que duelen las muñecas.',
  },
  tricepsPushdown: {
    name: 'Extensión de tríceps en polea',
    description:
      'De pie ante una polea alta, barra a la altura del pecho y codos a los lados. Empuja la barra abajo hasta estirar los brazos y déjala subir al pecho. Error frecuente: echarse sobre la barra y empujar con los hombros.',
  },
  ropePushdown: {
    name: 'Extensión de tríceps con cuerda',
    description:
      'Sujeta la cuerda en una polea alta con los codos a los lados. Empuja abajo, abre los extremos junto a los muslos y vuelve con los codos quietos. Error frecuente: dejar que los codos suban y se adelanten.',
  },
  overheadCableExtension: {
    name: 'Extensión de tríceps sobre la cabeza en polea',
    description:
      'Da la espalda a la polea, cuerda detrás de la cabeza y un pie delante. Estira los brazos arriba y al frente y deja bajar los antebrazos hasta estirarte. Error frecuente: abrir mucho los codos.',
  },
  skullCrusher: {
    name: 'Press francés con barra EZ',
    description:
      'Túmbate en un banco con la barra sobre la frente y los brazos algo inclinados hacia atrás. Dobla solo los codos hasta que la barra quede justo detrás de la cabeza y estíralos. Error frecuente: mover los brazos y convertirlo en un press.',
  },
  dumbbellOverheadExtension: {
    name: 'Extensión de tríceps sobre la cabeza con mancuerna',
    description:
      'Siéntate erguido y sujeta una mancuerna sobre la cabeza con las dos manos bajo el disco superior. Bájala detrás de la cabeza con los codos hacia arriba y estira los brazos. Error frecuente: arquear la zona lumbar.',
  },
  dumbbellKickback: {
    name: 'Patada de tríceps',
    description:
      'Inclínate y mantén los brazos a la altura del tronco. Estira del todo los codos, aguanta un momento y dóblalos. Error frecuente: balancear todo el brazo.',
  },
  benchDip: {
    name: 'Fondos en banco',
    description:
      'Manos en el borde de un banco detrás de ti, piernas al frente y cadera cerca del banco. Dobla los codos hasta el ángulo recto y empuja hasta estirar los brazos. Error frecuente: bajar tanto que duelen los hombros.',
  },
  assistedDip: {
    name: 'Fondos asistidos',
    description:
      'Elige cuánto carga la máquina, arrodíllate en la plataforma y mantén el cuerpo vertical. Baja hasta que los codos estén en ángulo recto y empuja. Error frecuente: inclinarse, lo que pasa el trabajo al pecho.',
  },
  diamondPushUp: {
    name: 'Flexiones diamante',
    description:
      'Posición de flexión con pulgares e índices tocándose bajo el pecho. Baja el pecho a las manos con los codos pegados y empuja. Error frecuente: abrir los codos.',
  },
  wristCurl: {
    name: 'Curl de muñeca con barra',
    description:
      'Apoya los antebrazos en un banco, palmas arriba y muñecas justo fuera del borde. Deja rodar la barra a los dedos, cierra la mano y sube las muñecas. Error frecuente: levantar los antebrazos del banco.',
  },
  reverseWristCurl: {
    name: 'Curl de muñeca inverso con mancuernas',
    description:
      'Apoya los antebrazos en un banco, palmas abajo y muñecas justo fuera del borde. Sube el dorso de las manos todo lo que puedas y baja despacio. Error frecuente: usar más peso del que las muñecas pueden subir del todo.',
  },
  reverseCurl: {
    name: 'Curl inverso con barra',
    description:
      'Sujeta la barra con las palmas abajo, manos a la anchura de los hombros. Sube con las muñecas rectas y los codos quietos y baja despacio. Error frecuente: dejar caer las muñecas.',
  },
  farmersWalk: {
    name: 'Paseo del granjero',
    description:
      'Coge dos mancuernas pesadas con la espalda recta y ponte erguido. Camina con pasos cortos y rápidos, hombros bajos, hasta que acabe el tiempo. Error frecuente: inclinarse cuando se cansa el agarre.',
  },
  deadHang: {
    name: 'Suspensión en barra',
    description:
      'Agarra una barra a la anchura de los hombros con los pulgares alrededor. Cuélgate con los brazos rectos, sigue respirando y baja antes de que se abra el agarre. Error frecuente: balancearse o dejarse caer.',
  },
  crunch: {
    name: 'Crunch abdominal',
    description:
      'Túmbate boca arriba con las rodillas dobladas y las manos junto a la cabeza. Despega los omóplatos del suelo, suelta el aire y vuelve. Error frecuente: tirar del cuello.',
  },
  cableCrunch: {
    name: 'Crunch en polea',
    description:
      'Arrodíllate ante una polea alta y sujeta la cuerda junto a la cabeza. Redondea la espalda y lleva los codos a los muslos con la cadera quieta; sube despacio. Error frecuente: inclinarse desde la cadera con la espalda recta.',
  },
  declineSitUp: {
    name: 'Abdominales en banco declinado',
    description:
      'Engancha los pies y cruza los brazos en el pecho, con un disco si es muy fácil. Sube enrollándote desde la cabeza hasta la cadera y desenróllate despacio. Error frecuente: lanzar los brazos para coger impulso.',
  },
  reverseCrunch: {
    name: 'Crunch inverso',
    description:
      'Túmbate boca arriba con las rodillas sobre la cadera y las manos en el suelo. Enrolla la pelvis hacia las costillas y bájala despacio. Error frecuente: balancear las piernas en vez de enrollar la cadera.',
  },
  hangingKneeRaise: {
    name: 'Elevación de rodillas colgado',
    description:
      'Cuélgate de una barra con los brazos rectos y las piernas quietas. Lleva las rodillas al pecho, enrolla la pelvis y baja despacio. Error frecuente: encadenar repeticiones con balanceo.',
  },
  hangingLegRaise: {
    name: 'Elevación de piernas colgado',
    description:
      'Cuélgate de una barra con los brazos y las piernas rectos. Sube las piernas al menos hasta la cadera, enrolla la pelvis y baja despacio. Error frecuente: subir solo con la cadera sin enrollar la pelvis.',
  },
  bicycleCrunch: {
    name: 'Crunch bicicleta',
    description:
      'Túmbate boca arriba, omóplatos despegados y manos junto a la cabeza. Gira un hombro hacia la rodilla contraria mientras la otra pierna se estira, y cambia. Error frecuente: ir con prisa y girar solo los codos.',
  },
  russianTwist: {
    name: 'Giro ruso',
    description:
      'Siéntate inclinado atrás con la espalda recta y sujeta un peso ante el pecho. Gira el pecho de lado a lado y deja que el peso acompañe. Error frecuente: mover solo los brazos.',
  },
  abWheelRollout: {
    name: 'Rueda abdominal',
    description:
      'Arrodíllate con la rueda bajo los hombros y mete la pelvis. Rueda al frente mientras la espalda siga recta y vuelve con el abdomen. Error frecuente: dejar que la zona lumbar se hunda.',
  },
  deadBug: {
    name: 'Dead bug',
    description:
      'Túmbate boca arriba, brazos arriba, rodillas sobre la cadera y zona lumbar pegada al suelo. Baja brazo y pierna contrarios al soltar el aire, vuelve y cambia. Error frecuente: despegar la zona lumbar del suelo.',
  },
  pallofPress: {
    name: 'Press Pallof',
    description:
      'Colócate de lado a una polea a la altura del pecho, con las dos manos en el agarre junto al pecho. Empuja las manos al frente, aguanta dos respiraciones y vuelve. Error frecuente: dejar que el cable gire el tronco.',
  },
  plank: {
    name: 'Plancha',
    description:
      'Codos bajo los hombros, cuerpo en línea y glúteos firmes. Mantén la línea, empuja el suelo y sigue respirando. Error frecuente: dejar caer la cadera o subirla.',
  },
  sidePlank: {
    name: 'Plancha lateral',
    description:
      'Túmbate de lado con el codo bajo el hombro y los pies juntos. Sube la cadera hasta que el cuerpo sea una línea y aguanta; luego cambia de lado. Error frecuente: girar hacia delante el hombro de arriba.',
  },
  hipThrust: {
    name: 'Hip thrust con barra',
    description:
      'Parte alta de la espalda en un banco, barra acolchada sobre la cadera y espinillas verticales arriba. Sube la cadera hasta que el tronco quede horizontal, costillas abajo, y baja con control. Error frecuente: arquear la espalda en vez de extender la cadera.',
  },
  machineHipThrust: {
    name: 'Hip thrust en máquina',
    description:
      'Abrocha el cinturón sobre la cadera y coloca los pies para que las espinillas acaben verticales. Sube la cadera, aprieta un momento y baja despacio. Error frecuente: empujar con las puntas de los pies.',
  },
  gluteBridge: {
    name: 'Puente de glúteos',
    description:
      'Túmbate boca arriba con los pies planos cerca de los glúteos. Empuja con los talones hasta que el cuerpo quede recto de las rodillas a los hombros. Error frecuente: subir las costillas y arquear la espalda.',
  },
  singleLegGluteBridge: {
    name: 'Puente de glúteos a una pierna',
    description:
      'Túmbate boca arriba con un pie plano y la otra pierna en el aire. Sube la cadera con una pierna, mantenla nivelada y baja despacio. Error frecuente: dejar caer el lado libre de la pelvis.',
  },
  cableGluteKickback: {
    name: 'Patada de glúteo en polea',
    description:
      'Pon una tobillera, colócate de cara a la polea baja e inclínate un poco. Lleva la pierna atrás hasta extender la cadera y vuelve despacio. Error frecuente: subir mucho la pierna arqueando la espalda.',
  },
  hipAbduction: {
    name: 'Máquina de abductores',
    description:
      'Siéntate con los apoyos por fuera de las rodillas; si te inclinas, trabaja más la parte alta del glúteo. Separa las rodillas, aguanta un momento y ciérralas despacio. Error frecuente: dejar que el peso cierre las piernas de golpe.',
  },
  lateralBandWalk: {
    name: 'Paso lateral con banda elástica',
    description:
      'Pon una banda corta en las piernas por encima de las rodillas y flexiona un poco. Camina de lado con la banda tensa y las puntas al frente, y vuelve. Error frecuente: juntar los pies hasta que la banda se afloja.',
  },
  cablePullThrough: {
    name: 'Pull through en polea',
    description:
      'De espaldas a una polea baja, coge la cuerda entre las piernas. Lleva la cadera atrás hasta estirar los isquios y empújala al frente. Error frecuente: tirar de la cuerda con los brazos.',
  },
}
