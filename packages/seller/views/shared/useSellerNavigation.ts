import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SellerRoutes } from './SellerRoutes';

/** Leads to the seller app's screens, with the parameters that each wants. Outside of them, `getSellerNavigator` does. */
export const useSellerNavigation = () => useNavigation<StackNavigationProp<SellerRoutes>>();
