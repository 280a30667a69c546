/*
 * Registers an app with one empty view in a stack navigator, under the name KitGallery. The bench
 * opens it in the gallery's place, and the other bundles' times are divided by its time.
 */
import { AppRegistry, View } from 'react-native';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

const Stack = createStackNavigator();
const Empty = () => <View testID="empty" />;

/** The least that a bundle with a navigator can open. */
const EmptyScreen = () => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen component={Empty} name="empty" />
    </Stack.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent('KitGallery', () => EmptyScreen);
