/*
 * Draws a picture between two streamers, with a soft pink glow behind them. The glow is the first
 * child and absolutely placed, so it is painted under the images and takes no room in their row.
 * `isCustom` swaps in a smaller box and smaller pictures, while the glow keeps its size.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { PREMIUM_PLAN_IMAGES } from './PREMIUM_PLAN_IMAGES';

interface TpNudgeTopTagProps {
  image?: number;
  /** Smaller. */
  isCustom?: boolean;
}

const GLOW = 115;

/** Welcomes a reader from over a sheet's border. */
export const TpNudgeTopTag = ({
  image = PREMIUM_PLAN_IMAGES.heart,
  isCustom = false,
}: TpNudgeTopTagProps) => {
  // Ties the circle's fill to the gradient in `Defs`. An id of its own for each tag keeps two of
  // them apart where ids count for a whole page, as on the web.
  const id = useId();
  return (
    <View style={[styles.tag, isCustom && styles.small]}>
      <View style={styles.glow}>
        <Svg height={GLOW} width={GLOW}>
          <Defs>
            <RadialGradient id={id}>
              <Stop offset={0} stopColor={VELTO_COLORS.pinkBg2} stopOpacity={0.42} />
              <Stop offset={1} stopColor={VELTO_COLORS.pinkBg2} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Circle cx={GLOW / 2} cy={GLOW / 2} fill={`url(#${id})`} r={GLOW / 2} />
        </Svg>
      </View>
      <KitImage
        resizeMode="contain"
        source={PREMIUM_PLAN_IMAGES.streamers}
        style={[styles.side, isCustom && styles.smallSide, styles.left]}
      />
      <KitImage resizeMode="contain" source={image} style={[styles.centre, isCustom && styles.smallCentre]} />
      <KitImage
        resizeMode="contain"
        source={PREMIUM_PLAN_IMAGES.streamers}
        style={[styles.side, isCustom && styles.smallSide]}
      />
    </View>
  );
};

/**
 * The widths belong together: 34 + 56 + 34 = 124 fits into 130, and 20 + 40 + 20 fills the small
 * tag's 80 exactly. `left` mirrors the streamers, so one image serves both sides.
 */
const styles = StyleSheet.create({
  tag: { width: 130, height: 70, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  small: { width: 80, height: 60 },
  glow: { position: 'absolute', alignSelf: 'center' },
  side: { width: 34, height: 34 },
  left: { transform: [{ scaleX: -1 }] },
  centre: { width: 56, height: 56 },
  smallCentre: { width: 40, height: 40 },
  smallSide: { width: 20, height: 20 },
});
