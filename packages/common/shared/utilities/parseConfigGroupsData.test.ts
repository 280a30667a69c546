/*
 * Checks how rows turn into typed values sorted by group. The row helper builds the snake-case
 * spelling, and one row is written out in the camel-case one.
 */
import { parseConfigGroupsData, type ConfigRow } from './parseConfigGroupsData';

const row = (name: string, value: string, type: string, group = 'g'): ConfigRow => ({
  value,
  value_type: type,
  config_mapping: { config_name: name, config_group: group },
});

test('rows of either spelling are typed and grouped, and a later one wins', () => {
  // The name n comes twice in group g, so 12.5 replaces the earlier 1.
  expect(
    parseConfigGroupsData([
      row('n', '1', 'ABSOLUTE'),
      row('p', '10', 'PERCENT'),
      row('j', '{"a":[1]}', 'JSON', 'other'),
      { value: 'on', valueType: 'TEXT', configMapping: { configName: 't', configGroup: 'other' } },
      row('n', '12.5', 'ABSOLUTE'),
    ]),
  ).toEqual({ g: { n: 12.5, p: '10%' }, other: { j: { a: [1] }, t: 'on' } });
  expect(parseConfigGroupsData()).toEqual({});
});

test('broken JSON fails the whole', () => {
  // The good row before the broken one is lost as well: the error leaves the function before there
  // is a result.
  expect(() => parseConfigGroupsData([row('n', '1', 'ABSOLUTE'), row('j', '{', 'JSON')])).toThrow(
    SyntaxError,
  );
});
