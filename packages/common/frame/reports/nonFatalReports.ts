import { nativeModule } from '../../platform/nativeModule';
import { isEmpty } from '../../shared/utilities/isEmpty';
import { currentRouteName, getNavigationRef, type NavigationHolder } from '../navigation/navigationRefs';
import { BundleInfo, type BundleRecord } from '../start/BundleInfo';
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

/** Reports problems that do not crash the app, tagged with the bundle and the screen of its owner. */
export const createNonFatalReporter = (bundle: BundleRecord, topNavigation: () => NavigationHolder) => {
  const reportNonFatalError = ({
    errorMsg,
    level = 'warning',
    tags = {},
    extras = {},
    sendToFirebase = true,
  }: Report): void => {
    const moduleName = tags.moduleName || bundle.getBundleName();
    const screenName = tags.screenName || currentRouteName(topNavigation());
    nativeModule<ErrorReporter>('ErrorReporter')?.captureException(
      errorMsg,
      level,
      { ...tags, ...(moduleName && { moduleName }), ...(screenName && { screenName }) },
      extras,
      sendToFirebase,
    );
  };

  const logNonFatalUIEvent = ({ errorMsg, extras }: Pick<Report, 'errorMsg' | 'extras'>): void =>
    reportNonFatalError({ errorMsg, extras, tags: { nonFatalType: NonFatalType.UI } });

  const logNonFatalNetworkEvent = ({ url, headers = {}, body = {}, err = {} }: FailedCall): void => {
    const detail = isEmpty(err.response) ? err.message : err.response;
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

  return { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent };
};

export const { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent } = createNonFatalReporter(
  BundleInfo,
  getNavigationRef,
);

/** A fault in our own code that was caught: where, and how the code got there. */
export const reportFault = (where: string, fault: unknown): void =>
  reportNonFatalError({
    errorMsg: `${where}: ${String(fault)}`,
    level: 'error',
    extras: fault instanceof Error ? { stack: fault.stack } : {},
  });
