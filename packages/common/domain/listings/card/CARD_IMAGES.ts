import { imageRegistry } from '../../../ui/images/imageRegistry';

/** What the cards of homes draw beside the homes' own pictures. */
export const CARD_IMAGES = imageRegistry({
  primeBrokerBadge: () => require('../../../assets/img/listings/primeBrokerBadge.webp'),
  verifiedOwnerBadge: () => require('../../../assets/img/listings/verifiedOwnerBadge.webp'),
  badgeCertified: () => require('../../../assets/img/listings/badgeCertified.webp'),
  starCertifiedSerp: () => require('../../../assets/img/listings/starCertifiedSerp.webp'),
  certifiedAgentTick: () => require('../../../assets/img/listings/certifiedAgentTick.webp'),
  brokerProfile: () => require('../../../assets/img/listings/brokerProfile.webp'),
  buyerProfile: () => require('../../../assets/img/listings/buyerProfile.webp'),
  propertyCard: () => require('../../../assets/img/listings/propertyCard.webp'),
  getLockIcon: () => require('../../../assets/img/listings/getLockIcon.webp'),
  greenStarTick: () => require('../../../assets/img/listings/greenStarTick.webp'),
  requestTourInfoIcon: () => require('../../../assets/img/listings/requestTourInfoIcon.webp'),
});
