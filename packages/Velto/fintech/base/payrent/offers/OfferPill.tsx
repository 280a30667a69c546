/*
 * Draws the small rounded buttons for savings. Pill holds the whole look and knows nothing of
 * offers; OfferPill fills it from one brand offer and hands the pressed item back with its place.
 * Colours come from the theme's roles and sizes mostly from scale, so all pills in a row match.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { GradientBorder } from '@tavreno/common/ui/surfaces/GradientBorder';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import type { HomeOffer } from './transformOfferDataHome';

interface PillProps {
  /**
   * Either an image or an address as text; OfferPill passes text.
   */
  icon: KitImageSource;
  /** Marks what the payer hasn't pressed yet. */
  isNew?: boolean;
  text: string;
  onPress: () => void;
  testID?: string;
}

/** The form of all that a payer can save by. */
export const Pill = ({ icon, isNew = false, text, onPress, testID }: PillProps) => {
  // The last of these ends the border's gradient, which starts in purple.
  const { card, inset, quiet, line, accent } = useRoles();
  return (
    <PressArea onPress={onPress} style={[styles.pill, { backgroundColor: card }]} testID={testID}>
      <View style={[styles.frame, { backgroundColor: inset }]}>
        <KitImage resizeMode="contain" source={icon} style={styles.icon} />
        {isNew && <View style={[styles.dot, { backgroundColor: accent }]} />}
      </View>
      <RoleText kind="note" maxFontSizeMultiplier={1.2} numberOfLines={2} style={styles.text}>
        {text}
      </RoleText>
      <KitImage source={COMMON_ICONS.arrowGreyDown} style={styles.chevron} tintColor={quiet} />
      <GradientBorder
        borderRadius={RADIUS}
        borderWidth={1}
        gradientProps={{ colors: [VELTO_COLORS.purple, line] }}
      />
    </PressArea>
  );
};

/**
 * The placeholders in an offer are untyped, so each one goes through textOf before it reaches the
 * pill.
 */
interface OfferPillProps {
  item: HomeOffer;
  /** Its place in the list. */
  index: number;
  /**
   * May be left out; a press then does nothing.
   */
  onOfferPressed?: (item: HomeOffer, index: number) => void;
}

/** What a brand offers beside the payment. */
export const OfferPill = ({ item, index, onOfferPressed }: OfferPillProps) => (
  <Pill
    icon={textOf(item.brandPlaceHolders.url)}
    onPress={() => onOfferPressed?.(item, index)}
    testID={`ru_offers_item_${index}`}
    text={textOf(item.offerPlaceHolders.offerText)}
  />
);

/**
 * Half of the pill's height of 48, which makes its ends round. The pill and its gradient border
 * share it so that their corners meet. Standing below Pill is fine, since it is read on render,
 * when the module has already been evaluated.
 */
const RADIUS = scale(24);

/**
 * Width and height are fixed, which is why the text is held to two lines and limited font growth.
 * The chevron is a down arrow turned a quarter counterclockwise, so it points right.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    width: scale(192),
    height: scale(48),
    paddingHorizontal: scale(8),
    borderRadius: RADIUS,
  },
  frame: {
    width: scale(32),
    height: scale(32),
    borderRadius: scale(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scale(24), height: scale(24), borderRadius: scale(12) },
  dot: { position: 'absolute', top: 0, right: 0, width: 8, height: 8, borderRadius: 4 },
  text: { flex: 1 },
  chevron: { width: 10, height: 10, marginRight: scale(4), transform: [{ rotate: '-90deg' }] },
});
