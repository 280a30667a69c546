import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';

/** What partners of the home-loan programme ask most. */
export const MORTGAGE_DASHBOARD_FAQS: readonly FaqItem[] = [
  {
    id: 1,
    question: 'How do I earn with home loans?',
    answer:
      'Add customers who need a home loan. Our team talks to them and to the banks. You earn a commission on every loan that a bank pays out.',
  },
  {
    id: 2,
    question: 'Which customers can I add?',
    answer:
      'Everybody who buys, builds or renovates a home, and everybody who wants to move a running home loan to another bank. Ask them first: we call them on the number that you give.',
  },
  {
    id: 3,
    question: 'How do I see what has become of a customer?',
    answer: 'Press “Total Customers”. Each customer’s page tells which step of the loan comes next.',
  },
  {
    id: 4,
    question: 'When is my commission paid?',
    answer:
      'Once the bank has paid out the loan, we tell you that your earnings have arrived. Verify them, and they go to your bank account.',
  },
  {
    id: 5,
    question: 'Can my sub-brokers add customers, too?',
    answer:
      'Yes. Assign them here. They add and follow customers on your behalf. What you earn stays between you and us.',
  },
  {
    id: 6,
    question: 'What happens when my agreement ends?',
    answer:
      'You still see your customers and earnings, but you can’t add customers until the agreement is renewed. You can ask for that here before it ends.',
  },
  {
    id: 7,
    question: 'How do I change my bank account?',
    answer:
      'Press “Update Bank Details”. Our team checks the new account, which takes 2 to 3 working days. Until then, payments go to the old one.',
  },
];
