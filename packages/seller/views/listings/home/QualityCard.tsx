/*
 * Shows the score of a broker's listings in a circle, with the number of listings that need work
 * and, until it is dismissed, a hint. hasQualityScore tells whether the card has a place at all;
 * the card itself draws a stub while the summary is empty. A press runs openWorstListings, which
 * picks the request for the listings tab from the state at that moment. The hint goes away through
 * the store, once homeCoachmarkShown has been dispatched.
 */
import { StyleSheet, View } from 'react-native';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { numberIn, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { isLqsExpEnabled } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ProgressCircle } from '../../shared/widgets/ProgressCircle';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { getBuyActiveListingCount } from '../counts/countSelectors';
import { defaultListingRevamp } from '../filters/defaultFilters';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import { hasNewListingsScreen } from '../hasNewListingsScreen';
import type { ListingsTabRequest } from '../listingActions';
import { pressQuickFilter } from '../newScreen/newListingsFilter';
import { LqsSelectors } from '../quality/lqs';
import { homeCoachmarkShown } from '../quality/lqsActions';
import { openHomeListings } from './openHomeListings';

const { LISTING_FILTER_ACTIVE, SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;
const { LOW_LQS } = QUICK_FILTERS_LISTINGS;

/**
 * Loading counts as having a score, so that the stub can stand in for it. If loading ends with an
 * empty summary, this turns false; without that check the stub would stay for good.
 */
export const hasQualityScore = (state: SellerState): boolean =>
  isLqsExpEnabled(state) &&
  (LqsSelectors.getLqsLoading(state) || !isEmpty(LqsSelectors.getLqsSummary(state)));

/** The worst first, where the seller’s listings can be sorted by their score. */
const worstListings = (state: SellerState): ListingsTabRequest =>
  hasNewListingsScreen(state)
    ? { filters: pressQuickFilter(defaultListingRevamp, LOW_LQS), quickFilter: LOW_LQS }
    : {
        service: getBuyActiveListingCount(state) > 0 ? SERVICE_BUY : SERVICE_RENT,
        listingType: LISTING_FILTER_ACTIVE,
      };

/**
 * Dispatched as a function, so the state is read at the press and not at the last render. On the
 * older screen that means active listings for sale, or those for rent if none is for sale.
 */
const openWorstListings = (dispatch: Dispatch<SellerState>, getState: () => SellerState): void =>
  dispatch(openHomeListings(worstListings(getState())));

/**
 * Takes a share of the best score, not the score itself. Both limits belong to the better colour:
 * 0.7 is success and 0.4 is goldenBrown, while 0.39 is danger.
 */
const colourOf = (share: number): string => {
  if (share >= 0.7) return ROLES.light.success;
  return share >= 0.4 ? VELTO_COLORS.goldenBrown : ROLES.light.danger;
};

const textOfPoor = (poor: number): string => {
  if (poor === 0) return 'Photos and details keep it high.';
  return poor === 1 ? '1 listing needs photos or details.' : `${poor} listings need photos or details.`;
};

/** Read once, and never again. */
const Hint = () => {
  // Keeps no state of its own, so the hint stays hidden when the card is mounted again, as long as
  // the store remembers.
  const dispatch = useSellerDispatch();
  return (
    <View style={styles.hint}>
      <RoleText kind="note" style={styles.hintText}>
        The more a listing tells, the higher its score, and the more people find it.
      </RoleText>
      <PressArea hitSlop={12} onPress={() => dispatch(homeCoachmarkShown())} testID="qualityHintRead">
        <RoleText kind="note" tone="accent">
          Got it
        </RoleText>
      </PressArea>
    </View>
  );
};

/** How good a broker’s listings are. Leads to those that can do better. */
export const QualityCard = () => {
  const dispatch = useSellerDispatch();
  const summary = useSellerSelector(LqsSelectors.getLqsSummary);
  const isHintRead = useSellerSelector(LqsSelectors.getHomeCoachmark);
  // Hooks stand above this return, as React needs them to run in the same order at each render.
  if (isEmpty(summary))
    return (
      <Stub style={styles.card}>
        <StubBlock height={88} radius={10} style={styles.stub} width="100%" />
      </Stub>
    );
  const score = numberOf(summary.score);
  // A best score of 0 or none at all becomes 100, which also keeps the divisions below from
  // dividing by zero. With 45 out of 60 the share is 0.75: the circle is success coloured and 75
  // percent full, but its text is the plain score, 45. A score above the best fills the circle and
  // no more.
  const best = numberIn(summary.out_of) || 100;
  return (
    <View style={styles.card}>
      <TeaserCard
        onPress={() => dispatch(openWorstListings)}
        picture={
          <ProgressCircle
            pgColor={colourOf(score / best)}
            progressPercent={Math.min(100, (100 * score) / best)}
            size={56}
            strokeWidth={6}
            text={String(score)}
            textSize="16"
          />
        }
        testID="qualityCard"
        text={textOfPoor(numberOf(summary.poor))}
        title="Quality of your listings"
      />
      {!isHintRead && <Hint />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  stub: { backgroundColor: ROLES.light.card },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginTop: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
  hintText: { flex: 1 },
});
