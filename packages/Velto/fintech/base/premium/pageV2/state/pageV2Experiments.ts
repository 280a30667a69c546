import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { PremiumState as State } from '../../state/PremiumState';

const flag =
  (name: string) =>
  ({ abTesting }: State): boolean =>
    fieldsOf(abTesting)[name] === true;

/** A record is kept as its JSON text. One that can't be read says nothing. */
const record =
  (name: string) =>
  ({ abTesting }: State): AnswerFields => {
    try {
      return fieldsOf(JSON.parse(textOf(fieldsOf(abTesting)[name]) || '{}'));
    } catch {
      return {};
    }
  };

/** A buyer can pay right away with the first UPI app of the phone. */
export const getPreSelectExp = flag('tpPreSelectExp');
/** What is sold with the plan has a sheet of its own, between the page and the checkout. */
export const getTpRevampV2ModalAddOnsExp = flag('tpRevampV2ModalAddOnsExp');

export const getPremiumMaxCapDiscountExp = ({ abTesting }: State): string =>
  textOf(fieldsOf(abTesting).premiumMaxCapDiscountExp) || MULTI_VARIANT_EXP.DEFAULT;

/** The plan that is chosen beforehand, by the page from which one comes. */
export const getTpDefaultSelectedPackageExp = record('tpDefaultSelectedPackageExp');

const getLandingTabs = record('tpLandingTabsExp');
const getBlockerTabs = record('tpBlockerTabsExp');

/** The tab with which the shop opens, by the service that it sells. */
export const getRemoteDefaultServiceValuesExp = (state: State, isLanding: boolean): AnswerFields =>
  (isLanding ? getLandingTabs : getBlockerTabs)(state);
