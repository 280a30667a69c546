/** How the invitation page tells of itself. The steps' pictures lie beside the back end's others. */
export const INVITE_PAGE = {
  referralScreen: {
    bottomCta: { title: 'Invite friends now' },
    bottomBanner: {
      title: 'How it works',
      topBanner: {
        title: 'Invite & earn',
        subtitle: 'Up to ₹300 for each friend who pays rent',
      },
      steps: [
        {
          logo: '/api/pictures/referral/send.webp',
          title: 'Send your code',
          subtitle: 'Your friend gets it with a link to the app.',
        },
        {
          logo: '/api/pictures/referral/pay.webp',
          title: 'Your friend pays rent',
          subtitle: 'With the code, the fee of the first payment is lower.',
        },
        {
          logo: '/api/pictures/referral/earn.webp',
          title: 'You get cashback',
          subtitle: 'It is in your wallet as soon as the landlord has the money.',
        },
      ],
    },
  },
} as const;
