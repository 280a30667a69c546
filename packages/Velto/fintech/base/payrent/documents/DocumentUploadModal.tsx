/*
 * Leads the payer from an intro through an upload form to a success screen, inside one sheet. A
 * parent opens it through the ref with the payment that waits; that payment decides the rent type,
 * and the rent type decides which documents and fields are asked for. The current step is local
 * state of the mounted steps, so it isn't in the store. Going on from the last step and closing
 * the sheet both take the stopped payment, but only going on passes it along.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocModal, type PocModalHandle } from '../modal/PocModal';
import { getCurrentPayment } from '../payment/currentPayment';
import { takeStoppedPayment } from '../payment/stoppedPayment';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import type { PaymentRequest } from '../state/pocTypes';
import { AcceptedDocumentsStrip } from './AcceptedDocumentsStrip';
import { documentStrings } from './documentStrings';
import { DocumentUploadForm } from './DocumentUploadForm';
import { DocumentUploadSelector } from './DocumentUploadSelector';
import { DocumentUploadSuccess } from './DocumentUploadSuccess';

/** The payment that waits for a document. */
type WaitingPayment = Pick<PaymentRequest, 'orderDetail' | 'paymentFlow'>;

export interface DocumentUploadModalHandle {
  openModal: (payment: WaitingPayment) => void;
}

const Intro = ({ rentTypeId, onContinue }: { rentTypeId: number; onContinue: () => void }) => {
  // A title or subtitle that is empty or missing in the settings gives way to our own wording, and
  // a rent type without documents gives the strip an empty list.
  const { documents, title, subTitle } = useSuiteSelector(DocumentUploadSelector.getIntroScreenConfig);
  return (
    <View style={styles.intro} testID="documentUploadIntro">
      <RoleText kind="title">{textOf(title) || documentStrings.title}</RoleText>
      <RoleText tone="quiet">{textOf(subTitle) || documentStrings.why}</RoleText>
      <AcceptedDocumentsStrip documents={documents[rentTypeId] ?? []} title={documentStrings.accepted} />
      <PrimaryButton onPress={onContinue} testID="documentUploadStart" title={documentStrings.upload} />
    </View>
  );
};

interface StepsProps {
  payment: WaitingPayment;
  onContinue: () => void;
}

const Steps = ({ payment, onContinue }: StepsProps) => {
  const [step, setStep] = useState<'intro' | 'form' | 'success'>('intro');
  // A payment without a rent type counts as 0, so the lookups by rent type still get a number.
  const rentTypeId = useSuiteSelector((state) => getCurrentPayment(state, payment).rentTypeId) ?? 0;
  const { orderDetail, paymentFlow } = payment;
  if (step === 'success') return <DocumentUploadSuccess onContinue={onContinue} />;
  if (step === 'intro') return <Intro onContinue={() => setStep('form')} rentTypeId={rentTypeId} />;
  // Only a repeated card payment that has an order detail names its payee here. Otherwise the form
  // gets an empty object.
  const isRepeated = paymentFlow === pocPaymentFlows.PAY_AGAIN_CARD;
  return (
    <DocumentUploadForm
      onUploaded={() => setStep('success')}
      payee={isRepeated && orderDetail ? { ruPayAgainCardDetails: orderDetail } : {}}
      rentTypeId={rentTypeId}
    />
  );
};

/** The sheet that takes over when a payment stops for a document. */
export const DocumentUploadModal = ({ ref }: { ref?: Ref<DocumentUploadModalHandle> }) => {
  const modal = useRef<PocModalHandle>(null);
  // The key counts the openings: 0 at first, then 1, 2 and so on. A new key makes React mount the
  // steps afresh. Without it, a sheet that ended on the success screen would open there again.
  const [{ key, payment }, setOpened] = useState({ key: 0, payment: {} as WaitingPayment });
  useImperativeHandle(
    ref,
    () => ({
      openModal: (next) => {
        // Each payment starts at the first step.
        setOpened((last) => ({ key: last.key + 1, payment: next }));
        modal.current?.openModal();
      },
    }),
    [],
  );
  // The stopped payment is taken before closeModal runs and becomes its argument. When
  // onModalClose fires, it is taken as well, but the result is dropped.
  return (
    <PocModal ref={modal} onModalClose={() => void takeStoppedPayment()} useBottomInset>
      <Steps key={key} onContinue={() => modal.current?.closeModal(takeStoppedPayment())} payment={payment} />
    </PocModal>
  );
};

const styles = StyleSheet.create({ intro: { gap: 16, paddingHorizontal: 24, paddingBottom: 16 } });
