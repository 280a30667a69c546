/*
 * Draws one item of the tab bar: an icon or the user's picture, a label and, where they apply, a
 * "New" tag and a broker's mark. It keeps no state; whether it is open or new comes from
 * SellerTabBar, while the icon and usual label come from TAB_LOOKS.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { ProfilePicture } from '../../shared/ProfilePicture';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getThumbnail } from '../../shared/getThumbnail';
import type { RoleTabs, TabItem } from './getRoleTabs';
import { TAB_LOOKS } from './TAB_LOOKS';

interface TabButtonProps {
  item: TabItem;
  role: RoleTabs['role'];
  isOpen: boolean;
  /**
   * Shows the tag and also extends the spoken label, as in "Home loans, new".
   */
  isNew: boolean;
  onPress: () => void;
}

const ICON = 22;

/**
 * A component of its own, so that only the profile item subscribes to the thumbnail; the other
 * buttons never run this hook.
 */
const Picture = () => <ProfilePicture picUrl={useSellerSelector(getThumbnail)} size={ICON} />;

export const TabButton = ({ item, role, isOpen, isNew, onPress }: TabButtonProps) => {
  const { Icon, label: usual } = TAB_LOOKS[item];
  // The same item reads differently by role: leadsTab is "Leads" for a broker and the ENQUIRIES
  // text for an owner.
  const label = role === 'owner' && item === 'leadsTab' ? SELLER_CONSTANTS.ENQUIRIES : usual;
  // Colours the icon and the label. The profile picture takes no colour, so there the label alone
  // shows it.
  const color = isOpen ? COLORS.purple10 : COLORS.grey21;
  return (
    <PressArea
      accessibilityLabel={isNew ? `${label}, new` : label}
      accessibilityRole="tab"
      accessibilityState={{ selected: isOpen }}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.button}
      testID={`tab_${item}`}
    >
      {item === 'profileTab' ? (
        <Picture />
      ) : (
        <Icon color={color} size={ICON} strokeWidth={isOpen ? 2.4 : 1.8} />
      )}
      <BaseText look={[styles.label, { color }]} maxFontSizeMultiplier={1.2} numberOfLines={1}>
        {label}
      </BaseText>
      {isNew && <BaseText look={styles.tag}>New</BaseText>}
      {isOpen && role === 'broker' && <View style={styles.mark} />}
    </PressArea>
  );
};

/**
 * Icon 22, gap 4 and label 14 make 40 of the button's 56 in height. The tag and the mark are
 * placed absolutely, so their coming and going doesn't shift the rest.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', rowGap: 4, height: 56 },
  label: { ...TEXT_STYLES.note, fontSize: 11, lineHeight: 14 },
  tag: {
    ...TEXT_STYLES.note,
    position: 'absolute',
    top: 4,
    right: 8,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 9,
    lineHeight: 12,
    color: COLORS.white,
    backgroundColor: COLORS.purple10,
  },
  mark: {
    position: 'absolute',
    bottom: 0,
    width: 28,
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: COLORS.purple10,
  },
});
