/*
 * Shows the state of one kind of video in a tinted box: what is left of the total, what is being
 * made and what is done. The numbers are shown as they come, without any sum or limit.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FactRow } from './FactRow';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';

const { AVAILABLE, CREATED, IN_PROGRESS_UPPER } = MY_PACKAGES_TEXTS;

interface ShortsPackageCapProps {
  title: string;
  /** Below 0 when more were asked for than the package has. */
  available: number;
  /**
   * Stands after the slash. With a cap of 5, 2 created and 4 in progress, the first row reads
   * -1/5.
   */
  total: number;
  inProgress: number;
  created: number;
}

/** How many of a package’s videos are left. */
export const ShortsPackageCap = ({ title, available, total, inProgress, created }: ShortsPackageCapProps) => (
  <View style={styles.box}>
    <RoleText style={styles.title}>{title}</RoleText>
    <FactRow title={AVAILABLE} value={`${available}/${total}`} />
    <FactRow title={IN_PROGRESS_UPPER} value={inProgress} />
    <FactRow title={CREATED} value={created} />
  </View>
);

const styles = StyleSheet.create({
  box: { rowGap: 4, padding: 12, borderRadius: 8, backgroundColor: ROLES.light.tint },
  title: FONTS.getFontStyle('500'),
});
