// Every bundle draws with them, and they take long to start. The host runs this file at its own start, when nobody waits.
import 'react-native-gesture-handler';
import 'react-native-reanimated';
import { AppRegistry } from 'react-native';
import { linkArrival } from './frame/links/createLinkArrival';
import { getNavigationRef } from './frame/navigation/navigationRefs';
import { setFingerPrintId, setUniqueId } from './frame/network/deviceIds';
import { runEarlyModules } from './frame/start/runEarlyModules';
import { offerRootsToHost } from './platform/bundleRoots';
import { NewBridgeModule } from './platform/NewBridgeModule';
import { isAndroid } from './platform/platform';

const CommonApp = () => null;

linkArrival.listen();
setUniqueId();
setFingerPrintId();
AppRegistry.registerComponent('CommonApp', () => CommonApp);
offerRootsToHost(getNavigationRef);
runEarlyModules();

// Android's host waits for this signal before it opens another bundle.
if (isAndroid()) setTimeout(() => NewBridgeModule.updateCommonBundleLoadedState(), 10);
