import { useEffect } from 'react';
import { View } from 'react-native';
import { createStackNavigator } from '@react-navigation/stack';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';

export interface NewsProps {
  isDeeplink?: boolean;
}

const Stack = createStackNavigator();
const Empty = withBackHandler(() => <View testID="news" style={{ flex: 1, backgroundColor: '#ffffff' }} />);

export const NewsStack = ({ isDeeplink = false }: NewsProps) => {
  useEffect(() => {
    BundleInfo.setFromDeeplink(isDeeplink);
    BundleInfo.setBundleName('news');
  }, [isDeeplink]);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="newsHome" component={Empty} />
    </Stack.Navigator>
  );
};
