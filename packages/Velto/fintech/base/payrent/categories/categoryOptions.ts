import { removeCommas } from '@tavreno/common/shared/format/amountText';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import type { CategoryOption, ExhaustedCategory, Rupees } from '../state/pocTypes';
import { EditUtils } from './EditUtils';

/** Categories with ways of their own. */
export const fendlowCategoryOptions = { bills: 7, educationFees: 8 } as const;

/** The pictures of the categories that are used up for this month, by name. */
export const expiredFendlowIcons = EditUtils.exhaustedCategoryIconImageMapper;

/** A category as the screens show it. */
export interface RentTypeOption extends CategoryOption {
  readonly type: string;
  readonly buttonName: string;
  /** Its place in the list of category pictures. */
  readonly icon: number;
  readonly isNew: boolean;
  readonly orderType?: string;
  readonly tag: string | null;
}

const NEW_CATEGORIES: readonly unknown[] = Object.values(fendlowCategoryOptions);

export const parseCredTypeOptions = (options: unknown): RentTypeOption[] =>
  (Array.isArray(options) ? options : [])
    .filter((option) => !isEmpty(option))
    .map(fieldsOf)
    .map((option) => {
      const id = Number(option.id);
      const rentType = textOf(option.rentType);
      return {
        ...option,
        id,
        rentType,
        type: rentType,
        buttonName: rentType,
        icon: id - 1,
        isNew: typeof option.isNew === 'boolean' ? option.isNew : NEW_CATEGORIES.includes(id),
        orderType: textOf(option.category),
        tag: textOf(option.tag) || null,
      };
    })
    .filter(({ id }) => !Number.isNaN(id));

export const parseRentTypeItem = <Option extends { readonly id: number }>(
  options: readonly Option[] | null | undefined,
  id: number | null | undefined,
): Option | undefined => options?.find((option) => option.id === id);

const amountOf = (value: Rupees | null | undefined): number =>
  typeof value === 'string' ? Number(removeCommas(value) || NaN) : (value ?? NaN);

/** Whether so much may be paid in a category. It may be written with commas; a limit of 0 is none. */
export const checkAmountValidity = (
  amount: Rupees | null | undefined,
  smallest: Rupees = 0,
  largest: Rupees = 0,
): boolean => {
  const rupees = amountOf(amount);
  const limit = amountOf(largest) || Infinity;
  return rupees > 0 && rupees >= (amountOf(smallest) || 0) && rupees <= limit;
};

/** The numbers of the categories that are used up for this month. */
export const parseExhaustedCategory = (categories: readonly ExhaustedCategory[] = []): ReadonlySet<number> =>
  new Set(categories.map(({ id }) => id));

/** The popular categories. The payer's own comes first, and takes the place of the last. */
export const parseTopServicesData = <Option extends CategoryOption>(
  selected?: Option | Record<string, never> | null,
  options: readonly Option[] = [],
): Option[] => {
  const popular = options.filter((option) => option.popular);
  if (isEmpty(selected) || selected?.popular) return popular;
  return [selected as Option, ...popular.slice(0, -1)];
};

/** Categories under a title. Their list lies in a list. */
export interface CategorySection {
  readonly data: readonly (readonly CategoryOption[])[];
}

/** Leaves the categories in which this amount may be paid. Bills are paid in their own way. */
export const getSectionDataForAllowedCategoryBasedOnAmount = <Section extends CategorySection>(
  sections: readonly Section[],
  amount: Rupees,
): Section[] => {
  const rupees = amountOf(amount);
  const isAllowed = ({ id, minAmount, maxAmount }: CategoryOption): boolean =>
    id !== fendlowCategoryOptions.bills && !(amountOf(minAmount) > rupees) && !(amountOf(maxAmount) < rupees);
  return sections
    .map((section) => ({ ...section, data: [(section.data[0] ?? []).filter(isAllowed)] }))
    .filter(({ data: [items] }) => !isEmpty(items));
};

/** The last cell of a section that is too long to be shown whole. */
export interface ExpandItem {
  readonly id: 'showMore' | 'showLess';
  readonly type: string;
  readonly sectionId?: string | number;
  /** The payer's category is among those that are hidden. */
  readonly isInHiddenList?: boolean;
  readonly hiddenItemLength?: number;
}

export const expandCtaData = {
  showMore: { id: 'showMore', type: 'Show more' },
  showLess: { id: 'showLess', type: 'Show less' },
} as const satisfies Record<string, ExpandItem>;

const CELLS_IN_A_ROW = 3;

/** A newcomer sees one row of a section: all its categories, or the first ones and a cell for the rest. */
export const getSectionOptionData = <Option extends CategoryOption>(
  options: readonly Option[],
  expandedSections: Readonly<Record<string | number, boolean>> | false | null | undefined,
  sectionId: string | number,
  flow: PocPaymentFlow,
  selected?: { readonly type?: string } | null,
): readonly (Option | ExpandItem)[] => {
  if (flow !== pocPaymentFlows.ONBOARDING || options.length <= CELLS_IN_A_ROW) return options;
  if (expandedSections && expandedSections[sectionId])
    return [...options, { ...expandCtaData.showLess, sectionId }];

  const shown = CELLS_IN_A_ROW - 1;
  const place = selected?.type ? options.findIndex(({ type }) => type === selected.type) : -1;
  return [
    ...options.slice(0, shown),
    {
      ...expandCtaData.showMore,
      sectionId,
      hiddenItemLength: options.length - shown,
      isInHiddenList: place >= shown,
    },
  ];
};
