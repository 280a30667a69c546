/*
 * Shows the UPI apps in a sheet with three to a row and reports the picked one to the page that
 * opened it. The apps come from the checkout state, and the callback travels in the route's
 * params. A press outside closes the sheet without calling it.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { PageSheet } from '../../../ui/pager/PageSheet';
import { COLORS } from '../../../ui/theme/COLORS';
import { upiItemMapper } from './upiApps';
import { UpiIntentItem } from './UpiIntentItem';
import { useCheckout } from './useCheckout';

/** An app that the payer picked. */
export interface PickedUpiApp {
  appName: string;
  packageName: string;
}

/** Shows the phone's UPI apps. The page that opened it hears which one is picked, in `onUpiIntentClick`. */
export const PayWithUpiModal = ({ navigation, routes: { params = {} } }: PageProps) => {
  // Entries that the mapper marks as placeholders only are left out, as there is no app to pick
  // behind them.
  const apps = useCheckout('getUpiIntents').filter((item) => !upiItemMapper(item).isUPIPlaceHolderOnly);
  // The cast is needed because the params don't carry this type. Without a callback, a pick just
  // closes the sheet.
  const onUpiIntentClick = params.onUpiIntentClick as ((app: PickedUpiApp) => void) | undefined;

  // The sheet is closed first and the callback waits for a timer, so whatever the opener does with
  // the app, such as navigating, doesn't run in the same turn as `goBack`.
  const pick = (item: object): void => {
    const { appName, packageName } = upiItemMapper(item);
    navigation.goBack();
    setTimeout(() => onUpiIntentClick?.({ appName, packageName }));
  };

  return (
    <PageSheet onPressOutside={navigation.goBack} style={styles.sheet} testID="checkout_upi_apps">
      <View style={styles.apps}>
        {apps.map((item, index) => (
          <UpiIntentItem key={index} item={item} onPress={() => pick(item)} style={styles.app} />
        ))}
      </View>
    </PageSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: COLORS.paleGrey },
  apps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  app: { width: '33.33%', paddingHorizontal: 4 },
});
