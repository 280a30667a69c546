/*
 * Draws the wide button at the bottom of the plan card: a picture, a title and an arrow over a
 * gradient. The picture is either a fixed gem or the pair of plan icons from `TpRenewIcon`, chosen
 * by `isDefault`. Presses go straight to `onPress`, which does nothing unless it is given.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboardGradients';
import { TpRenewIcon } from './TpRenewIcon';

interface TpPlanButtonProps {
  title?: string;
  /** Without the two plans. */
  isDefault?: boolean;
  onPress?: () => void;
  /**
   * Used together with `icon2` when `isDefault` is off. Both fall back to an empty string, because
   * `TpRenewIcon` requires the two.
   */
  icon1?: KitImageSource;
  icon2?: KitImageSource;
}

/** At the foot of the plan's card: leads to a better one. */
export const TpPlanButton = ({
  title = '',
  isDefault = false,
  onPress = EMPTY_STATE.METHOD,
  icon1 = '',
  icon2 = '',
}: TpPlanButtonProps) => (
  <PressArea activeOpacity={0.8} onPress={onPress} style={styles.button} testID="tpPlanButton">
    <Gradient
      colors={GRAD_COLORS.GRAD_2}
      end={GRAD_COORDS.COORD_2}
      start={GRAD_COORDS.COORD_1}
      style={StyleSheet.absoluteFill}
    />
    {isDefault ? (
      <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.gem} style={styles.picture} />
    ) : (
      <TpRenewIcon icon1={icon1} icon2={icon2} />
    )}
    <BaseText look={styles.title} numberOfLines={1}>
      {title}
    </BaseText>
    <ChevronRight color={COLORS.white} size={16} />
  </PressArea>
);

/**
 * Equal to the inner radius of `TpPlanBgCover`, so the button's lower corners follow that
 * background; change them together.
 */
const RADIUS = 9;

/**
 * `overflow: 'hidden'` cuts the gradient to the round corners, and `flexShrink` on the title makes
 * a long one give way, so the picture and the arrow keep their size.
 */
const styles = StyleSheet.create({
  button: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    overflow: 'hidden',
    paddingHorizontal: 15,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  picture: { width: 40, height: 40 },
  title: { ...Titles.t14_500, flexShrink: 1, color: COLORS.white },
});
