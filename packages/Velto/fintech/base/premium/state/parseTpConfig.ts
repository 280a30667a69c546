import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { parseConfigData as parseRows, type ReferralConfigRow } from '../../rewards/referral/parseConfigData';

/** The configuration service and that of the adverts spell the same row in two ways. Throws when one has no name. */
const rowOf = (entry: unknown): ReferralConfigRow => {
  const { value, valueType, value_type, configMapping, config_mapping } = fieldsOf(entry);
  const configName = fieldsOf(configMapping).configName ?? fieldsOf(config_mapping).config_name;
  if (typeof configName !== 'string') throw new Error('A row of the configuration has no name');
  return {
    value: value as ReferralConfigRow['value'],
    valueType: String(valueType ?? value_type),
    configMapping: { configName },
  };
};

/** The plan's settings as one record. Throws when they aren't a list of named rows. */
export const parseConfigData = (entries: unknown, withDisplay = false): Readonly<Record<string, unknown>> =>
  parseRows(recordsOf(entries).map(rowOf), withDisplay);

export const parseAdvertConfigData = parseConfigData;
