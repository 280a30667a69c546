import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { onCallClick } from '@tavreno/common/shared/utilities/contactLinks';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getMissedCallPhoneNoValue } from '../../shared/remoteSwitches';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { missedCallInfo } from './landingTexts';
import { CTAs, sendGAEvents } from './sendGAEvents';

/** Whoever rings there is called back. */
export const MissedCallRow = () => {
  const phone = useSellerSelector(getMissedCallPhoneNoValue);
  const call = (): void => {
    void onCallClick(phone)();
    sendGAEvents({ cta: CTAs.LOGIN_MISSED_CALL });
  };
  return (
    <PressArea onPress={call} style={styles.row} testID="missedCall">
      <Phone color={COLORS.purple} size={18} />
      <RoleText kind="note" style={styles.text}>
        {missedCallInfo.msgGive}
        <RoleText kind="note" style={styles.phone} tone="accent">
          {phone}
        </RoleText>
        {missedCallInfo.helpText}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: '#fff6e0',
  },
  text: { flex: 1 },
  phone: { textDecorationLine: 'underline' },
});
