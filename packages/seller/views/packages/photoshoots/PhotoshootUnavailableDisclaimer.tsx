/*
 * Shows a notice when the selected package holds a photoshoot but the listing's place isn't
 * covered for the service. On mount it asks for the coverage if that matters and isn't in the
 * store yet. The answer reaches the store through the epic, and the selector brings it back here;
 * until then nothing is shown.
 */
import Info from 'lucide-react-native/icons/info';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingRecord } from '../../listings/ListingRecord';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { types } from '../listingPackage';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { getPSServiceableLocalities } from './ownerPhotoShoot';
import { fetchPhotoshootServiceableLocalitiesForListings } from './photoshootActions';
import { hasServiceableDataForListing, isPhotoshootAvailable } from './photoshootCoverage';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';

/** By itself, or in what it holds. */
const hasPhotoshoot = ({ packageName, addOns }: BoughtPackage): boolean =>
  [packageName, ...(addOns ?? []).map((addOn) => addOn.packageName)].some((name) =>
    [types.premium_plus, types.photoshoot].some((one) => one === name?.toUpperCase()),
  );

interface PhotoshootUnavailableDisclaimerProps {
  listingInfo: ListingRecord;
  /**
   * Has to be spelled like the key in the coverage record, as the lookup is exact.
   */
  service: string;
  selectedPackage: BoughtPackage;
}

/** Tells who is about to use a package with a photoshoot where no photographer comes. Each listing has its own. */
export const PhotoshootUnavailableDisclaimer = ({
  listingInfo,
  service,
  selectedPackage,
}: PhotoshootUnavailableDisclaimerProps) => {
  const dispatch = useSellerDispatch();
  const serviceableLocalities = useSellerSelector(getPSServiceableLocalities);
  // Both checks below get the same object, so they look up the same place in the same data.
  const covered = { listingInfo, serviceableLocalities };
  const isKnown = hasServiceableDataForListing(covered);
  const matters = hasPhotoshoot(selectedPackage);
  // Either condition saves a request: a package without a photoshoot needs no answer, and a stored
  // answer is used again.
  const ask = useEffectEvent((): void => {
    if (matters && !isKnown)
      dispatch(fetchPhotoshootServiceableLocalitiesForListings({ listings: [listingInfo] }));
  });
  // Asks once per mount, so another listing needs its own instance for its coverage to be
  // requested.
  useEffect(() => ask(), []);
  // isPhotoshootAvailable is false for an unknown place too. Without isKnown the notice would
  // appear before the answer and vanish again where photographers do come.
  if (!matters || !isKnown || isPhotoshootAvailable({ ...covered, service })) return null;
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice} testID="noPhotoshootThere">
      <Info color={ROLES.light.quiet} size={20} />
      <RoleText kind="note" style={styles.text}>
        {PHOTOSHOOT_TEXTS.UNAVAILABLE}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ROLES.light.inset,
  },
  text: { flex: 1 },
});
