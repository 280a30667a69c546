/*
 * Shows the identity check in a sheet and lets a stopped payment go on after it. Other code opens
 * the sheet through the handle registered with setKycRef. KycSteps leads from the choice of a
 * document to its form and, once verified, to a message that calls goOn after two seconds. goOn
 * closes the sheet with the stopped payment; when the sheet closes in another way, that payment is
 * taken and dropped.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { useRevealedField } from '@tavreno/common/ui/screens/useRevealedField';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useIsKeyboardVisible } from '@tavreno/common/ui/screens/useIsKeyboardVisible';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocModal, type PocModalHandle } from '../modal/PocModal';
import { takeStoppedPayment } from '../payment/stoppedPayment';
import { DoneMessage } from '../shared/DoneMessage';
import { getPocUserType } from '../shared/userTypes';
import { POCSelectors } from '../state/POCSelectors';
import { kycStatus, type KycStatus } from '../support/supportActions';
import { KycForm } from './KycForm';
import { KycOptionRow } from './KycOptionRow';
import { kycOptions, type KycOption } from './kycOptions';
import { KycPitch } from './KycPitch';
import { setKycRef, type KycSheet } from './kycRef';
import { kycStrings } from './kycStrings';

const CATEGORY = 'pay_rent_kyc';
/** The payer reads that all is well, then the payment goes on. */
const SUCCESS_SHOWN_MS = 2000;

const Success = ({ onSeen }: { onSeen: () => void }) => {
  // The parent passes a new function at each render. The effect event calls the latest one without
  // starting the timer again.
  const seen = useEffectEvent(onSeen);
  useEffect(() => {
    const timer = setTimeout(() => seen(), SUCCESS_SHOWN_MS);
    // If the message is gone before the two seconds are over, the payment isn't set going from
    // here.
    return () => clearTimeout(timer);
  }, []);
  return <DoneMessage text={kycStrings.thanks} title={kycStrings.done} />;
};

const KycSteps = ({ onVerified }: { onVerified: () => void }) => {
  const isKeyboardVisible = useIsKeyboardVisible();
  const { scrollView, innerView } = useRevealedField();
  const isReturning = useSuiteSelector(POCSelectors.getIsReturningUser);
  const [chosen, setChosen] = useState<KycOption>();
  const [isVerified, setVerified] = useState(false);

  // The form opens below the fold.
  const isFormNew = useRef(false);
  // Runs at each layout of the form, but scrolls only at the first one after a choice. When an
  // error line later changes its height, the payer's place on the page is kept.
  const showForm = (): void => {
    if (isFormNew.current) scrollView.current?.scrollToEnd();
    isFormNew.current = false;
  };

  // Without an option it goes back to the full list. The animation has to be set up before the
  // state changes, as it applies to the next layout.
  const choose = (option?: KycOption): void => {
    configureLayoutAnimation();
    isFormNew.current = true;
    setChosen(option);
  };
  const hear = (status: KycStatus): void => {
    const id_type = chosen?.type;
    // After an error the form stays, with its message, for another try. Any other status counts as
    // verified.
    if (status === kycStatus.ERROR) return trackEvent(CATEGORY, 'not_verified', { id_type });
    configureLayoutAnimation();
    setVerified(true);
    return trackEvent(CATEGORY, 'verified', { id_type, pay_rent_user_type: getPocUserType(isReturning) });
  };

  // Replaces the whole page, form included, so what was typed into its local state is gone by now.
  if (isVerified) return <Success onSeen={onVerified} />;
  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={styles.steps}
      innerViewRef={innerView}
      keyboardShouldPersistTaps="handled"
      testID="oneTimeKyc"
    >
      <KycPitch isShort={isKeyboardVisible} />
      <View style={styles.options}>
        <View style={styles.header}>
          <RoleText kind="heading">{kycStrings.select}</RoleText>
          {chosen && (
            <PressArea hitSlop={12} onPress={() => choose()} testID="kyc_change_cta">
              <RoleText tone="accent">{kycStrings.change}</RoleText>
            </PressArea>
          )}
        </View>
        {(chosen ? [chosen] : kycOptions).map((option) => (
          <KycOptionRow
            key={option.id}
            isChosen={option === chosen}
            onPress={() => choose(option)}
            option={option}
          />
        ))}
        {chosen && (
          <View onLayout={showForm}>
            <KycForm onAnswer={hear} option={chosen} />
          </View>
        )}
      </View>
    </ScrollView>
  );
};

interface OneTimeKycModalProps {
  /**
   * Called at every close, after a successful check as well as when the payer gives up.
   */
  onKycModalClose?: () => void;
}

/** The sheet in which a payer proves who they are, before a payment that was stopped for it goes on. */
export const OneTimeKycModal = ({ onKycModalClose = EMPTY_STATE.METHOD }: OneTimeKycModalProps) => {
  const modal = useRef<PocModalHandle>(null);
  // Serves as the key of KycSteps: each opening raises it, so the steps mount anew with no
  // document chosen and nothing verified. The name is kept in the store and is not reset by this.
  const [opening, setOpening] = useState(0);

  useEffect(() => {
    const sheet: KycSheet = {
      openModal: () => {
        setOpening((last) => last + 1);
        modal.current?.openModal();
      },
    };
    setKycRef(sheet);
    // Takes the handle back on unmount, so that nobody opens a sheet that is gone.
    return () => setKycRef(null);
  }, []);

  // The stopped payment is taken as the argument, before closeModal itself runs. It is therefore
  // in hand by the time onModalClose takes what is left.
  const goOn = (): void => {
    // The payer may be closing it right now: then nothing is paid.
    if (modal.current?.isModalBoxOpen()) modal.current.closeModal(takeStoppedPayment());
  };
  return (
    <PocModal
      ref={modal}
      enableGestureHandler
      onModalClose={() => {
        // The result is dropped on purpose: closing the sheet without being verified must not set
        // the payment going.
        takeStoppedPayment();
        onKycModalClose();
      }}
      useBottomInset
    >
      <KycSteps key={opening} onVerified={goOn} />
    </PocModal>
  );
};

const styles = StyleSheet.create({
  steps: { gap: 16, paddingBottom: 16 },
  options: { gap: 12, paddingHorizontal: 24 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
});
