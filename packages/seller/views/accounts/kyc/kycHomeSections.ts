/*
 * Puts the verification card in its home section, shown while homeCard is true.
 */
import type { HomeSections } from '../../home/HomeSection';
import { KycHomeCard } from './KycHomeCard';
import { KycSellerSelectors } from './sellerEKyc';

export const kycHomeSections: HomeSections = {
  HOME_SECTION_8: { isShown: KycSellerSelectors.getKycHomeCard, getComponent: () => KycHomeCard },
};
