/** How a request stands whose sender keeps only that. */
export const networkStatus = { pending: 'pending', success: 'success', failure: 'failure' } as const;
