import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { Id } from './brokerShopActions';
import type { BrokerPackage } from './readBrokerShop';

const { BROKER_CLIENT_TYPE_ID, BROKER_OPP_STAGENAME_BUY_INIT } = SELLER_CONSTANTS;

/** A package as it is bought. One with several products is one of them, for a locality and at its price there. */
export interface ChosenPackage extends BrokerPackage {
  readonly productId?: Id;
  readonly localityId?: Id;
}

interface BrokerOrder {
  item: ChosenPackage;
  cityUUID: string;
  profileID: string;
  name: string;
  opportunityId: Id;
}

/** What the order of a package says. The web page on which it is paid shows it. */
export const brokerOrderOf = ({ item, cityUUID, profileID, name, opportunityId }: BrokerOrder) => ({
  opportunityData: {
    account: {
      tavrenoProfileId: profileID,
      name,
      gstin: '',
      pan: '',
      clientTypeId: BROKER_CLIENT_TYPE_ID,
    },
    name: item.packTitle,
    ownerOpportunityStageName: BROKER_OPP_STAGENAME_BUY_INIT,
    uuid: [cityUUID],
    opportunityPackageMappingV2Details: [
      {
        packageId: item.productId ?? item.id,
        pricingParameters: {
          cityUUID,
          promotedDays: item.packageValidity,
          startDate: Date.now(),
          ...(item.localityId !== undefined && { localityId: item.localityId }),
        },
        ratePrice: item.discountedPrice,
        salesPrice: item.discountedPrice,
      },
    ],
  },
  id: opportunityId,
});
