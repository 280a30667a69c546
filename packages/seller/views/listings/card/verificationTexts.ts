import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { VERIFICATION_STATUS, UNVERIFIED, VERIFICATION_IN_PROGRESS, VERIFICATION_STATUS_MAPPING } =
  SELLER_CONSTANTS;
const { SELF_VERIFICATION_IN_PROGRESS_LC } = SELLER_CONSTANTS;
const [VERIFIED, NOT_VERIFIED, REJECTED, EXPIRED, SELF_VERIFIED, BY_THEMSELVES, BY_VISIT] =
  VERIFICATION_STATUS;
const [VISIT_RUNS, IS_VERIFIED] = VERIFICATION_STATUS_MAPPING;

const TEXTS: Readonly<Record<string, string>> = {
  [VERIFIED]: IS_VERIFIED,
  [SELF_VERIFIED]: IS_VERIFIED,
  [NOT_VERIFIED]: UNVERIFIED,
  [REJECTED]: UNVERIFIED,
  [EXPIRED]: UNVERIFIED,
  [BY_THEMSELVES]: SELF_VERIFICATION_IN_PROGRESS_LC,
  [BY_VISIT]: VISIT_RUNS,
};

/** The verification as a card tells it. Empty when nothing is known of it. */
export const getVerificationStatus = (status: unknown): string => TEXTS[String(status)] ?? '';

/** Of that text. */
export const isListingVerified = (text: string): boolean => text === IS_VERIFIED;
export const isVerificationRunning = (text: string): boolean => text.includes(VERIFICATION_IN_PROGRESS);

/** The statuses that count as verified. */
export const verifyStatusConfig = { Verified: [VERIFIED, SELF_VERIFIED] as readonly string[] };

interface Verified {
  verification_status?: string;
  repost_count?: number;
}

/** What stands over a listing's picture. A verification counts for the time after a repost. */
export const verificationTagOf = ({
  verification_status: status,
  repost_count: reposts,
}: Verified): string => {
  const text = getVerificationStatus(status);
  const isTold = text !== UNVERIFIED && (Number(reposts) > 0 || isVerificationRunning(text));
  return isTold ? text : '';
};
