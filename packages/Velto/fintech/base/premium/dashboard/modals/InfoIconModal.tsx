/*
 * Explains one benefit with an optional icon, a title and a text, all taken from the modal's
 * `args`. It reads no store and offers no action of its own.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import type { DashboardModalProps } from '../dashboardModals';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { RmModalTitle } from '../kit/RmModalTitle';

/**
 * The ternary gives `null` for an empty icon string; with `&&` that string itself would become a
 * child of the `View`, where React Native expects no bare text.
 */
const Content = ({ args: { icon, title, text } }: DashboardSheetContentProps<'InfoIconModal'>) => (
  <View style={styles.content}>
    {icon ? <KitImage resizeMode="contain" source={icon} style={styles.icon} /> : null}
    <RmModalTitle style={styles.title} title={title} />
    <BaseText look={styles.text}>{text}</BaseText>
  </View>
);

/** What a benefit of a plan is. */
export const InfoIconModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="InfoIconModal" />
);

const styles = StyleSheet.create({
  content: { gap: 12 },
  icon: { width: 40, height: 40 },
  title: { marginBottom: 0 },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: Generic.white80 },
});
