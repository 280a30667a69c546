/*
 * Draws the heading of a section: a title, a small title above it if given, and a button at the
 * far end if there is more to see. LandingPart and the campaign stories use it, so a change of its
 * spacing moves both.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { fontType, SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';

interface SectionTitleProps {
  title: string;
  /** Stands above the title. */
  smallTitle?: string;
  /**
   * Without it there is no button.
   */
  onSeeAll?: () => void;
  /**
   * Goes to the title's text, not to the row.
   */
  testID?: string;
  /**
   * Comes after the row's own style and so wins, for example over its bottom margin.
   */
  style?: StyleProp<ViewStyle>;
}

export const SectionTitle = ({ title, smallTitle, onSeeAll, testID, style }: SectionTitleProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.texts}>
      {smallTitle && <SimpleText style={styles.small}>{smallTitle}</SimpleText>}
      <SimpleText
        accessibilityRole="header"
        fontType={fontType.medium}
        testID={testID}
        type={textTypes.mediumLarge}
      >
        {title}
      </SimpleText>
    </View>
    {onSeeAll && (
      <PressArea accessibilityLabel={`${BUTTONS_TXT.SEE_ALL}: ${title}`} hitSlop={12} onPress={onSeeAll}>
        <SimpleText fontType={fontType.medium} style={styles.all}>
          {BUTTONS_TXT.SEE_ALL}
        </SimpleText>
      </PressArea>
    )}
  </View>
);

/**
 * The texts may shrink, so a long title wraps and leaves the button its room. `flex-end` lines the
 * button up with the bottom of the texts, also when a small title makes them higher.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 20,
    paddingHorizontal: 24,
  },
  texts: { flexShrink: 1, gap: 4 },
  small: { ...FONTS.getFontStyle('500'), letterSpacing: 1.6, color: VELTO_COLORS.purple },
  all: { lineHeight: 20, color: VELTO_COLORS.purple },
});
