/*
 * Checks that the suite isn't closed while another root lies above the order screen, and that it
 * is closed once when that root has gone.
 */
import { NativeModules } from 'react-native';
import { removeNavigationRef, setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';
import { leaveOrderScreen } from './orderScreen';

test('an order that ends beneath another app closes the suite once that app has gone', () => {
  const { sendNavigationEvent } = NativeModules.NewBridgeModule as { sendNavigationEvent: jest.Mock };
  // `canGoBack` is false, so there is no earlier page to return to.
  const root = (...names: string[]) => ({
    current: { canGoBack: () => false, getRootState: () => ({ routes: names.map((name) => ({ name })) }) },
  });
  // The order counts: the root opened second lies on top.
  BundleInfo.openRoot();
  setNavigationRef('VELTO', root('TP_NATIVE_ORDER_SCREEN') as never);
  const closeCalculator = BundleInfo.openRoot();
  setNavigationRef('CALCULATOR', root('EMI') as never);

  leaveOrderScreen();
  expect(sendNavigationEvent).not.toHaveBeenCalled();
  // Both the ref and the root have to go before the event is expected.
  removeNavigationRef('CALCULATOR');
  closeCalculator();
  expect(sendNavigationEvent.mock.calls).toEqual([[{ action: 'navigateBack' }]]);
});
