/*
 * Shows the sheet that logs an owner in by OTPless, in two steps: entering the number and proving
 * it. The sheet holds the step and the number, and the two steps report back through callbacks. It
 * can end in three ways: logged in, handed over to the login's own sheets, or left by the user.
 * The first two go through end, which lets only the first of them count, and the last through
 * leave.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetStage } from '@tavreno/common/ui/sheets/SheetStage';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { EnterPhoneNumber } from './EnterPhoneNumber';
import { ProveNumber } from './ProveNumber';

interface VerifyNumberSheetProps {
  /** As far as it is known. */
  phoneNumber: string;
  /** Once the sheet is gone. */
  onLoggedIn: () => void;
  /** The login has to go on by itself: with a code for the number, where one was told. */
  onOtherLogin: (phoneNumber: string) => void;
}

const CLOSE_DISTANCE = 80;

/** Logs somebody in whose number OTPless can prove. */
export const VerifyNumberSheet = ({ phoneNumber, onLoggedIn, onOtherLogin }: VerifyNumberSheetProps) => {
  const navigation = useSellerNavigation();
  const { bottom } = useDeviceInsets();
  const [step, setStep] = useState<1 | 2>(1);
  // Kept here because each step is unmounted when the other is shown. Whoever comes back from step
  // 2 finds the number still in the field.
  const [number, setNumber] = useState(phoneNumber);
  // A ref and not state, as it has to hold at once: a second result may come before the next
  // render.
  const isDone = useRef(false);
  const sheet = useSheet({
    isOpen: true,
    // Leaving by "back" or logging in by "button" also takes the screen away. After "caller" it
    // has to stay.
    onClosed: (closer) => {
      // The login’s own sheet takes its place.
      if (closer !== 'caller') leaveScreen(navigation);
    },
  });

  /** Closes once, whatever else OTPless says meanwhile. */
  const end = (closer: 'caller' | 'button', whenGone: () => void): void => {
    // If the patience of ProveNumber runs out and a token still arrives while the sheet is
    // closing, the token no longer changes the outcome.
    if (isDone.current) return;
    isDone.current = true;
    sheet.close(closer, whenGone);
  };
  // For the backdrop and escape, which close the sheet from either step.
  const leave = (): void => sheet.close('back');
  // In step 2 this returns to the number and so unmounts ProveNumber, which ends its OTPless
  // request. In step 1 there is nothing to return to, so the sheet closes. The arrow, the card's
  // edit button and the device's back button share it.
  const goBack = (): void => (step === 2 ? setStep(1) : leave());
  useFocusedBack(goBack);

  return (
    <SheetStage avoidsKeyboard onEscape={leave}>
      <SheetBackdrop onPress={leave} opacity={0.7} sheet={sheet} style={styles.backdrop} />
      <SheetPanel sheet={sheet} style={[styles.panel, { paddingBottom: bottom }]}>
        <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet}>
          <DragHandle style={styles.handle} />
          <View style={styles.title}>
            {step === 2 && (
              <PressArea accessibilityLabel="Back" hitSlop={12} onPress={goBack} testID="verifyNumberBack">
                <ArrowLeft color={ROLES.light.text} size={20} />
              </PressArea>
            )}
            <RoleText kind="heading">{SELLER_CONSTANTS.VERIFY_YOUR_NUMBER}</RoleText>
          </View>
        </SheetGrip>
        <View testID="verifyNumber">
          {step === 1 ? (
            <View style={styles.number}>
              <EnterPhoneNumber onValidate={setStep} phoneNumber={number} setPhoneNumber={setNumber} />
              <PressArea
                onPress={() => end('caller', () => onOtherLogin(''))}
                style={styles.other}
                testID="otherLogin"
              >
                <RoleText tone="accent">Log in another way</RoleText>
              </PressArea>
            </View>
          ) : (
            <ProveNumber
              onEdit={goBack}
              onFail={() => end('caller', () => onOtherLogin(number))}
              onLoggedIn={() => end('button', onLoggedIn)}
              phoneNumber={number}
            />
          )}
        </View>
      </SheetPanel>
    </SheetStage>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.black },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ROLES.light.card,
    overflow: 'hidden',
  },
  handle: { width: 22, height: 4 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 32, paddingHorizontal: 20 },
  number: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 12 },
  other: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
});
