/*
 * Sets a title over a subtitle at the left and up to two buttons at the right, "see all" before
 * the chevron. The texts take the width that the buttons leave. Each button is drawn for its own
 * flag, and a press goes straight to the caller's handler.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '../../shared/strings/BUTTONS_TXT';
import { ActionButton } from '../buttons/ActionButton';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { BaseText } from '../text/BaseText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { moderateScale, scale } from '../theme/wholeScaling';

interface SectionHeaderProps {
  /**
   * The title also serves as the chevron's accessibility label, since that button has no text of
   * its own.
   */
  data?: { title: string; subtitle: string };
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * This flag alone draws the button: a handler without it stays unused. The same holds for
   * `showNavigateBtn`, and both may be set at once.
   */
  showSeeAllBtn?: boolean;
  onPressSeeAll?: () => void;
  showNavigateBtn?: boolean;
  onPressNavigateBtn?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Shown when `data` is left out, so a caller with real content has to pass it.
 */
const SAMPLE_DATA = { title: 'Lorem Ipsum', subtitle: 'Lorem ipsum dolor sit amet' };

/** Heads a section inside a screen. */
export const SectionHeader = ({
  data = SAMPLE_DATA,
  titleStyle,
  subtitleStyle,
  showSeeAllBtn = false,
  onPressSeeAll,
  showNavigateBtn = false,
  onPressNavigateBtn,
  containerStyle,
}: SectionHeaderProps) => (
  <View style={[styles.container, containerStyle]}>
    <View style={styles.texts}>
      <BaseText accessibilityRole="header" look={styles.title} style={titleStyle}>
        {data.title}
      </BaseText>
      <BaseText look={styles.subtitle} style={subtitleStyle}>
        {data.subtitle}
      </BaseText>
    </View>
    {showSeeAllBtn && (
      <ActionButton
        buttonType="TEXT"
        onPress={onPressSeeAll}
        title={BUTTONS_TXT.SEE_ALL}
        titleColor={VELTO_COLORS.purple10}
        titleStyle={styles.seeAll}
      />
    )}
    {showNavigateBtn && (
      <ActionButton
        accessibilityLabel={data.title}
        buttonType="ICON"
        containerStyle={styles.atEdge}
        icon={KIT_IMAGES.rightChevron}
        iconStyle={styles.chevron}
        onPress={onPressNavigateBtn}
        tintColor={VELTO_COLORS.grey5}
      />
    )}
  </View>
);

/**
 * `columnGap` parts only children that are drawn, so a header without buttons keeps no empty room
 * at its right. The chevron's size is fixed, whereas the texts scale with the screen.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: scale(20),
  },
  texts: { flex: 1 },
  title: { fontFamily: FONTS.appFontMedium, fontSize: moderateScale(16), color: VELTO_COLORS.grey20 },
  subtitle: {
    fontFamily: FONTS.appFont,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(16),
    letterSpacing: 0.2,
    color: VELTO_COLORS.warmGrey,
  },
  seeAll: { fontFamily: FONTS.appFontMedium, fontSize: scale(12) },
  atEdge: { alignItems: 'flex-end' },
  chevron: { width: 12, height: 12 },
});
