export interface SVBannerTexts {
  heading: string;
  subHeading: string;
  verifyText: string;
  brokersText: string;
}

const MORE_ENQUIRIES = 'Verified listings get more enquiries than the others';
const MISSING_OUT = {
  heading: 'You’re missing out on leads',
  verifyText: (brokers: number) => `${brokers} brokers in your locality are verifying listings`,
  brokersText: 'Verified listings in your locality get 2X leads',
};
const BEGINNER = {
  heading: 'Self Verify',
  subHeading: 'Get up to 3X more leads',
  verifyText: 'Self verify in 10 min using your phone',
  brokersText: 'Earn 5 credits for every 3 listings verified',
};

/**
 * What the banner tells a broker, by how many times more leads a verified listing gets, and by what they have earned and
 * verified so far. It takes the numbers of the back end’s summary in their order; some belong to other places.
 */
export const getSVBannerTextData = (
  leads = 0,
  _average = 0,
  _averageOfOthers = 0,
  rewardsEarned = 0,
  verifiedListings = 0,
  credits = 0,
  verifiedOnce = 0,
  _listingsAround = 0,
  brokers = 0,
): SVBannerTexts => {
  const knowsLeads = leads > 0;
  const brokersText = `${brokers} brokers in your locality have earned credits`;
  if (rewardsEarned >= 1)
    return {
      heading: knowsLeads
        ? `Congrats! You’re getting ${leads}x more leads on verified listings`
        : 'Self Verify',
      subHeading: knowsLeads ? MORE_ENQUIRIES : 'Get upto 3X more leads',
      verifyText: 'Earn 5 credits for every 3 listings verified',
      brokersText,
    };
  if (verifiedListings >= 1)
    return {
      heading: knowsLeads ? `${verifiedListings} verified, with ${leads}x more leads` : 'Self Verified',
      subHeading: knowsLeads ? MORE_ENQUIRIES : 'Get a ‘Verified’ tag & higher visibility in searches',
      verifyText: `Verify 6 more listings & earn ${credits} credits`,
      brokersText,
    };
  if (!knowsLeads) return BEGINNER;
  return {
    ...MISSING_OUT,
    subHeading:
      verifiedOnce > 0
        ? 'Your verified listing got 3X more leads than unverified'
        : 'Your listings could be getting 4x leads if verified',
    verifyText: MISSING_OUT.verifyText(brokers),
  };
};
