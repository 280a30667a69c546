import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PackagePriceInfo } from '../owner/packagePrices';
import type { OwnerOrderPlan, SelectedAddOn } from '../pricing/orderPrice';

/** Something that can be bought with a package, and what it costs then. */
export interface AddOnCombo {
  readonly name?: string;
  readonly description?: string;
  readonly isRecommended?: boolean;
  readonly pkg: PackagePriceInfo;
  readonly [field: string]: unknown;
}

/** A chosen add-on, known by its package. */
export interface ChosenAddOn extends SelectedAddOn {
  readonly data: AddOnCombo;
  readonly index: number | string;
}

const isOffered = ({ pkg }: AnswerFields): boolean => {
  const { packageId, discountedPrice } = fieldsOf(pkg);
  return wordOf(packageId) !== '' && numberOf(discountedPrice) > 0;
};

/** What can be bought with a package: the back end lists it by the package’s id. */
export const getComboMap = ({
  plan,
  comboMapData,
}: {
  plan: OwnerOrderPlan;
  comboMapData: AnswerFields;
}): readonly AddOnCombo[] =>
  recordsIn(comboMapData[wordOf(plan.data?.packageId)]).filter(isOffered) as unknown as readonly AddOnCombo[];

/** The lines of chosen add-ons in an order. All of its lines carry the same uuid. */
export const getAdOnPackageMappingDetails = (addOns: readonly SelectedAddOn[], uuid: string) =>
  addOns.flatMap(({ data }) => {
    const { packageId, promotedDays = 0, actualPrice, discountedPrice = 0 } = data?.pkg ?? {};
    if (packageId === undefined) return [];
    return [
      {
        packageId,
        uuid,
        pricingParameters: { promotedDays, startDate: Date.now() },
        ratePrice: numberOf(actualPrice) || discountedPrice,
        salesPrice: discountedPrice,
      },
    ];
  });

export const hasAddOnsIncludeBoost = ({ addOns }: { addOns: readonly SelectedAddOn[] }): boolean =>
  addOns.some(({ data }) => /boost/i.test(`${wordOf(fieldsOf(data).name)} ${wordOf(data?.pkg?.title)}`));
