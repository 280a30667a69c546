/*
 * Turns the packages that ownerPrices returns into two answers: a map from package id to benefits,
 * and a list of cards in sections. Both start at packages(), which flattens the price groups into
 * pairs of key and package. A key in ADD_ONS marks an add-on, which gets a single benefit in the
 * map and no card. The rest go through benefitsOf, and packageCards relies on the order of its
 * result.
 */
import { ownerPrices } from './sellerPackages';

interface Package {
  packageId: number;
  promotedDays: number;
  /**
   * In per cent. It is shown as it is and also compared with the share in BENEFITS.
   */
  visibility: number;
}

/** A benefit’s key, its picture, what is read, from which share of seekers on a package has it, and what explains it. */
const BENEFITS: readonly [name: string, icon: string, content: string, from: number, info: string][] = [
  ['position_v4', 'top_rank', 'Stands above listings without a package', 40, 'position'],
  ['leads_v4', 'leads', 'Any number of enquiries', 60, 'unlimited leads'],
  ['contacts_v4', 'additional_contacts', '20 seekers who look for a home like yours', 80, ''],
  ['manager', 'manager', 'An expert who arranges visits', 100, 'manager'],
];

const infoOf = (title: string) => ({ extraData: { iconText: { title } } });

/**
 * Benefits that a package lacks stay in the list with included false: at a visibility of 60,
 * leads_v4 is included and contacts_v4, from 80, is not. Ids count from 1, orders from 0.
 */
const benefitsOf = ({ promotedDays, visibility }: Package) =>
  [
    { name: 'validity', icon: 'calendar', content: `${promotedDays} days`, included: true },
    {
      name: 'visiblity_v4',
      icon: 'visiblity_icon',
      content: `Seen by ${visibility}% of seekers`,
      included: true,
    },
    ...BENEFITS.map(([name, icon, content, from, info]) => ({
      name,
      icon,
      content,
      included: visibility >= from,
      ...infoOf(info),
    })),
  ].map((benefit, order) => ({ benefit: { id: order + 1, iconUrl: '', ...benefit }, order }));

const ADD_ONS: Readonly<Record<string, readonly [icon: string, content: string]>> = {
  BOOST_LISTING: ['top_rank', 'The first place in the results'],
  MATCHING_BUYER: ['additional_contacts', '30 seekers who look for a home like yours'],
  PHOTOSHOOT: ['photos', 'A photographer comes to your home'],
  AUDIENCE_MAXIMIZER: ['reach', 'Your listing is advertised on other sites'],
  PROPERTY_REPORT: ['report', 'What your property is worth, and why'],
};

/**
 * The names of the groups are dropped here, so one key can come up several times.
 */
const packages = () => {
  const { results, commercialResults } = ownerPrices();
  return [...Object.values(results), ...Object.values(commercialResults)].flatMap((prices) =>
    Object.entries(prices),
  );
};

/** What each of an owner’s packages brings, by its id. */
export const packageBenefits = () =>
  Object.fromEntries(
    packages().map(([key, one]) => {
      // A key that isn't an add-on leaves icon undefined, which leads to benefitsOf below.
      const [icon, content] = ADD_ONS[key] ?? [];
      const benefits = icon
        ? [{ benefit: { id: 1, name: key, icon, content, included: true, iconUrl: '' }, order: 0 }]
        : benefitsOf(one);
      // Should two entries share a packageId, the later one wins.
      return [one.packageId, { benefits }];
    }),
  );

/**
 * #{validity} goes out as literal text. The id stays clear of the 1 to 6 that benefitsOf gives.
 */
const VALIDITY = {
  id: 20,
  name: 'validity_v4',
  icon: 'calendar',
  content: 'Runs for #{validity} days',
  included: true,
};

/** The same in sections: first why somebody buys it, then all that packages have. */
export const packageCards = () =>
  packages()
    .filter(([key]) => !(key in ADD_ONS))
    .map(([packageKey, info]) => {
      // Goes by position: the first benefit, validity, is dropped because VALIDITY takes its
      // place, and the second is visibility.
      const [, seen, ...others] = benefitsOf(info).map(({ benefit }) => benefit);
      return {
        packageDetails: { ...info, packageKey, packageName: info.title },
        packageBenefits: [
          {
            title: '',
            type: 'default_type',
            priority: 'main_priority',
            benefits: [VALIDITY, ...(seen ? [seen] : [])],
          },
          {
            title: 'What your listing gets',
            type: 'expandable_type',
            priority: '',
            benefits: others.map((benefit) => ({ benefit })),
          },
        ],
      };
    });
