/*
 * Confirms that the leads were emailed, with one button that leaves the closing to the parent
 * through onClose.
 */
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { TeamNews } from './TeamNews';

const { DONE, EMAIL_SUCCESSFUL } = SELLER_CONSTANTS;

export const EmailLeadsSuccess = ({ onClose }: { onClose: () => void }) => (
  <TeamNews testID="leadsSent" title={EMAIL_SUCCESSFUL}>
    <PrimaryButton onPress={onClose} testID="leadsSentDone" title={DONE} />
  </TeamNews>
);
