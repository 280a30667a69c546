/** A browser knows the field, and the way to it. */
export const revealField = (): void => document.activeElement?.scrollIntoView({ block: 'nearest' });
