import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import { NEWS_ICONS } from '../NEWS_ICONS';

export interface NewsHeaderProps {
  navigation: NonNullable<Parameters<typeof backPress>[0]>;
}

export const NewsHeader = ({ navigation }: NewsHeaderProps) => (
  <SafeAreaView edges={NEWS_CONSTANTS.EDGES} style={styles.safeArea}>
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
  </SafeAreaView>
);

const styles = StyleSheet.create({
  safeArea: { zIndex: 1, backgroundColor: COLORS.white },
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
