/*
 * Shows an exit offer in three phases: 'still' until the button is pressed, 'spinning' while the
 * wheel turns, and 'won' once it has stopped. The prize is read from the store before the first
 * draw and never depends on chance; only its place on the wheel does. Winning dispatches the
 * discount into the store, where exitOfferEpics times it. From then on the same button calls
 * onStay instead of spinning, and leaving stays blocked only while the wheel turns.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SuiteState } from '../../shared/state/SuiteState';
import { ExitIntentActions } from '../offers/ExitIntentActions';
import { getOfferAmount, getOfferTime } from './exitOffer';
import { spinStrings } from './spinStrings';
import { randomizeArrayIndices } from './spinUtils';
import { spinTo, SpinWheel, useWheel } from './SpinWheel';

/**
 * Factors for the fields beside the real one. An amount of 100 gives 25, 50, 75, 125 and 150, six
 * fields with the 100. Tiny amounts repeat: 1 gives 1, 1, 1, 1 and 2, since nothing falls below 1.
 */
const SHARES = [0.25, 0.5, 0.75, 1.25, 1.5];

/** The discount that is configured, among others: the wheel stops there. */
const drawValues = (amount: number): number[] =>
  randomizeArrayIndices([amount, ...SHARES.map((share) => Math.max(1, Math.round(amount * share)))]);

interface SpinWheelSheetProps {
  /** Goes on paying, with the discount. */
  onStay: () => void;
  onExit: () => void;
}

/** Holds a guest who is about to leave: a turn of the wheel wins a discount for a few minutes. */
export const SpinWheelSheet = ({ onStay, onExit }: SpinWheelSheetProps) => {
  const { dispatch, getState } = useStore<SuiteState>();
  // Amount and fields are fixed for the life of the sheet. Shuffling again on a later render would
  // move the fields while the wheel turns, and the index given to spinTo would no longer match.
  const [amount] = useState(() => getOfferAmount(getState()));
  const [values] = useState(() => drawValues(amount));
  const [phase, setPhase] = useState<'still' | 'spinning' | 'won'>('still');
  const turned = useWheel();

  const win = (): void => {
    setPhase('won');
    dispatch(ExitIntentActions.setDiscountEligibility(true));
    dispatch(ExitIntentActions.setOfferTimerVisibility(true));
    // Has to come last: this action starts the timer in exitOfferEpics, which asks getOfferEnd for
    // the end. Without a visible timer that is undefined, so the wait would be 0 ms and the prize
    // cleared at once.
    dispatch(ExitIntentActions.setDiscountStartTime(Date.now()));
  };
  const spin = (): void => {
    setPhase('spinning');
    spinTo(turned, values.indexOf(amount), values.length, win);
  };

  const hasWon = phase === 'won';
  const minutes = Math.round(getOfferTime(getState()) / 60_000);
  return (
    <View style={styles.sheet} testID="spinWheel">
      <View accessibilityLiveRegion="polite">
        <RoleText kind="title" style={styles.text}>
          {hasWon ? `${getFormattedPrice(amount, true, false)} OFF` : spinStrings.holdOn}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {hasWon ? `Yours if you pay within ${minutes} minutes` : spinStrings.getAnAssure}
        </RoleText>
      </View>
      <SpinWheel turned={turned} values={values} />
      <PrimaryButton
        key={hasWon ? 'pay' : 'play'}
        isBusy={phase === 'spinning'}
        onPress={hasWon ? onStay : spin}
        testID="spinWheelGo"
        title={hasWon ? 'Pay with the discount' : spinStrings.playNWin}
      />
      <PressArea disabled={phase === 'spinning'} hitSlop={8} onPress={onExit} testID="spinWheelExit">
        <RoleText style={styles.text} tone="quiet">
          {hasWon ? spinStrings.exitAndLoose : spinStrings.exit}
        </RoleText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24, paddingBottom: 24 },
  text: { textAlign: 'center' },
});
