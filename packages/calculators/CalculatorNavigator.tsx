import { StyleSheet, View } from 'react-native';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { CALCULATOR_ROUTES, type CalculatorRoute } from './CALCULATOR_ROUTES';
import { calculatorScreens } from './calculatorScreens';

export interface CalculatorProps {
  calculator_type?: string;
  isDeeplink?: boolean;
}

/** The graph needs a loan, which only a form can give; and a host may know calculators that this bundle doesn't. */
const firstRoute = (asked: string | undefined): CalculatorRoute =>
  Object.values(CALCULATOR_ROUTES).find(
    (route) => route === asked && route !== CALCULATOR_ROUTES.EMI_GRAPH_CALCULATION,
  ) ?? CALCULATOR_ROUTES.EMI_CALCULATOR;

export const CalculatorNavigator = ({ calculator_type, isDeeplink }: CalculatorProps) => {
  useBundleInfo('calc', isDeeplink);
  return (
    <View style={styles.fill} testID="calculators">
      <ScreenStack initialRoute={firstRoute(calculator_type)} rows={calculatorScreens} />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
