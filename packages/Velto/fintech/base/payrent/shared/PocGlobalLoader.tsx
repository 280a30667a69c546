/*
 * Lays an animated cover over the page, with a notice about secure payments at its foot. Either
 * the owner's prop or the flag in the store brings it up, and it goes when both are false. The
 * state of the payment run only adds a text to it.
 */
import { StyleSheet, View } from 'react-native';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { FullAnimation, LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { GlobalLoadingSelectors } from '../../shared/selectors/GlobalLoadingSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { CHECKOUT_TEST_IDS } from './CHECKOUT_TEST_IDS';
import { SecurePayments } from './SecurePayments';

/**
 * Covers everything while a payment is prepared or under way, or its owner waits for something. No press gets through,
 * nor does the back button.
 */
export const PocGlobalLoader = ({ loading = false }: { loading?: boolean }) => {
  const isPocLoading = useSuiteSelector(GlobalLoadingSelectors.getisPOCFullScreenLoader);
  // Not enough to bring up the cover: with loading and isPocLoading both false nothing is drawn,
  // whatever this says. It is read before the early return because hooks must run in the same
  // order on every render.
  const isAsking = useSuiteSelector(({ paymentRun }) => paymentRun.isAsking);
  if (!loading && !isPocLoading) return null;
  return (
    <LoaderCover style={styles.cover} testID={CHECKOUT_TEST_IDS.FULL_LOADER}>
      <BackHandler />
      <FullAnimation source={VELTO_IMAGES.pocNewLoader} />
      {isAsking && (
        <RoleText accessibilityLiveRegion="polite" style={styles.asking}>
          {checkoutStrings.asking}
        </RoleText>
      )}
      <View style={styles.footer}>
        <SecurePayments isLarge />
      </View>
    </LoaderCover>
  );
};

/**
 * The order of layers is given twice, since Android also stacks views by elevation.
 */
const styles = StyleSheet.create({
  cover: { zIndex: 1010, elevation: 1010, backgroundColor: ROLES.dark.page },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 40 },
  // Above the coin that falls.
  asking: {
    position: 'absolute',
    top: '16%',
    left: 24,
    right: 24,
    textAlign: 'center',
    color: ROLES.dark.text,
  },
});
