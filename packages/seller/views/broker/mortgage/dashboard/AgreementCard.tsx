/*
 * Draws a card from the agreement in the store: its status, its end date, and lines to view it,
 * download the signed copy or see to its renewal. renewalOf picks the title and sheet of the last
 * line from the status and the progress of a renewal request. The preview opens through local
 * state, whereas the renewal sheets are opened by an action that names the sheet. Without a status
 * there is no card at all.
 */
import Download from 'lucide-react-native/icons/download';
import FileText from 'lucide-react-native/icons/file-text';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { formatDate } from '../../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { AgreementPreviewSheet } from '../agreement/AgreementPreviewSheet';
import { useFileDownload } from '../agreement/useFileDownload';
import { toggleMortgageBS } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector, type AgreementPreview } from '../mortgageUser';
import { PartnerActionLine } from './PartnerActionLine';

const { AGREEMENT_STATUSES, AGREEMENT_RENEW_STATUS, CTAS, HEADINGS, PHRASES } = mortgageStrings;
const { RENEW_AGREEMENT_NOW, RENEW_AGREEMENT_REQUEST, VIEW_DETAILS } = CTAS.AGREEMENT_RENEW;
const { AGREEMENT_EXPIRED, RENEW_REQUEST_REJECTED, RENEW_VERIFICATION_IN_PROGRESS } =
  MORTGAGE_BS_NAMES.agreement;

/**
 * The keys are the statuses as they are shown in the card's corner. A further status needs its
 * tone here, or the text is drawn without one.
 */
const TONES = { Active: 'success', 'Expiring Soon': 'accent', Expired: 'danger' } as const;

interface Renewal {
  readonly title: string;
  /** Tells more, or takes the next step. */
  readonly sheet: string;
  readonly tone?: 'danger';
}

/** Where the next agreement stands. While this one runs for long, there is nothing to do. */
const renewalOf = ({
  status,
  hasRequestedRenewAgreement,
  renewAgreementProcessStatus: step,
}: AgreementPreview): Renewal | undefined => {
  // The step of a request is looked at first and wins over both flag and status: a rejected
  // request shows in the danger tone even while the agreement is active. The step's own text
  // serves as the title.
  if (step === AGREEMENT_RENEW_STATUS.VERIFICATION_IN_PROGRESS)
    return { title: step, sheet: RENEW_VERIFICATION_IN_PROGRESS };
  if (step === AGREEMENT_RENEW_STATUS.REJECTED)
    return { title: step, sheet: RENEW_REQUEST_REJECTED, tone: 'danger' };
  // This case and the last one open the same sheet and differ in title alone. With the flag set,
  // the line shows even for an active agreement; without it, an active one gives undefined, and so
  // no line.
  if (hasRequestedRenewAgreement) return { title: RENEW_AGREEMENT_NOW, sheet: AGREEMENT_EXPIRED };
  return status === AGREEMENT_STATUSES.ACTIVE
    ? undefined
    : { title: RENEW_AGREEMENT_REQUEST, sheet: AGREEMENT_EXPIRED };
};

/**
 * A component of its own because the hook needs a URL and hooks cannot be called conditionally.
 * The card draws it only once there is a signed copy.
 */
const SignedAgreementLine = ({ url }: { url: string }) => {
  const { startDownload } = useFileDownload(url, 'Home loan partner agreement.pdf');
  return (
    <PartnerActionLine
      Icon={Download}
      onPress={() => void startDownload()}
      testID="downloadAgreement"
      title={SELLER_CONSTANTS.DOWNLOAD_AGREEMENT}
    />
  );
};

/** Until when a partner’s agreement runs, and what becomes of it then. */
export const AgreementCard = () => {
  const dispatch = useSellerDispatch();
  const agreement = useSellerSelector(MortgageUserSelector.getCurrentAgreementPreviewDetails);
  const { end_date: end, signed_agreement_url: url } = useSellerSelector(
    MortgageUserSelector.getAgreementDetails,
  );
  const [isPreviewOpen, setPreviewOpen] = useState(false);
  const { status } = agreement;
  // Must stay below the hooks, which have to run in the same order at each render.
  if (!status) return null;
  const renewal = renewalOf(agreement);
  // An active agreement and one that expires soon share the same wording; only an expired one gets
  // the other.
  const label = status === AGREEMENT_STATUSES.EXPIRED ? PHRASES.EXPIRED : PHRASES.EXPIRING;
  return (
    <Card
      extra={<RoleText tone={TONES[status]}>{status}</RoleText>}
      testID="agreementCard"
      title={HEADINGS.AGREEMENT}
    >
      <RoleText style={styles.date} tone="quiet">{`${label} ${formatDate(end, false, true)}`}</RoleText>
      <PartnerActionLine
        Icon={FileText}
        onPress={() => setPreviewOpen(true)}
        testID="viewAgreement"
        title={VIEW_DETAILS}
      />
      {url && <SignedAgreementLine url={url} />}
      {renewal && (
        <PartnerActionLine
          key={renewal.title}
          Icon={RefreshCw}
          onPress={() => dispatch(toggleMortgageBS(renewal.sheet, true))}
          testID="agreementRenewal"
          title={renewal.title}
          tone={renewal.tone}
        />
      )}
      <AgreementPreviewSheet isVisible={isPreviewOpen} toggleBottomSheet={setPreviewOpen} />
    </Card>
  );
};

const styles = StyleSheet.create({ date: { marginBottom: 12 } });
