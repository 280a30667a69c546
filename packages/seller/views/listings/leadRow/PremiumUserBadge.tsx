/*
 * Puts a diamond on a lead's picture and explains it in a tooltip when pressed. The badge measures
 * its own place in the window, keeps it in state and passes it to the tooltip, which can also be
 * used alone with a layout from elsewhere.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { IntroBoxModal } from '@tavreno/common/ui/coachMarks/IntroBoxModal';
import { measure } from '@tavreno/common/ui/coachMarks/measure';
import type { Layout } from '@tavreno/common/ui/coachMarks/needleBoxGeometry';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';

const { PREMIUM_USER, PREMIUM_USER_DESC } = APP_CONSTANTS;

/**
 * All of these go straight on to the intro box, which is why they are optional here too.
 */
interface PremiumUserTooltipProps {
  /** Where in the window it points. */
  layout?: Partial<Layout>;
  visible?: boolean;
  onOutsideClick?: () => void;
  onBackPress?: () => void;
}

/** Says what the diamond on a lead means. */
export const PremiumUserTooltip = (props: PremiumUserTooltipProps) => (
  <IntroBoxModal
    {...props}
    contentStyle={styles.content}
    description={PREMIUM_USER_DESC}
    descriptionStyle={styles.description}
    title={PREMIUM_USER}
    titleStyle={styles.title}
  />
);

/** On the corner of a lead’s picture: they have paid to reach the seller. */
export const PremiumUserBadge = () => {
  // The press area itself, needed for measuring where the tooltip should point.
  const badge = useRef<View>(null);
  const [visible, setVisible] = useState(false);
  // Empty until the first press; afterwards it keeps the last place.
  const [layout, setLayout] = useState<Partial<Layout>>({});
  // Serves both ways out: a press outside and the back button.
  const close = (): void => setVisible(false);
  // Measures at each press, since scrolling may have moved the badge since the last one.
  const open = async (): Promise<void> => {
    // Nothing to measure when the badge isn't mounted.
    if (!badge.current) return;
    setLayout(await measure(badge.current));
    // Comes after the layout, so the tooltip doesn't show at an old place first.
    setVisible(true);
  };
  return (
    <>
      <PressArea
        ref={badge}
        accessibilityLabel={PREMIUM_USER}
        hitSlop={8}
        onPress={() => void open()}
        style={styles.badge}
        testID="premiumUser"
      >
        <View style={styles.ground}>
          <KitImage resizeMode="contain" source={COMMON_ICONS.getTpDiamondIcon} style={styles.diamond} />
        </View>
      </PressArea>
      <PremiumUserTooltip layout={layout} onBackPress={close} onOutsideClick={close} visible={visible} />
    </>
  );
};

/**
 * The white circle of 28 around the ground of 26 leaves a ring of 1. On a face 44 wide, the offset
 * of -7 makes the badge reach from 23 to 51.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -7,
    bottom: -7,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: COLORS.white,
  },
  ground: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#fdeff6',
  },
  diamond: { width: 16, height: 16 },
  content: { paddingHorizontal: 20, paddingVertical: 15 },
  title: FONTS.getFontStyle('500'),
  description: { color: COLORS.white },
});
