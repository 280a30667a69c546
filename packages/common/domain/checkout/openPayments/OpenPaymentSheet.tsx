/*
 * Shows the question that lies in the state and hands the payer's choice to its `answer`. A new
 * question opens the sheet or replaces the text of an open one; a question that disappears, or
 * that gets a `whenGone`, closes it. Refs remember whom the sheet still owes an answer, since the
 * state may have moved on by then. Once closed, the sheet reports the question gone, and the slice
 * clears it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '../../../ui/buttons/ActionButton';
import { PrimaryButton } from '../../../ui/buttons/PrimaryButton';
import { SheetBackdrop } from '../../../ui/sheets/SheetBackdrop';
import { SheetPanel } from '../../../ui/sheets/SheetPanel';
import { SheetWindow } from '../../../ui/sheets/SheetWindow';
import { useSheet } from '../../../ui/sheets/useSheet';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { useRoles } from '../../../ui/theme/DarkLook';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import { OpenPaymentActions, type DoubtChoice } from './openPaymentActions';
import { questionTexts } from './openPaymentTexts';
import type { OpenPaymentsRoot } from './openPaymentSelectors';

/** Stands once over a bundle's screens, and asks what `settleDoubt` wants to know. */
export const OpenPaymentSheet = () => {
  const asked = useSelector(({ openPayments }: OpenPaymentsRoot) => openPayments.question);
  const dispatch = useDispatch();
  const roles = useRoles();
  const { bottom } = useSafeAreaInsets();
  // Keeps the last question when `asked` turns null, so that the sheet still has its texts while
  // it closes.
  const [shown, setShown] = useState(asked);
  // The question itself rather than a flag: as soon as another object is asked, the button stops
  // being busy without a reset.
  const [checked, setChecked] = useState<typeof asked>(null);
  /** What the sheet is open for, until it is gone: another question may come while it closes. */
  const current = useRef<typeof asked>(null);
  const answered = useRef<typeof asked>(null);
  // Set during render, so React renders again with the new question before it shows the old one.
  // The comparison ends the loop.
  if (asked && asked !== shown) setShown(asked);

  /** Also when its payer has left, and nothing is asked any more: nobody waits for ever. */
  const answer = (choice: DoubtChoice): void => {
    const question = current.current;
    // The first answer counts. After 'check' the backdrop can still close the sheet, and the
    // 'close' that follows from `onClosed` is dropped here.
    if (!question || answered.current === question) return;
    answered.current = question;
    question.answer(choice);
  };
  const sheet = useSheet({
    onClosed: (closer) => {
      // Its payer went away from it, or has left altogether.
      if (closer !== 'button' && closer !== 'caller') answer('close');
      // The slice compares the `answer` function, so this clears the question even after
      // `closeQuestion` has copied it, and leaves a newer one alone.
      if (current.current) dispatch(OpenPaymentActions.questionGone(current.current));
    },
  });
  const { open, close } = sheet;

  const follow = useEffectEvent((question: typeof asked) => {
    // Comes first because a question with `whenGone` is still a question: further down it would
    // open the sheet again.
    if (question?.whenGone) close('caller', question.whenGone);
    else if (!question && sheet.isOpen()) close('leaving');
    else if (question) {
      if (!sheet.isOpen()) open();
      // Neither null nor the copy with `whenGone` gets here, so `answer` still finds the question
      // that the sheet was opened for.
      current.current = question;
    }
  });
  useEffect(() => follow(asked), [asked]);

  if (!shown) return null;
  const { verdict, canPay, isUnchanged } = shown;
  const { title, text } = questionTexts(shown);
  // Without the null check a sheet that closes with nothing asked would look busy, as both are
  // null then.
  const isChecking = checked !== null && checked === asked;
  const check = (): void => {
    setChecked(asked);
    answer('check');
  };
  // The choice goes along as the callback of `close`, which is why `onClosed` gives no answer of
  // its own for 'button': a 'close' from there could take the place of 'pay'.
  const leaveBy = (choice: DoubtChoice) => (): void => close('button', () => answer(choice));
  // An unconfirmed payment can't be paid again here even if `canPay` is true: the payer gets
  // "Check again" and "Close". A doubtful one with `canPay` gets "Check again" and "Pay again".
  const paysAgain = canPay && verdict !== 'unconfirmed';
  return (
    <SheetWindow sheet={sheet}>
      <SheetBackdrop sheet={sheet} style={styles.backdrop} onPress={() => close('outside')} />
      <SheetPanel
        sheet={sheet}
        style={[styles.panel, { backgroundColor: roles.card, paddingBottom: 20 + bottom }]}
      >
        <View accessibilityLiveRegion="polite" testID="open_payment">
          <RoleText kind="title">{title}</RoleText>
          <RoleText style={styles.text} tone="quiet">
            {text}
          </RoleText>
          {isUnchanged && !isChecking && (
            <RoleText kind="note" style={styles.text} tone="quiet">
              We have just asked. There is nothing new yet.
            </RoleText>
          )}
        </View>
        {verdict === 'paidBefore' ? (
          <PrimaryButton
            onPress={leaveBy('close')}
            style={styles.button}
            testID="open_payment_close"
            title="Close"
          />
        ) : (
          <PrimaryButton
            isBusy={isChecking}
            onPress={check}
            style={styles.button}
            testID="open_payment_check"
            title="Check again"
          />
        )}
        <ActionButton
          key={paysAgain ? 'pay' : 'close'}
          containerStyle={styles.other}
          disabled={isChecking}
          onPress={leaveBy(paysAgain ? 'pay' : 'close')}
          testID={paysAgain ? 'open_payment_pay' : 'open_payment_close'}
          title={paysAgain ? 'Pay again' : 'Close'}
          titleColor={roles.accent}
          titleStyle={TEXT_STYLES.button}
        />
      </SheetPanel>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.black60 },
  panel: { paddingTop: 24, paddingHorizontal: 20, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  text: { marginTop: 8 },
  button: { marginTop: 24 },
  other: { height: 48, marginTop: 8, backgroundColor: 'transparent' },
});
