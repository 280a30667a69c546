import { StyleSheet, View } from 'react-native';
import { createStackNavigator } from '@react-navigation/stack';
import { STACK_OPTIONS } from '@tavreno/common/domain/shell/STACK_OPTIONS';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { CALCULATOR_ROUTES, type CalculatorParams, type CalculatorRoute } from './CALCULATOR_ROUTES';
import { AffordabilityCalculatorScreen } from './eligibility/AffordabilityCalculatorScreen';
import { EligibilityCalculatorScreen } from './eligibility/EligibilityCalculatorScreen';
import { PersonalLoanEligibilityScreen } from './eligibility/PersonalLoanEligibilityScreen';
import { EmiCalculatorScreen } from './emi/EmiCalculatorScreen';
import { PersonalLoanEmiScreen } from './emi/PersonalLoanEmiScreen';
import { EmiGraphScreen } from './graph/EmiGraphScreen';

export interface CalculatorProps {
  calculator_type?: string;
  isDeeplink?: boolean;
}

const Stack = createStackNavigator<CalculatorParams>();

const SCREENS = {
  emiCalculator: withBackHandler(EmiCalculatorScreen),
  affordCalculator: withBackHandler(AffordabilityCalculatorScreen),
  eligibilityCalculator: withBackHandler(EligibilityCalculatorScreen),
  emiGraphCalculation: withBackHandler(EmiGraphScreen),
  plEligibilityCalculator: withBackHandler(PersonalLoanEligibilityScreen),
  plEmiCalculator: withBackHandler(PersonalLoanEmiScreen),
};

/** The graph needs a loan, which only a form can give; and a host may know calculators that this bundle doesn't. */
const firstRoute = (asked: string | undefined): CalculatorRoute =>
  Object.values(CALCULATOR_ROUTES).find(
    (route) => route === asked && route !== CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION,
  ) ?? CALCULATOR_ROUTES.EMI_CALCULATOR;

export const CalculatorNavigator = ({ calculator_type, isDeeplink }: CalculatorProps) => {
  useBundleInfo('calc', isDeeplink);
  return (
    <View style={styles.fill} testID="calculators">
      <Stack.Navigator initialRouteName={firstRoute(calculator_type)} screenOptions={STACK_OPTIONS}>
        <Stack.Screen component={SCREENS.emiCalculator} name="emiCalculator" />
        <Stack.Screen component={SCREENS.affordCalculator} name="affordCalculator" />
        <Stack.Screen component={SCREENS.eligibilityCalculator} name="eligibilityCalculator" />
        <Stack.Screen component={SCREENS.emiGraphCalculation} name="emiGraphCalculation" />
        <Stack.Screen component={SCREENS.plEligibilityCalculator} name="plEligibilityCalculator" />
        <Stack.Screen component={SCREENS.plEmiCalculator} name="plEmiCalculator" />
      </Stack.Navigator>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
