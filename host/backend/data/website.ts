/**
 * Holds the legal pages of the web site as plain data, keyed by path. A page is a title and its
 * sections, in the order in which they are listed. The keys have no slash in front but may have
 * one inside, and two of them end in "terms-and-conditions", so a lookup needs the whole path and
 * not just its last part. A path without an entry gives undefined at run time.
 */
interface WebsitePage {
  title: string;
  /**
   * A pair, with the heading first. Both halves are strings, so the compiler can't tell when they
   * are swapped. A page with one topic still needs the outer list around its pair.
   */
  sections: readonly (readonly [heading: string, text: string])[];
}

/** What the web site says under these paths. */
export const WEBSITE_PAGES: Record<string, WebsitePage> = {
  'privacy-policy': {
    title: 'Privacy Policy',
    sections: [
      [
        'What we keep',
        'Your name, phone number and email, the homes that you looked for or listed, and what you paid through Tavreno.',
      ],
      ['Who sees it', 'The owners, agents and lenders whom you ask to be contacted by, and nobody else.'],
      ['Your rights', 'Ask support@tavreno.example for a copy, a correction or an end to it at any time.'],
    ],
  },
  'terms-of-use': {
    title: 'Terms of Use',
    sections: [
      [
        'The service',
        'Tavreno brings owners, tenants and buyers together. It isn’t a party to what they agree on.',
      ],
      [
        'Listings',
        'Whoever lists a home vouches for what is said of it, and takes it down once it is let or sold.',
      ],
      ['Fair use', 'Contacts are for your own search. Collecting or passing them on ends your account.'],
    ],
  },
  'owner-terms-of-use': {
    title: 'Terms for Owners',
    sections: [
      ['Packages', 'A package runs from the day of payment. Its days and contacts are named on your order.'],
      ['Refunds', 'A package that brought no contact is refunded in full within seven days of its end.'],
    ],
  },
  'pay-on-credit/terms-and-conditions': {
    title: 'Pay on Credit',
    sections: [
      ['Charges', 'The convenience fee is shown before you pay. Your bank may add charges of its own.'],
      ['Repayment', 'What was paid on credit is due on the date that your statement names.'],
    ],
  },
  'personal-loan/terms-and-conditions': {
    title: 'Personal Loans',
    sections: [
      ['Who lends', 'Loans are given by banks and their partners. Tavreno passes your application on.'],
      [
        'Your offer',
        'The rate and the amount depend on your credit report, which is read with your consent only.',
      ],
    ],
  },
};
