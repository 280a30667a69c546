import { useEffect } from 'react';
import { View } from 'react-native';
import { createStackNavigator } from '@react-navigation/stack';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';

export interface CalculatorProps {
  calculator_type?: string;
  isDeeplink?: boolean;
}

const Stack = createStackNavigator();
const Empty = withBackHandler(() => (
  <View testID="calculators" style={{ flex: 1, backgroundColor: '#ffffff' }} />
));

export const CalculatorNavigator = ({ isDeeplink = false }: CalculatorProps) => {
  useEffect(() => {
    BundleInfo.setFromDeeplink(isDeeplink);
    BundleInfo.setBundleName('calc');
  }, [isDeeplink]);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="emiCalculator" component={Empty} />
    </Stack.Navigator>
  );
};
