/*
 * Heads the page about a listing's views with its price, name and address, its total of views and
 * a line about packages. Two helpers join the name and the package line from the parts that the
 * listing has. The total comes from the store, so the rest can be shown before it is there.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getPackageDetails } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { formatDate } from '../../shared/sellerDates';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getListingCardAddress, getPrice, getTitle } from '../card/listingNames';
import { ListingExtraSelectors } from '../extras/listingExtras';
import type { ListingRecord } from '../ListingRecord';
import { ChildGradientBackground } from './gradientBackgrounds';

interface InsightHeaderProps {
  listing: ListingRecord;
  service: string;
  /**
   * Chooses between the text about the listing's own package and the hint at what a package would
   * bring.
   */
  isPaid: boolean;
}

const { PROPERTY_VIEWS, SERVICE_RENT } = SELLER_CONSTANTS;

/** A PG is named after its house. */
const nameOf = (listing: ListingRecord): string => {
  const title = getTitle(listing);
  const address = getListingCardAddress(listing);
  // The title isn't said twice: Rose House with the address Rose House, Main Road gives the
  // address alone, while 2 BHK with Main Road gives both, joined by a comma. An empty address is
  // left out along with its comma.
  return address.startsWith(title) ? address : [title, address].filter(Boolean).join(', ');
};

const packageText = (listing: ListingRecord): string => {
  const { packageName, activeTill } = getPackageDetails(listing, true);
  // Without an end date the package's name stands alone, and with neither of them the text is
  // empty.
  return [packageName, activeTill && `active until ${formatDate(activeTill, false, true)}`]
    .filter(Boolean)
    .join(', ');
};

/** Which listing it is, how many people have seen it, and what its package does for it. */
export const InsightHeader = ({ listing, service, isPaid }: InsightHeaderProps) => {
  const isRent = service === SERVICE_RENT;
  // The detailed insight is used only where the first has no entry for the listing. An entry that
  // lacks a total does not fall through to it.
  const insight = useSellerSelector(
    (state) =>
      ListingExtraSelectors.getPropertyInsight(state)[listing.id] ??
      ListingExtraSelectors.getDetailedPropertyInsight(state)[listing.id],
  );
  const total = numberOf(fieldsOf(insight).total);
  // The title moves up into the heading if there is no price. The line about views needs a total
  // above 0, so it is left out while the insight is missing.
  return (
    <View style={styles.header}>
      <ChildGradientBackground />
      <RoleText kind="title">{getPrice(listing, service) || getTitle(listing)}</RoleText>
      <RoleText numberOfLines={2} tone="quiet">
        {nameOf(listing)}
      </RoleText>
      {total > 0 && <RoleText kind="heading">{PROPERTY_VIEWS(total, isRent)}</RoleText>}
      <RoleText kind="note">
        {isPaid ? packageText(listing) : `With a package, more ${isRent ? 'tenants' : 'buyers'} see it.`}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    minHeight: 170,
    rowGap: 6,
    justifyContent: 'center',
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#020F53',
  },
});
