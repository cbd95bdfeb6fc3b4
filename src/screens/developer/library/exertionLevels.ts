/**
 * Pairs a percentage on an effort scale with a Polish name, an emoji and a description, ordered
 * from no effort to extreme. The position in the array is the level, so levelAt turns a percentage
 * into an index with ten points per level: 37 gives 3, Umiarkowanie, while 100 would give 10 and
 * is capped at 9. Negative input is not capped. Reordering rows changes what a percentage means.
 */
export const EXERTION_LEVELS = [
  ['Zrelaksowany', '😌', 'Czujesz się całkowicie zrelaksowany, brak odczuwalnego wysiłku.'],
  ['Bardzo lekko', '🙂', 'Czujesz się bardzo lekko, prawie jak po rozgrzewce.'],
  ['Lekko', '😅', 'Odczuwasz niewielki wysiłek, lekko zmęczony.'],
  ['Umiarkowanie', '😮‍💨', 'Odczuwasz umiarkowany wysiłek, zmęczenie na średnim poziomie.'],
  ['Zmęczony', '😰', 'Czujesz się zmęczony, wyraźnie odczuwasz wysiłek.'],
  ['Wyczerpany', '😫', 'Czujesz się wyczerpany, trening był wymagający.'],
  ['Ciężko', '😵‍💫', 'Czujesz się bardzo zmęczony, trening był bardzo wymagający.'],
  [
    'Bardzo ciężko',
    '🥵',
    'Czujesz się wykończony, trening był wyjątkowo ciężki. Kluczowy dla maksymalnej hipertrofii i siły',
  ],
  [
    'Maksymalny wysiłek',
    '🤯',
    'Czujesz się na granicy swoich możliwości. Używany sporadycznie w bardzo intensywnych sesjach treningowych',
  ],
  [
    'Ekstremalny wysiłek',
    '💀',
    'Wysiłek, którego należy unikać zbyt często ze względu na ryzyko kontuzji. Typowy dla zawodowych sportowców w krytycznych momentach treningu.',
  ],
] as const

/** The end of the track still belongs to the last level. */
export const levelAt = (percent: number) =>
  Math.min(Math.floor(percent / 10), EXERTION_LEVELS.length - 1)
