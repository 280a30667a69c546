import { fieldsOf, recordsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { parseConfigData as parseRows, type ReferralConfigRow } from '../../rewards/referral/parseConfigData';

/** The configuration service and that of the adverts spell the same row in two ways. One without a name says nothing. */
const rowsOf = (entry: AnswerFields): ReferralConfigRow[] => {
  const { value, valueType, value_type, configMapping, config_mapping } = entry;
  const configName = fieldsOf(configMapping).configName ?? fieldsOf(config_mapping).config_name;
  if (typeof configName !== 'string') return [];
  return [
    {
      value: value as ReferralConfigRow['value'],
      valueType: String(valueType ?? value_type),
      configMapping: { configName },
    },
  ];
};

/** The plan's settings as one record. Throws when they aren't a list with named rows. */
export const parseConfigData = (entries: unknown, withDisplay = false): Readonly<Record<string, unknown>> => {
  const rows = recordsOf(entries).flatMap(rowsOf);
  if (!rows.length) throw new Error('The configuration has no named rows');
  return parseRows(rows, withDisplay);
};

export const parseAdvertConfigData = parseConfigData;
