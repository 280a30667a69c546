/*
 * Holds the fixed titles, services and tracking values of the home loan screens, and makes the
 * header of a collapsed card from the state. The landing screen hands the titles, the header
 * function and the tracking data to its card stack, and the success screen offers the services.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import Crown from 'lucide-react-native/icons/crown';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import type { LucideIcon } from 'lucide-react-native';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import type { CardHeaderData } from '../services/StepCardHeader';
import type { HomeLoanState } from './homeLoan';
import { EC } from './homeLoanEvents';
import { homeLoanStrings } from './homeLoanStrings';

export interface ServiceHook {
  /** The service, by its id. */
  readonly id: number;
  readonly title: string;
  readonly icon: LucideIcon;
}

const homeLoanCardList = [
  homeLoanStrings.loanDetails,
  texts.personalDetails,
  texts.professionalDetails,
  homeLoanStrings.bankOffers,
] as const;

/**
 * Drops null, false and empty parts first, so a missing value leaves no stray dot: join('Pune',
 * null) gives 'Pune'. With nothing left the result is an empty text.
 */
const join = (...parts: readonly (string | null | false)[]): string => parts.filter(Boolean).join(' · ');

const getCollapsedCardHeaders = (
  index: number,
  { homeLoanStep1, homeLoanStep2, homeLoanStep3 }: HomeLoanState,
): CardHeaderData => {
  // There is no entry for the banks, so index 3 gives a title with an undefined summary. The &&
  // keeps a missing age or income as it is, for join to drop, where the template alone would write
  // 'null years'.
  const summaries = [
    join(formatPrice(homeLoanStep1.loanAmount, { precision: 2 }), homeLoanStep1.city),
    join(homeLoanStep2.name, homeLoanStep2.age && `${homeLoanStep2.age} years`),
    join(
      homeLoanStep3.professionType,
      homeLoanStep3.monthlyIncome && `${addRupeeSymbol(homeLoanStep3.monthlyIncome)} a month`,
    ),
  ];
  return { title: homeLoanCardList[index] ?? '', summary: summaries[index] };
};

/**
 * The label is empty here because the service is known only from the store. The landing screen
 * copies this object and puts its own label over it.
 */
const trackingData: { category: string; eventLabel: Label } = {
  category: EC.HOME_LOANS_FLOW,
  eventLabel: {},
};

/**
 * The rows on the success screen keep this order. An id without an entry in SERVICE_OPENERS is not
 * shown there.
 */
const propertyRelatedServices: readonly ServiceHook[] = [
  { id: veltoHooksConfig.PAY_RENT, title: texts.payRent, icon: CreditCard },
  { id: veltoHooksConfig.TAVRENO_PROTECT, title: texts.tavrenoProtect, icon: ShieldCheck },
  { id: veltoHooksConfig.TAVRENO_PREMIUM, title: texts.nonNpoBtnTxt1, icon: Crown },
];

/** What is fixed on the road to a home loan. */
export const HomeLoans = {
  homeLoanCardList,
  getCollapsedCardHeaders,
  trackingData,
  propertyRelatedServices,
  NO_BANK_FOUND: {
    title: 'No bank offers found',
    description: texts.noOffersAvailableError.replace('.', '. '),
    button: 'Edit loan details',
  },
};
