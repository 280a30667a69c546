/*
 * Shares a lead's details as a message through the platform's share sheet. The press is tracked
 * before the message is built, so it counts even if the seller then cancels.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet } from 'react-native';
import { share } from '@tavreno/common/platform/share';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { trackLeadPress } from './trackLeadPress';
import { getLeadsShareMessage } from './leadMessages';

interface LeadShareButtonProps {
  name: string;
  phoneNumber?: string;
  projectName?: string;
  localityName?: string;
  leadId: number | string;
  isBonusLead: boolean;
  sellerUuid: string;
}

/** Hands a lead on to somebody else. */
export const LeadShareButton = ({
  name,
  phoneNumber,
  projectName,
  localityName,
  leadId,
  isBonusLead,
  sellerUuid,
}: LeadShareButtonProps) => {
  // Nothing waits for the sharing. The catch is needed all the same, as a rejected promise would
  // otherwise show up as an unhandled rejection.
  const send = (): void => {
    trackLeadPress('share', { leadId, isBonusLead, sellerUuid });
    // A lead may lack phone, project or locality; they are passed on as they are.
    const message = getLeadsShareMessage(name, phoneNumber, projectName, localityName);
    // Whether it was shared is nobody else’s business.
    share({ title: name, message, url: '' }).catch(() => false);
  };
  return (
    <PressArea
      accessibilityLabel={`Share ${name}`}
      hitSlop={8}
      onPress={send}
      style={styles.button}
      testID={SELLER_TEST_IDS.SHARE_CTA}
    >
      <Share2 color={ROLES.light.accent} size={20} />
    </PressArea>
  );
};

/**
 * With the hitSlop of 8 on each side, the 32 of the button become 48 to touch.
 */
const styles = StyleSheet.create({
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
