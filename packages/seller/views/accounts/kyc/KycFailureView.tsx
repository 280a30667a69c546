/*
 * Tells a seller that the verification failed and offers another try through the shared footer,
 * which closes the modal before it opens the verification page.
 */
import X from 'lucide-react-native/icons/x';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { KycActionFooter } from './KycActionFooter';
import type { KycNavigation } from './KycNavigation';
import { KycPage } from './KycPage';
import { showKycSkipWarning } from './KycSkipWarning';
import { SELLER_E_KYC } from './SELLER_E_KYC';

interface KycFailureViewProps {
  navigation: KycNavigation;
  /** They have to be verified. */
  showKyc: boolean;
}

/**
 * Putting it off depends on showKyc: those who have to be verified get the warning about skipping,
 * others just have the modal closed.
 */
export const KycFailureView = ({ navigation, showKyc }: KycFailureViewProps) => (
  <KycPage
    Icon={X}
    footer={
      <KycActionFooter
        bgColor={ROLES.light.page}
        navigation={navigation}
        onPressDownActionBtn={() => (showKyc ? showKycSkipWarning(navigation) : hideModal())}
        upActionBtnTitle={SELLER_E_KYC.TRY_AGAIN}
      />
    }
    testID="kycFailure"
    title={SELLER_E_KYC.VERIFIACTION_FAIL}
    tone="danger"
  />
);
