/*
 * Draws the small icon of the issuer found in the state's iinData, labelled with the issuer's name
 * for screen readers.
 */
import { StyleSheet } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { CheckoutSelectors } from './CheckoutSelectors';

/** The mark of the bank whose card is typed. */
export const IssuerIcon = () => {
  const issuer = useSuiteSelector((state) => CheckoutSelectors.iinData(state).data);
  // Covers both no data at all and an issuer without an icon: nothing is drawn then, and no gap is
  // left, as the margin belongs to the icon.
  if (!issuer?.issuer_icon_small) return null;
  return (
    <KitImage
      accessibilityLabel={issuer.issuer_name}
      resizeMode="contain"
      source={issuer.issuer_icon_small}
      style={styles.icon}
      testID={FENDLOW_FORM_TEST_IDS.CC_BANK_ICON}
    />
  );
};

const styles = StyleSheet.create({ icon: { width: scale(20), height: scale(20), marginLeft: scale(4) } });
