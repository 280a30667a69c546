/*
 * Sends non-fatal problems to the native error reporter, tagged with bundle and screen. The UI,
 * network and fault loggers shape their input and all pass through `reportNonFatalError`, which
 * fills in missing tags and masks the extras. The exported functions belong to a reporter without
 * a fixed bundle, so they look up the current one at each report.
 */
import { nativeModule } from '../../platform/nativeModule';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { currentRouteName, getNavigationRef, type ModuleKey } from '../navigation/navigationRefs';
import { BUNDLE_KEYS, BundleInfo } from '../start/BundleInfo';
import { maskSecrets, maskUrl } from './maskSecrets';

export const NonFatalType = { UI: 'UI', NETWORK: 'Network' } as const;

export const NonFatalErrors = {
  USERTYPE_NOT_DEFINED: 'userType is not defined',
  TOTAL_COUNT_NOT_DEFINED: 'total and totalListingsCount are -1',
  DATA_NOT_PRESENT: 'Data not present',
  ZERO_ACTIVE_LISTINGS: 'totalActiveListings is 0',
  CARD_NOT_VISIBLE: 'Card is not visible',
  CREDIT_MISMATCH: 'Credit mismatch',
  COUNT_MISMATCH: 'Count mismatch',
  RAZORPAY_PG_ERROR: 'RZP PG error',
} as const;

interface Tags {
  moduleName?: string;
  screenName?: string;
  nonFatalType?: string;
}

/**
 * Only the message is required. A report without a level is a `warning`, and it goes to Firebase
 * unless told otherwise.
 */
interface Report {
  errorMsg: string;
  level?: string;
  tags?: Tags;
  extras?: Record<string, unknown>;
  sendToFirebase?: boolean;
}

interface FailedCall {
  url: string;
  headers?: unknown;
  body?: unknown;
  err?: { status?: number; response?: unknown; message?: string };
}

interface ErrorReporter {
  captureException(
    errorMsg: string,
    level: string,
    tags: Tags,
    extras: Record<string, unknown>,
    sendToFirebase: boolean,
  ): void;
}

/** The bundles' names in reports. */
const NAMES: Readonly<Record<ModuleKey, string>> = { ...BUNDLE_KEYS, CALCULATOR: 'calc' };

/**
 * Reports problems that do not crash the app, tagged with the bundle in which they happened and with its screen. Without
 * a bundle it is the one on top.
 */
export const createNonFatalReporter = (module?: ModuleKey) => {
  const reportNonFatalError = ({
    errorMsg,
    level = 'warning',
    tags = {},
    extras = {},
    sendToFirebase = true,
  }: Report): void => {
    // `||` lets an empty name fall through too. The names are read at the time of the report,
    // since the bundle on top can change.
    const moduleName = tags.moduleName || (module ? NAMES[module] : BundleInfo.getBundleName());
    const screenName = tags.screenName || currentRouteName(getNavigationRef(module));
    // Where the native module is absent the call does nothing. The names found are spread after
    // the caller's tags, and one that is still empty adds no tag.
    nativeModule<ErrorReporter>('ErrorReporter')?.captureException(
      errorMsg,
      level,
      { ...tags, ...(moduleName && { moduleName }), ...(screenName && { screenName }) },
      maskSecrets(extras) as Record<string, unknown>,
      sendToFirebase,
    );
  };

  // The message is masked here because `reportNonFatalError` masks only the extras.
  const logNonFatalUIEvent = ({ errorMsg, extras }: Pick<Report, 'errorMsg' | 'extras'>): void =>
    reportNonFatalError({
      errorMsg: String(maskSecrets(errorMsg)),
      extras,
      tags: { nonFatalType: NonFatalType.UI },
    });

  // Builds one text of several lines from a failed call, each part masked before it is joined.
  const logNonFatalNetworkEvent = ({ url, headers = {}, body = {}, err = {} }: FailedCall): void => {
    // The service's answer says more than the error's message, which serves only when the answer
    // is empty.
    const detail = isEmpty(err.response) ? err.message : err.response;
    // Masked once for both uses. The extras are masked again later, which leaves `*****` as it is.
    const address = maskUrl(url);
    reportNonFatalError({
      errorMsg: [
        `URL: ${address}`,
        `Headers: ${JSON.stringify(maskSecrets(headers))}`,
        `Body: ${JSON.stringify(maskSecrets(body))}`,
        `Response Code: ${err.status ?? 'none'}`,
        `Error: ${JSON.stringify(maskSecrets(detail))}`,
      ].join('\n'),
      extras: { url: address, statusCode: err.status, isNetworkCall: true },
      tags: { nonFatalType: NonFatalType.NETWORK },
    });
  };

  /** A fault in our own code that was caught: where, and how the code got there. */
  const reportFault = (where: string, fault: unknown): void =>
    reportNonFatalError({
      errorMsg: `${where}: ${String(fault)}`,
      level: 'error',
      extras: fault instanceof Error ? { stack: fault.stack } : {},
    });

  return { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent, reportFault };
};

export type NonFatalReporter = ReturnType<typeof createNonFatalReporter>;

export const { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent, reportFault } =
  createNonFatalReporter();
