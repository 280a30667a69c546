import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { LOGIN_STEPS } from './AuthSelectors';

interface LoginLook {
  /** Of the page or sheet on which the login stands. */
  horizontalPadding?: number;
  step: number;
  isKeyboardVisible: boolean;
}

const SHEET_PADDING = 41;

export const loginModalStyles = ({
  horizontalPadding = SHEET_PADDING,
  step,
  isKeyboardVisible,
}: LoginLook) => {
  const isFirst = step === LOGIN_STEPS.PHONE;
  return StyleSheet.create({
    container: {
      paddingHorizontal: scale(horizontalPadding),
      paddingBottom: scale(isKeyboardVisible ? 12 : 24),
    },
    heading: { rowGap: scale(4), marginBottom: scale(isFirst ? 10 : 23) },
    whatsApp: { alignItems: 'center', justifyContent: 'center', height: 44, marginTop: scale(8) },
    cta: { marginTop: scale(isFirst ? 0 : 40) },
    phone: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(8) },
    field: { paddingBottom: scale(20) },
    otpNotMatch: { marginTop: scale(6), textAlign: 'right', color: ROLES.dark.danger },
    options: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: scale(10),
      marginTop: scale(16),
    },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ROLES.dark.quiet },
  });
};
