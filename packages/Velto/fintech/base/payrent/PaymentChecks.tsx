import { setDocumentUploadModalRef } from '../shared/modalRefs';
import { DocumentUploadModal, type DocumentUploadModalHandle } from './documents/DocumentUploadModal';
import { OneTimeKycModal } from './kyc/OneTimeKycModal';
import { PanKycModal } from './pan/PanKycModal';

const register = (sheet: DocumentUploadModalHandle | null) => {
  setDocumentUploadModalRef(sheet);
  return () => setDocumentUploadModalRef();
};

/** The sheets that a payment can stop for. Mounted once, over the screens. */
export const PaymentChecks = () => (
  <>
    <PanKycModal />
    <DocumentUploadModal ref={register} />
    <OneTimeKycModal />
  </>
);
