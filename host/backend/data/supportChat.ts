/**
 * Runs a scripted talk about a payment, kept as a table of turns that point to one another by key.
 * A caller passes the id of the chosen option, gets that turn's messages with the next options,
 * and sends one of those ids back; nothing is remembered between calls. A turn without options
 * ends the talk. The keys are plain strings, so the compiler doesn't notice an option that leads
 * to no turn.
 */
interface Turn {
  messages: readonly string[];
  /** What the payer can say to it, by its id, and what comes next. */
  options?: readonly (readonly [next: string, text: string])[];
}

const DONE: Turn = { messages: ['Glad to help. You can come back here at any time.'] };

/** What the support bot says. It begins with "start". */
const TURNS: Readonly<Record<string, Turn>> = {
  start: {
    messages: ['I see the payment. What is it about?'],
    options: [
      ['late', 'The money hasn’t arrived'],
      ['account', 'I gave a wrong account'],
      ['refund', 'When do I get my refund?'],
      ['papers', 'I need a receipt or an invoice'],
    ],
  },
  late: {
    messages: [
      'Most payments arrive within minutes. Banks may take until the end of the next working day.',
      'Is it longer than that already?',
    ],
    options: [
      ['case', 'Yes'],
      ['wait', 'Not yet'],
      ['start', 'Back'],
    ],
  },
  case: {
    messages: [
      'Then our team asks the bank. You get an email within 24 hours, and you don’t need to pay again.',
    ],
  },
  wait: {
    messages: ['Please give it that time. You see each step of the money in your payment history.'],
    options: [
      ['start', 'Something else'],
      ['done', 'Thank you'],
    ],
  },
  account: {
    messages: [
      'If the account doesn’t exist, the money comes back to us, and we ask you for another one.',
      'If it belongs to somebody else, our team needs to know at once. Shall I tell them?',
    ],
    options: [
      ['case', 'Yes, please'],
      ['start', 'No'],
    ],
  },
  refund: {
    messages: ['A refund reaches your card or account within 5 to 7 working days, fee included.'],
    options: [
      ['case', 'It’s overdue'],
      ['done', 'Thank you'],
    ],
  },
  papers: {
    messages: ['Open the payment in your history. Receipts and invoices are below its details.'],
    options: [
      ['start', 'Something else'],
      ['done', 'Thank you'],
    ],
  },
  done: DONE,
};

/** What the bot says to an answer. */
export const chatTurn = (optionId = 'start') => {
  // No id means the beginning. An unknown id, such as "other", falls back to the closing words,
  // which have no options, instead of failing.
  const { messages, options = [] } = TURNS[optionId] ?? DONE;
  // chatId repeats the id that was asked for, even after the fallback. For "late" the options come
  // out as case, wait and start, in the order of the table.
  return {
    chatId: optionId,
    messages,
    options: options.map(([next, text]) => ({ optionId: next, text })),
  };
};
