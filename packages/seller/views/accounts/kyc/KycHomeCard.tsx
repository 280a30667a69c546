import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { KycPromptCard } from './KycPromptCard';

/** The home leaves the room around its cards. */
export const KycHomeCard = () => (
  <KycPromptCard navigation={useSellerNavigation()} style={{ marginHorizontal: 16, marginVertical: 0 }} />
);
