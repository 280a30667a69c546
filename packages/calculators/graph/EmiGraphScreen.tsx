/*
 * Shows a loan's EMI, its cost in all and its repayment by year, with a slider to try other
 * tenures. The loan comes from the route params and only the tenure becomes state, so sliding
 * leaves those params as they were. Each tenure goes through loanCost: the amounts and shares feed
 * the chart and the legend at once, while the table gets its plan through byYear for a tenure that
 * may lag behind.
 */
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { ValueSlider } from '@tavreno/common/ui/choices/ValueSlider';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { CALCULATOR_ROUTES, type CalculatorParams, type CalculatorRoute } from '../CALCULATOR_ROUTES';
import { getNextMonthStart } from '../emi/loanForm';
import { sliderRangeOf } from '../form/numberRules';
import { HOME_LOAN, PERSONAL_LOAN } from '../LOAN_KINDS';
import { CalculatorPage } from '../page/CalculatorPage';
import { byYear } from '../sums/emi';
import { ChartLegend } from './ChartLegend';
import { LoanChart } from './LoanChart';
import { loanCost } from './loanCost';
import { RepaymentTable } from './RepaymentTable';

/**
 * Routes whose presence in the stack makes the loan a personal one; with any other form beneath,
 * the home loan's limits apply.
 */
const PERSONAL_LOAN_FORMS = new Set<CalculatorRoute>([
  CALCULATOR_ROUTES.PERSONAL_LOAN_ELIGIBILITY_CALCULATOR,
  CALCULATOR_ROUTES.PERSONAL_LOAN_EMI_CALCULATOR,
]);

/**
 * Puts months into words: 18 give "1 year and 6 months", 12 give "1 year" and 7 give "7 months".
 */
const span = (months: number): string => {
  const parts = [
    [Math.floor(months / 12), 'year'],
    [months % 12, 'month'],
  ] as const;
  // Parts of zero drop out, so 0 months give an empty text. That is why the note on savings checks
  // its months before it names them.
  return parts
    .filter(([count]) => count > 0)
    .map(([count, unit]) => `${count} ${unit}${count === 1 ? '' : 's'}`)
    .join(' and ');
};

/** The instalment, what the loan costs in all, and how it is paid back. */
export const EmiGraphScreen = ({
  navigation,
  route,
}: StackScreenProps<CalculatorParams, 'emiGraphCalculation'>) => {
  const { params } = route;
  // Passed as a function, so it runs once, when the screen opens. The first month then stays the
  // same for every tenure tried, even if the calendar month changes meanwhile.
  const [firstMonth] = useState(getNextMonthStart);
  // The param is only the starting point; from here on the slider sets the tenure.
  const [tenure, setTenure] = useState(Number(params.tenure));
  // The long table may lag behind the finger.
  const settledTenure = useDeferredValue(tenure);

  // Uses the newest tenure, so the EMI, chart and savings follow the finger. The table makes its
  // own call with the settled tenure, and the two differ only until React catches up.
  const cost = loanCost(params, tenure, firstMonth);
  const { amounts, shares } = cost;
  // The chart needs exact fractions of this sum; the shares from loanCost are rounded texts, good
  // only for reading.
  const total = amounts.principal + amounts.interest + amounts.fee;
  // The form beneath says what kind of loan it is.
  const isPersonal = navigation.getState().routes.some(({ name }) => PERSONAL_LOAN_FORMS.has(name));
  // This sets only the ends and the step of the slider; the sums don't depend on the kind of loan.
  const range = isPersonal ? PERSONAL_LOAN.tenure : HOME_LOAN.tenure;
  const tenureText = span(tenure * 12);

  return (
    <CalculatorPage headerStyle={styles.header} title="Your EMI">
      <Card>
        <View style={styles.emi}>
          <SimpleText style={styles.caption} type={textTypes.regular}>
            Monthly EMI
          </SimpleText>
          <SimpleText fontType="medium" style={styles.amount} testID="emi" type={textTypes.larger}>
            {getFormattedPrice(cost.emi)}
          </SimpleText>
          <SimpleText style={styles.caption}>
            {`${getFormattedPrice(params.loanAmount)} at ${Number(params.interestRate)}% over ${tenureText}`}
          </SimpleText>
        </View>
        <View style={styles.chart}>
          <LoanChart
            description={`Principal ${shares.principal}, interest ${shares.interest}, processing fee ${shares.fee}`}
            interest={amounts.interest / total}
            principal={amounts.principal / total}
            total={formatPrice(total, { precision: 2, useUnitCharacter: true })}
          />
          <ChartLegend amounts={amounts} shares={shares} />
        </View>
        {cost.saved && (
          <SimpleText style={styles.saved} testID="saved">
            {`Your prepayments save ${getFormattedPrice(cost.saved.interest)} of interest`}
            {cost.saved.months > 0 ? ` and end the loan ${span(cost.saved.months)} sooner.` : '.'}
          </SimpleText>
        )}
        <View style={styles.tenure}>
          <SimpleText type={textTypes.regular}>Try another tenure</SimpleText>
          <SimpleText fontType="medium" type={textTypes.regular}>
            {tenureText}
          </SimpleText>
        </View>
        <ValueSlider
          name="Loan tenure"
          onChange={setTenure}
          range={sliderRangeOf(range)}
          testID="another_tenure"
          value={tenure}
          valueText={tenureText}
        />
      </Card>
      <Card title="How it is paid back">
        <RepaymentTable years={byYear(loanCost(params, settledTenure, firstMonth).plan)} />
      </Card>
    </CalculatorPage>
  );
};

const styles = StyleSheet.create({
  header: { boxShadow: '0px 2px 6px rgba(0, 0, 0, 0.16)' },
  emi: { alignItems: 'center', gap: 4 },
  caption: { color: COLORS.grey10 },
  amount: { color: COLORS.purple },
  chart: { flexDirection: 'row', alignItems: 'center', marginVertical: 20 },
  saved: {
    marginBottom: 16,
    padding: 10,
    borderRadius: 8,
    overflow: 'hidden',
    lineHeight: 17,
    backgroundColor: COLORS.lightGreen9,
  },
  tenure: { flexDirection: 'row', justifyContent: 'space-between' },
});
