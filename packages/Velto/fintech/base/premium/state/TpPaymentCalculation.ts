import { getFinalAmounts, percentageOff } from './planPrices';
import type { TpAddOn, TpDiscount, TpPriceBreakUp } from './planTypes';

/** What a calculator starts from: an earlier break-up, or the host's record of a price. */
export type TpPriceConfig = Partial<
  Pick<TpPriceBreakUp, 'discounts' | 'addons' | 'gstValue' | 'isPromise'> & {
    readonly price: number | string;
  }
>;

const rupees = (amount: unknown): number => {
  const number = Number(amount ?? 0);
  return Number.isFinite(number) ? number : 0;
};

/** A list that came from the host may be missing. */
const listOf = <Item>(items: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(items) ? (items as readonly Item[]) : [];

const percentOf = ({ value, value_metric }: TpDiscount): number =>
  value_metric === 'PERCENT' ? rupees(value) : 0;

const sum = (amounts: readonly number[]): number => amounts.reduce((total, amount) => total + amount, 0);

/** Works out what a plan costs. The add-ons' tax is part of their price; the plan's is added to it. */
export class TpPaymentCalculation {
  /** Of the plan, as listed, without tax. */
  price: number = 0;
  discounts: readonly TpDiscount[] = [];
  addons: readonly TpAddOn[] = [];

  constructor(
    /** Eighteen per cent are 0.18. */
    private gstFraction: number = 0,
    private isPromise: boolean = false,
  ) {}

  updateDiscounts(discounts: readonly TpDiscount[]): void {
    this.discounts = discounts;
  }

  updateAddOns(addons: readonly TpAddOn[]): void {
    this.addons = addons;
  }

  initializeTheConfigByPriceBreakup(config: TpPriceConfig): void {
    this.price = rupees(config.price);
    this.discounts = listOf(config.discounts);
    this.addons = listOf(config.addons);
    this.gstFraction = rupees(config.gstValue);
    this.isPromise = config.isPromise ?? false;
  }

  getPriceBreakUp(): TpPriceBreakUp {
    const { discounts, addons, gstFraction: gstValue, isPromise } = this;
    const price = rupees(this.price);
    const discountedPriceWithoutGst = percentageOff(price, sum(discounts.map(percentOf)));
    const { gstAmount, totalAmount } = getFinalAmounts(discountedPriceWithoutGst, gstValue * 100);
    const addOnsPrice = sum(addons.map(({ displayAmount }) => rupees(displayAmount)));
    const addOnsTotal = sum(addons.map(({ amount }) => rupees(amount)));
    const addOnsPriceGst = addOnsTotal - addOnsPrice;
    return {
      price,
      discounts,
      addons,
      gstValue,
      isPromise,
      discountedPriceWithoutGst,
      addOnsPrice,
      addOnsPriceGst,
      finalPrice: discountedPriceWithoutGst + addOnsPrice,
      totalApplyingGst: gstAmount + addOnsPriceGst,
      finalPriceWithGst: totalAmount + addOnsTotal,
    };
  }
}
