/** What a buyer can report by a link, as the back end calls it. */
export const RM_REPORT_FEEDBACKS = {
  RM_NOT_RESPONDING: 'RM_NOT_RESPONDING',
  NO_RELEVANT_PROPERTIES_FOUND: 'NO_RELEVANT_PROPERTIES_FOUND',
  TELESALES_RECONNECT: 'TELESALES_RECONNECT',
} as const;

export type RmReportFeedback = keyof typeof RM_REPORT_FEEDBACKS;

const callOn = (phone: string): string => (phone ? ` on ${phone}` : '');

/** What they read once it has gone out. */
export const RM_REPORT_FEEDBACK_MAP: Readonly<
  Record<RmReportFeedback, { readonly title: string; readonly description: (phone: string) => string }>
> = {
  RM_NOT_RESPONDING: {
    title: 'We are sorry about that',
    description: (phone) =>
      `We have told your relationship manager. They will call you${callOn(phone)} soon.`,
  },
  NO_RELEVANT_PROPERTIES_FOUND: {
    title: 'We will look again',
    description: (phone) =>
      `Your relationship manager will find homes that suit you better, and call you${callOn(phone)}.`,
  },
  TELESALES_RECONNECT: {
    title: 'We will call you back',
    description: (phone) => `Somebody from our team will call you${callOn(phone)} soon.`,
  },
};
