import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { ComparisonCarousel } from './ComparisonCarousel';

interface ActionCardProps {
  /** “Reported” can be chosen, and isn’t. */
  canShowReported: boolean;
  onShowReported: () => void;
}

/** Stands among the cards: what people have reported, or else what a package brings. */
export const ActionCard = ({ canShowReported, onShowReported }: ActionCardProps) => {
  const reports = useSellerSelector(SellerReportsSelectors.getReportsCount);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  if (!canShowReported || !reports) return isOwner && <ComparisonCarousel />;
  return (
    <PressArea onPress={onShowReported} style={styles.card} testID="reportsCard">
      <Flag color={ROLES.light.danger} size={24} />
      <View style={styles.texts}>
        <RoleText kind="heading">
          {reports === 1 ? '1 report about your listings' : `${reports} reports about your listings`}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          Answer them, and more people will trust you.
        </RoleText>
      </View>
      <ChevronRight color={ROLES.light.quiet} size={20} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1, rowGap: 2 },
});
