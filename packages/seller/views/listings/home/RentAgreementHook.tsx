/*
 * Offers a rent agreement through a picture that reaches over the lower edge of whatever stands
 * above it. hasRentAgreementHook holds the whole condition, and both the component and the summary
 * around it ask it, the one to draw the picture and the other to leave room. A press leaves for a
 * native screen through the bridge.
 */
import { StyleSheet } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingService } from '../listingKeys';
import { raHookHeight, raHookWidth } from './listingSummaries';

interface RentAgreementHookProps {
  service: ListingService;
  /** 1, 2 or 3. Anything else is none. */
  sellerListingPageHook: number;
}

/** Three ways to offer the same. Which one is shown is told from afar. */
const IMAGES: Readonly<Record<number, () => number>> = {
  // The paths are written out because the bundler has to find them without running the code; the
  // functions put off loading until a picture is chosen.
  1: () => require('../../assets/img/home/rentAgreement1.webp'),
  2: () => require('../../assets/img/home/rentAgreement2.webp'),
  3: () => require('../../assets/img/home/rentAgreement3.webp'),
};

/**
 * Other services never get a picture, whatever the number. For rent, 2 is a key of IMAGES and
 * passes, while 0 or 4 isn't and nothing is drawn.
 */
export const hasRentAgreementHook = ({ service, sellerListingPageHook }: RentAgreementHookProps): boolean =>
  service === SELLER_CONSTANTS.SERVICE_RENT && sellerListingPageHook in IMAGES;

const navigateToRA = (): void => NewBridgeModule.sendNavigationEvent({ action: 'navigateToRentAgreement' });

/** Who lets something needs an agreement. */
export const RentAgreementHook = (props: RentAgreementHookProps) =>
  hasRentAgreementHook(props) && (
    <PressArea
      accessibilityLabel="Get a rent agreement"
      onPress={navigateToRA}
      style={styles.hook}
      testID={`rentAgreementHook${props.sellerListingPageHook}`}
    >
      <KitImage
        source={IMAGES[props.sellerListingPageHook]?.()}
        style={{ width: raHookWidth(), height: raHookHeight() }}
      />
    </PressArea>
  );

const styles = StyleSheet.create({ hook: { alignSelf: 'center', marginTop: -25 } });
