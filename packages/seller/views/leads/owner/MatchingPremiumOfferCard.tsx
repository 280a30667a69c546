/*
 * Offers credits for the numbers of matching buyers and, to a listing that isn't paid for, the
 * larger package as well. usePackageOffer gives the ids, prices and orders for both. Once the id
 * of the credits package is known, an effect fetches the benefits, and these come back through the
 * store to be listed above the prices. Until then the card stands without them.
 */
import { useEffect } from 'react';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { types } from '../../packages/listingPackage';
import { getPackageTitleName } from '../../packages/packageTitles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchSpecificPackageBenefits } from './ownerLeadActions';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { OwnerLeadSelectors } from './ownerListingLeads';
import { usePackageOffer } from './usePackageOffer';

const { MATCHING_BUYERS_OFFER } = SELLER_CONSTANTS;
/**
 * Renamed for use as keys: the same two values pick the id, the title, the price and the order, so
 * what is shown and what is ordered belong together.
 */
const { matching_buyer: BUYERS, premium_plus: PREMIUM } = types;

interface MatchingPremiumOfferCardProps {
  /**
   * Only its serviceKey is read here; the rest is for usePackageOffer.
   */
  listing: ListingToChoose;
  /** Buyers who fit. */
  count: number;
  /** It has a package that makes it stand out. */
  isPaid: boolean;
}

/**
 * The name takes up the free width, which pushes the price to the far edge and lines up the prices
 * of both packages.
 */
const Price = ({ name, price }: { name: string; price: string }) => (
  <View style={styles.row}>
    <RoleText style={styles.name}>{name}</RoleText>
    <RoleText kind="heading">{price}</RoleText>
  </View>
);

/** What brings an owner without credits the numbers of buyers. */
export const MatchingPremiumOfferCard = ({ listing, count, isPaid }: MatchingPremiumOfferCardProps) => {
  const dispatch = useSellerDispatch();
  const benefits = useSellerSelector(OwnerLeadSelectors.getPackageBenefits);
  const { infoOf, priceOf, order } = usePackageOffer(
    listing,
    MATCHING_BUYERS_OFFER,
    hookNames.matchingBuyersOffer,
  );
  // Undefined as long as infoOf has nothing for the package, which the effect below waits out.
  const matchingBuyerId = infoOf(BUYERS)?.packageId;
  const premiumPlusId = infoOf(PREMIUM)?.packageId;
  const { serviceKey } = listing;
  // Depends on ids and the service, not on the listing, so a new object with the same values
  // doesn't fetch again. Only the credits id is required: the premium one may still be undefined,
  // and if it comes later the effect runs a second time with both.
  useEffect(() => {
    if (matchingBuyerId !== undefined)
      dispatch(fetchSpecificPackageBenefits({ matchingBuyerId, premiumPlusId, serviceKey }));
  }, [matchingBuyerId, premiumPlusId, serviceKey, dispatch]);

  // Only a count of 1 has its own sentence, as verb and noun change with it. The credits button is
  // outlined and shown in either case, while the filled one for the larger package appears only if
  // isPaid is false.
  return (
    <View style={styles.offer} testID="matchingOffer">
      <View>
        <RoleText kind="heading" style={styles.centred}>
          {count === 1
            ? '1 person looks for a home like yours'
            : `${count} people look for a home like yours`}
        </RoleText>
        <RoleText style={styles.centred} tone="quiet">
          You have no credits left to see their numbers.
        </RoleText>
      </View>
      {benefits.map(({ id, content }) => (
        <View key={id} style={styles.benefit}>
          <Check color={ROLES.light.success} size={16} />
          <RoleText style={styles.name}>{content}</RoleText>
        </View>
      ))}
      <Price name={getPackageTitleName(BUYERS)} price={priceOf(BUYERS)} />
      <PressArea onPress={() => order(BUYERS)} style={styles.outlined} testID="buyMatching">
        <RoleText kind="button" tone="accent">
          Get more credits
        </RoleText>
      </PressArea>
      {!isPaid && (
        <>
          <Price name={`${getPackageTitleName(PREMIUM)}, with more enquiries`} price={priceOf(PREMIUM)} />
          <PrimaryButton
            onPress={() => order(PREMIUM)}
            testID="buyPremium"
            title={`Get ${getPackageTitleName(PREMIUM)}`}
          />
        </>
      )}
    </View>
  );
};

/**
 * The name style serves the price rows and the benefits alike: its flex lets a long text wrap
 * beside the icon or the price instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  offer: { rowGap: 12, padding: 16, borderRadius: 10, backgroundColor: ROLES.light.card },
  centred: { textAlign: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginTop: 4 },
  name: { flex: 1 },
  outlined: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
});
