import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { PackageCard } from '../owner/ownerPackageActions';

/** Something that a package brings. */
export interface PackageBenefit {
  /** Empty for one that has none. */
  readonly id: string;
  /** Its key. */
  readonly name: string;
  /** What is read. */
  readonly content: string;
  /** A key, too. */
  readonly icon: string;
  /** The address of a picture of its own. */
  readonly iconUrl: string;
  /** Other packages have it, this one doesn’t. */
  readonly isMissing: boolean;
  /** By which it is explained. Empty where nothing needs to be. */
  readonly infoTitle: string;
}

/** A package with its benefits, as `getOwnerPackageDetails` has them. */
export interface PackageFeaturesV2 {
  readonly featuresV2: readonly AnswerFields[];
}

/** They come by themselves, or as `{ benefit }`. */
const unwrap = (entry: AnswerFields): AnswerFields => (entry.benefit ? fieldsOf(entry.benefit) : entry);

export const readBenefit = (entry: AnswerFields): PackageBenefit => {
  const { id, name, content, icon, iconUrl, included, extraData } = unwrap(entry);
  return {
    id: wordOf(id),
    name: textOf(name),
    content: textOf(content),
    icon: textOf(icon),
    iconUrl: textOf(iconUrl),
    isMissing: included === false,
    infoTitle: textOf(fieldsOf(fieldsOf(extraData).iconText).title),
  };
};

/** Those of one section. */
export const benefitsIn = ({ benefits }: AnswerFields): AnswerFields[] =>
  recordsIn(benefits)
    .map(unwrap)
    .filter((benefit) => !isEmpty(benefit));

/** All benefits of a package’s sections, one after the other. */
export const transformPackageBenefitsToFeaturesV2 = (data: PackageCard = {}): PackageFeaturesV2 => ({
  featuresV2: (data.packageBenefits ?? []).flatMap(benefitsIn).map((benefit) => ({ benefit })),
});
