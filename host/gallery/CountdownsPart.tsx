/*
 * Shows premium countdowns with different stages under one another, with buttons that pause them
 * together and switch their look. Pairs of percent and seconds become mapped stages, which go into
 * a Redux store made for one countdown, so the same slice can run several times side by side.
 * ImprovedTimer reads that slice through a selector and gets its actions dispatched into the
 * nearest Provider. The pause calls take no store, so they are not bound to one countdown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';
import type { CountdownStage } from '@tavreno/common/domain/countdown/countdownState';
import { discountItemMapper } from '@tavreno/common/domain/countdown/discountItemMapper';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { tpCheckoutSlices } from '@tavreno/velto/fintech/base/premium/checkout/tpCheckoutSlices';
import {
  ImprovedTimer,
  setTimerPauseStatus,
} from '@tavreno/velto/fintech/base/premium/countdown/ImprovedTimer';
import {
  resetImprovedTimer,
  setTpDiscountConfig,
} from '@tavreno/velto/fintech/base/premium/premiumPlanActions';
import type { PremiumState } from '@tavreno/velto/fintech/base/premium/state/PremiumState';
import { tenantMonitization } from '@tavreno/velto/fintech/base/premium/state/tenantMonitization';
import { Example, Examples } from './Examples';

const TEXT = 'Your <offer>% off ends in';
const LONG = 'Find your home without a broker: <offer>% off your plan, if you take it before the time is up';

/**
 * A pair such as [10, 20] first becomes { value: 10, time: 20, text, value_metric: 'PERCENT' },
 * and discountItemMapper then gives it the shape that the config action takes.
 */
const stages = (text: string, rows: readonly (readonly [percent: number, seconds: number])[]) =>
  rows
    .map(([value, time]): CountdownStage => ({ value, time, text, value_metric: 'PERCENT' }))
    .map(discountItemMapper);

/**
 * The type of this list is also the type of the discounts prop, so a change in what stages returns
 * reaches both components below.
 */
const SHORT = stages(TEXT, [
  [10, 20],
  [20, 10],
  [30, 5],
]);

/**
 * Titles serve as React keys, so they have to differ. The colours are matched to the three stages
 * of SHORT by index; a fourth stage there would get none.
 */
const COUNTDOWNS = [
  ['Three stages, over in half a minute', SHORT],
  [
    'Stages with colours of their own',
    SHORT.map((stage, index) => ({ ...stage, color: (['red11', 'yellow12', 'green'] as const)[index] })),
  ],
  ['One stage', stages(TEXT, [[15, 600]])],
  [
    'Four stages, and a long title',
    stages(LONG, [
      [5, 120],
      [10, 90],
      [20, 60],
      [40, 3600],
    ]),
  ],
] as const;

const getCountdown = (state: PremiumState): PremiumState['tenantMonitization'] => state.tenantMonitization;

const Countdown = ({ discounts, isDark }: { discounts: typeof SHORT; isDark: boolean }) => {
  const dispatch = useDispatch();
  const isOver = useSelector((state: PremiumState) => getCountdown(state).isDiscountShown);
  // Resets before it sets the stages, so that whatever the reset clears can't take the new stages
  // with it.
  const start = (): void => {
    dispatch(resetImprovedTimer());
    dispatch(setTpDiscountConfig({ discounts }));
  };
  return (
    <DarkLook value={isDark}>
      <ImprovedTimer
        getTpDiscounts={getCountdown}
        isDarkTheme={isDark}
        setTpDiscountConfig={setTpDiscountConfig}
      />
      {isOver && <RoleText>It is over.</RoleText>}
      <ActionButton onPress={start} title="From the start" />
    </DarkLook>
  );
};

/** With a state of its own. */
const OwnCountdown = (props: { discounts: typeof SHORT; isDark: boolean }) => {
  // The initialiser keeps one store for as long as the component is mounted. Discounts that change
  // later don't reach it until the start button dispatches them.
  const [{ redux }] = useState(() => {
    const store = createBundleStore({
      slices: { tenantMonitization: { ...tenantMonitization, stored: undefined }, ...tpCheckoutSlices },
      epics: [],
    });
    // Dispatched before the first render, so the timer finds its stages in the state at once.
    store.dispatch(setTpDiscountConfig({ discounts: props.discounts }));
    return store;
  });
  return (
    <Provider store={redux}>
      <Countdown {...props} />
    </Provider>
  );
};

export const CountdownsPart = () => {
  // Switching this leaves the keys of the list as they are, so the countdowns keep their stores
  // and go on.
  const [isDark, setDark] = useState(false);
  return (
    <Examples dark={isDark}>
      <View style={styles.buttons}>
        <ActionButton onPress={() => setTimerPauseStatus(true)} title="Stop all" />
        <ActionButton onPress={() => setTimerPauseStatus(false)} title="Go on" />
        <ActionButton onPress={() => setDark(!isDark)} title={isDark ? 'Light' : 'Dark'} />
      </View>
      {COUNTDOWNS.map(([title, discounts]) => (
        <Example key={title} style={styles.countdown} title={title}>
          <OwnCountdown discounts={discounts} isDark={isDark} />
        </Example>
      ))}
    </Examples>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: 8, marginHorizontal: 16, marginBottom: 24 },
  countdown: { marginHorizontal: 16, gap: 8 },
});
