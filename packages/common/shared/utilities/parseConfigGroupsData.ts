/** A row of the configuration service, in either of the two spellings that it uses. */
export type ConfigRow =
  | { value: string; value_type: string; config_mapping: { config_name: string; config_group: string } }
  | { value: string; valueType: string; configMapping: { configName: string; configGroup: string } };

const typed = (value: string, type: string): unknown => {
  switch (type) {
    case 'ABSOLUTE':
      // An empty text becomes 0 and one that is no number becomes NaN; neither throws.
      return Number(value);
    case 'PERCENT':
      // Stays a text, so "10" becomes "10%" and can't be used for sums as it is.
      return `${value}%`;
    case 'JSON':
      return JSON.parse(value);
    default:
      return value;
  }
};

/** Throws when a row that says it is JSON isn't. */
export const readConfigRow = (row: ConfigRow): { group: string; name: string; value: unknown } => {
  // The presence of this key tells the two spellings apart, for the type checker too.
  if ('config_mapping' in row) {
    const { config_group, config_name } = row.config_mapping;
    return { group: config_group, name: config_name, value: typed(row.value, row.value_type) };
  }
  const { configGroup, configName } = row.configMapping;
  return { group: configGroup, name: configName, value: typed(row.value, row.valueType) };
};

export type ConfigGroups = Record<string, Record<string, unknown>>;

export const parseConfigGroupsData = (rows: readonly ConfigRow[] = []): ConfigGroups => {
  const groups = new Map<string, Record<string, unknown>>();
  // Every row is read before the first is stored. The spread copies what the group has so far,
  // nothing on its first row, and the new name goes last so that it replaces an equal one.
  for (const { group, name, value } of rows.map(readConfigRow))
    groups.set(group, { ...groups.get(group), [name]: value });
  return Object.fromEntries(groups);
};
