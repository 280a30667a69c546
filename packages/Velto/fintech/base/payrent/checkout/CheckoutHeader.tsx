/*
 * Draws the top row of a checkout page: back button, title, and a shield beside two lines about
 * who stands behind the payment. The title follows fromSaved and, for saved cards, whether the
 * store has wallets enabled. What going back means is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';

const IMAGES = imageRegistry({ shield: () => require('../../assets/img/checkout/secureLarge.webp') });

interface CheckoutHeaderProps {
  onBackPress: () => void;
  /** The payer chooses among the cards that are saved. */
  fromSaved?: boolean;
}

/** Says what the payer does here, and who stands behind the payment. */
export const CheckoutHeader = ({ onBackPress, fromSaved = false }: CheckoutHeaderProps) => {
  const hasWallets = useSuiteSelector(CheckoutSelectors.isWalletEnabled);
  // Matters only when fromSaved is true: with wallets the payer selects a mode, without them a
  // card. Otherwise the title is cardDetails, whatever hasWallets says.
  const savedTitle = hasWallets ? checkoutStrings.selectMode : checkoutStrings.chooseCard;
  return (
    <View style={styles.row}>
      <HeaderBackButton
        color={COLORS.white}
        onPress={onBackPress}
        resourceID={CHECKOUT_TEST_IDS.CHECKOUT_HEADER_BACK_BUTTON}
      />
      <RoleText kind="heading" numberOfLines={1} style={styles.title}>
        {fromSaved ? savedTitle : checkoutStrings.cardDetails}
      </RoleText>
      <KitImage source={IMAGES.shield} style={styles.shield} />
      <View>
        <RoleText kind="note" tone="quiet">
          {checkoutStrings.poweredBy}
        </RoleText>
        <RoleText kind="note">{checkoutStrings.trustedPartners}</RoleText>
      </View>
    </View>
  );
};

/**
 * The title takes all the free width, which pushes the shield and its texts to the right edge;
 * held to one line, a long title is cut instead of outgrowing the fixed height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingRight: 16 },
  title: { flex: 1, marginLeft: 4 },
  shield: { width: 32, height: 32 },
});
