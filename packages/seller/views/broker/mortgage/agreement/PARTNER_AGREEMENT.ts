/*
 * Builds the home-loan agreement as data: default letter styles, and the nodes in the order in
 * which they are read. Names in double braces, such as {{startDate}}, stand for a partner's
 * details. fillAgreement swaps them in text nodes and list items, and puts sixteen underscores
 * where a detail is missing or empty. It matches letters, digits and underscores only, so a name
 * with a space or hyphen between the braces would stay in the text. Pairs of asterisks mark what
 * is emphasised, and may enclose a placeholder. Each call returns a fresh document that holds no
 * partner's data yet.
 */
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { AgreementDocument, AgreementNode } from './AgreementDocument';

/**
 * Headings are ordinary text nodes whose whole text is emphasised, so heading('7. Law') gives
 * '**7. Law**' with a margin of 4. The number is part of the text and is not counted anywhere: a
 * section put in between means changing the numbers after it by hand. List markers differ, for
 * getListIndices works them out: start 'a' with suffix ')' gives 'a)', 'b)', 'c)', and an empty
 * start gives empty markers, as the signatory's lines want.
 */
const heading = (text: string): AgreementNode => ({ kind: 'text', text: `**${text}**`, marginVertical: 4 });

/** What partners of the home-loan programme sign. */
export const createPartnerAgreement = (): AgreementDocument => ({
  defaults: {
    fontSize: 12,
    lineHeight: 18,
    fontFamily: FONTS.appFont,
    fontWeight: '400',
    letterSpacing: 0,
    color: VELTO_COLORS.grey10,
  },
  data: [
    { kind: 'image', source: COMMON_ICONS.tavrenoLogo, name: 'Tavreno', size: 'sm', marginVertical: 8 },
    { kind: 'text', text: '**Home Loan Partner Agreement**', size: 'lg', align: 'center' },
    {
      kind: 'text',
      text: 'This agreement is made on **{{startDate}}** between **Tavreno** (“we”) and **{{partnerName}}**, of **{{firmName}}**, {{firmAddress}}, {{city}} (“the Partner”).',
    },
    heading('1. What this is about'),
    {
      kind: 'text',
      text: 'The Partner brings us customers who need a home loan. We introduce them to banks and help them until the loan is paid out. The banks alone decide who gets a loan, and on which terms.',
    },
    heading('2. What the Partner does'),
    {
      kind: 'list',
      start: 'a',
      suffix: ')',
      items: [
        'The Partner adds a customer only after the customer has agreed to it, and to being called by us.',
        'The Partner gives true and complete details, and asks the customer for no money.',
        'The Partner promises nobody a loan, an interest rate or a date.',
        'The Partner may let sub-brokers of their own add customers, and answers for what they do.',
      ],
    },
    heading('3. What we do'),
    {
      kind: 'list',
      start: 'a',
      suffix: ')',
      items: [
        'We call each customer, and show the Partner how far the application has come.',
        'We pay the Partner a commission for every loan that a bank has paid out to a customer of theirs.',
        'We name a person to turn to: **{{representativeName}}**.',
      ],
    },
    heading('4. Commission'),
    {
      kind: 'text',
      text: 'The commission follows from the amount that the bank has paid out, and from the rates that we publish to partners. It is paid to the Partner’s verified bank account once the Partner has confirmed the earnings in the app. Taxes are deducted as the law demands.',
    },
    heading('5. Customers’ details'),
    {
      kind: 'text',
      text: 'Both sides use what customers tell them for the loan alone, keep it safe, and pass it on to nobody else. This holds on after the agreement has ended.',
    },
    heading('6. How long it runs'),
    {
      kind: 'text',
      text: 'The agreement runs until **{{endDate}}**. Either side may end it earlier with thirty days’ notice in writing. Commission that was earned before is still paid. New customers can be added only while an agreement is running.',
    },
    heading('7. Law'),
    {
      kind: 'text',
      text: 'The laws of India apply. Both sides first try to settle a dispute by talking to each other.',
    },
    heading('Signed for the Partner'),
    {
      kind: 'list',
      start: '',
      items: [
        'Name: **{{signatoryName}}**',
        'Designation: **{{signatoryDesignation}}**',
        'Phone: **{{partnerPhone}}**',
        'E-mail: **{{partnerEmail}}**',
      ],
    },
    {
      kind: 'text',
      text: 'This is a preview. The signed paper is what counts.',
      size: 'sm',
      italics: true,
    },
  ],
});
