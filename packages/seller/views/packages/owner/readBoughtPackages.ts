import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PaidPackage } from './ownerPackageActions';

const withName = (one: AnswerFields) => ({ ...one, packageName: textOf(one.packageName) });

/** The packages that an owner has bought. What one of them hasn’t got, as its end before a listing has it, may come as null. */
export const readBoughtPackages = (list: unknown): readonly PaidPackage[] =>
  recordsIn(list).map((one): PaidPackage => ({
    ...withName(one),
    service: textOf(one.service),
    startDate: textOf(one.startDate),
    endDate: textOf(one.endDate),
    validity: numberIn(one.validity),
    addOns: recordsIn(one.addOns).map(withName),
  }));
