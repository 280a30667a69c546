import { Fragment, type ReactNode } from 'react';
import { getDateObj } from '@tavreno/common/shared/dates/buildDates';
import type { OptionalTime } from '@tavreno/common/shared/dates/instant';
import { TRANSACTION_INFO_STRINGS as strings } from '@tavreno/common/shared/strings/orderStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

interface PolicyOrderDetailRowsProps {
  /** The order of a protection, as the back end tells of it. */
  order: unknown;
  renderTextRow: (label: string, value: string) => ReactNode;
  /** Its name, where the ways to pay are known. */
  paymentMode?: string;
}

const writtenDay = (time: unknown): string => {
  const { date, month, year } = { date: '', ...getDateObj(time as OptionalTime) };
  return month ? `${date} ${month}, ${year}` : '';
};

/** Who is protected, by which policy, and until when. What isn't known yet has no row. */
export const PolicyOrderDetailRows = ({
  order,
  renderTextRow,
  paymentMode = '',
}: PolicyOrderDetailRowsProps) => {
  const { userDto, userName, policyNumber, policyEndDate } = fieldsOf(order);
  const rows: [label: string, value: string][] = [
    [strings.FOR, textOf(fieldsOf(userDto).fullName) || textOf(userName)],
    [strings.PLAN_NO_PURIFY, textOf(policyNumber)],
    [strings.PLAN_VALIDITY_PURIFY, writtenDay(policyEndDate)],
    [strings.PAYMENT_MODE, paymentMode],
  ];
  return rows
    .filter(([, value]) => value !== '')
    .map(([label, value]) => <Fragment key={label}>{renderTextRow(label, value)}</Fragment>);
};
