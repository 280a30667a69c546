import { SINGULAR_PLURAL_WORDS } from '../strings/wordStrings';
import { getSuffix, getValueStringByCount } from './counts';
import { isEmpty } from './isEmpty';

/** "B1" is the floor under the ground floor, "B2" the one under it. */
export const getFloorNumber = (floor: number, { suffix = '' }: { suffix?: string } = {}): string => {
  if (floor < 0) return `B${-floor}`;
  return floor === 0 ? 'Ground' : `${floor}${getSuffix(floor)}${suffix}`;
};

/** "Ground, 1st Floors", or "Ground, 1st of 10 Floors" when the building's height is known. */
export const parseFloorNumbers = (floors: readonly number[] = [], total?: string | number | null): string => {
  const labels = floors.map((floor) => getFloorNumber(floor)).join(', ');
  return isEmpty(total)
    ? `${labels} ${getValueStringByCount(SINGULAR_PLURAL_WORDS.FLOOR, floors.length)}`
    : `${labels} of ${total} Floors`;
};
