/*
 * Starts crash reporting first, then registers the app's root component with React Native.
 */
import { AppRegistry } from 'react-native';
import { crashReporting, SellerApp } from './SellerApp';

crashReporting.initializeSentry();
AppRegistry.registerComponent('SellerApp', () => SellerApp);
