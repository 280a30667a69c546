/*
 * Draws a small coloured label with an info icon and wraps it in a tooltip that explains it.
 * Without a title it gives false, so a caller can render it without checking first.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from '../../shared/InfoTooltip';

/**
 * Everything is optional: the colours fall back to dark pink on light pink.
 */
interface InfoTitleBadgeProps {
  title?: string;
  /** What it means. */
  info?: string;
  /**
   * Colours both the title and the icon, so the two can't drift apart.
   */
  color?: string;
  backgroundColor?: string;
}

/** Something that is special about a lead. */
export const InfoTitleBadge = ({
  title = '',
  info = '',
  color = '#b3265d',
  backgroundColor = '#fde7ee',
}: InfoTitleBadgeProps) =>
  title !== '' && (
    <InfoTooltip content={info} label={title}>
      <View style={[styles.badge, { backgroundColor }]}>
        <BaseText look={[TEXT_STYLES.note, { color }]}>{title}</BaseText>
        <Info color={color} size={10} />
      </View>
    </InfoTooltip>
  );

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 3,
    minHeight: 20,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 14,
  },
});
