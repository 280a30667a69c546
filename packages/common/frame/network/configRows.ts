/** A row of the configuration service. Some answers spell their names one way, some the other. */
export interface ConfigRow {
  value: string;
  valueType?: string;
  value_type?: string;
  configMapping?: { configName: string; configGroup: string };
  config_mapping?: { config_name: string; config_group: string };
}

export type ConfigGroups = Record<string, Record<string, unknown>>;

const read = (type: string | undefined, value: string): unknown => {
  if (type === 'ABSOLUTE') return Number(value);
  if (type === 'PERCENT') return `${value}%`;
  return type === 'JSON' ? JSON.parse(value) : value;
};

/** The rows as groups of named values; a later row replaces an earlier one of the same name. */
export const parseConfigGroupsData = (rows: readonly ConfigRow[]): ConfigGroups => {
  const groups: ConfigGroups = {};
  for (const row of rows) {
    const group = row.configMapping?.configGroup ?? row.config_mapping?.config_group;
    const name = row.configMapping?.configName ?? row.config_mapping?.config_name;
    if (!group || !name) continue;
    groups[group] = { ...groups[group], [name]: read(row.valueType ?? row.value_type, row.value) };
  }
  return groups;
};
