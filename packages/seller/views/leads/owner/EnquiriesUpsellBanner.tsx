/*
 * Names the plan a listing has now and sells the assisted package by a button. The price and the
 * order both come from usePackageOffer, which is told the listing, the source and the hook name.
 * Whether the banner is fitting at all is left to whoever renders it: it doesn't check for a
 * listing that is assisted already.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { getPackageDetails, types } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { usePackageOffer } from './usePackageOffer';

const { CURRENT_PLAN, ENQUIRIES_UPSELL_CTA, ENQUIRIES_UPSELL_MSG2, OWNER_UPSELL_BANNER } = SELLER_CONSTANTS;

/** Offers the assisted package for a listing that has a lesser one. */
export const EnquiriesUpsellBanner = ({ listing }: { listing: ListingToChoose }) => {
  // The source and the hook name say where the offer stands, so an order from here can be told
  // from one made on another card.
  const { priceOf, order } = usePackageOffer(listing, OWNER_UPSELL_BANNER, hookNames.upsellBanner);
  // Read with the same arguments as in AllEnquiries, so the plan named here is the one by which
  // the banner was chosen.
  const { packageName } = getPackageDetails(listing, true, isCommercial(listing));
  // May be empty. The button then shows its text without "for" and a price, but can still be
  // pressed.
  const price = priceOf(types.assisted);
  return (
    <Gradient colors={['#3b1a86', '#6a35c9']} style={styles.banner} testID="upsellBanner">
      <BaseText look={[TEXT_STYLES.note, styles.plan]}>{`${CURRENT_PLAN} ${packageName}`}</BaseText>
      <BaseText look={[TEXT_STYLES.body, styles.light]} numberOfLines={2}>
        {ENQUIRIES_UPSELL_MSG2}
      </BaseText>
      <PressArea onPress={() => order(types.assisted)} style={styles.button}>
        <BaseText look={[TEXT_STYLES.body, styles.action]}>
          {price ? `${ENQUIRIES_UPSELL_CTA} for ${price}` : ENQUIRIES_UPSELL_CTA}
        </BaseText>
      </PressArea>
    </Gradient>
  );
};

const styles = StyleSheet.create({
  banner: { alignItems: 'flex-start', rowGap: 6, padding: 12, borderRadius: 10 },
  plan: { color: '#e0d5f7' },
  light: { color: COLORS.white },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  action: { color: COLORS.purple },
});
