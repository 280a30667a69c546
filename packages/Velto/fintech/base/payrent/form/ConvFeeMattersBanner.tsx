import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';

/** Says before anything is asked that paying costs something. */
export const ConvFeeMattersBanner = ({ showConvFeeBanner = false }: { showConvFeeBanner?: boolean }) =>
  showConvFeeBanner ? (
    <RoleText
      kind="note"
      testID={FENDLOW_FORM_TEST_IDS.RU_PAYMENT_FROM_CONV_FEE_MATTER_COMPONENT}
      tone="quiet"
    >
      <RoleText kind="note" style={FONTS.getFontStyle('500')}>
        {otherServicesStrings.yourConvenienceMatters}
      </RoleText>
      {otherServicesStrings.smallFeesText}
    </RoleText>
  ) : null;
