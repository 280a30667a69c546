/**
 * Keeps the wording of the services and of the page around them, as constants with one lookup.
 * Each service is written down once under a short name; the lists of tenant, other and spotlighted
 * services hold such names, and findService turns a name back into its entry. The catalogues are
 * checked against Service but keep their literal keys, from which ServiceName is made, so a list
 * can't name a service that doesn't exist. The instant loans have a catalogue of their own and
 * join the others for the type and the lookup.
 */
interface ServicePage {
  about: string;
  /**
   * Has to be readonly: as const turns the lists in the catalogues into readonly tuples, and a
   * plain string[] here would fail the satisfies check. Each entry has three steps, though the
   * type doesn't ask for that number.
   */
  steps: readonly string[];
  /**
   * Prices are part of the sentence and aren't computed. Some figures stand in several places: the
   * ₹199 a month of protect is also in the landing subtitle of plansOf, and the tenth in the steps
   * of movers comes back in FAQS. A change has to reach each of them.
   */
  terms: string;
}

/**
 * An entry doesn't repeat the key it is stored under, so code that is handed just a Service can't
 * read its ServiceName from it.
 */
interface Service extends ServicePage {
  /**
   * Unique over both catalogues, with gaps, and not in the order of the entries. The compiler
   * doesn't check this, so a new service needs a look at both catalogues for a free number.
   */
  id: number;
  /**
   * Can't be derived from the key or the id: premium goes by TENANT_MONETIZATION and movers by
   * PACKERS_AND_MOVERS. protect has INSURANCE, while the plans in INSURANCE_PLANS have order types
   * of their own.
   */
  orderType: string;
  displayName: string;
  /** Set on what is new or cheaper this season. */
  tag?: string;
}

