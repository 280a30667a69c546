/*
 * Runs two sheets in a row: one says that the pinnings are used up, the other that the request for
 * more went through. A press on the first only marks the wish and closes the sheet; its `onClose`
 * then sends the request, and the success of that opens the second. The second can also be opened
 * on its own.
 */
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useBottomSheet } from '../../shared/sheets/BottomSheetManager';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { fromDashboard } from './opportunity';
import { useOpportunityHook } from './useOpportunityHook';

const {
  DISCOUNT_BANNER_CAMPAIGN_NAME,
  LIMIT_REACHED_SUBHEADER,
  NP_PINNING_RENEWAL,
  PACKAGES_LIMIT_REACHED,
  PROJECT_PINNING_LIMIT_REACHED,
  RENEWAL_REQUEST_POPUP_MSG,
  REQUEST_SUBMITTED_SUCCESSFULLY,
  WANT_MORE_PINNINGS,
} = SELLER_CONSTANTS;
const { NP_PINNING_DIY } = Analytics.EVENT_CATEGORY;
const { NEW_PINNING } = Analytics.EVENT_ACTION;

/** Tells a broker that all pinnings are in use, and lets them ask for more. */
export const usePinningLimitSheets = (opportunityId = '') => {
  const { showBottomSheet, hideBottomSheet } = useBottomSheet();
  const { performOpportunityAction } = useOpportunityHook();
  // Both sheets report through this, so their events share a category and the `opportunityId`, and
  // differ only in the word for what was done.
  const tell = (what: string): void =>
    trackEvent(NP_PINNING_DIY, NEW_PINNING(what, PACKAGES_LIMIT_REACHED), { opportunityId });

  const openRequestModal = (): void => {
    showBottomSheet({
      children: (
        <StatusBottomSheet
          headerText={REQUEST_SUBMITTED_SUCCESSFULLY}
          onButtonPress={() => {
            tell('closed');
            hideBottomSheet();
          }}
          statusIcon={COMMON_ICONS.verifiedGreenTick}
          subHeaderText={RENEWAL_REQUEST_POPUP_MSG}
        />
      ),
    });
  };

  // Passes its own payload, since the hook is used without a placement here. There is no `from` in
  // it, so `placeOpportunity` adds no event to the one already sent by the press.
  const askForMore = (): void =>
    performOpportunityAction({
      ...fromDashboard(),
      body: { text: '', campaign_name: DISCOUNT_BANNER_CAMPAIGN_NAME },
      source: DISCOUNT_BANNER_CAMPAIGN_NAME,
      utm_campaign: NP_PINNING_RENEWAL,
      onSuccess: openRequestModal,
    });

  const openLimitModal = (): void => {
    // Made anew with each opening, so a wish from an earlier sheet can't leak into the next.
    let isAsked = false;
    showBottomSheet({
      // A page that opens would lie under the sheet while it closes.
      onClose: () => {
        // Also runs when the sheet is dismissed without a press; the flag is still false then, and
        // nothing is sent.
        if (isAsked) askForMore();
      },
      children: (
        <StatusBottomSheet
          buttonText={WANT_MORE_PINNINGS}
          headerText={PROJECT_PINNING_LIMIT_REACHED}
          onButtonPress={() => {
            // The button can be hit again while the sheet slides away; this keeps it to one event
            // and one close.
            if (isAsked) return;
            // Must be set before the sheet is hidden, as `onClose` reads it.
            isAsked = true;
            tell('cta_clicked');
            hideBottomSheet();
          }}
          statusIcon={RENEWAL_IMAGES.warning}
          subHeaderText={LIMIT_REACHED_SUBHEADER}
          tintColor={VELTO_COLORS.redEA}
        />
      ),
    });
  };
  return { openLimitModal, openRequestModal };
};
