/*
 * Shows a placeholder picture without a rating beside a line of text, inside the shared manager
 * frame. The text is the pending message from the details; if the details are absent or the
 * message is empty, a fixed string takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { RM_ASSIGNED_SHORTLY } from '../dashboard/dashboardStrings';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import type { RmDetails } from '../state/buyerTypes';
import { TpProfilePlaceholder } from './TpProfilePlaceholder';
import { TpRmFrame } from './TpRmFrame';

/** While a manager is being found. */
export const TpRmPendingCard = ({ data }: { data?: RmDetails }) => (
  <TpRmFrame borderVariant="B">
    <View style={styles.row}>
      <TpProfilePlaceholder hideRating profileImage={PREMIUM_PLAN_IMAGES.manager} />
      <BaseText look={styles.text}>{data?.pendingMessage || RM_ASSIGNED_SHORTLY}</BaseText>
    </View>
  </TpRmFrame>
);

/**
 * `flex: 1` keeps the text within the width that the picture leaves, so a long message wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  text: { ...SubTitles.s14_400, flex: 1, lineHeight: 20, color: COLORS.white },
});
