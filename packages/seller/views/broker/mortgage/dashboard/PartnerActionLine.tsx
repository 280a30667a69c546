/*
 * Draws one pressable line with an icon, a title and a chevron, all in the same tone, and a border
 * on top that sets it off from what stands above. What the press does is up to the parent.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, type Roles } from '@tavreno/common/ui/theme/roles';

interface PartnerActionLineProps {
  Icon: LucideIcon;
  title: string;
  /**
   * Limited to two keys of Roles because the value is used twice: as the tone of the text and as
   * the key that looks up the icon colours in ROLES.light.
   */
  tone?: keyof Pick<Roles, 'accent' | 'danger'>;
  onPress: () => void;
  testID?: string;
}

/** What a partner can do next, or why they have to wait. */
export const PartnerActionLine = ({
  Icon,
  title,
  tone = 'accent',
  onPress,
  testID,
}: PartnerActionLineProps) => (
  <PressArea onPress={onPress} style={styles.line} testID={testID}>
    <Icon color={ROLES.light[tone]} size={14} style={styles.icon} />
    <RoleText style={styles.title} tone={tone}>
      {title}
    </RoleText>
    <ChevronRight color={ROLES.light[tone]} size={14} style={styles.icon} />
  </PressArea>
);

/**
 * Only the title may shrink, so a long one wraps while the icons keep their size. The title does
 * not grow either, which leaves the chevron right behind a short text.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: ROLES.light.line,
  },
  icon: { flexShrink: 0 },
  title: { ...FONTS.getFontStyle('500'), flexShrink: 1 },
});