/** The app has screens for some. Elsewhere each service has its web page. */
export const SERVICES = {
  rent: {
    id: 1,
    orderType: 'TAVRENO_RENT',
    displayName: 'Pay Rent by Card',
    about:
      'Pay rent, a deposit or a fee with your credit card. The money reaches your landlord’s account within minutes.',
    steps: [
      'Say how much, and for what',
      'Enter the account or the UPI id of whom you pay',
      'Pay by card, and keep the receipt for your employer',
    ],
    terms: 'From 1% of the amount. You see the fee before you pay.',
  },
  premium: {
    id: 3,
    orderType: 'TENANT_MONETIZATION',
    displayName: 'Tavreno Premium',
    about: 'Phone numbers of owners, new homes a day early, and somebody who makes the calls for you.',
    steps: [
      'Choose a plan, for 45 or for 90 days',
      'Call owners right after your payment',
      'Move in without paying brokerage',
    ],
    terms: 'From ₹299 for a week. A plan ends by itself.',
  },
  movers: {
    id: 4,
    orderType: 'PACKERS_AND_MOVERS',
    displayName: 'Packers & Movers',
    tag: '₹500 off',
    about:
      'A trained crew packs your home, a closed truck carries it, and everything in it is insured until the last box is open.',
    steps: [
      'List what has to move, room by room',
      'Choose a day and get a fixed price at once',
      'Pay a tenth now and the rest when everything has arrived',
    ],
    terms: 'From ₹4,200 for a 1 BHK inside a city. Lifts and narrow lanes cost nothing extra.',
  },
  agreement: {
    id: 5,
    orderType: 'RENT_AGREEMENT',
    displayName: 'Rent Agreement',
    about:
      'A lawyer’s draft for 11 months, on stamp paper of your state, signed without a trip to the registrar.',
    steps: [
      'Fill in the names, the rent and the deposit',
      'Both sides check the draft on their phones',
      'Sign with Aadhaar, or on paper that we bring along',
    ],
    terms: '₹999 plus the stamp duty of your state. The signed copy arrives within two days.',
  },
  furniture: {
    id: 7,
    orderType: 'RENTAL_FURNITURE',
    displayName: 'Furniture on Rent',
    about:
      'A bed, a sofa or a whole flat’s worth, for as long as you stay. We deliver, set it up and take it back.',
    steps: [
      'Choose single pieces or a set for your flat',
      'Pay the first month and a refundable deposit',
      'Swap a piece once a year, free of charge',
    ],
    terms: 'A bedroom set from ₹1,190 a month. At least three months.',
  },
  cleaning: {
    id: 8,
    orderType: 'HOME_SERVICES',
    displayName: 'Home Cleaning',
    about: 'Two people, their own machines and half a day: the flat is ready before your first box comes in.',
    steps: [
      'Say how many rooms and bathrooms there are',
      'Pick a morning or an afternoon',
      'Walk through with the crew before they leave',
    ],
    terms: '₹2,499 for an empty 2 BHK. If a corner was missed, we come again.',
  },
  painting: {
    id: 14,
    orderType: 'PAINTING',
    displayName: 'Painting',
    about: 'Fresh walls in two to four days, with covered floors and paint that hardly smells.',
    steps: [
      'A supervisor measures the walls, free of charge',
      'Choose from 1,800 shades and see the price of each',
      'Get the keys back with the floors mopped',
    ],
    terms: 'From ₹12 a square foot, two coats included. One year of free touch-ups.',
  },
  repairs: {
    id: 15,
    orderType: 'REPAIRS',
    displayName: 'Repairs & Fitting',
    tag: 'New',
    about: 'Electricians, plumbers and carpenters for taps, fans, curtain rails and everything between.',
    steps: [
      'Tell us what is broken, best with a photo',
      'See the price of the visit before you book',
      'Pay when it works again',
    ],
    terms: 'Visits from ₹149, between 8 am and 8 pm, on Sundays too. 30 days of warranty.',
  },
  verification: {
    id: 6,
    orderType: 'TENANT_VERIFICATION',
    displayName: 'Tenant Check',
    about:
      'Identity, last address and court records, and the form that the police station asks for, filled in.',
    steps: [
      'Enter the tenant’s name and phone number',
      'The tenant agrees and uploads a photo ID',
      'Read the report within two working days',
    ],
    terms: '₹299 for each tenant, GST included. Nothing is checked without the tenant’s consent.',
  },
  inspection: {
    id: 12,
    orderType: 'HOME_INSPECTION',
    displayName: 'Home Inspection',
    about:
      'An engineer looks for damp, bad wiring and hollow tiles before you pay the deposit or take the keys.',
    steps: [
      'Book a visit, with or without you',
      'The engineer checks 120 points with meter and camera',
      'Get a report with photos, and what each repair would cost',
    ],
    terms: '₹1,499 for flats up to 1,200 square feet. The report comes on the next day.',
  },
  interiors: {
    id: 9,
    orderType: 'HOME_INTERIORS',
    displayName: 'Home Interiors',
    about: 'A designer plans kitchen, wardrobes and lights, and one team builds all of it in 45 days.',
    steps: [
      'Show us the floor plan and what you like',
      'Walk through your home in 3D and see the price of each piece',
      'Move in on the day that the contract says',
    ],
    terms: 'A modular kitchen from ₹1.4 lakh. Ten years of warranty on boards and hinges.',
  },
  management: {
    id: 10,
    orderType: 'PROPERTY_MANAGEMENT',
    displayName: 'Property Management',
    about: 'You live elsewhere; we find tenants, collect the rent and look after the flat.',
    steps: [
      'Hand over a set of keys',
      'We show the flat, check the tenant and write the agreement',
      'Get the rent by the 5th, with photos of the flat every quarter',
    ],
    terms: '5% of the rent. Nothing while the flat is empty.',
  },
  legal: {
    id: 11,
    orderType: 'LEGAL_SERVICES',
    displayName: 'Legal Help',
    about: 'A property lawyer reads the title papers and tells you in plain words what is missing.',
    steps: [
      'Upload the papers that the seller gave you',
      'The lawyer checks 30 years of ownership, and the loans on the flat',
      'Talk the report over on the phone',
    ],
    terms: '₹4,999 for a flat, ₹7,999 for a plot. The report takes five working days.',
  },
  solar: {
    id: 16,
    orderType: 'SOLAR_ROOFTOP',
    displayName: 'Solar Rooftop',
    about: 'Panels that pay for themselves in four to five years, with the subsidy applied for.',
    steps: [
      'Send a photo of your roof and your last electricity bill',
      'See what you would save each month',
      'We install it in two days and bring the new meter',
    ],
    terms: 'A 3 kW plant from ₹1.05 lakh after the subsidy.',
  },
  'home-loans': {
    id: 13,
    orderType: 'HOME_LOANS',
    displayName: 'Home Loans',
    about: 'Offers of many banks for your home, side by side.',
    steps: [
      'Say what your home costs, and what you earn',
      'Choose among the banks that answer',
      'They call you with their terms',
    ],
    terms: 'Asking costs nothing. The bank decides on every loan.',
  },
  protect: {
    id: 46,
    orderType: 'INSURANCE',
    displayName: 'Tavreno Protect',
    about: 'Cover for your rent, for the money in your accounts, and for your phone.',
    steps: [
      'Choose what you want to protect',
      'Pay for a month or a year',
      'Your certificate is there within minutes',
    ],
    terms: 'From ₹199 a month. You can cancel until the day before the cover begins.',
  },
} as const satisfies Record<string, Service>;

