/*
 * Opens the reasons picker for one change in the shared modal. A close event goes to analytics
 * only when the modal reports that the user closed it.
 */
import { showModal } from '../../shared/modalBox';
import { ListingReasonsPicker } from './ListingReasonsPicker';
import { sendGaEventOnBackButtonPress } from './sendGaEventOnBackButtonPress';
import type { StatusChange } from './StatusChange';

export const openReasonsPicker = (change: StatusChange): void =>
  showModal({
    renderedComponent: () => <ListingReasonsPicker change={change} />,
    onModalClose: (byUser) => {
      if (byUser) sendGaEventOnBackButtonPress(change.title, change.gaEventData);
    },
  });
