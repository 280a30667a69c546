/*
 * Checks the rule that turns a press into the next selection, without rendering anything. Each row
 * gives the pressed tag, what was selected, whether it is a radio, and what has to be selected
 * next.
 */
import { pressTag } from './FilterTagGroup';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

const { LISTING_FILTER_REPORTED: REPORTED } = SELLER_CONSTANTS;
/**
 * REPORTED has to be on offer here, or it would be dropped as unknown before its own rule is
 * tested.
 */
const tags = ['A', 'B', 'C', REPORTED];

test.each([
  ['a radio chooses the other', 'B', ['A'], true, ['B']],
  ['a radio stays', 'A', ['A'], true, ['A']],
  ['a second press takes it back', 'A', ['A', 'B'], false, ['B']],
  ['any press ends a look at what was reported', 'C', [REPORTED, 'A'], false, ['A', 'C']],
  ['also the one on it', REPORTED, [REPORTED], false, []],
  ['what is no longer offered goes', 'B', ['gone', 'A'], false, ['A', 'B']],
])('%s', (_name, tag, selected, isRadio, next) => {
  expect(pressTag(tag, { tags, selected, isRadio })).toEqual(next);
});

// The options are equal but not the same objects, so a comparison by identity would add the first
// again instead of removing it.
test('an option that was read anew can be taken back', () => {
  const options = [{ id: 1 }, { id: 2 }];
  expect(pressTag(options[0], { tags: options, selected: [{ id: 1 }, { id: 2 }], isRadio: false })).toEqual([
    { id: 2 },
  ]);
});
