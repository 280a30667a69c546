/*
 * Draws a horizontal bar whose coloured part is a share of the given width, and tells screen
 * readers the same share in per cent.
 */
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SCREENS } from '../../shared/SCREENS';

interface ListingScoreProgressBarProps {
  color: string;
  /** Of the track. */
  style: { width: number };
  /** From 0 to 1. */
  progress?: number;
  /** The screen it stands on: the listings tab has less room. */
  source?: string;
}

export const ListingScoreProgressBar = ({
  color,
  style: { width },
  progress = 0,
  source = SCREENS.LISTINGS_TAB,
}: ListingScoreProgressBarProps) => {
  // A caller that gives no source gets the small form: 3 high without a top margin, against 6 high
  // with a margin of 7.
  const isSmall = source === SCREENS.LISTINGS_TAB;
  const height = isSmall ? 3 : 6;
  // A value out of range empties the bar and is not clamped: 0.5 of 200 fills 100, but 1.2 fills
  // 0.
  const filled = progress >= 0 && progress <= 1 ? progress : 0;
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(filled * 100)}
      accessible
      style={[styles.track, { width, height, marginTop: isSmall ? 0 : 7 }]}
      testID="scoreTrack"
    >
      <View
        style={[styles.filled, { width: width * filled, height, backgroundColor: color }]}
        testID="scoreFilled"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { borderRadius: 3, overflow: 'hidden', backgroundColor: ROLES.light.line },
  filled: { borderRadius: 3 },
});
