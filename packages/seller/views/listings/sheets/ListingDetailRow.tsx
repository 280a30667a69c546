/*
 * Shows one fact about a listing as a small title above its value, taking half the width of its
 * container. The optional props each add something: an error mark or a tooltip beside the title, a
 * button beside the value, a bar beneath both. The component keeps no state, so presses go
 * straight to the handlers of the parent.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Info from 'lucide-react-native/icons/info';
import Pencil from 'lucide-react-native/icons/pencil';
import SquareArrowOutUpRight from 'lucide-react-native/icons/square-arrow-out-up-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';

interface ListingDetailRowProps {
  title: string;
  value: string;
  /**
   * Falls on the title, the value and the open icon. The error, tooltip and change icons keep
   * colours of their own.
   */
  color?: string;
  /** Leads to what the value counts. */
  onPress?: () => void;
  /**
   * Only draws the mark; pressing it does nothing.
   */
  showReportError?: boolean;
  /** Draws the value, too. */
  percentage?: number;
  /**
   * Compared with undefined, so an empty string still draws the icon.
   */
  tooltip?: string;
  /** Puts another value in its place. */
  change?: { title: string; onPress: () => void };
  /**
   * Lands on the open button, so it finds nothing unless onPress is given.
   */
  testID?: string;
}

/**
 * The bar's width is held between 0 and 100: 130 fills the track, -5 leaves it empty. A percentage
 * of 0 still draws the track.
 */
export const ListingDetailRow = ({
  title,
  value,
  color = ROLES.light.text,
  onPress,
  showReportError = false,
  percentage,
  tooltip,
  change,
  testID,
}: ListingDetailRowProps) => (
  <View style={[styles.detail, change && styles.wide]}>
    <View style={styles.line}>
      <RoleText kind="note" style={{ color }}>
        {title}
      </RoleText>
      {showReportError && <CircleAlert color={ROLES.light.danger} size={14} />}
      {tooltip !== undefined && (
        <InfoTooltip content={tooltip} label={`About: ${title}`}>
          <Info color={ROLES.light.accent} size={14} />
        </InfoTooltip>
      )}
    </View>
    <View style={styles.line}>
      <RoleText kind="button" style={[styles.value, { color }]}>
        {value}
      </RoleText>
      {onPress && (
        <PressArea accessibilityLabel={`Open: ${title}`} hitSlop={10} onPress={onPress} testID={testID}>
          <SquareArrowOutUpRight color={color} size={16} />
        </PressArea>
      )}
      {change && (
        <PressArea hitSlop={10} onPress={change.onPress} style={styles.change} testID="changeDetail">
          <Pencil color={ROLES.light.accent} size={14} />
          <RoleText kind="note" tone="accent">
            {change.title}
          </RoleText>
        </PressArea>
      )}
    </View>
    {percentage !== undefined && (
      <View style={styles.track}>
        <View style={[styles.done, { width: `${Math.min(100, Math.max(0, percentage))}%` }]} />
      </View>
    )}
  </View>
);

/**
 * Hiding the overflow rounds the ends of the fill with the track, and the shrinking value leaves
 * room for the buttons beside it.
 */
const styles = StyleSheet.create({
  detail: { width: '50%', paddingVertical: 8, paddingRight: 12, rowGap: 2 },
  wide: { width: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  value: { flexShrink: 1 },
  change: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: ROLES.light.line },
  done: { height: 4, backgroundColor: ROLES.light.success },
});
