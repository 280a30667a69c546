/*
 * Lets an owner page through photoshoots, one to a screen width, with dots below. The list comes
 * from the store, and bannerType picks the banner of each page. As a page comes into view, an
 * event is tracked and a count of views is raised in the store, once per listing for as long as
 * the gallery stays mounted.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { useStore } from 'react-redux';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { trackEvent } from '../../shared/analytics';
import { PagerDots } from '../../shared/PagerDots';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getCardsSeenCount, getPhotoShootList } from './ownerPhotoShoot';
import {
  PHOTOSHOOT_CANCELLED,
  PHOTOSHOOT_COMPLETED,
  PHOTOSHOOT_SCHEDULED,
  setSeenCardsCount,
  type PhotoshootRequest,
} from './photoshootActions';
import { EndedPhotoshootBanner, ScheduledPhotoshootBanner } from './PhotoshootBanners';

/**
 * The undefined in the type makes the caller deal with a bannerType that isn't listed; its page
 * stays empty but keeps its width, so the paging still fits.
 */
const BANNERS: Readonly<Record<string, typeof EndedPhotoshootBanner | undefined>> = {
  [PHOTOSHOOT_SCHEDULED]: ScheduledPhotoshootBanner,
  [PHOTOSHOOT_COMPLETED]: EndedPhotoshootBanner,
  [PHOTOSHOOT_CANCELLED]: EndedPhotoshootBanner,
};
/**
 * Two pages can't both be 60% visible, so a swipe counts a page only once it has mostly arrived.
 * It is a constant because a FlatList doesn't allow its viewability settings to change.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 60 };

/** Tells of each listing once in a visit, and counts how often its owner has seen the banner. */
const useSeenPhotoshoots = () => {
  // The store is read at the moment of the event instead of by a selector, so the counts are
  // current and raising them doesn't render the gallery again.
  const { dispatch, getState } = useStore<SellerState>();
  // Keyed by listing alone: a second photoshoot of the same listing isn't told of.
  const seen = useRef(new Set<PhotoshootRequest['listingId']>());
  // The list keeps the function of the first render for good, so this may use only things that
  // stay the same, such as the ref and the store, and no props or state.
  const tellOf = ({ listingId, bannerType }: PhotoshootRequest): void => {
    if (seen.current.has(listingId)) return;
    seen.current.add(listingId);
    const userId = UserSelectors.getProfileUuid(getState()) ?? '';
    trackEvent(EC.PS_BANNER, EA.SEEN, {
      bannerType: `photoshoot_${bannerType}`,
      listingId: String(listingId),
      userId,
    });
    // The event above goes out even when something is missing, but a count needs all three for its
    // keys.
    if (!userId || !listingId || !bannerType) return;
    const counts = getCardsSeenCount(getState())[userId] ?? {};
    const key = `${listingId}_${bannerType}`;
    // The user's other counts are copied along, as the new object would lose them otherwise. A key
    // seen twice before goes to 3, a new one starts at 1.
    dispatch(setSeenCardsCount({ seenInfo: { [userId]: { ...counts, [key]: (counts[key] ?? 0) + 1 } } }));
  };
  // A list doesn’t take another listener later on.
  const [follow] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<PhotoshootRequest>[] }): void =>
        viewableItems.forEach(({ item }) => tellOf(item)),
  );
  return { viewabilityConfig: VIEWABILITY, onViewableItemsChanged: follow };
};

/** An owner’s photoshoots, side by side. */
export const PhotoshootGallery = () => {
  const list = useSellerSelector(getPhotoShootList);
  const seen = useSeenPhotoshoots();
  // Rounded from the scroll offset: at 620 with a width of 400 it is 1.55, so page 2. If the list
  // shrinks from 3 to 2 meanwhile, the dots are held at index 1.
  const [page, setPage] = useState(0);
  if (!list.length) return null;
  return (
    <View>
      <FlatList
        {...seen}
        bounces={false}
        data={list}
        getItemLayout={(_data, index) => ({ length: WINDOW_WIDTH, offset: WINDOW_WIDTH * index, index })}
        horizontal
        initialNumToRender={2}
        // Two homes may be photographed at one time.
        keyExtractor={({ lrId, visit_start_time: time }) => `${time}_${lrId}`}
        maxToRenderPerBatch={2}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / WINDOW_WIDTH))}
        pagingEnabled
        renderItem={({ item }) => {
          const Banner = BANNERS[item.bannerType];
          return <View style={styles.page}>{Banner && <Banner item={item} />}</View>;
        }}
        scrollEnabled={list.length > 1}
        scrollEventThrottle={100}
        showsHorizontalScrollIndicator={false}
        testID="swipe_PhotoshootGallery"
        windowSize={2}
      />
      <PagerDots
        hideSingle
        currentIndex={Math.min(page, list.length - 1)}
        pageCount={list.length}
        style={styles.dots}
      />
    </View>
  );
};

/**
 * The page must be exactly WINDOW_WIDTH wide, because getItemLayout and the page number are both
 * reckoned from it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, width: WINDOW_WIDTH },
  dots: { marginTop: 8 },
});
