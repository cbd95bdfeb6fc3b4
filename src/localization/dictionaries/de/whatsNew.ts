/**
 * Holds the German changelog as numbered pairs, where N_title and N_description belong together
 * and N starts at 1 in each group. The two top-level groups differ in shape: '3' is an object with
 * keys '1' to '13', while '4' is an array counted from 0. So changelog['3']['1'] is its first
 * group, but changelog['4'][1] is the second one, starting with 'Mesozyklus-Generator'.
 * Integer-like keys enumerate in ascending numeric order, which puts '10' after '9'. Inserting an
 * array entry anywhere but at the end shifts the later indexes, and a new pair needs both keys
 * under the same number.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Leg deine Widerstandsbänder mit Farbe und Widerstand an und wähle sie beim Eintragen aus. Du kannst bis zu fünf Bänder in einem Satz kombinieren.',
        '1_title': 'Widerstandsbänder',
        '2_description':
          'Gib dein Wunschgewicht ein und sieh, welche Scheiben auf jede Seite der Stange gehören. Du kannst auch angeben, welche Scheiben es in deinem Gym gibt.',
        '2_title': 'Scheibenrechner',
        '3_description':
          'Lass dich täglich, wöchentlich oder monatlich daran erinnern, dein Gewicht und deine Körpermaße einzutragen.',
        '3_title': 'Erinnerungen',
      },
      '2': {
        '1_description':
          'Verbinde Übungen zu einem Supersatz und trag sie Runde für Runde ein. Die Reihenfolge kannst du jederzeit ändern.',
        '1_title': 'Supersätze',
        '2_description':
          'Markiere einen Satz als Aufwärm- oder Dropsatz. Aufwärmsätze bekommen einen eigenen Buchstaben, so behältst du deine Arbeitssätze im Blick.',
        '2_title': 'Satzarten',
        '3_description':
          'Der Pausentimer zählt die letzten 3 Sekunden jetzt hörbar mit. Dein Handy kann zwischen den Sätzen also in der Tasche bleiben.',
        '3_title': 'Timer-Ton',
        '4_description':
          'Notiere Sitzpositionen, Griffe und alles, was du dir merken willst. Deine Notizen stehen direkt unter der Übung.',
        '4_title': 'Notizen zu Übungen',
      },
      '3': {
        '1_description':
          'Sortiere deine Routinen in Ordner und verschiebe sie, wenn sich dein Training ändert. Routinen ohne Ordner bleiben oben in der Liste.',
        '1_title': 'Ordner für Routinen',
        '2_description':
          'Halte das App-Symbol gedrückt, um eine Routine zu starten, dein Gewicht einzutragen oder einen Rechner zu öffnen, ohne lange zu suchen.',
        '2_title': 'Kurzbefehle auf dem Home-Bildschirm',
      },
      '4': {
        '1_description':
          'Exportiere deine Workouts aus jedem Zeitraum als CSV-Datei und öffne sie in deiner Tabellen-App. Den Export findest du in den Einstellungen.',
        '1_title': 'CSV-Export',
      },
      '5': {
        '1_description':
          'Halte mit RIR oder RPE fest, wie hart ein Satz war. Deine Skala wählst du in den Workout-Einstellungen, auf Wunsch auch mit Emojis.',
        '1_title': 'RIR und RPE',
        '2_description':
          'Gib deinen letzten Satz ein und sieh, welches Gewicht du bei anderen Wiederholungen und anderer Anstrengung schaffst.',
        '2_title': 'RIR/RPE-Rechner',
      },
      '6': {
        '1_description':
          'Plane dein Training Wochen im Voraus und wisse immer, welches Workout als Nächstes kommt. Folge deinem eigenen Plan oder nimm einen fertigen.',
        '1_title': 'Trainingspläne',
        '2_description':
          'Teile deinen Trainingsplan in Blöcke und Wochen ein. Dupliziere eine Woche, ordne sie neu oder verschiebe ihre Workouts, statt alles noch einmal zu tippen.',
        '2_title': 'Blöcke und Wochen',
        '3_description':
          'Jeder Durchgang eines Plans wird mit eigenem Fortschritt gespeichert. Du kannst ihn aufgeben und später fortsetzen.',
        '3_title': 'Durchgänge',
        '4_description':
          'Gib die Intensität deines Plans mit RIR, RPE oder einem Prozentsatz deines 1RM vor. Die App berechnet das Gewicht für jeden Satz.',
        '4_title': 'Lastvorgabe',
        '5_description':
          'Plane das Tempo für jeden Satz und sieh es im Workout. Die Spalte schaltest du in den Workout-Einstellungen ein.',
        '5_title': 'Tempo',
      },
      '7': {
        '1_description':
          'Sieh auf einen Blick, welche Muskeln du trainiert hast. Je mehr Volumen ein Muskel abbekommt, desto kräftiger leuchtet er auf der Karte.',
        '1_title': 'Muskelkarte',
        '2_description':
          'Miss Taille, Arme, Beine und mehr und sieh, wie sie sich verändern. Maße, die du nicht brauchst, blendest du einfach aus.',
        '2_title': 'Körpermaße',
        '3_description':
          'Öffne im Tagebuch den Kalender und sieh, an welchen Tagen du trainiert hast. Tippe auf einen Tag, um das Workout zu öffnen.',
        '3_title': 'Trainingskalender',
      },
      '8': {
        '1_description':
          'Zeig mit Foto, Bio und Links zu deinen Social-Media-Profilen, wer du bist. Du kannst dein Profil jederzeit auf privat stellen.',
        '1_title': 'Öffentliches Profil',
        '2_description':
          'Folge deinen Freunden und sieh ihre neuesten Workouts im Feed, mit Übungen, Volumen und Rekorden.',
        '2_title': 'Feed',
        '3_description':
          'Feuere deine Freunde mit einem Like an oder frag sie in einem Kommentar nach ihrem Workout.',
        '3_title': 'Kommentare und Likes',
        '4_description':
          'Schick den Link zu deinem Profil, wem du willst. Er funktioniert auch bei Leuten, die die App noch nicht nutzen.',
        '4_title': 'Profil teilen',
        '5_description':
          'Teile ein Bild deiner trainierten Muskeln samt Zusammenfassung des Workouts in jeder App, die du magst.',
        '5_title': 'Workout teilen',
        '6_description':
          'Neue Follower, Kommentare und Einladungen stehen jetzt in einer Liste. Wisch weg, was du gesehen hast, oder markiere alles als gelesen.',
        '6_title': 'Alle Mitteilungen an einem Ort',
        '7_description':
          'Bestimme, wer dein Profil sieht und welche Neuigkeiten du von uns bekommst, alles auf einer Seite.',
        '7_title': 'Datenschutz-Einstellungen',
      },
      '9': {
        '1_description':
          'Die App schlägt dir jetzt das Gewicht für den nächsten Satz vor, passend zu deinen letzten Ergebnissen und deinem RIR oder RPE. Schalte das in den Workout-Einstellungen ein.',
        '1_title': 'Gewichtsvorschläge',
      },
      '10': {
        '1_description':
          'Sieh Pausenzeit und nächsten Satz auf dem Sperrbildschirm deines iPhones. Du musst es zwischen den Sätzen nicht mehr entsperren.',
        '1_title': 'Timer auf dem Sperrbildschirm',
      },
      '11': {
        '1_description':
          'Teste, wie viel Gewicht du genau einmal schaffst. Dein Trainingsplan berechnet daraus deine Gewichte.',
        '1_title': 'Maximalkrafttest',
      },
      '12': {
        '1_description':
          'Trenvo spricht jetzt elf Sprachen, darunter Japanisch, Chinesisch und Arabisch. Wähle deine in den Einstellungen.',
        '1_title': 'Mehr Sprachen',
        '2_description':
          'Such dir aus den neuen dunklen und hellen Designs deinen Look aus. Die App wechselt zusammen mit deinem Handy.',
        '2_title': 'Neue Designs',
        '3_description':
          'Du nutzt die App auf Deutsch, kennst deine Übungen aber auf Englisch? Ein Schalter in den Einstellungen zeigt dir die englischen Namen.',
        '3_title': 'Englische Übungsnamen',
        '4_description':
          'Maschine besetzt? Ersetze die Übung durch eine, die dieselben Muskeln trainiert, ohne dein Workout zu verlassen.',
        '4_title': 'Alternative Übungen',
      },
      '13': {
        '1_description':
          'Wähle für jede Übung eine Kennzahl, zum Beispiel 1RM oder die Volumendifferenz, und sieh sie neben jedem Satz.',
        '1_title': 'Kennzahlen im Workout',
        '2_description':
          'Bestimme, welche Spalten du im Workout sehen willst. Bis zu vier passen gleichzeitig hinein.',
        '2_title': 'Wähle deine Spalten',
        '3_description':
          'Vergleiche bis zu drei Kurven in einem Diagramm, zum Beispiel 1RM, Volumen und Wiederholungen, und sieh, wie weit du gekommen bist.',
        '3_title': 'Diagramme für Übungen',
        '4_description':
          'Ändere das Gewicht mit einem Tipp auf der Workout-Tastatur. Die Schritte für Langhanteln, Kurzhanteln und Maschinen legst du selbst fest.',
        '4_title': 'Plus- und Minustaste',
        '5_description':
          'Dein Display kann jetzt anbleiben, solange das Workout geöffnet ist. Den Schalter findest du in den Workout-Einstellungen.',
        '5_title': 'Display anlassen',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo ist jetzt auch für Coaches da. Wechsle zum Coach-Konto und du kannst:\n• Schützlinge einladen und ihren Fortschritt verfolgen\n• Trainingspläne zuweisen\n• Workouts gemeinsam mit deinen Schützlingen eintragen',
        '1_title': 'Coach-Modus',
        '2_description':
          'Schreib deinen Freunden, deinem Coach oder deinen Schützlingen direkt in der App. Du siehst, wann deine Nachricht gelesen wurde.',
        '2_title': 'Chats',
        '3_description':
          'Schick ein Workout, eine Routine oder einen ganzen Trainingsplan im Chat. Die andere Person kann alles speichern und sofort loslegen.',
        '3_title': 'Workouts im Chat senden',
        '4_description':
          'Im Profil deines Coachs findest du die Trainingspläne für dich. In den Details jedes Plans stehen auch die Notizen, die dein Coach dir geschrieben hat.',
        '4_title': 'Pläne von deinem Coach',
        '5_description':
          'Coaches können Notizen, Verletzungen, Kontakt- und Zahlungstermine für jeden Schützling an einem Ort festhalten.',
        '5_title': 'Notizen zu Schützlingen',
      },
      {
        '1_description':
          'Erstelle mehrere Trainingswochen auf einmal. Wähle Wochen und Einheiten, füge deine Übungen hinzu, und der Plan steht.',
        '1_title': 'Mesozyklus-Generator',
        '2_description':
          'Speichere eine Trainingswoche als Vorlage und lade sie, wenn du einen neuen Plan baust. So tippst du keine Woche zweimal.',
        '2_title': 'Mikrozyklus-Vorlagen',
        '3_description':
          'Coaches können ihre Trainingspläne jetzt in Ordner sortieren und zwischen Liste und Karten wechseln.',
        '3_title': 'Ordner für Pläne',
        '4_description':
          'Suchst du einen Coach? Finde Coaches in der App, schau dir ihre Leistungen im Profil an und frag mit einem Tipp an.',
        '4_title': 'Finde deinen Coach',
        '5_description':
          'Lass dich von neuen Schützlingen finden. Schalte in den Datenschutz-Einstellungen dein öffentliches Profil ein und ergänze deine Leistungen, deine Arbeitsweise und deinen Arbeitsort, dann erscheinst du in der Coach-Suche.',
        '5_title': 'Werde als Coach gefunden',
      },
      {
        '1_description':
          'Die Übungsbibliothek hat einen neuen Look. Gruppiere deine Übungen nach Körperteil oder Gewichtsart und finde die richtige in Sekunden.',
        '1_title': 'Neue Übungsbibliothek',
        '2_description':
          'Tippe auf der Karte auf einen Muskel und sieh die Übungen, die ihn trainieren. Das klappt auch zusammen mit den Filtern für Körperteil und Gewichtsart.',
        '2_title': 'Nach Muskeln filtern',
        '3_description':
          'Sortiere deine Übungen von A bis Z, in der ganzen Bibliothek oder innerhalb der Gruppen.',
        '3_title': 'Von A bis Z',
        '4_description':
          'Sortiere nach Beliebtheit, dann stehen die Übungen, die am häufigsten gemacht werden, ganz oben.',
        '4_title': 'Beliebte Übungen zuerst',
        '5_description':
          'Willst du nur deine eigenen Übungen und die aus unserer Bibliothek sehen? Blende die Übungen anderer mit einem Schalter aus.',
        '5_title': 'Übungen anderer ausblenden',
      },
    ],
  },
  changelog_title: 'Änderungen',
  see_full_changelog: 'Alle Änderungen ansehen',
  title: 'Neu in {{app_name}}',
}
