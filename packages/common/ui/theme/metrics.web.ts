import { Dimensions } from 'react-native';
import { isAndroid } from '../../platform/platform';

export const windowMetrics = () => Dimensions.get('window');
/** The browser would answer with the whole monitor; the phone ends where its frame does. */
export const screenMetrics = windowMetrics;
export const statusBarHeight = (): number | undefined => (isAndroid() ? 0 : undefined);
