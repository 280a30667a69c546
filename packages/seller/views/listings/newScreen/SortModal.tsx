/*
 * Lets the seller pick a sort key and an order, and keeps both as a draft in local state until
 * they are applied. The draft starts from the stored sorting; choosing a key may set the order
 * too, and the options offered in each group depend on the other state. Applying reports the draft
 * to analytics, stores it through sortListings, which also fetches the listings, and then closes
 * the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { phoneOS } from '@tavreno/common/platform/platform';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from '../../shared/analytics';
import { hideModal } from '../../shared/modalBox';
import { isLqsExpEnabled } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { isSectorCommercial, serviceIsPg } from '../card/listingFacts';
import { FilterSelectors } from '../filters/filters';
import { SORT_BY_KEYS, SORT_LQS_KEY, SORT_LQS_ORDER, SORT_ORDER } from '../filters/listingFilterVocabulary';
import { ListingSelectors } from '../lists/ListingSelectors';
import { sortListings } from './newListingsFilter';

/**
 * One shape serves both groups. A key goes in with its label and comes back through onChoose.
 */
interface GroupProps {
  title: string;
  options: typeof SORT_BY_KEYS;
  /**
   * Undefined, or a key that is not among the options, leaves every chip of the group unselected.
   */
  chosen: string | undefined;
  onChoose: (key: string) => void;
}

const Group = ({ title, options, chosen, onChoose }: GroupProps) => (
  <View style={styles.group}>
    <RoleText kind="heading">{title}</RoleText>
    <View style={styles.options}>
      {options.map(({ key, label }) => (
        <Chip
          key={key}
          isSelected={key === chosen}
          label={label}
          onPress={() => onChoose(key)}
          testID={`sort_${key}`}
        />
      ))}
    </View>
  </View>
);

/** By what the listings are sorted. Nothing changes until it is applied. */
export const SortModal = () => {
  const dispatch = useSellerDispatch();
  const sorting = useSellerSelector(FilterSelectors.getListingSorting);
  const sellerId = useSellerSelector(UserSelectors.getProfileUuid);
  // Only homes have a score.
  const hasScores = useSellerSelector(
    (state) =>
      isLqsExpEnabled(state) &&
      !isSectorCommercial(ListingSelectors.getSectorSelected(state)) &&
      !serviceIsPg(ListingSelectors.getServiceTypes(state)),
  );
  // useState takes the stored value at the first render only, so a later change in the store
  // doesn't replace what is being picked.
  const [by, setBy] = useState(sorting.by);
  const [order, setOrder] = useState(sorting.order);
  const isByScore = by === SORT_LQS_KEY;

  // The score has a single order, and the other one is then hidden. Without setting it here, a
  // hidden order could be applied along with the score. Going on to another key keeps that order:
  // score and then price gives price with SORT_LQS_ORDER, until an order is pressed.
  const chooseKey = (key: string): void => {
    setBy(key);
    if (key === SORT_LQS_KEY) setOrder(SORT_LQS_ORDER);
  };
  const apply = (): void => {
    const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;
    trackEvent(EVENT_CATEGORY.LISTING_TAB_FEED, EVENT_ACTION.APPLIED_SORT, {
      platform: phoneOS(),
      seller_id: sellerId,
      sorting: { sort_order: order, sort_by: by },
    });
    // Key and order go together as one sorting. If a quick filter can't stand with it,
    // sortListings takes that filter back before it fetches.
    dispatch(sortListings({ by, order }));
    hideModal();
  };
  return (
    <View style={styles.sheet} testID="sortSheet">
      <Group
        chosen={by}
        onChoose={chooseKey}
        options={SORT_BY_KEYS.filter(({ key }) => hasScores || key !== SORT_LQS_KEY)}
        title="Sort By"
      />
      <Group
        chosen={order}
        onChoose={setOrder}
        options={SORT_ORDER.filter(({ key }) => !isByScore || key === SORT_LQS_ORDER)}
        title="Order"
      />
      <PrimaryButton onPress={apply} testID="applySort" title={SELLER_CONSTANTS.BUTTONS_TXT.APPLY} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { rowGap: 20, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  group: { rowGap: 12 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
