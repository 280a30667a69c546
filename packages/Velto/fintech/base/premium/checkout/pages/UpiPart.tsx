/*
 * Shows the UPI apps as a row of tiles above a field for a UPI id. It keeps no state: the apps
 * come from the checkout state, the typed id and its error from the parent, and both a pressed app
 * and a changed id are handed back up. A press on the tile for all other apps opens a page to
 * choose from, which is given the same callback, so the parent needn't know where an app was
 * picked.
 */
import { StyleSheet, View } from 'react-native';
import { FloatingTextInput } from '@tavreno/common/ui/fields/FloatingTextInput';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import type { PickedUpiApp } from '@tavreno/common/domain/checkout/pages/PayWithUpiModal';
import { upiItemMapper } from '@tavreno/common/domain/checkout/pages/upiApps';
import { UpiIntentItem } from '@tavreno/common/domain/checkout/pages/UpiIntentItem';
import { useCheckout } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { useUpiApps } from '@tavreno/common/domain/checkout/pages/useUpiApps';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import type { PageNavigation } from '@tavreno/common/ui/pager/createModalStack';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { TP_CHECKOUT_PAGES } from './TP_CHECKOUT_PAGES';

interface UpiPartProps {
  navigation: PageNavigation;
  upiId: string;
  error: string;
  onChangeUpiId: (upiId: string) => void;
  onUpiIntentClick: (app: PickedUpiApp) => void;
}

/** So many tiles stand beside each other. */
const IN_A_ROW = 4;

/** Pays by an app on the phone at a press, or takes the UPI id that is asked to pay. */
export const UpiPart = ({ navigation, upiId, error, onChangeUpiId, onUpiIntentClick }: UpiPartProps) => {
  // Called for its effect; the apps themselves are read from the checkout state in the next step.
  useUpiApps();
  const entries = useCheckout('getUpiIntents');
  // The placeholder is left out of the count and taken from the end of entries again, so it has to
  // be the last one there. Four apps fill the row by themselves; of five, the first three are
  // shown with the placeholder.
  const apps = entries.filter((item) => !upiItemMapper(item).isUPIPlaceHolderOnly);
  // One that stands for all others only where there are others.
  const shown = apps.length > IN_A_ROW ? [...apps.slice(0, IN_A_ROW - 1), ...entries.slice(-1)] : apps;

  const press = (item: object): void => {
    const { appName, packageName, isUPIPlaceHolderOnly } = upiItemMapper(item);
    if (isUPIPlaceHolderOnly) navigation.navigate(TP_CHECKOUT_PAGES.PAY_WITH_ANY_UPI, { onUpiIntentClick });
    else onUpiIntentClick({ appName, packageName });
  };

  return (
    <View style={styles.part}>
      <ContentTitle title={checkoutStrings.upi} />
      <Card style={styles.card}>
        {shown.length > 0 && (
          <View style={styles.apps}>
            {shown.map((item, index) => (
              <UpiIntentItem key={index} item={item} onPress={() => press(item)} style={styles.app} />
            ))}
          </View>
        )}
        <FloatingTextInput
          autoCapitalize="none"
          autoCorrect={false}
          error={error}
          floatingPlaceholder={checkoutStrings.pay_with_other_upiid}
          keyboardType="email-address"
          onChangeText={onChangeUpiId}
          testID="checkout_upi_id"
          value={upiId}
        />
      </Card>
    </View>
  );
};

/**
 * A tile takes a quarter of the row, 25%, so fewer than four keep their size and leave the rest
 * empty.
 */
const styles = StyleSheet.create({
  part: { gap: 10 },
  card: { paddingHorizontal: 12, paddingBottom: 0 },
  apps: { flexDirection: 'row', marginBottom: 16 },
  app: { width: `${100 / IN_A_ROW}%`, paddingHorizontal: 4 },
});
