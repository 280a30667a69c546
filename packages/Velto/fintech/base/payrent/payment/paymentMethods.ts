/** The methods of a payment by name, as the back end numbers them. */
export const methodsMap = { card: 2, wallet: 8 } as const;

/** The codes under which the back end lists them. */
export const paymentMethodsCode = { wallet: 'wallet', card: 'card' } as const;
