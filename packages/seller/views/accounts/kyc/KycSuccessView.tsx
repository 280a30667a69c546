/*
 * Thanks a seller whose verification succeeded, on a page in the success tone; its single button
 * closes the modal box, and the screen underneath stays where it was.
 */
import Check from 'lucide-react-native/icons/check';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { hideModal } from '../../shared/modalBox';
import { KycPage } from './KycPage';
import { SELLER_E_KYC } from './SELLER_E_KYC';

const { GO_BACK, THANK_YOU, VERIFIACTION_SUCC } = SELLER_E_KYC;

export const KycSuccessView = () => (
  <KycPage
    Icon={Check}
    footer={
      <PrimaryButton onPress={() => hideModal()} style={{ margin: 20 }} testID="kycGoBack" title={GO_BACK} />
    }
    testID="kycSuccess"
    text={THANK_YOU}
    title={VERIFIACTION_SUCC}
    tone="success"
  />
);
