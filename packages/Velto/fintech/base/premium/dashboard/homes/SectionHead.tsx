/*
 * Draws a title with an optional line under it and, if there is somewhere to go, a link at the
 * right. It keeps no state: the link is there only when `onViewAll` is given, and a press just
 * calls that.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { commonStrings } from '../dashboardStrings';

interface SectionHeadProps {
  title: string;
  /**
   * Only `undefined` leaves the line out. An empty string still draws an empty text, and the gap
   * of 4 above it.
   */
  subTitle?: string;
  /** Leads to all of them. */
  onViewAll?: () => void;
  testID?: string;
}

/** Stands over a row of homes. */
export const SectionHead = ({ title, subTitle, onViewAll, testID }: SectionHeadProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
      {subTitle !== undefined && <BaseText look={styles.subTitle}>{subTitle}</BaseText>}
    </View>
    {onViewAll && (
      <PressArea activeOpacity={0.9} hitSlop={12} onPress={onViewAll} role="link" testID={testID}>
        <BaseText look={styles.link}>{commonStrings.VIEW_ALL}</BaseText>
      </PressArea>
    )}
  </View>
);

/**
 * `flex: 1` lets the texts take what the link leaves, so a long title wraps instead of pushing the
 * link out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 4 },
  title: { ...Titles.t14_500, color: COLORS.white },
  subTitle: { ...SubTitles.s12_400, color: Generic.white80 },
  link: { ...Titles.t12_500, color: COLORS.pink49 },
});
