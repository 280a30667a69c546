/*
 * Lays homes out in a row that scrolls sideways, one `TpPropertyCard` for each, and passes the
 * lock and the source on to all of them alike.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { TpPropertyCard } from './TpPropertyCard';

interface HomeCarouselProps {
  /**
   * When this is empty, `end` isn't drawn either. A lone home gets the wide card, but only without
   * an `end` that would need room beside it.
   */
  homes: readonly ListingHit[];
  source?: string;
  isLocked?: boolean;
  onUnlock?: () => void;
  /** After the last home. */
  end?: ReactNode;
  testID?: string;
}

/** Homes side by side. Nothing without any. */
export const HomeCarousel = ({ homes, source, isLocked, onUnlock, end, testID }: HomeCarouselProps) =>
  homes.length > 0 && (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={testID}
    >
      {homes.map((item) => (
        <TpPropertyCard
          key={getPropertyKey(item.type, item.id, item.isProjectListing, item.projectListingId)}
          isLockCard={isLocked}
          item={item}
          onUnlock={onUnlock}
          showSingleCard={homes.length === 1 && !end}
          source={source}
        />
      ))}
      {end}
    </ScrollView>
  );

/**
 * The 20 on both sides make up the 40 that a lone card leaves free of the window's width.
 */
const styles = StyleSheet.create({ row: { gap: 16, paddingHorizontal: 20 } });
