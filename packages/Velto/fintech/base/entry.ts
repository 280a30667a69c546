/*
 * On Android, Sentry is started here before the root component is registered as `veltoRegistry`.
 */
import { AppRegistry } from 'react-native';
import { isAndroid } from '@tavreno/common/platform/platform';
import { crashReporting, VeltoApp } from './VeltoApp';

if (isAndroid()) crashReporting.initializeSentry();
AppRegistry.registerComponent('veltoRegistry', () => VeltoApp);
