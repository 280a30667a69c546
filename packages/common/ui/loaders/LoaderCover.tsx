import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { LottieAnimation } from '../images/LottieAnimation';
import { Loading } from './Loading';

/** Lies over its whole parent and keeps touches from it. */
export const LoaderCover = ({ style, ...rest }: ViewProps) => (
  <Loading {...rest} style={[StyleSheet.absoluteFill, styles.above, style]} />
);

interface FullAnimationProps {
  source: number;
  style?: StyleProp<ViewStyle>;
}

/** An animation as large as the cover. */
export const FullAnimation = ({ source, style }: FullAnimationProps) => (
  <LottieAnimation autoPlay loop renderMode="SOFTWARE" source={source} style={[styles.full, style]} />
);

const styles = StyleSheet.create({
  above: { zIndex: 99 },
  full: { width: '100%', height: '100%', elevation: 99 },
});
