/** What a buyer can report by a link, as the back end calls it. */
export const RM_REPORT_FEEDBACKS = {
  RM_NOT_RESPONDING: 'RM_NOT_RESPONDING',
  NO_RELEVANT_PROPERTIES_FOUND: 'NO_RELEVANT_PROPERTIES_FOUND',
  TELESALES_RECONNECT: 'TELESALES_RECONNECT',
} as const;

/**
 * Taken from the keys. Each key equals its value, so a member of this type is also the very string
 * that is sent.
 */
export type RmReportFeedback = keyof typeof RM_REPORT_FEEDBACKS;

/**
 * The leading space belongs to the optional part, so the sentence closes up without a number: ''
 * gives "call you soon." and '90000' gives "call you on 90000 soon."
 */
const callOn = (phone: string): string => (phone ? ` on ${phone}` : '');

interface ReportTexts {
  /** Before it goes out: a link only fills it in. */
  readonly question: { readonly title: string; readonly description: string; readonly button: string };
  /** Once it has. */
  readonly title: string;
  /**
   * A function, because the number comes from the store when the confirmation is drawn.
   */
  readonly description: (phone: string) => string;
}

/**
 * The `Record` type demands texts for each feedback, so adding one above without its texts fails
 * to compile.
 */
export const RM_REPORT_FEEDBACK_MAP: Readonly<Record<RmReportFeedback, ReportTexts>> = {
  RM_NOT_RESPONDING: {
    question: {
      title: 'Is your relationship manager not responding?',
      description: 'Report it, and we will ask them to call you.',
      button: 'Send report',
    },
    title: 'We are sorry about that',
    description: (phone) =>
      `We have told your relationship manager. They will call you${callOn(phone)} soon.`,
  },
  NO_RELEVANT_PROPERTIES_FOUND: {
    question: {
      title: 'Haven’t we found the right homes?',
      description: 'Report it, and your relationship manager will look again.',
      button: 'Send report',
    },
    title: 'We will look again',
    description: (phone) =>
      `Your relationship manager will find homes that suit you better, and call you${callOn(phone)}.`,
  },
  TELESALES_RECONNECT: {
    question: {
      title: 'Shall we call you back?',
      description: 'Somebody from our team will tell you more about the plan.',
      button: 'Call me',
    },
    title: 'We will call you back',
    description: (phone) => `Somebody from our team will call you${callOn(phone)} soon.`,
  },
};
