/**
 * Stores the Italian release notes and the headings around them. A lookup goes from changelog to a
 * major number, then to a group within it, then to a numbered title and description. The two
 * majors have different shapes: '3' is an object with keys from '1' to '13', while '4' is an array
 * of three groups. Code that walks the notes therefore has to cope with both. Within a group, the
 * number at the start of a key ties a title to its description.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Aggiungi i tuoi elastici con colore e resistenza, poi sceglili mentre registri una serie. Puoi combinarne fino a cinque.',
        '1_title': 'Elastici',
        '2_description':
          'Inserisci il carico e scopri quali dischi mettere per lato. Puoi anche indicare i dischi della tua palestra.',
        '2_title': 'Carica il bilanciere',
        '3_description':
          'Scegli quando ricevere il promemoria per peso e misure: ogni giorno, settimana o mese.',
        '3_title': 'Promemoria',
      },
      '2': {
        '1_description':
          'Unisci gli esercizi in superserie e registrali giro per giro. Puoi riordinarli quando vuoi.',
        '1_title': 'Superserie',
        '2_description':
          'Segna una serie come riscaldamento o dropset. Il riscaldamento ha la sua lettera, così le serie allenanti si contano facilmente.',
        '2_title': 'Tipi di serie',
        '3_description':
          'Il timer di recupero scandisce gli ultimi 3 secondi, così puoi posare il telefono tra le serie.',
        '3_title': 'Suono del timer',
        '4_description':
          'Annota posizione del sedile, presa o ciò che vuoi ricordare. Le note compaiono sotto l’esercizio.',
        '4_title': 'Note sugli esercizi',
      },
      '3': {
        '1_description':
          'Tieni le routine in cartelle e spostale quando vuoi. Quelle senza cartella restano in cima all’elenco.',
        '1_title': 'Cartelle per le routine',
        '2_description':
          'Tieni premuta l’icona dell’app per iniziare una routine, aggiungere il peso o aprire un calcolatore.',
        '2_title': 'Scorciatoie nella Home',
      },
      '4': {
        '1_description':
          'Esporta gli allenamenti di qualsiasi periodo in CSV e aprili nel tuo foglio di calcolo. Trovi l’esportazione nelle impostazioni.',
        '1_title': 'Esportazione in CSV',
      },
      '5': {
        '1_description':
          'Registra lo sforzo di una serie con RIR o RPE. Scegli la scala nelle impostazioni dell’allenamento, anche come emoji.',
        '1_title': 'RIR e RPE',
        '2_description':
          'Inserisci l’ultima serie e scopri che carico usare con altre ripetizioni e un altro sforzo.',
        '2_title': 'Calcolatore RIR/RPE',
      },
      '6': {
        '1_description':
          'Programma con settimane di anticipo e sappi sempre cosa ti aspetta. Segui il tuo programma o scegline uno pronto.',
        '1_title': 'Programmi di allenamento',
        '2_description':
          'Dividi un programma in blocchi e settimane. Duplica una settimana, riordinala o spostane gli allenamenti senza riscrivere tutto.',
        '2_title': 'Blocchi e settimane',
        '3_description':
          'Ogni volta che segui un programma nasce una sessione con i suoi progressi. Puoi abbandonarla e riprenderla più tardi.',
        '3_title': 'Sessioni del programma',
        '4_description':
          'Imposta l’intensità con RIR, RPE o una percentuale dell’1RM e lascia che l’app calcoli il carico di ogni serie.',
        '4_title': 'Indicatore di carico',
        '5_description':
          'Programma la cadenza di ogni serie e ritrovala durante l’allenamento. Attiva la colonna nelle impostazioni dell’allenamento.',
        '5_title': 'Cadenza',
      },
      '7': {
        '1_description':
          'Guarda a colpo d’occhio i muscoli allenati. Più volume riceve un muscolo, più intenso è il suo colore.',
        '1_title': 'Mappa dei muscoli',
        '2_description':
          'Misura vita, braccia, gambe e altro e guarda come cambiano. Nascondi le misure che non ti servono.',
        '2_title': 'Misure corporee',
        '3_description':
          'Apri il calendario del diario per vedere i giorni di allenamento e toccane uno per aprirlo.',
        '3_title': 'Calendario degli allenamenti',
      },
      '8': {
        '1_description':
          'Mostra chi sei con una foto, una bio e i link ai tuoi social. Puoi rendere privato il profilo quando vuoi.',
        '1_title': 'Profilo pubblico',
        '2_description':
          'Segui gli amici e guarda i loro ultimi allenamenti nel feed, con esercizi, volume e record.',
        '2_title': 'Feed',
        '3_description': 'Incoraggia gli amici con un Mi piace o fai una domanda nei commenti.',
        '3_title': 'Commenti e Mi piace',
        '4_description':
          'Invia il link del tuo profilo a chi vuoi. Funziona anche per chi non usa ancora l’app.',
        '4_title': 'Condividi il tuo profilo',
        '5_description':
          'Condividi un’immagine dei muscoli allenati e il riepilogo dell’allenamento nell’app che preferisci.',
        '5_title': 'Condividi l’allenamento',
        '6_description':
          'Follower, commenti e inviti ora sono in un solo elenco. Scorri per eliminare o segna tutto come letto.',
        '6_title': 'Elenco delle notifiche',
        '7_description':
          'Decidi chi vede il tuo profilo e quali novità ricevere, in una sola schermata.',
        '7_title': 'Impostazioni sulla privacy',
      },
      '9': {
        '1_description':
          'L’app suggerisce il carico della prossima serie in base ai risultati precedenti e a RIR o RPE. Attiva la funzione nelle impostazioni dell’allenamento.',
        '1_title': 'Carichi suggeriti',
      },
      '10': {
        '1_description':
          'Guarda recupero e prossima serie sulla schermata di blocco dell’iPhone, senza sbloccarlo tra le serie.',
        '1_title': 'Timer sulla schermata di blocco',
      },
      '11': {
        '1_description':
          'Testa il carico massimo che sollevi una volta. Il programma usa il risultato per calcolare i carichi.',
        '1_title': 'Test del massimale',
      },
      '12': {
        '1_description':
          'Trenvo ora parla undici lingue, tra cui giapponese, cinese e arabo. Scegli la tua nelle impostazioni.',
        '1_title': 'Più lingue',
        '2_description':
          'Scegli il tuo stile tra i nuovi temi scuri e chiari. L’app li alterna insieme al telefono.',
        '2_title': 'Nuovi temi',
        '3_description':
          'Conosci gli esercizi in inglese? Mostra i nomi inglesi con un tocco nelle impostazioni.',
        '3_title': 'Nomi degli esercizi in inglese',
        '4_description':
          'Macchina occupata? Sostituisci l’esercizio con uno per gli stessi muscoli, senza uscire dall’allenamento.',
        '4_title': 'Esercizi alternativi',
      },
      '13': {
        '1_description':
          'Scegli una metrica per esercizio, come l’1RM o la differenza di volume, e vedila accanto a ogni serie.',
        '1_title': 'Metriche durante l’allenamento',
        '2_description':
          'Decidi quali colonne vedere durante l’allenamento. Puoi mostrarne fino a quattro.',
        '2_title': 'Scegli le colonne',
        '3_description':
          'Confronta fino a tre curve, ad esempio 1RM, volume e ripetizioni, e guarda quanta strada hai fatto.',
        '3_title': 'Grafici degli esercizi',
        '4_description':
          'Cambia il carico con un tocco sulla tastiera. Imposta i tuoi incrementi per bilancieri, manubri e macchine.',
        '4_title': 'Pulsanti più e meno',
        '5_description':
          'Lo schermo può restare acceso finché l’allenamento è aperto. Trovi l’opzione nelle impostazioni dell’allenamento.',
        '5_title': 'Schermo sempre acceso',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo ora è anche per i coach. Con un account coach puoi:\n• invitare allievi e seguirne i progressi\n• assegnare programmi\n• registrare gli allenamenti insieme agli allievi',
        '1_title': 'Modalità coach',
        '2_description':
          'Scrivi ad amici, coach o allievi direttamente nell’app. Vedi quando il messaggio è stato letto.',
        '2_title': 'Chat',
        '3_description':
          'Invia in chat un allenamento, una routine o un intero programma. Chi lo riceve può salvarlo e iniziare subito.',
        '3_title': 'Invia allenamenti in chat',
        '4_description':
          'Apri il profilo del coach per trovare i programmi che ti ha assegnato. Nei dettagli ci sono anche le sue note.',
        '4_title': 'Programmi dal tuo coach',
        '5_description':
          'I coach possono tenere in un solo posto note, infortuni, date di contatto e di pagamento di ogni allievo.',
        '5_title': 'Note sugli allievi',
      },
      {
        '1_description':
          'Crea più settimane in una volta. Scegli quante settimane e sedute, aggiungi gli esercizi e il programma è pronto.',
        '1_title': 'Generatore di mesocicli',
        '2_description':
          'Salva una settimana come modello e caricala in ogni nuovo programma. Basta riscriverla ogni volta.',
        '2_title': 'Modelli di microciclo',
        '3_description':
          'I coach possono tenere i programmi in cartelle e passare dall’elenco ai riquadri.',
        '3_title': 'Cartelle per i programmi',
        '4_description':
          'Cerchi un coach? Trovalo nell’app, guarda i servizi sul suo profilo e chiedi di collaborare con un tocco.',
        '4_title': 'Ricerca di coach',
        '5_description':
          'Fatti trovare da nuovi clienti. Rendi pubblico il profilo nelle impostazioni sulla privacy e completalo con servizi, modalità e luogo di lavoro per comparire nella ricerca.',
        '5_title': 'Trova nuovi clienti',
      },
      {
        '1_description':
          'La libreria ha un nuovo aspetto. Raggruppa gli esercizi per parte del corpo o tipo di carico e trova subito quello giusto.',
        '1_title': 'Nuova libreria di esercizi',
        '2_description':
          'Tocca un muscolo sulla figura per vederne gli esercizi. Puoi combinarlo con i filtri per parte del corpo e tipo di carico.',
        '2_title': 'Filtro per muscolo',
        '3_description':
          'Ordina gli esercizi dalla A alla Z, in tutta la libreria o in ogni gruppo.',
        '3_title': 'Ordine alfabetico',
        '4_description': 'Ordina per popolarità per vedere in cima gli esercizi più usati.',
        '4_title': 'Prima i più popolari',
        '5_description':
          'Vuoi vedere solo i tuoi esercizi e quelli della nostra libreria? Nascondi quelli degli altri con un tocco.',
        '5_title': 'Nascondi gli esercizi degli altri',
      },
    ],
  },
  changelog_title: 'Novità delle versioni',
  see_full_changelog: 'Vedi tutte le novità',
  title: 'Novità di {{app_name}}',
}
