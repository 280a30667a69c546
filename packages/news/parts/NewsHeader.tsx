/*
 * Draws the white bar at the top of a news page, with a back button whose press hands the
 * navigation object to backPress.
 */
import { StyleSheet, View } from 'react-native';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { NEWS_ICONS } from '../NEWS_ICONS';

interface NewsHeaderProps {
  /**
   * Read off backPress's first parameter, so the two types can't drift apart. NonNullable makes a
   * caller supply the object even if backPress would accept none.
   */
  navigation: NonNullable<Parameters<typeof backPress>[0]>;
}

/** The `header` of each page; the page's frame keeps it clear of the system's bars. */
export const NewsHeader = ({ navigation }: NewsHeaderProps) => (
  <View style={styles.bar}>
    <PressArea
      accessibilityLabel="Back"
      activeOpacity={1}
      hitSlop={14}
      onPress={() => backPress(navigation)}
      testID="newsBack"
    >
      <KitImage resizeMode="contain" source={NEWS_ICONS.backIcon} style={styles.icon} />
    </PressArea>
  </View>
);

/**
 * At a scale of 1 the icon of 24 and its hitSlop of 14 on either side make 52, the full height of
 * the bar.
 */
const styles = StyleSheet.create({
  bar: {
    height: scale(52),
    paddingHorizontal: scale(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 5px #00000024',
  },
  icon: { width: scale(24), height: scale(24) },
});
