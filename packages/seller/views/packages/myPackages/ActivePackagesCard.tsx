/*
 * Sums up the running packages on a card that opens the list of them. Title and text come from the
 * same active records, but the title counts each record while the text gives each name once.
 */
import PackageCheck from 'lucide-react-native/icons/package-check';
import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { getMyPackages, isPinning, type PackageRecord } from './myPackages';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';

/**
 * Pinnings share one name: two of them and a 'Premium +' are three packages in the title, but two
 * names in the text.
 */
const nameOf = (record: PackageRecord): string =>
  isPinning(record) ? MY_PACKAGES_TEXTS.PINNINGS : record.name;

/** On the home: which packages are running. */
export const ActivePackagesCard = () => {
  const navigation = useSellerNavigation();
  const { active } = useSellerSelector(getMyPackages);
  // With no active record the title reads '0 packages are running' above an empty text.
  const count = active.length;
  return (
    <TeaserCard
      onPress={() => navigation.navigate('MY_PACKAGES_SCREEN')}
      picture={<PackageCheck color={ROLES.light.accent} size={32} strokeWidth={1.6} />}
      style={styles.card}
      testID="activePackages"
      text={[...new Set(active.map(nameOf))].join(', ')}
      title={count === 1 ? 'One package is running' : `${count} packages are running`}
    />
  );
};

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
