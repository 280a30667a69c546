/*
 * Lays out one row with a way back, a picture, a name and a menu. When it is embedded, the back
 * button and the menu are both left out, and picture and name remain. The menu comes ready-made
 * from the caller, so the row knows nothing of its entries.
 */
import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface ThreadHeaderProps {
  name: string;
  picture: string;
  /** It stands within another page, which has its own way back. */
  isEmbedded: boolean;
  /**
   * Not mounted while isEmbedded is true, so nothing inside it runs then.
   */
  menu: ReactNode;
}

/** With whom somebody talks. */
export const ThreadHeader = ({ name, picture, isEmbedded, menu }: ThreadHeaderProps) => {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      {!isEmbedded && (
        <HeaderBackButton
          color={ROLES.light.text}
          onPress={() => backPress(navigation)}
          style={styles.back}
        />
      )}
      <PersonPicture size={36} source={picture} />
      <RoleText kind="heading" numberOfLines={1} style={styles.name} testID="chat-window-seller-name">
        {name}
      </RoleText>
      <View style={styles.menu}>{!isEmbedded && menu}</View>
    </View>
  );
};

/**
 * name takes the width that the others leave, so a long one is cut to its line instead of pushing
 * the menu out. The minWidth of menu keeps 16 free at the edge when there is no menu.
 */
const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
  },
  back: { marginLeft: 0 },
  name: { flex: 1 },
  menu: { minWidth: 16 },
});
