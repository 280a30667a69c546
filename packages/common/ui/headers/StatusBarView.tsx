import type { StatusBarProps } from 'react-native';
import { StatusBar, View } from 'react-native';
import { isIos, osRelease } from '../../platform/platform';

interface StatusBarViewProps extends StatusBarProps {
  backgroundColor: string;
  barStyle: NonNullable<StatusBarProps['barStyle']>;
}

/** Up to iOS 10 the status bar covers the screen without counting as an inset. No fixed height for an unknown release. */
const stripHeight = (): number | undefined => {
  if (!isIos()) return 0;
  const release = Number.parseInt(osRelease(), 10);
  if (Number.isNaN(release)) return undefined;
  return release < 11 ? 20 : 0;
};

/** Colours the status bar and, where nothing else does, the room under it. */
export const StatusBarView = ({ backgroundColor, barStyle, ...rest }: StatusBarViewProps) => (
  <View style={{ height: stripHeight(), backgroundColor }}>
    <StatusBar {...rest} backgroundColor={backgroundColor} barStyle={barStyle} />
  </View>
);
