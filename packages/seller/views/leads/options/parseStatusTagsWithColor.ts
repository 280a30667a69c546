import { numberIn, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ColorName } from '@tavreno/common/ui/theme/COLORS';

/** How far a seller can get with a lead. A main status has no parent, the others tell more of theirs. */
export interface StatusTag {
  readonly id: number;
  readonly name: string;
  readonly parent_id: number | null;
  readonly bgColor: ColorName;
  readonly borderColor: ColorName;
}

type StatusColors = Pick<StatusTag, 'bgColor' | 'borderColor'>;

const REFUSED: StatusColors = { bgColor: 'redBg', borderColor: 'redEA' };
const GOES_ON: StatusColors = { bgColor: 'purpleEA', borderColor: 'purple2' };
/** Of the main statuses that end a lead. */
const ENDS: Readonly<Record<string, StatusColors>> = {
  'Deal Success': { bgColor: 'cream7', borderColor: 'cream91' },
  Rejected: REFUSED,
};

export const parseStatusTagsWithColor = (statuses: unknown): StatusTag[] =>
  recordsOf(statuses)
    .flatMap(({ id: told, name: text, parent_id: parent }) => {
      const [id, name] = [numberIn(told), textOf(text)];
      const isMain = parent === null;
      const colors = isMain ? (ENDS[name] ?? GOES_ON) : REFUSED;
      return id === undefined ? [] : [{ id, name, parent_id: numberIn(parent) ?? null, ...colors }];
    })
    .toSorted((one, other) => one.id - other.id);
