// Written by `npm run generate` from the contract. Change it there.
export const PlanName = { maxLength: 500 } as const
export const ShortText = { maxLength: 2000 } as const
export const LongText = { maxLength: 20000 } as const
