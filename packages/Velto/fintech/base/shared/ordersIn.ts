import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';

/** What answers for how an order stands: its list, if there is one. */
export const ordersIn = (answer: unknown): unknown => fieldsOf(fieldsOf(answer).data).content;
