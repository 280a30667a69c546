/*
 * Runs a calculator form whose fields and sum are supplied by the screen. The typed texts are the
 * state; the error, the numbers and the result are worked out from them on each render. The first
 * valid press of Calculate turns the result on, and from then on it follows the form. Two refs
 * link the press to the scroll, since the result has no position until it has been laid out.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { NavigationProp } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { EA } from '@tavreno/common/frame/analytics/events';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { trackEvent } from '../analytics';
import { CALCULATOR_ROUTES, type CalculatorParams } from '../CALCULATOR_ROUTES';
import { NumberField } from '../form/NumberField';
import { messageOf, readNumber, type NumberRule } from '../form/numberRules';
import { showFormMessage } from '../form/showFormMessage';
import { CalculatorPage } from '../page/CalculatorPage';
import { ResultCard, type Result } from './ResultCard';

export interface ResultField {
  rule: NumberRule;
  /**
   * Text as a user would type it, such as '1,00,000'; it goes through the same reading and checks
   * as later input.
   */
  start: string;
  hasSlider?: boolean;
}

/** Every person's loan has a rate and a tenure. */
type LoanField = 'interestRate' | 'tenure';

/**
 * Name is inferred from the screen's fields, so work is typed with the same keys, and the two loan
 * fields that openPlan needs can't be left out.
 */
interface ResultCalculatorProps<Name extends string> {
  title: string;
  cardTitle: string;
  fields: Readonly<Record<Name | LoanField, ResultField>>;
  /**
   * Called while rendering, so it must be quick and free of side effects.
   */
  work: (numbers: Record<Name | LoanField, number>) => Result;
  navigation: NavigationProp<CalculatorParams>;
  cardExtra?: ReactNode;
  /** Under the result. */
  action?: ReactNode;
  children?: ReactNode;
}

/** A form about a person, and what they can borrow. */
export const ResultCalculator = <Name extends string>({
  title,
  cardTitle,
  fields,
  work,
  navigation,
  cardExtra,
  action,
  children,
}: ResultCalculatorProps<Name>) => {
  type Field = Name | LoanField;
  const names = Object.keys(fields) as Field[];
  const dispatch = useDispatch();
  const page = useRef<ScrollView>(null);
  /** The page moves to a result that was asked for, not to one that changes with the form. */
  const isAwaited = useRef(false);
  const resultPlace = useRef(0);
  const [hasResult, setHasResult] = useState(false);
  const [texts, setTexts] = useState(
    () => Object.fromEntries(names.map((name) => [name, fields[name].start])) as Record<Field, string>,
  );

  // The first error in field order; undefined when every text passes its rule.
  const message = names.map((name) => messageOf(fields[name].rule, texts[name])).find(Boolean);
  const numbers = Object.fromEntries(
    names.map((name) => [name, readNumber(fields[name].rule, texts[name])]),
  ) as Record<Field, number>;
  // A wrong text hides the result but leaves hasResult on, so correcting the text brings the
  // result back without another press.
  const result = hasResult && !message ? work(numbers) : undefined;

  // Stops 12 above the card: a card at 500 scrolls the page to 488.
  const showResult = (): void => page.current?.scrollTo({ y: resultPlace.current - 12, animated: true });

  const submit = (): void => {
    Keyboard.dismiss();
    if (message) {
      dispatch(showFormMessage(message));
      return;
    }
    trackEvent('calculator', EA.CLICKED, { element: 'calculate' });
    // On the first press there is no card to scroll to yet, so the scroll is left to its onLayout.
    // Later presses scroll at once, unless that first layout is still due.
    setHasResult(true);
    // A second press may come before the result has its place.
    if (!result) isAwaited.current = true;
    else if (!isAwaited.current) showResult();
  };

  // Reached from the result card, which is there only while the texts pass their rules, so tenure
  // and rate can go on as typed. The fee is 0 because this form has no field for one.
  const openPlan = (loanAmount: number): void =>
    navigation.navigate(CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION, {
      loanAmount,
      tenure: texts.tenure,
      interestRate: texts.interestRate,
      processingFeeValue: 0,
    });

  return (
    <CalculatorPage scrollView={page} title={title}>
      <Card extra={cardExtra} title={cardTitle}>
        {names.map((name) => (
          <NumberField
            key={name}
            hasSlider={fields[name].hasSlider}
            onChange={(text) => setTexts((current) => ({ ...current, [name]: text }))}
            rule={fields[name].rule}
            testID={name}
            text={texts[name]}
          />
        ))}
        <View style={styles.button}>
          <PrimaryButton onPress={submit} testID="calculate" title="Calculate" />
        </View>
      </Card>
      {result && (
        <View
          onLayout={({ nativeEvent }) => {
            // Stored on every layout, even when no scroll is due, so a later press uses the
            // current position.
            resultPlace.current = nativeEvent.layout.y;
            if (isAwaited.current) showResult();
            // Cleared after the first layout; otherwise edits that resize or bring back the card
            // would move the page.
            isAwaited.current = false;
          }}
        >
          <ResultCard action={action} openPlan={openPlan} result={result} />
        </View>
      )}
      {children}
    </CalculatorPage>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 12 } });
