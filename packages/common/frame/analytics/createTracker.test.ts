/*
 * Follows events from the buffer to the host's mocked analytics call while two bundles have
 * navigators registered.
 */
import { NativeModules } from 'react-native';
import { setNavigationRef, type NavigationHolder } from '../navigation/navigationRefs';
import { createTracker } from './createTracker';

const sent = jest.mocked(NativeModules.NewBridgeModule.logAnalyticsEvent as (...args: unknown[]) => void);

/**
 * The least of a navigator that the tracker uses: a `current` that knows its route.
 */
const showing = (name: string) =>
  ({ current: { getCurrentRoute: () => ({ name }) } }) as unknown as NavigationHolder;

test('events wait for the bundle’s own navigator and go out once, in order', () => {
  // Another bundle's navigator is ready first and must not release the calculator's events.
  setNavigationRef('NEWS', showing('newsHome'));
  const { trackEvent, replay, AnalyticsEventBuffer } = createTracker('CALCULATOR');
  trackEvent('emi', 'open', { a: 1 });
  trackEvent('emi', 'seen');
  expect(sent).not.toHaveBeenCalled();

  setNavigationRef('CALCULATOR', showing('emiCalculator'));
  // The other bundle moves on to 'article', yet the events below still name 'emiCalculator'.
  setNavigationRef('NEWS', showing('article'));
  replay();
  // The first replay emptied the buffer, so this one sends nothing twice.
  replay();
  trackEvent('emi', 'click', { screen: 'sheet' });
  expect(sent.mock.calls).toEqual([
    ['emiCalculator', 'open', 'emi', { a: 1 }],
    ['emiCalculator', 'seen', 'emi', {}],
    ['sheet', 'click', 'emi', { screen: 'sheet' }],
  ]);
  expect(AnalyticsEventBuffer.events).toHaveLength(0);
});
