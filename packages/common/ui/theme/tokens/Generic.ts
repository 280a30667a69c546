/** Neutral colours of the dark design. */
export const Generic = {
  white100: 'rgba(255,255,255,1)',
  // An opaque light grey: a greater alpha than 1 counts as 1.
  white80: 'rgba(213,213,213,100)',
  white70: 'rgba(255, 255, 255, 0.7)',
  white60: 'rgba(255, 255, 255, 0.6)',
  white50: 'rgba(255, 255, 255, 0.5)',
  white35: 'rgba(255, 255, 255, 0.35)',
  white30: 'rgba(255, 255, 255, 0.3)',
  white20: 'rgba(255, 255, 255, 0.2)',
  white18: 'rgba(255, 255, 255, 0.18)',
  white10: 'rgba(255, 255, 255, 0.10)',
  bgNotSelected: 'rgba(67, 67, 67, 1)',
  bgMedImpact: 'rgba(34, 34, 34, 1)',
  sameSurfaceDivider: 'rgba(24, 24, 24, 0.8)',
  bgHighImpact: 'rgba(24, 24, 24, 1)',
  black100: 'rgba(0, 0, 0, 1)',
  transparent: 'transparent',
  bgMedImpact01: 'rgba(34, 34, 34, 0.1)',
  offer: 'rgba(227, 48, 118, 1)',
  warning: 'rgba(243, 215, 96, 1)',
  success: 'rgba(39, 170, 75, 1)',
  error: 'rgba(234, 71, 56, 1)',
  borderColor: 'rgba(73, 73, 73, 1)',
  blueButton: 'rgba(94, 35, 220, 1)',
};

/** Accents of the pay-rent screens. */
export const PayRentColors = {
  active: 'rgba(98, 122, 249, 1)',
  highlight: 'rgba(128, 107, 255, 1)',
  general: 'rgba(94, 35, 220, 1)',
  special: 'rgba(51, 174, 205, 1)',
};

/** Accents of the premium plan. */
export const TpPremiumColors = {
  active: 'rgba(238, 80, 151, 1)',
  highlight: 'rgba(115, 34, 112, 1)',
  general: 'rgba(236, 0, 119, 1)',
  special: 'rgba(255, 201, 121, 1)',
};
