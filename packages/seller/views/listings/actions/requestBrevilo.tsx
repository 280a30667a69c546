import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { hideModal, showModal } from '../../shared/modalBox';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { UserSelectors } from '../../shared/UserSelectors';
import { createBreviloRequest } from '../listingActions';
import type { ListingStore, ListingTarget } from './ListingAction';

const {
  LISTING_TYPE_ACTIVE,
  RAISE_REQUEST_KEYS,
  REPRESENTATIVE_ALL,
  INTERNET_ERROR_MESSAGE,
  NAME_AND_PHONE_MISSING,
  ERROR_MESSAGE,
  GOT_IT,
} = SELLER_CONSTANTS;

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
export const requestBrevilo = (
  { listing, service }: ListingTarget,
  { dispatch, getState }: ListingStore,
): void => {
  const state = getState();
  const { name, phone_number: phone } = UserSelectors.getUserData(state);
  const tell = (text: string): void => void dispatch(showNewToast(text));
  if (!NetInfoSelectors.isNetConnected(state)) return tell(INTERNET_ERROR_MESSAGE);
  if (!name || !phone) return tell(NAME_AND_PHONE_MISSING);
  dispatch(
    createBreviloRequest({
      requestAction: RAISE_REQUEST_KEYS.BREVILO,
      service,
      listingId: listing.id,
      cityUuid: textOf(listing.city_uuid) || undefined,
      onSuccess: tellOfRequest,
      onFailure: (text) => tell(text || ERROR_MESSAGE),
    }),
  );
};
