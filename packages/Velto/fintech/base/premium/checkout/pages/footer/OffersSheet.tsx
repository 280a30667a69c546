/*
 * A read-only sheet that lists each offer from the checkout store with its title and, where
 * present, an icon and a description. It fetches nothing and changes nothing in the store; a press
 * outside and the button both just go back.
 */
import { StyleSheet, View } from 'react-native';
import { CheckoutButton } from '@tavreno/common/domain/checkout/pages/CheckoutButton';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { PageSheet } from '@tavreno/common/ui/pager/PageSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getRazorPayOffersData } from '../../tpCheckoutSelectors';
import { useTpCheckout } from '../useTpCheckout';

/** The offers of the gateway's partners, and what each asks for. */
export const OffersSheet = ({ navigation }: PageProps) => {
  // Covers both offers that aren't there yet and an answer without data. The sheet then shows its
  // heading and button around an empty list.
  const offers = useTpCheckout(getRazorPayOffersData)?.data ?? [];
  // The title serves as the key, and the index steps in only where it is null or undefined, so
  // titles should differ from one another.
  return (
    <PageSheet onPressOutside={navigation.goBack} testID="checkout_offers_sheet">
      <RoleText kind="title">{checkoutStrings.offers}</RoleText>
      <View style={styles.list}>
        {offers.map(({ chip_title, description, icon }, index) => (
          <View key={chip_title ?? index} style={styles.row}>
            {Boolean(icon) && <KitImage resizeMode="contain" source={icon} style={styles.icon} />}
            <View style={styles.texts}>
              <RoleText kind="heading">{chip_title}</RoleText>
              {Boolean(description) && <RoleText tone="quiet">{description}</RoleText>}
            </View>
          </View>
        ))}
      </View>
      <CheckoutButton onPress={navigation.goBack} title="Got it" />
    </PageSheet>
  );
};

const styles = StyleSheet.create({
  list: { gap: 20, marginVertical: 20 },
  row: { flexDirection: 'row', gap: 12 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
});
