import { NativeModules } from 'react-native';
import type { NavigationHolder } from '../navigation/navigationRefs';
import { createTracker } from './createTracker';

const sent = jest.mocked(NativeModules.NewBridgeModule.logAnalyticsEvent as (...args: unknown[]) => void);

test('events wait for the navigator and go out once, in order', () => {
  let top = { current: null } as NavigationHolder;
  const { trackEvent, replay, AnalyticsEventBuffer } = createTracker(() => top);
  trackEvent('emi', 'open', { a: 1 });
  trackEvent('emi', 'seen');
  expect(sent).not.toHaveBeenCalled();

  top = { current: { getCurrentRoute: () => ({ name: 'emiCalculator' }) } } as unknown as NavigationHolder;
  replay();
  replay();
  trackEvent('emi', 'click', { screen: 'sheet' });
  expect(sent.mock.calls).toEqual([
    ['emiCalculator', 'open', 'emi', { a: 1 }],
    ['emiCalculator', 'seen', 'emi', {}],
    ['sheet', 'click', 'emi', { screen: 'sheet' }],
  ]);
  expect(AnalyticsEventBuffer.events).toHaveLength(0);
});
