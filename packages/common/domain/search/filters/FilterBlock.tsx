import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import { filterLook } from './filterLook';

interface FilterBlockProps {
  title: string;
  /** Beside the title. */
  extra?: ReactNode;
  /** It must be filled, and isn't. */
  isInvalid?: boolean;
  isDark?: boolean;
  children: ReactNode;
}

/** A filter with its title. */
export const FilterBlock = ({ title, extra, isInvalid, isDark, children }: FilterBlockProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <BaseText
        accessibilityRole="header"
        look={[TEXT_STYLES.heading, { color: isInvalid ? COLORS.red6 : filterLook(isDark).text }]}
      >
        {title}
      </BaseText>
      {extra}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { marginHorizontal: 24, marginTop: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
});
