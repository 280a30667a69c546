/*
 * Draws the top of a question: an icon on a round tinted ground, a quiet line above, and the
 * heading, which screen readers announce as a header. It holds no state, everything comes from its
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { Icon } from './OptionIcon';

interface QuestionHeaderProps {
  /**
   * The component, not an element: the header itself gives it colour, size and stroke width.
   */
  Icon: Icon;
  heading: string;
  subHeading?: string;
}

/** What is asked, and what it is about. */
export const QuestionHeader = ({ Icon, heading, subHeading }: QuestionHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.icon}>
      <Icon color={ROLES.light.accent} size={36} strokeWidth={1.6} />
    </View>
    {subHeading && (
      <RoleText kind="note" tone="quiet">
        {subHeading}
      </RoleText>
    )}
    <RoleText accessibilityRole="header" style={styles.heading}>
      {heading}
    </RoleText>
  </View>
);

/**
 * The icon’s ground is a circle because its radius of 39 is half its side of 78, so the three
 * numbers change together.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', rowGap: 6, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 20 },
  icon: {
    width: 78,
    height: 78,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 6,
    borderRadius: 39,
    backgroundColor: ROLES.light.tint,
  },
  heading: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
