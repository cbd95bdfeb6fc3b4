// Written by `npm run generate` from the contract. Change it there.
export const contractStamp = '33ce6e33'
