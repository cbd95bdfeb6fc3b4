export interface SampleFolder {
  title: string
  data: [plan: string, description: string][]
}

const folders: Record<string, Record<string, string>> = {
  'Split dla początkujących': {
    'Góra / dół': 'Cztery krótkie treningi w tygodniu',
    'Pierwszy split': 'Trzy dni na naukę podstawowych ruchów',
  },
  'Split dla średniozaawansowanych': {
    'Split czterodniowy': 'Duża i mała partia na każdym treningu',
    'Partie przeciwstawne': 'Superserie klatki z plecami',
    'Priorytet nóg': 'Dwa dni nóg, dwa dni góry',
  },
  'Split dla zaawansowanych': {
    'Split pięciodniowy': 'Jedna partia dziennie, duża objętość',
    'Dwa razy dziennie': 'Rano siła, wieczorem dodatki',
  },
  'Całe ciało': {
    'FBW A/B': 'Dwa treningi na zmianę',
    'FBW w domu': 'Wystarczą hantle i drążek',
    'FBW w pół godziny': 'Cztery ćwiczenia, krótkie przerwy',
    'FBW weekendowe': 'Dla tych, którzy nie mają czasu',
  },
  'Push / pull': {
    'Push, pull': 'Wyciskania i przyciągania na zmianę',
    'Push, pull, nogi': 'Sześć dni, każda partia dwa razy',
  },
  Redukcja: {
    'Utrzymanie siły': 'Ciężkie serie przy deficycie kalorii',
    'Trening obwodowy': 'Osiem stacji bez przerwy',
  },
  Kondycja: {
    Interwały: 'Pół minuty pracy, minuta odpoczynku',
    Kettlebell: 'Wymachy, zarzuty i spacer farmera',
  },
  Siła: {
    'Pięć po pięć': 'Co tydzień trochę więcej na sztandze',
    Trójbój: 'Przysiad, wyciskanie i martwy ciąg',
    'Szczyt formy': 'Sześć tygodni przed zawodami',
  },
  Hipertrofia: {
    'Duża objętość': 'Dwadzieścia serii na partię w tygodniu',
    'Barki i ramiona': 'Osiem tygodni specjalizacji',
  },
  'Plany sezonowe': {},
  'Moja kolekcja': {},
}

export const SAMPLE_FOLDERS: SampleFolder[] = Object.entries(folders).map(([title, plans]) => ({
  title,
  data: Object.entries(plans),
}))
