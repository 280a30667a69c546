/** "faq_3", or "HI_faq_3_expanded" for an open question about insurance of the home. */
export const getVeltoLandingFaqResourceId = (tabName: string, index: number, isExpanded: boolean): string =>
  `${tabName.includes('Dira Vizedered') ? 'HI_' : ''}faq_${index}${isExpanded ? '_expanded' : ''}`;
