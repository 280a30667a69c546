/*
 * Shows how large a personal loan a person can get and lets them go on to apply for it.
 * ResultCalculator keeps the form and draws the result, and the button passed as its action
 * appears with an amount, not with a refusal. Applying records the click and then hands navigation
 * to the host app.
 */
import { StyleSheet, View } from 'react-native';
import type { StackScreenProps } from '@react-navigation/stack';
import { EA } from '@tavreno/common/frame/analytics/events';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { leadingDebounce } from '@tavreno/common/shared/utilities/debounce';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { trackEvent } from '../analytics';
import type { CalculatorParams } from '../CALCULATOR_ROUTES';
import { PERSONAL_LOAN } from '../LOAN_KINDS';
import { eligibilityResult } from './eligibilityResult';
import { INCOME_FIELDS, PERSONAL_LOAN_FIELDS } from './personFields';
import { ResultCalculator } from './ResultCalculator';

const FIELDS = { ...INCOME_FIELDS, ...PERSONAL_LOAN_FIELDS };

/** Personal loans are the host's own. */
const apply = leadingDebounce(500, (): void => {
  trackEvent('calculator', EA.CLICKED, { element: 'apply_now' });
  NewBridgeModule.sendNavigationEvent({ action: 'navigateToPersonalLoans' });
});

/**
 * The debounced handler is made once, outside the component, so a new render doesn't start it
 * afresh.
 */
export const PersonalLoanEligibilityScreen = ({
  navigation,
}: StackScreenProps<CalculatorParams, 'plEligibilityCalculator'>) => (
  <ResultCalculator
    action={
      <View style={styles.apply}>
        <PrimaryButton onPress={apply} testID="apply_now" title="Apply now" />
      </View>
    }
    cardTitle="About you"
    fields={FIELDS}
    navigation={navigation}
    title="Personal Loan Eligibility"
    work={eligibilityResult(PERSONAL_LOAN.loanAmount)}
  />
);

/**
 * Defined below the component, which is fine because it is read at render time, after the module
 * has loaded.
 */
const styles = StyleSheet.create({ apply: { alignSelf: 'stretch', marginTop: 12 } });
