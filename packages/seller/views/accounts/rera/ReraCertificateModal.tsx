/*
 * Leads a broker through an upload in one sheet whose content changes with the `view` state.
 * Picking a file moves it to the progress view and dispatches the upload; the epics then do the
 * requests and call back once the certificate is saved. Errors don't come through the callback but
 * through the store, where the progress view reads them.
 */
import { useState } from 'react';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { pickCertificate } from './pickCertificate';
import { setReraUploadFailedMessage, setReraUploadSuccess, uploadReraCertificate } from './reraActions';
import { ReraCertificateEditView } from './ReraCertificateEditView';
import { ReraUploadPicker } from './ReraUploadPicker';
import { ReraUploadProgress } from './ReraUploadProgress';
import { ReraUploadSuccess } from './ReraUploadSuccess';

type Shown = 'picking' | 'edit' | 'uploading' | 'submitted';

interface ReraCertificateModalProps {
  /** There is a certificate already. */
  isEditModal?: boolean;
}

const { EDIT_RERA_CERTIFICATE, UPLOAD_RERA_CERTIFICATE } = SELLER_CONSTANTS;

/** Takes a broker's certificate, from the choice of a file until it is saved. */
export const ReraCertificateModal = ({ isEditModal = false }: ReraCertificateModalProps) => {
  const dispatch = useSellerDispatch();
  // The flag only sets the first view; later changes come from `setView`.
  const [view, setView] = useState<Shown>(isEditModal ? 'edit' : 'picking');

  const pick = async (): Promise<void> => {
    const file = await pickCertificate();
    // Nothing comes back when the choice was cancelled or the file was no PDF. The view then stays
    // as it was, with a toast from `pickCertificate` in the second case.
    if (!file) return;
    setView('uploading');
    // Called without arguments, these two set success to false and the message to empty. Without
    // them the progress view would open on the error of the last attempt instead of the spinner.
    dispatch(setReraUploadSuccess());
    dispatch(setReraUploadFailedMessage());
    // The callback travels inside the action through both requests and runs only after the second,
    // the save, has succeeded.
    dispatch(uploadReraCertificate({ file, onUploadSuccess: () => setView('submitted') }));
  };

  // These are functions so that only the element of the current view is created.
  const views = {
    picking: () => <ReraUploadPicker onPick={() => void pick()} />,
    edit: () => <ReraCertificateEditView onPick={() => void pick()} />,
    // After a failure the way leads to the plain picker, also for someone who came from the edit
    // view.
    uploading: () => <ReraUploadProgress onTryAgain={() => setView('picking')} />,
    submitted: () => <ReraUploadSuccess />,
  };
  return (
    <View style={styles.sheet} testID="reraCertificateModal">
      <View style={styles.heading}>
        <RoleText kind="heading" style={styles.title}>
          {view === 'edit' ? EDIT_RERA_CERTIFICATE : UPLOAD_RERA_CERTIFICATE}
        </RoleText>
        <PressArea accessibilityLabel="Close" hitSlop={12} onPress={() => hideModal()}>
          <X color={ROLES.light.text} size={20} />
        </PressArea>
      </View>
      {views[view]()}
    </View>
  );
};

export const openReraCertificate = (isEditModal: boolean): void =>
  showModal({ renderedComponent: () => <ReraCertificateModal isEditModal={isEditModal} /> });

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 25, paddingVertical: 27, backgroundColor: ROLES.light.card },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginBottom: 16 },
  title: { flex: 1 },
});
