/**
 * Holds the French release notes together with the headings around them. Under changelog the first
 * key is the major number, the second level is the minor number, and the numbered pairs inside are
 * the news items of that release. Major 3 is an object with string keys, while major 4 is an array
 * whose positions serve as minor numbers. Code that walks the notes therefore has to cope with
 * both shapes. Title and description of one item are tied together by their shared number prefix
 * and nothing else.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Ajoute tes élastiques avec leur couleur et leur résistance, puis choisis-les en notant une série. Tu peux en combiner jusqu’à cinq.',
        '1_title': 'Élastiques',
        '2_description':
          'Saisis ta charge et vois quels disques mettre de chaque côté de la barre. Tu peux aussi indiquer les disques de ta salle.',
        '2_title': 'Charger la barre',
        '3_description':
          'Choisis quand te rappeler de noter ton poids et tes mensurations : chaque jour, chaque semaine ou chaque mois.',
        '3_title': 'Rappels',
      },
      '2': {
        '1_description':
          'Réunis des exercices en superset et note-les tour par tour. Tu peux changer leur ordre à tout moment.',
        '1_title': 'Supersets',
        '2_description':
          'Marque une série comme échauffement ou dropset. Les échauffements ont leur propre lettre, tes séries de travail restent faciles à compter.',
        '2_title': 'Types de séries',
        '3_description':
          'Le minuteur de repos marque les 3 dernières secondes par des bips : tu peux ranger ton téléphone entre les séries.',
        '3_title': 'Son du minuteur',
        '4_description':
          'Note le réglage du siège, ta prise ou tout ce que tu veux retenir. Tes notes s’affichent sous l’exercice.',
        '4_title': 'Notes d’exercice',
      },
      '3': {
        '1_description':
          'Range tes routines dans des dossiers et déplace-les à ta guise. Celles sans dossier restent en haut de la liste.',
        '1_title': 'Dossiers de routines',
        '2_description':
          'Maintiens l’icône de l’app pour lancer une routine, ajouter ton poids ou ouvrir un calculateur.',
        '2_title': 'Raccourcis de l’écran d’accueil',
      },
      '4': {
        '1_description':
          'Exporte les séances de n’importe quelle période en CSV et ouvre-les dans ton tableur. L’export se trouve dans les réglages.',
        '1_title': 'Export CSV',
      },
      '5': {
        '1_description':
          'Note la difficulté d’une série en RIR ou en RPE. Choisis ton échelle dans les réglages de séance, en émojis si tu veux.',
        '1_title': 'RIR et RPE',
        '2_description':
          'Saisis ta dernière série et vois quelle charge prendre pour un autre nombre de répétitions et un autre effort.',
        '2_title': 'Calculateur RIR/RPE',
      },
      '6': {
        '1_description':
          'Planifie des semaines à l’avance et sache toujours quelle séance t’attend. Suis ton programme ou choisis-en un tout fait.',
        '1_title': 'Programmes',
        '2_description':
          'Découpe un programme en blocs et en semaines. Duplique une semaine, déplace-la ou déplace ses séances sans tout ressaisir.',
        '2_title': 'Blocs et semaines',
        '3_description':
          'Chaque passage d’un programme est une session, avec sa propre progression. Tu peux l’abandonner et la reprendre plus tard.',
        '3_title': 'Sessions de programme',
        '4_description':
          'Fixe l’intensité en RIR, en RPE ou en pourcentage de ton 1RM, et laisse l’app calculer la charge de chaque série.',
        '4_title': 'Indicateur de charge',
        '5_description':
          'Prévois le tempo de chaque série et retrouve-le pendant ta séance. Active la colonne dans les réglages de séance.',
        '5_title': 'Tempo',
      },
      '7': {
        '1_description':
          'Vois d’un coup d’œil les muscles travaillés. Plus un muscle reçoit de volume, plus sa couleur est vive.',
        '1_title': 'Carte des muscles',
        '2_description':
          'Mesure ta taille, tes bras, tes jambes et suis leur évolution. Masque les mesures dont tu n’as pas besoin.',
        '2_title': 'Mensurations',
        '3_description':
          'Ouvre le calendrier du journal pour voir tes jours d’entraînement, et touche un jour pour ouvrir sa séance.',
        '3_title': 'Calendrier des séances',
      },
      '8': {
        '1_description':
          'Montre qui tu es avec une photo, une bio et tes réseaux. Tu peux rendre ton profil privé à tout moment.',
        '1_title': 'Profil public',
        '2_description':
          'Suis tes amis et vois leurs dernières séances dans ton fil, avec exercices, volume et records.',
        '2_title': 'Fil',
        '3_description':
          'Encourage tes amis d’un J’aime, ou pose-leur une question en commentaire.',
        '3_title': 'Commentaires et J’aime',
        '4_description':
          'Envoie le lien de ton profil à qui tu veux. Il marche aussi pour ceux qui n’ont pas encore l’app.',
        '4_title': 'Partage ton profil',
        '5_description':
          'Partage une image des muscles travaillés et le résumé de ta séance dans l’app de ton choix.',
        '5_title': 'Partage ta séance',
        '6_description':
          'Abonnés, commentaires et invitations sont réunis dans une liste. Balaie pour supprimer, ou marque tout comme lu.',
        '6_title': 'Liste des notifications',
        '7_description':
          'Décide qui voit ton profil et quelles nouvelles tu reçois de nous, sur un seul écran.',
        '7_title': 'Réglages de confidentialité',
      },
      '9': {
        '1_description':
          'L’app suggère la charge de ta prochaine série d’après tes résultats et ton RIR ou RPE. Active-le dans les réglages de séance.',
        '1_title': 'Suggestions de charge',
      },
      '10': {
        '1_description':
          'Vois ton repos et ta prochaine série sur l’écran verrouillé de ton iPhone. Plus besoin de le déverrouiller entre les séries.',
        '1_title': 'Minuteur sur l’écran verrouillé',
      },
      '11': {
        '1_description':
          'Teste la charge maximale que tu peux soulever une fois. Ton programme s’en sert pour calculer tes charges.',
        '1_title': 'Test de charge maximale',
      },
      '12': {
        '1_description':
          'Trenvo parle maintenant onze langues, dont le japonais, le chinois et l’arabe. Choisis la tienne dans les réglages.',
        '1_title': 'Plus de langues',
        '2_description':
          'Choisis ton style parmi les nouveaux thèmes sombres et clairs. L’app en change en même temps que ton téléphone.',
        '2_title': 'Nouveaux thèmes',
        '3_description':
          'Tu connais tes exercices en anglais ? Affiche leurs noms anglais d’un seul geste dans les réglages.',
        '3_title': 'Noms des exercices en anglais',
        '4_description':
          'La machine est prise ? Remplace l’exercice par un autre qui cible les mêmes muscles, sans quitter ta séance.',
        '4_title': 'Exercices alternatifs',
      },
      '13': {
        '1_description':
          'Choisis une métrique par exercice, comme le 1RM ou l’écart de volume, et vois-la à côté de chaque série.',
        '1_title': 'Des métriques pendant la séance',
        '2_description':
          'Choisis les colonnes à voir pendant la séance. Tu peux en afficher jusqu’à quatre.',
        '2_title': 'Choisis tes colonnes',
        '3_description':
          'Compare jusqu’à trois courbes, par exemple 1RM, volume et répétitions, et mesure le chemin parcouru.',
        '3_title': 'Graphiques d’exercice',
        '4_description':
          'Change la charge d’une touche sur le clavier de séance. Règle tes paliers pour les barres, les haltères et les machines.',
        '4_title': 'Boutons plus et moins',
        '5_description':
          'Ton écran peut rester allumé tant que la séance est ouverte. L’option se trouve dans les réglages de séance.',
        '5_title': 'Garder l’écran allumé',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo est aussi fait pour les coachs. Avec un compte coach, tu peux :\n• inviter des élèves et suivre leurs progrès\n• attribuer des programmes\n• noter les séances avec tes élèves',
        '1_title': 'Mode coach',
        '2_description':
          'Écris à tes amis, ton coach ou tes élèves dans l’app. Tu vois quand ton message a été lu.',
        '2_title': 'Discussions',
        '3_description':
          'Envoie une séance, une routine ou un programme entier dans une discussion. L’autre peut l’enregistrer et s’y mettre aussitôt.',
        '3_title': 'Envoie tes séances',
        '4_description':
          'Ouvre le profil de ton coach pour trouver les programmes qu’il t’a attribués. Ses notes figurent dans les détails de chacun.',
        '4_title': 'Les programmes de ton coach',
        '5_description':
          'Les coachs gardent au même endroit les notes, blessures, dates de contact et de paiement de chaque élève.',
        '5_title': 'Notes sur les élèves',
      },
      {
        '1_description':
          'Crée plusieurs semaines d’un coup. Choisis le nombre de semaines et de séances, ajoute tes exercices, et le programme est prêt.',
        '1_title': 'Générateur de mésocycle',
        '2_description':
          'Enregistre une semaine comme modèle et charge-la dans chaque nouveau programme. Fini la double saisie.',
        '2_title': 'Modèles de microcycle',
        '3_description':
          'Les coachs peuvent ranger leurs programmes dans des dossiers, en liste ou en cartes.',
        '3_title': 'Dossiers de programmes',
        '4_description':
          'Tu cherches un coach ? Trouve-le dans l’app, consulte ses services sur son profil et demande un coaching d’un geste.',
        '4_title': 'Recherche de coach',
        '5_description':
          'Laisse de nouveaux clients te trouver. Rends ton profil public dans les réglages de confidentialité et complète-le avec tes services, ton mode de travail et ton lieu pour apparaître dans la recherche.',
        '5_title': 'Trouve de nouveaux clients',
      },
      {
        '1_description':
          'La bibliothèque fait peau neuve. Groupe les exercices par partie du corps ou type de charge et trouve le bon en un instant.',
        '1_title': 'Nouvelle bibliothèque d’exercices',
        '2_description':
          'Touche un muscle sur la silhouette pour voir ses exercices. Combine-le avec les filtres de partie du corps et de charge.',
        '2_title': 'Filtre par muscle',
        '3_description':
          'Trie tes exercices de A à Z, dans toute la bibliothèque ou dans chaque groupe.',
        '3_title': 'Ordre alphabétique',
        '4_description':
          'Trie par popularité pour voir en premier les exercices les plus pratiqués.',
        '4_title': 'Les plus populaires d’abord',
        '5_description':
          'Tu ne veux voir que tes exercices et ceux de notre bibliothèque ? Masque ceux des autres d’un seul geste.',
        '5_title': 'Masque les exercices des autres',
      },
    ],
  },
  changelog_title: 'Historique des versions',
  see_full_changelog: 'Voir toutes les nouveautés',
  title: 'Nouveautés de {{app_name}}',
}
