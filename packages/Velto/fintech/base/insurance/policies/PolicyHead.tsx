/*
 * Draws the picture and heading that belong to the order's type, with the status badge at the end
 * of the row.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { Policy } from '../insuranceTypes';
import { getBackColors } from '../landing/planLooks';
import { PolicyStatusBadge } from './PolicyStatusBadge';

/** Which policy it is, and whether it holds. */
export const PolicyHead = ({ data: { order } }: { data: Policy }) => {
  // Needs only the order type, so the head can be drawn even for a policy whose plan isn't found.
  const { heading, image } = getBackColors(order.orderType);
  return (
    <View style={styles.row}>
      <KitImage resizeMode="contain" source={image} style={styles.picture} />
      <RoleText kind="heading" style={styles.fill}>
        {heading}
      </RoleText>
      <PolicyStatusBadge policyEndDate={order.policyEndDate} status={order.status} />
    </View>
  );
};

/**
 * `fill` gives the heading the width between picture and badge, so a long one wraps instead of
 * pushing the badge out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 36, height: 36 },
  fill: { flex: 1 },
});