/** Loans that a lender pays out within a day. */
export const INSTANT_LOANS = {
  'personal-loan': {
    id: 19,
    orderType: 'PERSONAL_LOANS',
    displayName: 'Personal Loan',
    about: 'Up to ₹10 lakh for the deposit, the move or whatever comes with a new home.',
    steps: [
      'Say what you earn and how much you need',
      'Compare the offers of four lenders',
      'Sign with Aadhaar; the money comes within a day',
    ],
    terms: 'From 10.99% a year, over one to five years. The lender decides on every loan.',
  },
  'quick-cash': {
    id: 45,
    orderType: 'QUICK_CASH',
    displayName: 'Quick Cash',
    about: 'Up to ₹50,000 until the next salary, without papers.',
    steps: [
      'Check your limit in a minute',
      'Choose three, six or nine instalments',
      'The money is in your account within ten minutes',
    ],
    terms: '1.5% a month. Repaying early costs nothing.',
  },
  'credit-line': {
    id: 47,
    orderType: 'CREDIT_LINE',
    displayName: 'Credit Line',
    about: 'A limit of up to ₹2 lakh that you draw on when you need it.',
    steps: [
      'Apply once, with your PAN',
      'Draw any part of the limit',
      'Pay interest on what you drew, and only on that',
    ],
    terms: '₹499 a year, and 1.25% a month on what is drawn.',
  },
} as const satisfies Record<string, Service>;

/**
 * A union of the 19 literal keys. It depends on the catalogues using satisfies: with a type
 * annotation as a record of strings, their keys would widen to string, and the lists below would
 * accept misspelled names. A new entry in either catalogue joins the union by itself.
 */
export type ServiceName = keyof typeof SERVICES | keyof typeof INSTANT_LOANS;
/**
 * The wider type serves two ends: a string not known beforehand can be the key, and tag can be
 * read on each entry although just movers and repairs set it. If both catalogues had the same key,
 * the one from INSTANT_LOANS would win without a warning; they share none.
 */
const ALL: Readonly<Record<string, Service>> = { ...SERVICES, ...INSTANT_LOANS };
/**
 * Object.hasOwn is needed because a plain object inherits names: ALL['constructor'] is a function,
 * and without the check it would come back as a Service. Names have to match exactly, so 'movers'
 * gives the entry with id 4 and 'Movers' gives undefined.
 */
export const findService = (name: string): Service | undefined =>
  Object.hasOwn(ALL, name) ? ALL[name] : undefined;

/**
 * Holds names and not entries, so the texts stay in one place. This list and OTHER_SERVICES have
 * no name in common, and together they cover SERVICES except rent and premium: 8 + 6 of 16. A
 * service added to SERVICES doesn't join either list by itself, and the compiler doesn't point out
 * that it is absent.
 */
export const TENANT_SERVICES: readonly ServiceName[] = [
  'movers',
  'agreement',
  'furniture',
  'cleaning',
  'painting',
  'repairs',
  'verification',
  'inspection',
];
/**
 * The order is the list's own: protect comes first here and last in SERVICES. SPOTLIGHTS overlaps
 * with this list and the one above, home-loans and movers being examples, so a page that shows all
 * three names some services twice. The type would permit the instant loans too, though none of the
 * three lists has one.
 */
export const OTHER_SERVICES: readonly ServiceName[] = [
  'protect',
  'home-loans',
  'interiors',
  'management',
  'legal',
  'solar',
];
/** In their order in the row. */
export const SPOTLIGHTS: readonly ServiceName[] = [
  'rent',
  'premium',
  'movers',
  'home-loans',
  'cleaning',
  'furniture',
  'inspection',
  'legal',
  'interiors',
];

