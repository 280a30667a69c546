/*
 * Lays out a heading, an optional note and any content below each other, by default over a
 * gradient at the top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { RadialGradientShadow } from './RadialGradientShadow';

interface DashboardSectionCardProps {
  title: string;
  subtitle?: string;
  gradientShadow?: boolean;
  children?: ReactNode;
  testID?: string;
}

/** A part of a partner’s page, with its heading. */
export const DashboardSectionCard = ({
  title,
  subtitle,
  gradientShadow = true,
  children,
  testID,
}: DashboardSectionCardProps) => (
  <View style={styles.section} testID={testID}>
    {gradientShadow && <RadialGradientShadow style={styles.shadow} />}
    <RoleText kind="heading">{title}</RoleText>
    {subtitle && (
      <RoleText kind="note" tone="quiet">
        {subtitle}
      </RoleText>
    )}
    {children}
  </View>
);

/**
 * The shadow is positioned absolutely, so it takes no room or gap in the column, and being drawn
 * first it lies behind the texts.
 */
const styles = StyleSheet.create({
  section: { rowGap: 6, padding: 16, paddingTop: 20, backgroundColor: ROLES.light.page },
  shadow: { position: 'absolute', top: 0, left: 0 },
});
