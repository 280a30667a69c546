import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { readConfigRow, type ConfigRow } from '@tavreno/common/shared/utilities/parseConfigGroupsData';

const LANDING = 'NuLandingRevamp';

const nameOf = (row: ConfigRow): string =>
  'config_mapping' in row ? row.config_mapping.config_name : row.configMapping.configName;

/** The landing page of newcomers, if there is a setting for it. */
export const parseNuLandingPageData = (rows: readonly ConfigRow[] = []): unknown => {
  const row = rows.find((candidate) => nameOf(candidate) === LANDING);
  return row && readConfigRow(row).value;
};

/** What to say about a payout that failed, for the reason that the order gives. */
export const getDraftCardFailureMessage = (draftOrder: unknown, messages: unknown): string => {
  const reason = fieldsOf(fieldsOf(draftOrder).payoutResponse).failureReason;
  const known = (Array.isArray(messages) ? messages : []).map(fieldsOf).find(({ failure_reasons }) => {
    return Array.isArray(failure_reasons) && failure_reasons.includes(reason);
  });
  return textOf(known?.failure_message) || otherServicesStrings.DEFAULT_DRAFT_CARD_ERRROR;
};
