/*
 * Shows one order of pinnings as a card with its time span and how many pinnings are in use. The
 * span covers all products of the order, from the earliest start to the latest end. Its button
 * tracks the press, asks for the order's counts and slots, puts the order into the store and then
 * opens the details screen.
 */
import { trackEvent } from '../../shared/analytics';
import {
  getNpPinningSlotDetails,
  getPinningStatusWiseCount,
  setCurrentOpportunityId,
  setHasSelectedPreferredLocation,
} from '../../broker/pinning/pinningActions';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { VisibilityPackageRecord } from '../broker/pinningPackages';
import { FactRow } from './FactRow';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';
import { PackageFrame } from './PackageFrame';

const { END_DATE, PINNINGS, PINNINGS_USED, START_DATE, VIEW_PINNINGS } = MY_PACKAGES_TEXTS;
const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/** An order of new projects that stand first. */
export const PinningCard = ({ record }: { record: VisibilityPackageRecord }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { id: opportunityId, status, npPinningProductDetails: products } = record;
  // The two fetches get the order's id directly, so they don't depend on the store's current id,
  // which is set after them. Navigation comes last, once the order is set and the earlier choice
  // of a location is put back to false.
  const view = (): void => {
    trackEvent(EVENT_CATEGORY.NP_PINNING_DIY, EVENT_ACTION.VIEW_PINNINGS('clicked', 'packages'), {
      opportunityId: opportunityId || '',
      status,
    });
    dispatch(getPinningStatusWiseCount({ opportunityId }));
    dispatch(getNpPinningSlotDetails({ opportunityId, intent: SELLER_CONSTANTS.NP_LATEST_PINNING }));
    dispatch(setCurrentOpportunityId(opportunityId));
    dispatch(setHasSelectedPreferredLocation(false));
    navigation.navigate('BROKER_VISIBILITY_SLOT_DETAILS');
  };
  // With products that run from 100 to 300 and from 200 to 400, the rows show the dates of 100 and
  // 400.
  return (
    <PackageFrame
      action={{ title: VIEW_PINNINGS, onPress: view, testID: 'viewPinnings' }}
      record={record}
      title={PINNINGS}
    >
      <FactRow
        title={START_DATE}
        value={formatDate(Math.min(...products.map(({ startDate }) => startDate)))}
      />
      <FactRow title={END_DATE} value={formatDate(Math.max(...products.map(({ endDate }) => endDate)))} />
      <FactRow title={PINNINGS_USED} value={`${record.total_pinnings_consumed} of ${record.totalCap}`} />
    </PackageFrame>
  );
};
