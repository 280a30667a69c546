/*
 * Draws a small card from top to bottom: the caller's image, a factor such as “3x” with its label,
 * and a button. It keeps no state and works nothing out. What it shows, apart from the fixed
 * label, comes from the caller.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

interface VisibilityCardProps {
  /**
   * Drawn as it comes, so its size is up to the caller. Left out, it takes no room.
   */
  image?: ReactNode;
  /** How many times as many people see the listing then. */
  xVisibility?: number | string;
  /**
   * Both the text of the button and the start of its spoken label. With “Add photos” and 3, that
   * label begins “Add photos: 3x”, so it makes sense without the rest of the card.
   */
  title?: string;
  onPress?: () => void;
  /**
   * Goes to the button and not to the card, so a test can press what it finds.
   */
  testID?: string;
}

/** What would let more people see a listing. */
export const VisibilityCard = ({
  image,
  xVisibility = '',
  title = '',
  onPress,
  testID,
}: VisibilityCardProps) => (
  <View style={styles.card}>
    {image}
    <View style={styles.row}>
      <BaseText look={styles.times}>{`${xVisibility}x `}</BaseText>
      <BaseText look={styles.label}>{SELLER_CONSTANTS.VISIBILITY_CC}</BaseText>
    </View>
    <PressArea
      accessibilityLabel={`${title}: ${xVisibility}x ${SELLER_CONSTANTS.VISIBILITY_CC}`}
      hitSlop={10}
      onPress={onPress}
      style={styles.button}
      testID={testID}
    >
      <BaseText look={[styles.label, styles.action]}>{title}</BaseText>
      <ChevronRight color={ROLES.light.accent} size={12} />
    </PressArea>
  </View>
);

/**
 * The factor and its label differ in size, 14 and 10, so the row lines them up on their baseline.
 * On the button, action comes after label in the list, and so its colour wins.
 */
const styles = StyleSheet.create({
  card: {
    minWidth: scale(93),
    minHeight: scale(80),
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: 6,
    borderRadius: scale(10),
    backgroundColor: ROLES.light.inset,
  },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  times: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 16, color: ROLES.light.text },
  label: {
    fontFamily: FONTS.appFontMedium,
    fontSize: 10,
    lineHeight: 12,
    letterSpacing: 0.2,
    color: ROLES.light.text,
  },
  button: { minWidth: 93, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  action: { color: ROLES.light.accent },
});
