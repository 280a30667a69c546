import { ownerPrices } from './sellerPackages';

interface Package {
  packageId: number;
  promotedDays: number;
  visibility: number;
}

/** Who promises which benefit: its key, its picture, what is read, and from which share of seekers on a package has it. */
const BENEFITS: readonly [name: string, icon: string, content: string, from: number][] = [
  ['position_v4', 'top_rank', 'Stands above listings without a package', 40],
  ['leads_v4', 'leads', 'Any number of enquiries', 60],
  ['contacts_v4', 'additional_contacts', '20 seekers who look for a home like yours', 80],
  ['manager', 'manager', 'An expert who arranges visits', 100],
];

const benefitsOf = ({ promotedDays, visibility }: Package) =>
  [
    { name: 'validity', icon: 'calendar', content: `${promotedDays} days`, included: true },
    {
      name: 'visiblity_v4',
      icon: 'visibility',
      content: `Seen by ${visibility}% of seekers`,
      included: true,
    },
    ...BENEFITS.map(([name, icon, content, from]) => ({ name, icon, content, included: visibility >= from })),
  ].map((benefit, order) => ({ benefit: { id: order + 1, iconUrl: '', ...benefit }, order }));

const ADD_ONS: Readonly<Record<string, readonly [icon: string, content: string]>> = {
  BOOST_LISTING: ['top_rank', 'The first place in the results'],
  MATCHING_BUYER: ['additional_contacts', '30 seekers who look for a home like yours'],
  PHOTOSHOOT: ['photos', 'A photographer comes to your home'],
  AUDIENCE_MAXIMIZER: ['reach', 'Your listing is advertised on other sites'],
  PROPERTY_REPORT: ['report', 'What your property is worth, and why'],
};

/** What each of an owner’s packages brings, by its id. */
export const packageBenefits = () => {
  const { results, commercialResults } = ownerPrices();
  const packages = [...Object.values(results), ...Object.values(commercialResults)].flatMap((prices) =>
    Object.entries(prices),
  );
  return Object.fromEntries(
    packages.map(([key, one]) => {
      const [icon, content] = ADD_ONS[key] ?? [];
      const benefits = icon
        ? [{ benefit: { id: 1, name: key, icon, content, included: true, iconUrl: '' }, order: 0 }]
        : benefitsOf(one);
      return [one.packageId, { benefits }];
    }),
  );
};
