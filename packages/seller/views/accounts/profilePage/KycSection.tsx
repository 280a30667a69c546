import { KycPromptCard } from '../kyc/KycPromptCard';
import type { ProfileSectionProps } from './ProfileSection';

/** The page has margins of its own. */
export const KycSection = ({ navigation }: ProfileSectionProps) => (
  <KycPromptCard navigation={navigation} style={{ marginHorizontal: 0, marginVertical: 0 }} />
);
