/*
 * Puts the gift card on the dashboard while a gift is waiting. The status in the store decides
 * whether it shows, so it goes away once the claim has changed that status. A press opens the list
 * of gifts for the current plan.
 */
import { StyleSheet } from 'react-native';
import { TP_SURPRISE_STATUS } from '@tavreno/common/shared/constants/premiumPlan';
import { NON_FATALE_ERROR_STRINGS } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { componentStrings, type DashboardSectionProps } from '../dashboard/dashboardNames';
import { DashboardSection } from '../dashboard/DashboardSection';
import { getSurpriseGiftCardDetails } from '../state/ConfigDataSelectors';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { openGifts } from './openGifts';
import { SurpriseGiftCard } from './SurpriseGiftCard';

const { VELTO_DASHBOARD, TP_SURPRISE } = NON_FATALE_ERROR_STRINGS;

/**
 * Takes the place of opening the list when there is no plan id, as the gifts are asked for by that
 * id. The reader sees no message.
 */
const reportMissingPlan = (): void => {
  const message = `${VELTO_DASHBOARD} currentPlanOpportunityId is not available to claim surprise gift`;
  logNonFatalUIEvent({ errorMsg: JSON.stringify({ message }), extras: { fileName: TP_SURPRISE } });
};

/** The gift that came with the plan, until it is claimed. */
export const TpSurpriseGiftPostPurchase = (_props: DashboardSectionProps) => {
  const dispatch = useSuiteDispatch();
  const status = useSuiteSelector(TpPlanSelectors.getSurpriseGiftStatusFromStore);
  const details = useSuiteSelector(getSurpriseGiftCardDetails);
  const planId = useSuiteSelector(TpPlanSelectors.getTpCurrentPlanOpportunityId);
  // An empty status means no gift is known. Any status other than that and CLAIMED shows the card,
  // including one this code does not name.
  const isWaiting = status !== '' && status !== TP_SURPRISE_STATUS.CLAIMED;
  // The section itself is drawn in either case; without a gift it has no content and no margins
  // from here.
  return (
    <DashboardSection
      id={componentStrings.TP_SURPRISE_GIFT_POST_PURCHASE}
      style={isWaiting && styles.section}
    >
      {isWaiting && (
        <SurpriseGiftCard
          item={details}
          onPress={() => {
            // The source "TP_DASHBOARD" keeps the reader on the dashboard after the confirmation.
            if (planId) dispatch(openGifts(planId, 'TP_DASHBOARD'));
            else reportMissingPlan();
          }}
          type="1"
        />
      )}
    </DashboardSection>
  );
};
TpSurpriseGiftPostPurchase.displayName = componentStrings.TP_SURPRISE_GIFT_POST_PURCHASE;

const styles = StyleSheet.create({ section: { marginTop: 20, marginHorizontal: 25, marginBottom: 12 } });
