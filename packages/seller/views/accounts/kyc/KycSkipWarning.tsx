/*
 * Fills the modal box with a page in the danger tone, telling a seller that their listings stay
 * out of sight of buyers and tenants until they are verified. The sentence is joined from three
 * strings, and the nested text underlines the middle one. In the footer the lower button closes
 * the box, while the upper one offers another try.
 */
import EyeOff from 'lucide-react-native/icons/eye-off';
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { hideModal } from '../../shared/modalBox';
import { KycActionFooter } from './KycActionFooter';
import type { KycNavigation } from './KycNavigation';
import { KycPage } from './KycPage';
import { SELLER_E_KYC } from './SELLER_E_KYC';
import { showKycPage } from './showKycPage';

const { FAIL_WARNING, NOT_BE_VISIBLE, TRY_AGAIN, YOUR_LISTING_WILL } = SELLER_E_KYC;

/** What it means to put the verification off. */
export const KycSkipWarning = ({ navigation }: { navigation: KycNavigation }) => (
  <KycPage
    Icon={EyeOff}
    footer={
      <KycActionFooter
        navigation={navigation}
        onPressDownActionBtn={() => hideModal()}
        upActionBtnTitle={TRY_AGAIN}
      />
    }
    testID="kycSkipWarning"
    tone="danger"
  >
    <RoleText kind="heading" style={styles.text}>
      {`${YOUR_LISTING_WILL} `}
      <RoleText accessibilityRole="text" kind="heading" style={styles.stressed} tone="danger">
        {NOT_BE_VISIBLE}
      </RoleText>
      {` ${FAIL_WARNING}`}
    </RoleText>
  </KycPage>
);

export const showKycSkipWarning = (navigation: KycNavigation): void =>
  showKycPage(() => <KycSkipWarning navigation={navigation} />);

/**
 * The font styles are spread first, so a key written after them wins if both set it.
 */
const styles = StyleSheet.create({
  text: { ...FONTS.getFontStyle('400'), paddingHorizontal: 24, textAlign: 'center' },
  stressed: { ...FONTS.getFontStyle('500'), textDecorationLine: 'underline' },
});
