/*
 * Draws a pressable home card with the share of pinnings in use as a ring and the counts as a
 * sentence. The ring stops at 100 while its text keeps the real figure: a ratio of 120 fills the
 * circle and reads `120%`.
 */
import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useNpPinningUsage } from '../../shared/npPinningUsage';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { ProgressCircle } from '../../shared/widgets/ProgressCircle';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { PINNING_TEXTS } from './PINNING_TEXTS';

/** On the home: how many pinnings are in use. */
export const PinningUsageCard = () => {
  const navigation = useSellerNavigation();
  // Counts that haven't come yet fall back to 0, so the sentence reads `0 of 0` instead of showing
  // undefined.
  const { totalSlots = 0, usedSlots = 0, utilizationRatio } = useNpPinningUsage();
  return (
    <TeaserCard
      onPress={() => navigation.navigate('MY_PACKAGES_SCREEN')}
      picture={
        <ProgressCircle
          pgColor={ROLES.light.accent}
          progressPercent={Math.min(100, utilizationRatio)}
          size={48}
          strokeWidth={4}
          text={`${utilizationRatio}%`}
        />
      }
      style={styles.card}
      testID="pinningUsage"
      text={`${usedSlots} of ${totalSlots} pinnings are in use`}
      title={PINNING_TEXTS.HOME_TITLE}
    />
  );
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
