/*
 * Checks the version rules first as plain functions, then through real navigation. openBothPages
 * sets a rule, lays two wrapped paying pages over a front page and returns a reader for the names
 * on the stack. The tests let pending work settle and compare those names, which tells which pages
 * gave way and to what.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { Provider } from 'react-redux';
import { settle, type Answer } from 'test-kit';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { rowsBehind } from '@tavreno/common/frame/navigation/rowsBehind';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { PaymentRunActions } from '../../payrent/payment/paymentRun';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { appUpdateEpics } from './appUpdateEpics';
import { AppUpdateUtils } from './AppUpdateUtils';
import { PocVersionWrapper } from './PocVersionWrapper';

const { isVersionSmaller, updateOrMaintenance } = AppUpdateUtils;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The platform also picks which record of a rule is read, so tests that need iOS set it
  // themselves.
  jest.replaceProperty(Platform, 'OS', 'android');
});

// A missing part counts as 0, which makes 1.2.0 and 1.2 equal, and so does a part that isn't a
// number: 1.x is read as 1.0.
test.each([
  ['1.2', '1.10', true],
  ['1.10', '1.2', false],
  ['1.2.0', '1.2', false],
  ['1.2', '1.2.1', true],
  ['', '1.0', false],
  ['1.x', '1.0', false],
])('%p is smaller than %p: %p', (a, b, expected) => {
  expect(isVersionSmaller(a, b)).toBe(expected);
});

// An equal version is not below the limit, so 14.2.0 against 14.2.0 asks for nothing. On iOS the
// fourth part, 1420, is compared with a missing one, which is 0, and so isn't smaller; against
// 14.2.1 the third part decides first, 0 being less than 1.
test.each([
  ['android', '14.10.0', 'forceUpdate'],
  ['android', '14.2.0', undefined],
  ['ios', '14.2.1', 'forceUpdate'],
  ['ios', '14.2.0', undefined],
] as const)('14.2.0 on %s, below %s: %s', (os, paymentsVersionLte, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(deviceInfo, 'readableVersion').mockReturnValue('14.2.0.1420');
  expect(updateOrMaintenance({ paymentsVersionLte, paymentsUpdateFlag: true }, undefined)).toBe(expected);
  // The other app's flag has no effect, even with a version below the limit.
  expect(updateOrMaintenance({ paymentsVersionLte, pocAppUpdateFlag: true }, {})).toBeUndefined();
});

const pageOf = (name: string) => ({ getComponent: () => () => <Text>{name}</Text> });

/** The front page, and two pages on which one can pay, each over the one before. */
const openBothPages = async (
  rule: string,
  instead?: () => Answer | undefined | Promise<Answer | undefined>,
  home: { name: string; state?: { index: number; routes: { name: string }[] } } = { name: 'home' },
) => {
  const store = await startPayRent({ epics: appUpdateEpics, instead });
  // The rule has to stand before the render, because the wrappers ask for it as soon as they
  // mount.
  await store.decide('appRule', rule);
  const navigation = createNavigationContainerRef<ParamListBase>();
  // Only home and form stand behind the wrapper. The home with tabs is bare here, so it sends no
  // request and can leave the stack only when the form above it gives way.
  const rows = {
    front: pageOf('front'),
    ...rowsBehind(PocVersionWrapper, { home: pageOf('home'), form: pageOf('form') }),
    PAY_ON_CREDIT_V2: pageOf('home with tabs'),
    FORCE_UPDATE_SCREEN: pageOf('update'),
    PAYMENTS_MAINTENANCE_SCREEN: pageOf('maintenance'),
  };
  render(
    <Provider store={store.redux}>
      <NavigationContainer
        initialState={{ index: 2, routes: [{ name: 'front' }, home, { name: 'form' }] }}
        ref={navigation}
      >
        <ScreenStack initialRoute="front" rows={rows} />
      </NavigationContainer>
    </Provider>,
  );
  const pages = () =>
    navigation
      .getRootState()
      ?.routes.map(({ name }) => name)
      .join(' ');
  return { ...store, navigation, pages };
};

// Where a notice is due, home and form are each replaced by it, and the two in a row shrink to
// one. With both rules set the update wins. A failed or empty answer leaves the stack alone.
test.each([
  ['', undefined, 'front home form'],
  ['both', undefined, 'front FORCE_UPDATE_SCREEN'],
  ['maintenance', undefined, 'front PAYMENTS_MAINTENANCE_SCREEN'],
  ['both', { status: 500 }, 'front home form'],
  ['both', { body: { data: [] } }, 'front home form'],
])('with the rule %p, answered %p: %s', async (rule, answer, expected) => {
  const { pages } = await openBothPages(rule, () => answer);
  await settle();
  expect(pages()).toBe(expected);
});

// Tab 0 is the one that pays, so the home beneath the notice is dropped with it. With tab 1 open
// the home stays.
test.each([
  [0, 'front PAYMENTS_MAINTENANCE_SCREEN'],
  [1, 'front PAY_ON_CREDIT_V2 PAYMENTS_MAINTENANCE_SCREEN'],
])('over the home of payments with tab %p open: %s', async (index, expected) => {
  const state = { index, routes: [{ name: 'payments' }, { name: 'support' }] };
  const { pages } = await openBothPages('maintenance', undefined, { name: 'PAY_ON_CREDIT_V2', state });
  await settle();
  expect(pages()).toBe(expected);
});

test('a late answer leaves the page that was opened since, and a payment under way', async () => {
  let answer = (): void => {};
  // Resolving with undefined lets the ordinary answer through, only later.
  const late = new Promise<undefined>((resolve) => {
    answer = () => resolve(undefined);
  });
  const { navigation, pages } = await openBothPages('update', () => late);
  // This page is opened over the form before the answer comes. The replacement names the key of
  // the page that sends it, so home and form change beneath while the top page stays.
  act(() => navigation.navigate('PAYMENTS_MAINTENANCE_SCREEN'));
  answer();
  await settle();
  expect(pages()).toBe('front FORCE_UPDATE_SCREEN PAYMENTS_MAINTENANCE_SCREEN');

  const paying = await openBothPages('update');
  // The payment begins after the pages have asked but before the answer is handled. The wrapper
  // looks at the state only when it is about to give way, so it finds the payment and leaves both
  // pages.
  act(() => void paying.dispatch(PaymentRunActions.begin()));
  await settle();
  expect(paying.pages()).toBe('front home form');
  expect(screen.getByText('form')).toBeOnTheScreen();
});
