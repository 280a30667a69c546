import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { hideModal, showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { createBreviloRequest } from '../listingActions';
import { checkConnectionAndProfile } from '../shorts/requestShorts';
import type { ListingStore, ListingTarget } from './ListingAction';

const { LISTING_TYPE_ACTIVE, RAISE_REQUEST_KEYS, REPRESENTATIVE_ALL, ERROR_MESSAGE, GOT_IT } =
  SELLER_CONSTANTS;

export const canHaveBrevilo = (state: SellerState, { listing, isCommercial }: ListingTarget): boolean =>
  listing.status === LISTING_TYPE_ACTIVE &&
  !isCommercial &&
  !listing.is_virtual_tour_available &&
  (BrokerPackagesSelectors.getShowBrevilo(state) || BrokerPackagesSelectors.getBreviloCapCount(state) > 0);

const tellOfRequest = (headerText: string): void =>
  showModal({
    renderedComponent: () => (
      <StatusBottomSheet
        buttonText={GOT_IT}
        headerText={headerText}
        onButtonPress={() => hideModal()}
        statusIcon={COMMON_ICONS.verifiedGreenTick}
        subHeaderText={REPRESENTATIVE_ALL}
      />
    ),
  });

/** Asks for a tour through the listing that seekers can take from afar. */
export const requestBrevilo = ({ listing, service }: ListingTarget, store: ListingStore): void => {
  const { dispatch } = store;
  const refuse = (text?: string): void => void dispatch(showNewToast(text || ERROR_MESSAGE));
  try {
    checkConnectionAndProfile(store);
  } catch (error) {
    return refuse((error as Error).message);
  }
  dispatch(
    createBreviloRequest({
      requestAction: RAISE_REQUEST_KEYS.BREVILO,
      service,
      listingId: listing.id,
      cityUuid: textOf(listing.city_uuid) || undefined,
      onSuccess: tellOfRequest,
      onFailure: refuse,
    }),
  );
};
