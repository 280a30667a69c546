import { instant } from '@tavreno/common/shared/dates/instant';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';

const { EXPIRING_ON, ORDER_ON, VALIDITY2 } = SELLER_CONSTANTS;

/** 05/03/2025, at this time of the day. Today, where a part of it is missing. */
const dayIn = (text: string) => {
  const now = instant();
  const [day, month, year] = text.split('/').map(Number);
  return day && month && year
    ? now
        .set('date', 1)
        .set('year', year)
        .set('month', month - 1)
        .set('date', day)
    : now;
};

/** 5 Mar 2025 */
export const getDateStringInCorrectFormat = (text = ''): string => text && dayIn(text).format('D MMM YYYY');

/** From when to when somebody has a package. Its last day doesn’t count any more. */
export const getPckgDateInfo = ({
  startDate = '',
  endDate = '',
}: {
  startDate?: string;
  endDate?: string;
}) => ({
  isActive: endDate !== '' && dayIn(endDate).isAfter(instant(), 'day'),
  pckStartDate: getDateStringInCorrectFormat(startDate),
  pckEndDate: getDateStringInCorrectFormat(endDate),
});

/** The facts of a bought package, row by row. */
export const getSliceInfoData = (validity: number | string = '', orderedOn = '', expiringOn = '') => [
  { header: VALIDITY2, value: `${validity} days` },
  { header: EXPIRING_ON, value: expiringOn },
  { header: ORDER_ON, value: orderedOn },
];
