import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { strings } from '../kit/strings';

export interface PlanBenefit {
  readonly key: string;
  readonly title: string;
  readonly icon: string;
  /** What it is, in a few words. */
  readonly info: string;
}

const SHOWN = 3;

/** What a plan's card has room for. A manager is always among it. */
export const planCardBenefits = (benefitsList: unknown): readonly PlanBenefit[] => {
  const all = recordsIn(benefitsList).map(({ key, mobileText, text, icon, info }) => ({
    key: textOf(key),
    title: textOf(mobileText) || textOf(text),
    icon: textOf(icon),
    info: textOf(info),
  }));
  const manager = all.findIndex(({ key }) => key === strings.RM);
  return all.filter((_benefit, index) =>
    manager < SHOWN ? index < SHOWN : index < SHOWN - 1 || index === manager,
  );
};
