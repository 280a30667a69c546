/** Where the jackpot is configured. */
export const JACKPOT_CONFIG = { groupConfig: 'JackpotConfig', groupName: 'RentPayConfig' } as const;
