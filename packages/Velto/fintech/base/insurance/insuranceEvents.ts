// The words of the protections in analytics. Reports are built on the values, so a value never changes.

export const EC = { INSURANCE_CTA: 'insurance_cta' } as const;
export const EA = { CLICK: 'click' } as const;
export const EL = { RENT_PROTECT: 'rent_protect', CYBER_SAFE: 'cyber_safe' } as const;
