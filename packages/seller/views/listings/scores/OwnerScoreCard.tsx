/*
 * Shows the owner's tasks for the listing on show as a carousel, those already done among them.
 * The listing comes from the store, the actions on offer from `useListingActions`, and
 * `ownerScoreTasks` joins the two into one page per task.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { PagerDots } from '../../shared/PagerDots';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { getShownListing } from '../chosen/shownListing';
import { targetOf } from '../chosen/targetOf';
import { OwnerScoreSubCard } from './OwnerScoreSubCard';
import { ownerScoreTasks } from './ownerScoreTasks';
import { SCORE_TASKS } from './scoreSuggestions';

const Tasks = ({ target }: { target: ListingTarget }) => {
  // Known only after the first layout. Until then the card stands without its carousel.
  const [width, setWidth] = useState(0);
  // Rounded from the place of the carousel, so 1.4 is page 1. The dots cap it at the last task, as
  // the list can get shorter while a later page is open.
  const [page, setPage] = useState(0);
  const offered = useListingActions(target, SCORE_TASKS).map(({ name }) => name);
  const tasks = ownerScoreTasks(target.listing, offered);
  // Happens when nothing is done and nothing is on offer. The whole card goes, title included, and
  // it must come after the hooks above.
  if (!tasks.length) return null;
  return (
    <Card style={styles.card} testID={SELLER_TEST_IDS.OWNER_SCORE_CARD} title={SELLER_CONSTANTS.OWNER_SCORE}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <Carousel
            data={tasks}
            onProgressChange={(_none, place) => setPage(Math.round(place))}
            renderItem={({ item }) => <OwnerScoreSubCard item={item} target={target} />}
            width={width}
          />
        )}
        <PagerDots hideSingle currentIndex={Math.min(page, tasks.length - 1)} pageCount={tasks.length} />
      </View>
    </Card>
  );
};

/** What the owner of the listing in front has done for it, and what they still can. */
export const OwnerScoreCard = () => {
  const listing = useSellerSelector(getShownListing);
  return listing && <Tasks key={`${listing.id}_${listing.serviceKey}`} target={targetOf(listing)} />;
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
