/*
 * Draws the top card of a home's page: tags, price, name, address, state and the tour button, in
 * that order. The texts come from the same helpers that the listing cards use, so a home reads
 * alike in a list and here. Empty texts are left out, and so don't add a gap to the card.
 */
import { StyleSheet, View } from 'react-native';
import { renderSeenTag, renderVerifiedTag } from '@tavreno/common/domain/listings/card/cardTags';
import { getCardPrice, getPrimaryText } from '@tavreno/common/domain/listings/card/cardTexts';
import { wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { getFormattedPerSqftPrice } from '@tavreno/common/domain/listings/listingPrices';
import { getPropertyTag, getStreetInfo } from '@tavreno/common/domain/listings/listingTexts';
import { showAuctionViews } from '@tavreno/common/domain/listings/showAuctionViews';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { TourButton } from '../../shared/TourButton';

/** What a home costs, and which one it is. */
export const PropertyHead = ({ home }: { home: Listing }) => {
  // An auction wins over verification: a verified home at auction gets the auction tag alone.
  const isAuction = showAuctionViews(home.is_auction_flat, home.type);
  // Drawn inside the price block, so a home whose `property_price` is missing or 0 shows no rate
  // either.
  const rate = getFormattedPerSqftPrice(home);
  const address = getStreetInfo(home, wordOf(home.type));
  const state = getPropertyTag(home);
  // Without this check an untagged home would get an empty row, whose margin still takes up space.
  // Just a real `true` counts as verified, not a text such as "true".
  const hasTags = isAuction || home.is_verified === true;
  return (
    <Card style={styles.head} testID="propertyHead">
      {hasTags && (
        <View style={styles.tags}>
          {isAuction
            ? renderSeenTag(true, 'list', APP_CONSTANTS.AUCTION)
            : renderVerifiedTag(home.is_verified === true, undefined, home)}
        </View>
      )}
      {Boolean(home.property_price) && (
        <View style={styles.price}>
          <RoleText kind="title">{getCardPrice(home)}</RoleText>
          {rate !== '' && <RoleText tone="quiet">{rate}</RoleText>}
        </View>
      )}
      <RoleText kind="heading">{getPrimaryText(home)}</RoleText>
      {address !== '' && <RoleText tone="quiet">{address}</RoleText>}
      {state !== '' && <RoleText tone="success">{state}</RoleText>}
      <TourButton home={home} />
    </Card>
  );
};

const styles = StyleSheet.create({
  head: { gap: 4, borderRadius: 0 },
  tags: { flexDirection: 'row', gap: 6, marginBottom: 4 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
});
