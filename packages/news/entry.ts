/*
 * Starts Sentry crash reporting, then registers the app's root component.
 */
import { AppRegistry } from 'react-native';
import { crashReporting, NewsApp } from './NewsApp';

crashReporting.initializeSentry();
AppRegistry.registerComponent('NewsRegistry', () => NewsApp);