/**
 * picture is a short name and not a path, as in INSURANCE_TESTIMONIALS. The two lists can't stand
 * in for each other, though: the fields here are rating and text, and there they are ratings and
 * reviews. The ids count within one list, so the same number in the other belongs to another
 * entry.
 */
export const TESTIMONIALS = [
  {
    id: 1,
    name: 'Ananya Iyer',
    city: 'Bengaluru',
    picture: 'ananya',
    rating: 5,
    text: 'Four floors, no lift, and rain the whole day. The crew wrapped even my plants, and not a leaf was lost.',
  },
  {
    id: 2,
    name: 'Rohit Patil',
    city: 'Pune',
    picture: 'rohit',
    rating: 5,
    text: 'The agreement was signed over lunch. My landlord lives in Nagpur and never had to take a train.',
  },
  {
    id: 3,
    name: 'Farhan Khan',
    city: 'Hyderabad',
    picture: 'farhan',
    rating: 4,
    text: 'The inspection found a damp wall behind the wardrobe. I got ₹8,000 off the deposit for it.',
  },
  {
    id: 4,
    name: 'Meera Joshi',
    city: 'Mumbai',
    picture: 'meera',
    rating: 5,
    text: 'I rented a bed and a desk for six months. Both were there an hour before me.',
  },
  {
    id: 5,
    name: 'Karthik Menon',
    city: 'Chennai',
    picture: 'karthik',
    rating: 5,
    text: 'Two people cleaned for five hours, and the kitchen looked newer than when we bought the flat.',
  },
] as const;

/**
 * The values are text because they carry a unit or a star: '12 lakh' means 1,200,000, but Number()
 * makes NaN of it. They are written by hand and not counted from anything.
 */
export const STATS = [
  { value: '12 lakh', label: 'homes served' },
  { value: '62', label: 'cities' },
  { value: '4.6 ★', label: 'average rating' },
] as const;

/**
 * The keys are the headings of the groups. JavaScript keeps such keys in the order written, so
 * Object.entries gives Moving, Renting and Home loans; a key that looks like a whole number would
 * jump to the front. The answer on borrowing states a rule, half the monthly income less what is
 * already repaid: 80,000 earned and 10,000 repaid leave 30,000 for an instalment. It points to the
 * calculator on the page, so a change to one has to be made to the other.
 */
export const FAQS = {
  Moving: [
    {
      question: 'How early should I book the movers?',
      answer:
        'A week is enough on most days. For the first and the last weekend of a month, book two weeks ahead: that is when half the city moves.',
    },
    {
      question: 'What happens when something breaks?',
      answer:
        'Everything in the truck is insured. Tell us within 48 hours, with a photo, and you get the repair or the price of the thing within ten days.',
    },
    {
      question: 'Can I change the day?',
      answer:
        'Yes, free of charge until 24 hours before the truck comes. After that, the tenth that you paid in advance is kept.',
    },
    {
      question: 'Do you move cars and pets?',
      answer:
        'Cars and motorbikes, yes: they travel on a carrier of their own. Pets are happier with you on the train.',
    },
  ],
  Renting: [
    {
      question: 'Why are rent agreements made for 11 months?',
      answer:
        'An agreement of 12 months or more has to be registered, which costs a visit and a fee. With 11 months, stamp paper and two signatures are enough in most states.',
    },
    {
      question: 'Do I have to tell the police about my tenant?',
      answer:
        'In many cities the owner does, within a few days after the keys changed hands. Our tenant check includes the form, filled in and ready to hand over.',
    },
    {
      question: 'When do I get my furniture deposit back?',
      answer: 'Within five working days after we collected the pieces, on the account that you paid from.',
    },
    {
      question: 'Who pays for the stamp paper?',
      answer:
        'Usually the tenant, sometimes both halves. It is between ₹100 and ₹500 in most states, and you see it before you pay.',
    },
  ],
  'Home loans': [
    {
      question: 'How much can I borrow?',
      answer:
        'Banks accept instalments of up to half of what you earn in a month, less what you already repay. The eligibility calculator on this page works it out.',
    },
    {
      question: 'Does a check lower my credit score?',
      answer: 'The calculators don’t ask any bureau. Only an application at a bank does.',
    },
    {
      question: 'Fixed or floating: what should I take?',
      answer:
        'A floating rate is lower today and follows the market. It can be repaid early without a fee, which a fixed one often can’t.',
    },
  ],
} as const;
