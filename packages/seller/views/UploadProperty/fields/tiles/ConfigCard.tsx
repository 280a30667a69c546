/*
 * Draws a selectable card with a title, a note, an optional third line and a round icon. The
 * component holds no state: the caller says whether it is selected and handles the press. The
 * border is a gradient surface lying under the card, whose padding leaves a thin edge of it
 * visible.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

/**
 * Exported apart from the content, so that a card which makes its own texts can take the same
 * outer props.
 */
export interface ConfigCardProps {
  isSelected?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface Content {
  title: string;
  note: string;
  /**
   * Only undefined leaves the line out. An empty string still draws one.
   */
  detail?: string;
  Icon: LucideIcon;
}

/** A home as its project builds it: one of several to choose from. */
export const ConfigCard = ({
  title,
  note,
  detail,
  Icon,
  isSelected = false,
  onPress,
  style,
  testID,
}: ConfigCardProps & Content) => {
  const { accent, card, line, tint } = useRoles();
  // An unselected card gets a gradient between two equal colours, which looks like a plain line.
  // The same elements are thus used in both states, and selecting a card changes colours without
  // moving its content.
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.frame, style]}
      testID={testID}
    >
      <Gradient colors={isSelected ? [accent, tint] : [line, line]} style={styles.border}>
        <View style={[styles.card, { backgroundColor: card }]}>
          <View style={styles.texts}>
            <RoleText numberOfLines={1} style={styles.title}>
              {title}
            </RoleText>
            <RoleText numberOfLines={1} style={styles.note} tone="quiet">
              {note}
            </RoleText>
            {detail !== undefined && (
              <RoleText kind="note" numberOfLines={1}>
                {detail}
              </RoleText>
            )}
          </View>
          <View style={[styles.icon, { backgroundColor: tint }]}>
            <Icon color={accent} size={24} />
          </View>
        </View>
      </Gradient>
    </PressArea>
  );
};

/**
 * The inner radius is the outer one less the padding, 8 - 2 = 6, which keeps the edge even round
 * the corners. The texts are held to 0.6 of the window, 240 on one 400 wide, so a long title is
 * cut to one line instead of widening the card. The icon's radius of 25 is half its side of 50,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 8, boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.12)' },
  border: { flexGrow: 1, padding: 2, borderRadius: 8 },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 15,
    padding: 10,
    borderRadius: 6,
  },
  texts: { maxWidth: 0.6 * WINDOW_WIDTH, rowGap: 2 },
  title: FONTS.getFontStyle('500'),
  note: { fontSize: 10, lineHeight: 14 },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
});
