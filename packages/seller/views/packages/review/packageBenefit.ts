/*
 * Finds the one line that says what a package or an add-on is good for. Both exported functions
 * prefer what the data says, such as the contacts among the benefits, and fall back to a text of
 * `REVIEW_TEXTS`.
 */
import Camera from 'lucide-react-native/icons/camera';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Rocket from 'lucide-react-native/icons/rocket';
import Users from 'lucide-react-native/icons/users';
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { AddOnCombo } from '../order/addOns';
import { isPckgMatchingBuyers } from '../packageKinds';
import type { OwnerOrderPlan } from '../pricing/orderPrice';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';

const { AUDIENCE_MAXIMIZER, MATCHING_BUYER, PHOTOSHOOT, PROPERTY_REPORT } = SELLER_CONSTANTS.packageTypes;

/** Among benefits, by its icon. */
const CONTACTS = 'additional_contacts';

/**
 * Takes the first benefit with the contacts icon; later ones are ignored. Callers treat an empty
 * result as no contacts.
 */
const contactsIn = (benefits: unknown): string =>
  textOf(
    recordsIn(benefits)
      .map(({ benefit }) => fieldsOf(benefit))
      .find(({ icon }) => icon === CONTACTS)?.content,
  );

/** What a package is bought for, in a line. `benefits` are those of its city, by the packages’ ids. */
export const getOwnerReviewPaymentInfo = ({ name, data }: OwnerOrderPlan, benefits: AnswerFields) => {
  const contacts = contactsIn(fieldsOf(benefits[wordOf(data?.packageId)]).benefits);
  const lines: Readonly<Record<string, { Icon: typeof Rocket; text: string } | undefined>> = {
    [MATCHING_BUYER]: { Icon: Users, text: `Get ${contacts || REVIEW_TEXTS.MATCHING_BUYERS}` },
    [PHOTOSHOOT]: { Icon: Camera, text: REVIEW_TEXTS.PS_BENEFIT },
    [AUDIENCE_MAXIMIZER]: { Icon: Megaphone, text: REVIEW_TEXTS.PROMOTE_ON_META_GOOGLE },
    [PROPERTY_REPORT]: { Icon: ChartNoAxesCombined, text: REVIEW_TEXTS.PROPERTY_REPORT_INSIGHTS },
  };
  // A missing or unlisted name ends here, so a new package type still gets an icon and a text.
  return lines[name ?? ''] ?? { Icon: Rocket, text: REVIEW_TEXTS.GET_FIRST_RANK };
};

/**
 * `replace` with a string changes only the first occurrence in a description.
 */
const HOURS = '##HOURS';

/** The same for what goes with it. */
export const getAddOnBenefits = ({ name = '', description = '', pkg, benefits }: AddOnCombo): string => {
  // Matches 'boost' anywhere in the name, in upper or lower case, and is tried before the
  // contacts.
  if (/boost/i.test(name)) {
    // With 2 days, 'Top for ##HOURS hours' becomes 'Top for 48 hours'. An empty description stays
    // empty after the replacing, so the standard text is used.
    const hours = 24 * (pkg.promotedDays ?? 0);
    return description.replace(HOURS, String(hours)) || REVIEW_TEXTS.HIGHT_LIGHT_BOOST_HOUR(hours);
  }
  // The contacts are looked up only for matching-buyers add-ons; others go on to their own
  // description.
  const contacts = isPckgMatchingBuyers({ planName: name }) && contactsIn(benefits);
  if (contacts) return `Get list of ${contacts}`;
  return textOf(pkg.description) || REVIEW_TEXTS.ENJOY_ADDON_BENEFITS;
};
