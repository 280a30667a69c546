/*
 * Draws one square spotlight card with a tag and title, coloured by an optional theme, and reports
 * certain spotlights to analytics when it mounts. The theme supplies two background colours, the
 * depth behind the title and the names of two icons. The press itself is left to the parent.
 */
import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { InstantLoanUtils } from '../../shared/InstantLoanUtils';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import type { Spotlight } from './spotlightActions';
import { SPOTLIGHT_MARGIN_SIZE, SPOTLIGHT_SIZE } from './spotlightGeometry';
import { SpotlightTagPill } from './SpotlightTagPill';
import type { SpotlightTheme } from './spotlightThemes';

interface SpotlightCardProps {
  item: Spotlight;
  /**
   * Without a theme the gradient and icons are left out. The foot is then the only child in the
   * face's flow, so space-between puts it at the top instead of the bottom.
   */
  theme?: SpotlightTheme;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Where a title of two lines begins on the depth behind it. */
const TITLE_TOP = 0.48;

export const SpotlightCard = ({ item, theme, onPress = EMPTY_STATE.METHOD, style }: SpotlightCardProps) => {
  const { tag, masterOrder } = item;
  // As an effect event it reads the current item without being a dependency of the effect. The two
  // checks are independent, so one spotlight can send both events.
  const tellSeen = useEffectEvent(() => {
    if (masterOrder.orderType === InstantLoanUtils.InstantLoanOrderTypes.QUICK_CASH)
      trackEvent(EC.QUICK_CASH_HOOK, EA.SEEN, { hook_name: SOURCES.VELTO_SERVICES_SPOTLIGHT });
    if (masterOrder.id === veltoHooksConfig.TAVRENO_RENT)
      trackEvent(EC.VELTO_LANDING_PAGE, EA.POC_SPOTLIGHT_SEEN);
  });
  // Runs on mount, so a card counts as seen once it is mounted, even if it still lies outside the
  // visible part of a row. A new item given to a mounted card sends nothing.
  useEffect(() => tellSeen(), []);

  // Appending 00 to the depth adds an alpha of zero, so the colour must be written with six hex
  // digits: #112233 becomes #11223300. The gradient goes from that clear tone to the full colour
  // at 0.48 of its height, where a title of two lines begins.
  return (
    <PressArea
      activeOpacity={1}
      debounceTime={500}
      onPress={onPress}
      style={[styles.card, { backgroundColor: theme?.bgColor2 }, style]}
      testID={`spotlight-${masterOrder.orderType}`}
    >
      <View style={[styles.face, { backgroundColor: theme?.bgColor1 }]}>
        {theme && (
          <>
            <Gradient
              colors={[`${theme.depth}00`, theme.depth]}
              locations={[0, TITLE_TOP]}
              style={styles.depth}
            />
            <View style={styles.icons}>
              <KitImage source={VELTO_IMAGES[theme.subIcon1]} style={styles.small} />
              <KitImage source={VELTO_IMAGES[theme.subIcon2]} style={styles.large} />
            </View>
          </>
        )}
        <View style={styles.foot}>
          {tag ? <SpotlightTagPill title={tag.toUpperCase()} /> : null}
          <BaseText look={styles.title} numberOfLines={2}>
            {masterOrder.displayName}
          </BaseText>
        </View>
      </View>
    </PressArea>
  );
};

/**
 * The face fills the card but is shifted up by 4, which leaves a strip of the card's own colour,
 * bgColor2, showing along the bottom like an edge. Its hidden overflow clips the gradient to the
 * rounded corners. The card's right margin belongs to the spacing of the row, and a caller can
 * override it through style, which is applied last.
 */
const styles = StyleSheet.create({
  card: {
    width: SPOTLIGHT_SIZE,
    height: SPOTLIGHT_SIZE,
    marginRight: SPOTLIGHT_MARGIN_SIZE,
    borderRadius: 16,
  },
  face: {
    flex: 1,
    top: -4,
    padding: 8,
    borderRadius: 16,
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  depth: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '70%' },
  icons: { flexDirection: 'row', justifyContent: 'space-between' },
  small: { width: 30, height: 30 },
  large: { width: 50, height: 50 },
  foot: { gap: 2 },
  title: { ...FONTS.getFontStyle('500'), fontSize: 12, lineHeight: 15, color: VELTO_COLORS.white },
});
