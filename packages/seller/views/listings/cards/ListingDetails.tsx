/*
 * Draws the text part of a card. DetailsRows is the frame, a heading with the status beside it and
 * children below, and it serves PG cards too. ListingDetails fills it from the target with the
 * price as heading, then the title, the facts and the address. Facts or an address that come out
 * empty take no row, while the title row is always drawn.
 */
import Eye from 'lucide-react-native/icons/eye';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { ListingTarget } from '../actions/ListingAction';
import type { OfferedAction } from '../actions/useListingActions';
import {
  getAdditionalInfo,
  getAreaText,
  getListingCardAddress,
  getPrice,
  getTitle,
} from '../card/listingNames';
import { CardIcon } from './CardIcon';
import { ListingStatus } from './ListingStatus';

/**
 * An empty heading is left out, and the status then stands alone in the first row.
 */
interface DetailsRowsProps {
  /** With the status beside it. */
  heading: string;
  isPrice?: boolean;
  target: ListingTarget;
  /**
   * Without a handler the heading is announced as a header and not as a button.
   */
  onPress?: () => void;
  children?: ReactNode;
}

/** To a screen reader the heading is what opens the listing. */
export const DetailsRows = ({ heading, isPrice = false, target, onPress, children }: DetailsRowsProps) => (
  <View style={styles.details}>
    <View style={styles.first}>
      {heading !== '' && (
        <RoleText
          accessibilityRole={onPress ? 'button' : 'header'}
          kind="heading"
          numberOfLines={2}
          onPress={onPress}
          style={[styles.heading, isPrice && styles.price]}
          testID="listingHeading"
        >
          {heading}
        </RoleText>
      )}
      <ListingStatus target={target} />
    </View>
    {children}
  </View>
);

interface ListingDetailsProps {
  target: ListingTarget;
  onPress?: () => void;
  preview?: OfferedAction;
  /** Beside the title. */
  children?: ReactNode;
}

/** What the listing costs, what it is, and where. */
export const ListingDetails = ({ target, onPress, preview, children }: ListingDetailsProps) => {
  // service goes into both the price and the additional info, so that they tell of the same offer
  // when a flat has two.
  const { listing, service, isCommercial } = target;
  const title = getTitle(listing, { isCommercial });
  // Dropping empty parts before the join keeps the separator between two texts only: an area of
  // "900 sq ft" with no further info gives "900 sq ft" and no trailing bar. With neither part,
  // facts is ''.
  const facts = [getAreaText(listing), getAdditionalInfo(listing, service)].filter(Boolean).join('  |  ');
  const address = getListingCardAddress(listing);
  return (
    <DetailsRows
      isPrice
      heading={getPrice(listing, service, { isCommercial })}
      onPress={onPress}
      target={target}
    >
      <View style={styles.titleRow}>
        <RoleText numberOfLines={3} style={styles.title}>
          {title}
        </RoleText>
        <CardIcon Icon={Eye} action={preview} />
        {children}
      </View>
      {facts !== '' && (
        <RoleText kind="note" numberOfLines={2}>
          {facts}
        </RoleText>
      )}
      {address !== '' && (
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {address}
        </RoleText>
      )}
    </DetailsRows>
  );
};

/**
 * In first, flexWrap lets the status move below a heading that leaves it no room, and flexShrink
 * keeps a long heading within the width of the row.
 */
const styles = StyleSheet.create({
  details: { flex: 1, rowGap: 3 },
  first: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 2,
  },
  heading: { flexShrink: 1, lineHeight: 20 },
  price: { fontSize: 18, lineHeight: 22 },
  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flexShrink: 1, lineHeight: 18 },
});
