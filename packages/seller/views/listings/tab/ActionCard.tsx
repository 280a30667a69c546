/*
 * Chooses one card to stand among the listings. Reports come first, if there are any and their
 * filter can still be chosen; pressing the card calls `onShowReported`. Otherwise an owner sees
 * the comparison carousel and a broker sees nothing.
 */
import Flag from 'lucide-react-native/icons/flag';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { SellerReportsSelectors } from '../reports/sellerReports';
import { ComparisonCarousel } from './ComparisonCarousel';

interface ActionCardProps {
  /** “Reported” can be chosen, and isn’t. */
  canShowReported: boolean;
  /**
   * Expected to switch to the reported listings; the card itself changes no filter.
   */
  onShowReported: () => void;
}

/** Stands among the cards: what people have reported, or else what a package brings. */
export const ActionCard = ({ canShowReported, onShowReported }: ActionCardProps) => {
  const reports = useSellerSelector(SellerReportsSelectors.getReportsCount);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // A count of 0 is treated like a filter that can't be chosen. For a non-owner this returns
  // `false`, which React renders as nothing.
  if (!canShowReported || !reports) return isOwner && <ComparisonCarousel />;
  return (
    <TeaserCard
      onPress={onShowReported}
      picture={<Flag color={ROLES.light.danger} size={24} />}
      testID="reportsCard"
      text="Answer them, and more people will trust you."
      title={reports === 1 ? '1 report about your listings' : `${reports} reports about your listings`}
    />
  );
};
