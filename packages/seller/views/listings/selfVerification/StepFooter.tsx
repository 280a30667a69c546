import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SVReportIssueButton } from './report/SVReportIssueButton';

interface StepFooterProps {
  /** Of the listing. */
  id: string;
  service: string;
  /** The way on. */
  children?: ReactNode;
}

/** Stays in sight at each step: the way on, and the way to tell of a problem. */
export const StepFooter = ({ id, service, children }: StepFooterProps) => (
  <View style={styles.footer}>
    {children}
    <SVReportIssueButton id={id} service={service} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    rowGap: 4,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
});
