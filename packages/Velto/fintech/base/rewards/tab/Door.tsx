/*
 * Draws a pressable row with an optional picture, a title over a quieter text, and a chevron at
 * the end. It holds no state and knows nothing of where it leads: the caller's onPress decides
 * that.
 */
import { StyleSheet, View } from 'react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface DoorProps {
  /**
   * The number is a bundled image as require returns it. Without one no gap is kept, and the texts
   * begin at the left padding.
   */
  picture?: number;
  title: string;
  text: string;
  onPress: () => void;
  testID: string;
}

/** Leads to a page that belongs here. */
export const Door = ({ picture, title, text, onPress, testID }: DoorProps) => {
  // These colours follow the current theme, so they are joined to the fixed styles at render.
  const { card, line, quiet } = useRoles();
  return (
    <PressArea
      activeOpacity={0.7}
      debounceTime={800}
      onPress={onPress}
      style={[styles.door, { backgroundColor: card, borderColor: line }]}
      testID={testID}
    >
      {picture !== undefined && <KitImage source={picture} style={styles.picture} />}
      <View style={styles.texts}>
        <RoleText accessibilityRole="text" kind="heading">
          {title}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {text}
        </RoleText>
      </View>
      <ChevronRight color={quiet} size={18} />
    </PressArea>
  );
};

/**
 * The texts take all the width left over, which keeps the chevron at the right edge however short
 * the title is.
 */
const styles = StyleSheet.create({
  door: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 14,
  },
  picture: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
});
