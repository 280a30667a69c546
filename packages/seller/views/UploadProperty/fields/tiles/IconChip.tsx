import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useOptionLook } from './useOptionLook';

interface IconChipProps {
  title: string;
  icon?: KitImageSource;
  focused?: boolean;
  onPress: () => void;
  testID?: string;
}

export const IconChip = ({ title, icon, focused = false, onPress, testID }: IconChipProps) => {
  const { colors, tintColor, ...look } = useOptionLook(focused);
  return (
    <PressArea {...look} onPress={onPress} style={[styles.chip, colors]} testID={testID}>
      <KitImage resizeMode="contain" source={icon} style={styles.icon} tintColor={tintColor} />
      <RoleText numberOfLines={1} style={styles.title} tone={focused ? 'accent' : 'text'}>
        {title}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    height: 50,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  icon: { width: 18, height: 18 },
  title: { maxWidth: 0.8 * (WINDOW_WIDTH - 39) },
});
