/*
 * Starts Sentry on Android only, then registers the calculators' root component with React Native.
 */
import { AppRegistry } from 'react-native';
import { isAndroid } from '@tavreno/common/platform/platform';
import { CalculatorApp, crashReporting } from './CalculatorApp';

if (isAndroid()) crashReporting.initializeSentry();
AppRegistry.registerComponent('CalculatorRegistry', () => CalculatorApp);
