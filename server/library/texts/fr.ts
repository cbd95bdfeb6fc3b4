/*
 * Supplies the French wording for a catalogue of strength exercises: one constant object that maps
 * an exercise key to a display name and a coaching description. It holds only literal strings, so
 * nothing is computed, no state changes, and a reader gets an entry by property access on its key.
 * The descriptions share one pattern: starting position, then the movement, then a single typical
 * mistake introduced by "Erreur fréquente :". The imported type is the only link to the exercise
 * code, and because it is a type-only import it is erased on compilation, so loading these texts
 * does not load that module.
 */
import type { ExerciseTexts } from '../exercises/all'

/**
 * The annotation makes the compiler check this literal against ExerciseTexts, so a change to that
 * type surfaces here at build time. Keys are identifiers and stay untranslated; only the strings
 * are French. Apostrophes inside the text are the typographic ’, since a straight one would end
 * the single-quoted literal unless escaped. Keep the informal "tu" imperative and the closing
 * mistake sentence when adding entries. Some texts lean on others: closeGripBenchPress says "comme
 * au développé couché", the movement described under benchPress, so rewording one means rereading
 * the other. farmersWalk ends "jusqu’à la fin du temps", which presumes a timed set, not counted
 * repetitions.
 */
export const fr: ExerciseTexts = {
  benchPress: {
    name: 'Développé couché à la barre',
    description:
      'Allonge-toi, les yeux sous la barre, omoplates serrées, pieds à plat. Descends la barre sur le bas des pectoraux, puis pousse-la jusqu’au-dessus des épaules. Erreur fréquente : faire rebondir la barre sur la poitrine.',
  },
  inclineBenchPress: {
    name: 'Développé incliné à la barre',
    description:
      'Règle le banc à environ 30 degrés et serre les omoplates. Descends la barre juste sous les clavicules et pousse-la droit vers le haut. Erreur fréquente : incliner tellement le banc que ça devient un développé épaules.',
  },
  declineBenchPress: {
    name: 'Développé décliné à la barre',
    description:
      'Cale tes jambes et décroche la barre bras tendus, de préférence avec quelqu’un pour t’assurer. Descends-la au bas du sternum et pousse-la au-dessus des épaules. Erreur fréquente : descendre la barre vers le cou.',
  },
  dumbbellBenchPress: {
    name: 'Développé couché aux haltères',
    description:
      'Monte les haltères depuis les cuisses en t’allongeant, poignets au-dessus des coudes. Descends-les de chaque côté de la poitrine jusqu’à sentir l’étirement, puis pousse vers le haut et un peu vers l’intérieur. Erreur fréquente : laisser les poignets se casser en arrière.',
  },
  inclineDumbbellPress: {
    name: 'Développé incliné aux haltères',
    description:
      'Règle le banc à environ 30 degrés et tiens les haltères au-dessus des épaules. Descends-les de chaque côté du haut des pectoraux, coudes à moitié rentrés, et pousse. Erreur fréquente : décoller les fesses du banc pour finir la répétition.',
  },
  machineChestPress: {
    name: 'Développé pectoraux à la machine',
    description:
      'Règle le siège pour avoir les poignées au niveau du milieu de la poitrine. Pousse jusqu’à avoir les bras presque tendus et reviens jusqu’à étirer les pectoraux. Erreur fréquente : laisser les épaules s’enrouler vers l’avant en fin de poussée.',
  },
  dumbbellFly: {
    name: 'Écarté couché aux haltères',
    description:
      'Allonge-toi sur un banc plat, haltères au-dessus de la poitrine, paumes face à face, coudes légèrement fléchis. Ouvre les bras en grand arc jusqu’à hauteur de poitrine et referme-les par le même chemin. Erreur fréquente : plier les coudes de plus en plus, jusqu’à en faire un développé.',
  },
  cableCrossover: {
    name: 'Écarté à la poulie haute',
    description:
      'Règle les deux poulies en haut, avance d’un pas entre elles et penche-toi un peu. Ramène les mains vers le bas pour les joindre devant les hanches, puis reviens lentement. Erreur fréquente : pousser avec les triceps au lieu de serrer avec les pectoraux.',
  },
  lowCableFly: {
    name: 'Écarté à la poulie basse',
    description:
      'Règle les deux poulies en bas et place-toi un pas devant, poitrine sortie. Monte les mains pour les joindre à hauteur du menton, puis redescends en contrôlant. Erreur fréquente : hausser les épaules en même temps que les mains.',
  },
  pecDeck: {
    name: 'Écarté à la machine',
    description:
      'Règle le siège pour avoir les bras parallèles au sol, dos contre le dossier. Rapproche les poignées, tiens un instant et ouvre jusqu’à étirer les pectoraux. Erreur fréquente : laisser la charge tirer les épaules loin en arrière.',
  },
  pushUp: {
    name: 'Pompes',
    description:
      'Mains un peu plus écartées que les épaules, corps aligné de la tête aux talons. Descends la poitrine au ras du sol et repousse jusqu’à tendre les bras. Erreur fréquente : laisser le bassin s’affaisser.',
  },
  inclinePushUp: {
    name: 'Pompes inclinées',
    description:
      'Pose les mains sur un banc ou une table solide ; plus c’est haut, plus c’est facile. Descends la poitrine jusqu’au bord, corps gainé, et repousse. Erreur fréquente : tendre le cou pour toucher le bord plus tôt.',
  },
  chestDip: {
    name: 'Dips pour les pectoraux',
    description:
      'Mets-toi en appui sur les barres parallèles, bras tendus, et penche le buste vers l’avant. Descends jusqu’à avoir les bras parallèles au sol, puis pousse pour remonter. Erreur fréquente : descendre si bas que les épaules s’enroulent vers l’avant.',
  },
  bandChestPress: {
    name: 'Développé pectoraux à l’élastique',
    description:
      'Fixe l’élastique derrière toi à hauteur de poitrine et avance jusqu’à le tendre. Pousse les deux mains devant toi jusqu’à tendre les bras et reviens lentement. Erreur fréquente : laisser l’élastique ramener les bras d’un coup.',
  },
  deadlift: {
    name: 'Soulevé de terre',
    description:
      'Place-toi avec la barre au-dessus du milieu des pieds, saisis-la à l’extérieur des tibias et mets le dos à plat. Repousse le sol et redresse-toi, la barre près des jambes ; redescends de la même façon. Erreur fréquente : arracher la barre du sol avec le dos rond.',
  },
  barbellRow: {
    name: 'Rowing à la barre',
    description:
      'Penche le buste depuis les hanches jusqu’à avoir la poitrine face au sol, genoux souples, dos plat. Tire la barre vers le bas des côtes et redescends jusqu’à tendre les bras. Erreur fréquente : se redresser un peu plus à chaque répétition.',
  },
  pendlayRow: {
    name: 'Rowing Pendlay',
    description:
      'Barre au sol au-dessus du milieu des pieds, dos plat et parallèle au sol. Tire vite la barre vers le bas de la poitrine et repose-la à chaque répétition. Erreur fréquente : relever la poitrine pour aller chercher la barre.',
  },
  tBarRow: {
    name: 'Rowing T-bar',
    description:
      'Place-toi à cheval sur la barre, prends la poignée et penche-toi, dos plat. Tire la poignée vers le ventre, serre les omoplates et redescends lentement. Erreur fréquente : charger si lourd que seules les hanches déplacent le poids.',
  },
  dumbbellRow: {
    name: 'Rowing à un bras avec haltère',
    description:
      'Une main et un genou sur le banc, dos plat, l’haltère à bout de bras sous l’épaule. Tire le coude vers la hanche et redescends jusqu’à étirer le dos. Erreur fréquente : tourner le buste pour lancer la charge.',
  },
  chestSupportedRow: {
    name: 'Rowing aux haltères sur banc incliné',
    description:
      'Allonge-toi à plat ventre sur un banc réglé à environ 40 degrés, bras relâchés vers le sol. Tire les haltères le long du corps, serre les omoplates et redescends lentement. Erreur fréquente : décoller la poitrine du banc.',
  },
  seatedCableRow: {
    name: 'Tirage horizontal à la poulie',
    description:
      'Assieds-toi, buste droit et genoux souples, et laisse le câble t’étirer le dos. Tire la poignée vers le ventre, poitrine sortie, puis repars lentement vers l’avant. Erreur fréquente : balancer le buste d’avant en arrière.',
  },
  machineRow: {
    name: 'Rowing à la machine',
    description:
      'Règle l’appui pour la poitrine de façon à atteindre tout juste les poignées, bras tendus. Tire les coudes derrière le buste, tiens un instant et reviens lentement. Erreur fréquente : hausser les épaules vers les oreilles.',
  },
  latPulldown: {
    name: 'Tirage vertical',
    description:
      'Prends la barre, mains plus écartées que les épaules, et cale tes cuisses sous le boudin. Tire-la vers le haut de la poitrine, coudes vers le bas, et laisse-la remonter jusqu’à sentir l’étirement. Erreur fréquente : trop se pencher en arrière et en faire un rowing.',
  },
  neutralGripPulldown: {
    name: 'Tirage vertical prise neutre',
    description:
      'Prends la poignée étroite, paumes face à face, et assieds-toi, buste droit. Tire-la vers le haut de la poitrine et reviens jusqu’à tendre les bras. Erreur fréquente : s’arrêter à mi-hauteur, juste là où les dorsaux s’étirent.',
  },
  pullUp: {
    name: 'Tractions',
    description:
      'Suspends-toi à la barre, paumes vers l’avant, mains un peu plus écartées que les épaules. Tire la poitrine vers la barre jusqu’à passer le menton au-dessus, puis redescends complètement. Erreur fréquente : donner des coups de jambes.',
  },
  chinUp: {
    name: 'Tractions en supination',
    description:
      'Suspends-toi à la barre, paumes vers toi, mains à largeur d’épaules. Monte jusqu’à passer le menton au-dessus de la barre et redescends jusqu’à tendre les bras. Erreur fréquente : ne faire que la moitié haute du mouvement.',
  },
  assistedPullUp: {
    name: 'Tractions assistées',
    description:
      'Choisis le poids que la machine porte pour toi, puis agenouille-toi sur le support, bras tendus. Monte jusqu’à passer le menton au-dessus des poignées et redescends lentement. Erreur fréquente : ne jamais réduire l’aide.',
  },
  invertedRow: {
    name: 'Tractions australiennes',
    description:
      'Suspends-toi, corps gainé, sous une barre à hauteur de hanches ; genoux pliés, c’est plus facile. Tire la poitrine jusqu’à la barre et redescends jusqu’à tendre les bras. Erreur fréquente : laisser le bassin tomber vers le sol.',
  },
  straightArmPulldown: {
    name: 'Pull-over à la poulie haute',
    description:
      'Face à la poulie haute, recule d’un pas et penche-toi légèrement, bras tendus. Ramène la barre en arc jusqu’aux cuisses et laisse-la remonter à hauteur des yeux. Erreur fréquente : plier les coudes et pousser la barre vers le bas.',
  },
  facePull: {
    name: 'Face pull',
    description:
      'Règle la corde à hauteur du visage et recule jusqu’à tendre les bras. Tire-la vers le front, mains écartées, pouces vers l’arrière. Erreur fréquente : charger au point d’en faire un rowing vers le cou.',
  },
  bandPullApart: {
    name: 'Écarté arrière à l’élastique',
    description:
      'Tiens un élastique devant la poitrine, bras tendus, épaules basses. Écarte les mains jusqu’à ce que l’élastique touche la poitrine et reviens lentement. Erreur fréquente : creuser le bas du dos pour aller plus loin.',
  },
  barbellShrug: {
    name: 'Haussements d’épaules à la barre',
    description:
      'Debout, tiens la barre à bout de bras devant les cuisses. Monte les épaules tout droit vers les oreilles, tiens un instant et redescends. Erreur fréquente : faire rouler les épaules.',
  },
  dumbbellShrug: {
    name: 'Haussements d’épaules aux haltères',
    description:
      'Debout, buste droit, un haltère dans chaque main le long du corps. Monte les épaules le plus haut possible, tiens un instant et redescends complètement. Erreur fréquente : plier les bras pour s’aider.',
  },
  backExtension: {
    name: 'Extensions lombaires',
    description:
      'Règle le coussin juste sous les os du bassin et laisse pendre le buste. Remonte jusqu’à aligner tout le corps, puis redescends lentement. Erreur fréquente : prendre de l’élan et monter au-delà de l’alignement.',
  },
  overheadPress: {
    name: 'Développé militaire',
    description:
      'Pose la barre sur l’avant des épaules, coudes dessous, fessiers serrés. Pousse-la tout droit, près du visage, et finis la tête entre les bras. Erreur fréquente : se pencher en arrière et pousser avec les pectoraux.',
  },
  seatedDumbbellPress: {
    name: 'Développé assis aux haltères',
    description:
      'Assieds-toi contre un dossier presque vertical, haltères à côté des oreilles. Pousse jusqu’à tendre les bras et redescends à hauteur des oreilles. Erreur fréquente : creuser le bas du dos et le décoller du dossier.',
  },
  arnoldPress: {
    name: 'Développé Arnold',
    description:
      'Tiens les haltères devant le menton, paumes vers toi. Ouvre les coudes et tourne les paumes vers l’avant en poussant ; fais l’inverse en descendant. Erreur fréquente : tourner d’abord et pousser ensuite, au lieu de tout faire en même temps.',
  },
  machineShoulderPress: {
    name: 'Développé épaules à la machine',
    description:
      'Règle le siège pour que les poignées partent à hauteur d’épaules. Pousse jusqu’à avoir les bras presque tendus et redescends les mains à hauteur des oreilles. Erreur fréquente : s’arrêter trop haut et ne jamais travailler le bas du mouvement.',
  },
  pushPress: {
    name: 'Push press',
    description:
      'Pose la barre sur l’avant des épaules, pieds sous les hanches. Fléchis tout droit d’une dizaine de centimètres, pousse fort avec les jambes et termine avec les bras. Erreur fréquente : basculer sur la pointe des pieds en fléchissant.',
  },
  landminePress: {
    name: 'Développé landmine à un bras',
    description:
      'Tiens à l’épaule le bout d’une barre ancrée au sol, le pied opposé devant. Pousse vers le haut et vers l’avant, laisse l’omoplate suivre et reviens lentement. Erreur fréquente : tourner le buste pour repousser la barre.',
  },
  kettlebellPress: {
    name: 'Développé kettlebell à un bras',
    description:
      'Tiens la kettlebell à l’épaule, poignet droit, abdos serrés. Pousse-la jusqu’à avoir le bras contre l’oreille et redescends par le même chemin. Erreur fréquente : se pencher du côté opposé à la charge.',
  },
  pikePushUp: {
    name: 'Pompes piquées',
    description:
      'En position de pompe, rapproche les pieds des mains jusqu’à avoir les hanches hautes. Descends la tête au sol devant les mains et repousse. Erreur fréquente : baisser les hanches et en faire une pompe classique.',
  },
  handstandPushUp: {
    name: 'Pompes en équilibre sur les mains',
    description:
      'Monte en équilibre contre un mur, les mains posées à une vingtaine de centimètres. Descends la tête au sol devant les mains et pousse jusqu’à tendre les bras. Erreur fréquente : se laisser tomber sur la tête au lieu de contrôler la descente.',
  },
  lateralRaise: {
    name: 'Élévations latérales aux haltères',
    description:
      'Debout, haltères le long du corps, coudes légèrement fléchis. Monte les bras sur les côtés jusqu’à hauteur d’épaules, en guidant avec les coudes, et redescends lentement. Erreur fréquente : lancer les haltères d’un coup de hanches.',
  },
  cableLateralRaise: {
    name: 'Élévations latérales à la poulie',
    description:
      'Place-toi à côté de la poulie basse et prends la poignée avec la main la plus éloignée. Monte le bras sur le côté à hauteur d’épaule et redescends jusqu’à ce que le câble le ramène devant toi. Erreur fréquente : hausser l’épaule pour monter la charge.',
  },
  machineLateralRaise: {
    name: 'Élévations latérales à la machine',
    description:
      'Règle le siège pour aligner tes épaules sur l’axe de la machine. Pousse les coussins avec les coudes jusqu’à hauteur d’épaules et redescends lentement. Erreur fréquente : tirer avec les mains au lieu de pousser avec les coudes.',
  },
  frontRaise: {
    name: 'Élévations frontales aux haltères',
    description:
      'Debout, haltères devant les cuisses. Monte les bras devant toi à hauteur des yeux et redescends en contrôlant. Erreur fréquente : se pencher en arrière pour lancer la charge.',
  },
  rearDeltFly: {
    name: 'Oiseau aux haltères',
    description:
      'Penche-toi jusqu’à avoir la poitrine face au sol, bras relâchés, coudes souples. Ouvre les bras sur les côtés jusqu’à hauteur d’épaules et redescends lentement. Erreur fréquente : tirer les coudes en arrière comme pour un rowing.',
  },
  reversePecDeck: {
    name: 'Pec deck inversé',
    description:
      'Assieds-toi, poitrine contre le dossier, poignées à hauteur d’épaules. Ouvre les bras jusqu’à les aligner avec le corps et reviens lentement. Erreur fréquente : serrer d’abord les omoplates, si bien que c’est le dos qui travaille.',
  },
  uprightRow: {
    name: 'Tirage menton à la barre',
    description:
      'Tiens la barre devant les cuisses, mains écartées au moins à largeur d’épaules. Tire les coudes vers le haut et l’extérieur jusqu’à hauteur d’épaules et redescends lentement. Erreur fréquente : prendre serré et monter jusqu’au menton, ce qui pince les épaules.',
  },
  backSquat: {
    name: 'Squat à la barre',
    description:
      'Pose la barre sur le haut du dos, pas sur le cou ; pieds à largeur d’épaules, pointes légèrement ouvertes. Descends entre les talons jusqu’à passer les hanches sous les genoux et remonte tout droit. Erreur fréquente : laisser les genoux rentrer.',
  },
  frontSquat: {
    name: 'Squat avant',
    description:
      'Pose la barre sur l’avant des épaules, coudes hauts. Descends tout droit, buste redressé, et pousse les coudes vers le haut en remontant. Erreur fréquente : baisser les coudes, ce qui fait rouler la barre vers l’avant.',
  },
  gobletSquat: {
    name: 'Goblet squat',
    description:
      'Tiens un haltère à la verticale contre la poitrine, pieds à largeur d’épaules. Descends jusqu’à passer les coudes entre les genoux et remonte, poitrine haute. Erreur fréquente : décoller les talons du sol.',
  },
  legPress: {
    name: 'Presse à cuisses',
    description:
      'Pieds au milieu du plateau, à largeur de hanches, bas du dos plaqué au dossier. Descends le plateau jusqu’à bien plier les genoux et pousse sans les verrouiller. Erreur fréquente : descendre au point que le bassin s’enroule et se décolle du dossier.',
  },
  hackSquat: {
    name: 'Hack squat',
    description:
      'Épaules sous les coussins, dos plaqué, pieds au milieu du plateau. Descends aussi bas que possible, talons à plat, et repousse. Erreur fréquente : descendre moins bas pour mettre plus lourd.',
  },
  bulgarianSplitSquat: {
    name: 'Squat bulgare',
    description:
      'Pose le pied arrière sur un banc, le pied avant un grand pas devant. Descends tout droit jusqu’à ce que le genou arrière frôle le sol, puis pousse. Erreur fréquente : pousser avec la jambe arrière.',
  },
  walkingLunge: {
    name: 'Fentes marchées aux haltères',
    description:
      'Debout, un haltère dans chaque main, de la place devant toi. Fais un grand pas, descends jusqu’à ce que le genou arrière frôle le sol et enchaîne avec le pas suivant. Erreur fréquente : marcher comme sur un fil et perdre l’équilibre.',
  },
  reverseLunge: {
    name: 'Fentes arrière aux haltères',
    description:
      'Debout, pieds à largeur de hanches, un haltère dans chaque main. Recule d’un pas, descends le genou arrière au ras du sol et remonte avec la jambe avant. Erreur fréquente : laisser le talon avant se décoller.',
  },
  stepUp: {
    name: 'Montées sur banc aux haltères',
    description:
      'Pose tout le pied sur un banc à peu près à hauteur de genou. Monte sur cette jambe sans pousser avec l’autre et redescends lentement. Erreur fréquente : sauter avec le pied resté au sol.',
  },
  legExtension: {
    name: 'Leg extension',
    description:
      'Aligne tes genoux sur l’axe de la machine, boudin juste au-dessus des pieds. Tends complètement les jambes, tiens un instant et redescends lentement. Erreur fréquente : lancer la charge d’un coup de pied.',
  },
  romanianDeadlift: {
    name: 'Soulevé de terre roumain à la barre',
    description:
      'Debout, barre à hauteur de hanches, genoux souples, omoplates basses. Recule les hanches, la barre le long des jambes, jusqu’à ce que les ischios te bloquent, puis redresse-toi. Erreur fréquente : plier les genoux pour descendre plus bas.',
  },
  dumbbellRomanianDeadlift: {
    name: 'Soulevé de terre roumain aux haltères',
    description:
      'Debout, haltères devant les cuisses, genoux souples. Recule les hanches, dos plat, jusqu’à étirer les ischios, puis redresse-toi. Erreur fréquente : arrondir le dos pour toucher le sol.',
  },
  sumoDeadlift: {
    name: 'Soulevé de terre sumo',
    description:
      'Écarte largement les pieds, pointes ouvertes, tibias contre la barre, et saisis-la entre les genoux. Pousse le sol vers l’extérieur, garde la poitrine haute et redresse-toi avec la barre. Erreur fréquente : laisser les hanches monter en premier.',
  },
  trapBarDeadlift: {
    name: 'Soulevé de terre à la trap bar',
    description:
      'Place-toi au centre de la trap bar et saisis les poignées, dos plat. Repousse le sol jusqu’à te redresser complètement et redescends en contrôlant. Erreur fréquente : se pencher en arrière en fin de mouvement.',
  },
  goodMorning: {
    name: 'Good morning à la barre',
    description:
      'Pose une barre légère sur le haut du dos, comme pour un squat, genoux souples. Recule les hanches jusqu’à avoir le buste presque parallèle au sol, puis redresse-toi. Erreur fréquente : commencer trop lourd et arrondir le dos.',
  },
  lyingLegCurl: {
    name: 'Leg curl allongé',
    description:
      'Allonge-toi à plat ventre, genoux juste au-delà du bord, boudin au-dessus des talons. Ramène les talons vers les fesses et redescends lentement. Erreur fréquente : décoller les hanches du banc.',
  },
  seatedLegCurl: {
    name: 'Leg curl assis',
    description:
      'Aligne tes genoux sur l’axe de la machine et bloque le boudin sur les cuisses. Tire les talons sous le siège et laisse les jambes se tendre lentement. Erreur fréquente : laisser la charge repartir d’un coup.',
  },
  nordicCurl: {
    name: 'Nordic curl',
    description:
      'Agenouille-toi sur un tapis, chevilles bloquées, hanches tendues. Descends vers l’avant le plus lentement possible, rattrape-toi avec les mains et repousse. Erreur fréquente : plier les hanches pour se faciliter la tâche.',
  },
  standingCalfRaise: {
    name: 'Extensions des mollets debout',
    description:
      'Pose l’avant des pieds sur le bord, épaules sous les coussins. Laisse descendre les talons jusqu’à étirer les mollets, puis monte le plus haut possible. Erreur fréquente : rebondir en bas.',
  },
  seatedCalfRaise: {
    name: 'Extensions des mollets assis',
    description:
      'Assieds-toi, coussins sur les cuisses près des genoux, talons dans le vide. Laisse descendre les talons, tiens l’étirement un instant et monte sur la pointe des pieds. Erreur fréquente : enchaîner des demi-répétitions rapides.',
  },
  hipAdduction: {
    name: 'Machine à adducteurs',
    description:
      'Assieds-toi, buste droit, coussins à l’intérieur des genoux, avec une ouverture large mais confortable. Serre les jambes, tiens un instant et rouvre lentement. Erreur fréquente : laisser la charge écarter les jambes d’un coup.',
  },
  bodyweightSquat: {
    name: 'Squat au poids du corps',
    description:
      'Debout, pieds à largeur d’épaules, bras devant toi. Descends jusqu’à passer les hanches sous les genoux et remonte. Erreur fréquente : basculer sur la pointe des pieds.',
  },
  wallSit: {
    name: 'Chaise contre le mur',
    description:
      'Plaque le dos contre un mur et glisse jusqu’à avoir les genoux à angle droit. Tiens la position, tout le dos contre le mur, et continue à respirer. Erreur fréquente : poser les mains sur les cuisses.',
  },
  kettlebellSwing: {
    name: 'Swing avec kettlebell',
    description:
      'Place-toi un pas derrière la kettlebell, penche-toi depuis les hanches et envoie-la en arrière entre les jambes. Projette les hanches vers l’avant pour la faire flotter à hauteur de poitrine, puis laisse-la revenir. Erreur fréquente : faire un squat et lever la kettlebell avec les bras.',
  },
  barbellCurl: {
    name: 'Curl à la barre',
    description:
      'Debout, barre à bout de bras, paumes vers l’avant, coudes près du corps. Monte la barre vers le haut de la poitrine et redescends jusqu’à tendre les bras. Erreur fréquente : se pencher en arrière pour balancer la barre.',
  },
  ezBarCurl: {
    name: 'Curl à la barre EZ',
    description:
      'Prends la barre sur ses parties inclinées, coudes près du corps. Monte-la en ne bougeant que les avant-bras et redescends lentement. Erreur fréquente : laisser les coudes partir vers l’avant.',
  },
  dumbbellCurl: {
    name: 'Curl aux haltères',
    description:
      'Debout, haltères le long du corps, paumes vers l’intérieur. Monte en tournant les paumes vers le haut et redescends jusqu’à tendre les bras. Erreur fréquente : sauter la moitié basse du mouvement.',
  },
  inclineDumbbellCurl: {
    name: 'Curl incliné aux haltères',
    description:
      'Adosse-toi à un banc réglé à environ 60 degrés et laisse pendre les bras. Monte en ne bougeant que les avant-bras et redescends jusqu’à l’étirement complet. Erreur fréquente : avancer les coudes, ce qui supprime l’étirement.',
  },
  hammerCurl: {
    name: 'Curl marteau',
    description:
      'Debout, haltères le long du corps, pouces vers l’avant. Monte en gardant les pouces vers le haut et redescends lentement. Erreur fréquente : balancer les haltères avec les hanches.',
  },
  preacherCurl: {
    name: 'Curl au pupitre',
    description:
      'Règle le siège pour que les aisselles reposent en haut du pupitre. Monte la barre jusqu’à avoir les avant-bras à la verticale et redescends jusqu’à presque tendre les bras. Erreur fréquente : laisser tomber la barre en fin de descente.',
  },
  concentrationCurl: {
    name: 'Curl concentré',
    description:
      'Assieds-toi et cale l’arrière du bras contre l’intérieur de la cuisse. Monte l’haltère vers l’épaule, contracte et redescends complètement. Erreur fréquente : tirer l’épaule en arrière pour s’aider.',
  },
  cableCurl: {
    name: 'Curl à la poulie basse',
    description:
      'Place-toi près de la poulie basse, barre à deux mains, paumes vers le haut. Monte vers le haut de la poitrine sans bouger les coudes et freine le câble à la descente. Erreur fréquente : se placer si loin que le câble tire vers l’avant.',
  },
  ropeHammerCurl: {
    name: 'Curl marteau à la corde',
    description:
      'Fixe une corde à la poulie basse et tiens-la pouces vers le haut. Monte-la vers les épaules, écarte un peu les bouts et redescends lentement. Erreur fréquente : casser les poignets pour finir le mouvement.',
  },
  bandCurl: {
    name: 'Curl à l’élastique',
    description:
      'Mets les deux pieds sur l’élastique et tiens les bouts, paumes vers l’avant. Monte les mains vers les épaules et redescends lentement en résistant à l’élastique. Erreur fréquente : serrer tellement les pieds que l’élastique se détend en bas.',
  },
  closeGripBenchPress: {
    name: 'Développé couché prise serrée',
    description:
      'Allonge-toi comme au développé couché et prends la barre à largeur d’épaules. Descends-la sur le bas des pectoraux, coudes près du corps, et pousse. Erreur fréquente : prendre si serré que les poignets font mal.',
  },
  tricepsPushdown: {
    name: 'Extension des triceps à la poulie haute',
    description:
      'Face à la poulie haute, barre à hauteur de poitrine, coudes près du corps. Pousse la barre vers le bas jusqu’à tendre les bras et laisse-la remonter à la poitrine. Erreur fréquente : se pencher sur la barre et pousser avec les épaules.',
  },
  ropePushdown: {
    name: 'Extension des triceps à la corde',
    description:
      'Tiens la corde à la poulie haute, coudes près du corps. Pousse vers le bas, écarte les bouts de chaque côté des cuisses et remonte sans bouger les coudes. Erreur fréquente : laisser les coudes monter et avancer.',
  },
  overheadCableExtension: {
    name: 'Extension des triceps à la poulie au-dessus de la tête',
    description:
      'Dos à la poulie, corde derrière la tête, un pied devant. Tends les bras vers le haut et l’avant, puis laisse descendre les avant-bras jusqu’à sentir l’étirement. Erreur fréquente : trop ouvrir les coudes.',
  },
  skullCrusher: {
    name: 'Barre au front',
    description:
      'Allonge-toi sur un banc, barre au-dessus du front, bras légèrement inclinés vers l’arrière. Plie seulement les coudes jusqu’à amener la barre juste derrière la tête, puis tends-les. Erreur fréquente : bouger tout le bras et en faire un développé.',
  },
  dumbbellOverheadExtension: {
    name: 'Extension des triceps avec haltère au-dessus de la tête',
    description:
      'Assieds-toi, buste droit, et tiens un haltère au-dessus de la tête, les deux mains sous le disque du haut. Descends-le derrière la tête, coudes vers le haut, et tends les bras. Erreur fréquente : creuser le bas du dos.',
  },
  dumbbellKickback: {
    name: 'Kickback aux haltères',
    description:
      'Penche-toi et garde les coudes hauts, dans l’alignement du buste. Tends complètement les bras, tiens un instant et replie-les. Erreur fréquente : balancer tout le bras.',
  },
  benchDip: {
    name: 'Dips sur banc',
    description:
      'Mains sur le bord d’un banc derrière toi, jambes devant, hanches près du banc. Plie les coudes à angle droit et pousse jusqu’à tendre les bras. Erreur fréquente : descendre si bas que les épaules font mal.',
  },
  assistedDip: {
    name: 'Dips assistés',
    description:
      'Choisis le poids que la machine porte pour toi, agenouille-toi sur le support et garde le buste droit. Descends jusqu’à avoir les coudes à angle droit et pousse. Erreur fréquente : se pencher vers l’avant, ce qui reporte le travail sur les pectoraux.',
  },
  diamondPushUp: {
    name: 'Pompes diamant',
    description:
      'Mets-toi en position de pompe, pouces et index joints sous la poitrine. Descends la poitrine sur les mains, coudes près du corps, et repousse. Erreur fréquente : laisser les coudes s’ouvrir.',
  },
  wristCurl: {
    name: 'Flexion des poignets à la barre',
    description:
      'Pose les avant-bras sur un banc, paumes vers le haut, poignets juste au-delà du bord. Laisse la barre rouler vers les doigts, puis referme les mains et fléchis les poignets. Erreur fréquente : décoller les avant-bras du banc.',
  },
  reverseWristCurl: {
    name: 'Extension des poignets aux haltères',
    description:
      'Pose les avant-bras sur un banc, paumes vers le bas, poignets juste au-delà du bord. Monte le dos des mains le plus haut possible et redescends lentement. Erreur fréquente : prendre trop lourd pour monter les poignets jusqu’en haut.',
  },
  reverseCurl: {
    name: 'Curl inversé à la barre',
    description:
      'Tiens la barre paumes vers le bas, mains à largeur d’épaules. Monte-la, poignets droits et coudes fixes, puis redescends lentement. Erreur fréquente : laisser tomber les poignets.',
  },
  farmersWalk: {
    name: 'Marche du fermier',
    description:
      'Ramasse deux haltères lourds, dos plat, et redresse-toi. Marche à petits pas rapides, épaules basses, jusqu’à la fin du temps. Erreur fréquente : se pencher vers l’avant quand la prise fatigue.',
  },
  deadHang: {
    name: 'Suspension à la barre',
    description:
      'Prends la barre à largeur d’épaules, pouces autour. Suspends-toi bras tendus, continue à respirer et redescends avant que la prise lâche. Erreur fréquente : se balancer ou se laisser tomber de la barre.',
  },
  crunch: {
    name: 'Crunch',
    description:
      'Allonge-toi sur le dos, genoux pliés, mains à côté de la tête. Enroule le buste pour décoller les omoplates, souffle et redescends en déroulant. Erreur fréquente : tirer sur la nuque.',
  },
  cableCrunch: {
    name: 'Crunch à la poulie',
    description:
      'Agenouille-toi face à la poulie haute et tiens la corde à côté de la tête. Arrondis le dos et amène les coudes vers les cuisses sans bouger les hanches ; remonte lentement. Erreur fréquente : plier les hanches en gardant le dos droit.',
  },
  declineSitUp: {
    name: 'Sit-up sur banc décliné',
    description:
      'Cale tes pieds et croise les bras sur la poitrine, avec un disque si c’est trop facile. Enroule-toi de la tête aux hanches et déroule lentement. Erreur fréquente : lancer les bras vers l’avant pour prendre de l’élan.',
  },
  reverseCrunch: {
    name: 'Crunch inversé',
    description:
      'Allonge-toi sur le dos, genoux au-dessus des hanches, mains au sol. Enroule le bassin vers les côtes et redescends lentement. Erreur fréquente : balancer les jambes au lieu d’enrouler le bassin.',
  },
  hangingKneeRaise: {
    name: 'Relevés de genoux suspendu',
    description:
      'Suspends-toi à une barre, bras tendus, jambes immobiles. Ramène les genoux vers la poitrine, enroule le bassin et redescends lentement. Erreur fréquente : enchaîner les répétitions en se balançant.',
  },
  hangingLegRaise: {
    name: 'Relevés de jambes suspendu',
    description:
      'Suspends-toi à une barre, bras et jambes tendus. Monte les jambes au moins à hauteur de hanches, enroule le bassin et redescends lentement. Erreur fréquente : lever seulement les jambes, sans enrouler le bassin.',
  },
  bicycleCrunch: {
    name: 'Crunch bicyclette',
    description:
      'Allonge-toi sur le dos, omoplates décollées du sol, mains à côté de la tête. Tourne une épaule vers le genou opposé pendant que l’autre jambe se tend, puis change de côté. Erreur fréquente : aller trop vite et ne tourner que les coudes.',
  },
  russianTwist: {
    name: 'Russian twist',
    description:
      'Assieds-toi, buste incliné en arrière, dos droit, un poids devant la poitrine. Tourne la poitrine d’un côté à l’autre et laisse le poids suivre. Erreur fréquente : ne bouger que les bras.',
  },
  abWheelRollout: {
    name: 'Roue abdominale',
    description:
      'Agenouille-toi, la roue sous les épaules, et rentre le bassin. Roule vers l’avant tant que le dos reste plat et reviens en tirant avec les abdos. Erreur fréquente : laisser le bas du dos se creuser.',
  },
  deadBug: {
    name: 'Dead bug',
    description:
      'Allonge-toi sur le dos, bras vers le plafond, genoux au-dessus des hanches, bas du dos plaqué au sol. Descends le bras et la jambe opposés en soufflant, reviens et change de côté. Erreur fréquente : laisser le bas du dos se décoller du sol.',
  },
  pallofPress: {
    name: 'Pallof press',
    description:
      'Place-toi de profil par rapport à une poulie réglée à hauteur de poitrine et tiens la poignée à deux mains contre toi. Tends les bras droit devant, tiens deux respirations et reviens. Erreur fréquente : laisser le câble faire tourner le buste.',
  },
  plank: {
    name: 'Planche',
    description:
      'Coudes sous les épaules, corps aligné, fessiers serrés. Tiens la position, repousse le sol et continue à respirer. Erreur fréquente : laisser le bassin s’affaisser ou le monter trop haut.',
  },
  sidePlank: {
    name: 'Planche latérale',
    description:
      'Allonge-toi sur le côté, coude sous l’épaule, pieds joints. Monte les hanches jusqu’à aligner le corps et tiens ; puis change de côté. Erreur fréquente : laisser l’épaule du haut rouler vers l’avant.',
  },
  hipThrust: {
    name: 'Hip thrust à la barre',
    description:
      'Haut du dos contre un banc, barre avec protection sur les hanches, tibias à la verticale en haut du mouvement. Monte les hanches jusqu’à avoir le buste parallèle au sol, côtes basses, et redescends en contrôlant. Erreur fréquente : cambrer le dos au lieu de tendre les hanches.',
  },
  machineHipThrust: {
    name: 'Hip thrust à la machine',
    description:
      'Attache la ceinture sur les hanches et place les pieds pour finir les tibias à la verticale. Monte les hanches, contracte un instant et redescends lentement. Erreur fréquente : pousser sur la pointe des pieds.',
  },
  gluteBridge: {
    name: 'Pont fessier',
    description:
      'Allonge-toi sur le dos, pieds à plat près des fesses. Pousse dans les talons jusqu’à aligner le corps des genoux aux épaules. Erreur fréquente : sortir les côtes et cambrer le dos.',
  },
  singleLegGluteBridge: {
    name: 'Pont fessier sur une jambe',
    description:
      'Allonge-toi sur le dos, un pied à plat, l’autre jambe en l’air. Monte les hanches avec une seule jambe, garde le bassin horizontal et redescends lentement. Erreur fréquente : laisser tomber le côté libre du bassin.',
  },
  cableGluteKickback: {
    name: 'Kickback fessier à la poulie',
    description:
      'Attache la sangle à la cheville, mets-toi face à la poulie basse et penche-toi un peu. Pousse la jambe en arrière jusqu’à tendre la hanche et reviens lentement. Erreur fréquente : cambrer le dos pour lancer la jambe plus haut.',
  },
  hipAbduction: {
    name: 'Machine à abducteurs',
    description:
      'Assieds-toi, coussins à l’extérieur des genoux ; penche-toi vers l’avant pour cibler davantage le haut des fessiers. Écarte les genoux, tiens un instant et referme lentement. Erreur fréquente : laisser la charge refermer les jambes d’un coup.',
  },
  lateralBandWalk: {
    name: 'Marche latérale à l’élastique',
    description:
      'Passe un élastique court autour des jambes, au-dessus des genoux, et descends en quart de squat. Marche de côté, élastique tendu, pointes vers l’avant, puis reviens. Erreur fréquente : ramener les pieds l’un contre l’autre, ce qui détend l’élastique.',
  },
  cablePullThrough: {
    name: 'Pull through à la poulie',
    description:
      'Place-toi dos à la poulie basse et prends la corde entre les jambes. Recule les hanches jusqu’à étirer les ischios, puis pousse le bassin vers l’avant. Erreur fréquente : tirer la corde avec les bras.',
  },
}
