import type { CountdownStage } from '@tavreno/common/domain/countdown/countdownState';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ColorName } from '@tavreno/common/ui/theme/COLORS';
import type { OwnerVoucher } from './vouchers';

/** A stage of the discount that shrinks while an owner hesitates. */
export interface FomoDiscount extends CountdownStage {
  /** Its place: the countdown's last stage is 0. */
  readonly id: number;
  /** In seconds. */
  readonly time: number;
  readonly time_unit: 'SECOND';
  readonly value_metric: 'PERCENT';
  readonly color?: ColorName;
  readonly style?: { readonly flex: number };
  /** The voucher that it is. */
  readonly otherInfo: OwnerVoucher;
}

const KIND = 'fomo_discount';
const TEXT = 'Hurry! Your exclusive discount expires in';

const LOOKS: readonly { readonly color: ColorName; readonly style: { readonly flex: number } }[] = [
  { color: 'red11', style: { flex: 0 } },
  { color: 'yellow12', style: { flex: 0.9 } },
  { color: 'green', style: { flex: 1 } },
];

/** Also one that comes as its JSON text. Nothing for a text that is none. */
const readExtra = (extra: unknown): AnswerFields => {
  if (typeof extra !== 'string') return fieldsOf(extra);
  try {
    return fieldsOf(JSON.parse(extra));
  } catch {
    return {};
  }
};

const wholeNumber = (value: unknown): number => Number.parseInt(String(value), 10);

const readStage = (voucher: OwnerVoucher): FomoDiscount[] => {
  const extraData = readExtra(voucher.extraData);
  const id = wholeNumber(extraData.fomo_discount_type) - 1;
  // Nobody could tell when its turn is.
  if (Number.isNaN(id)) return [];
  return [
    {
      ...LOOKS[id],
      id,
      text: TEXT,
      time: wholeNumber(extraData.fomo_timer) || 0,
      time_unit: 'SECOND',
      value: voucher.amount,
      value_metric: 'PERCENT',
      otherInfo: { ...voucher, extraData },
    },
  ];
};

/** The stages among an owner's vouchers, in their order. */
export const fomoDataParsed = ({
  combinedData = [],
}: {
  combinedData?: readonly OwnerVoucher[];
}): FomoDiscount[] =>
  combinedData
    .filter(({ entityType }) => entityType?.name === KIND)
    .flatMap(readStage)
    .toSorted((one, other) => one.id - other.id);
