// What the offers request says of itself, as the rewards service names it.

export const ServiceObejctTypeIdValues = { POC_OFFERS: 1, LENDING_OFFERS: 2, SPONSORS: 3 } as const;
export const offerActionTypes = { TNC: 'TNC' } as const;
export const platform = 'APP';
