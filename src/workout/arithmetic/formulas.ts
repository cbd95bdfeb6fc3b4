import { i18n } from '#/localization/i18n'
import { averageFormula, epley, lander, mayhew, oConner, wathan } from './repMax'

/** The choices of the one-rep-max calculator, in the order of its list. The keys are stored. */
export const formulas = {
  lanonerm: { name: 'Lander', formula: lander },
  eplonerm: { name: 'Epley', formula: epley },
  ocoonerm: { name: "O'Conner", formula: oConner },
  mayonerm: { name: 'Mayhew', formula: mayhew },
  watonerm: { name: 'Wathan', formula: wathan },
  average: {
    // Read late: this module may load before the language does.
    get name() {
      return i18n.t('one_rep_max.average')
    },
    formula: averageFormula,
  },
}
