/*
 * Tells sellers how many more listings they have to verify before they may post additional ones,
 * or that they already may. All of it comes from one record in the store, and the banner has no
 * action of its own.
 */
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ListingExtraSelectors } from '../extras/listingExtras';

/** Who verifies enough listings of their package may have more of them. */
export const AdditionalListingsBanner = () => {
  const {
    product_active: isOn,
    package_verification_threshold_benefit: needed,
    verified_flats_count: verified,
    tepro_event_special_cap_provided: isGiven,
  } = useSellerSelector(ListingExtraSelectors.getMHUAdditionalListingsDetails);
  // Without an active offer there is no banner at all, whatever the counts say.
  if (!isOn) return null;
  // With 10 needed and 7 verified, 3 are missing. With 12 verified the difference would be -2, so
  // it is held at 0, which selects the text for enough.
  const missing = Math.max(0, needed - verified);
  const text =
    isGiven || !missing
      ? 'You can post more listings now: enough of them are verified.'
      : `Verify ${missing} more ${missing === 1 ? 'listing' : 'listings'}, and you can post additional ones.`;
  return (
    <View style={styles.banner} testID="additionalListings">
      <Gift color={ROLES.light.accent} size={20} />
      <RoleText style={styles.text}>{text}</RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
  text: { flex: 1 },
});
