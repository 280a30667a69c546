/** What a seller is asked who reports a problem with their verification. */
export const REPORT_QUESTIONS = [
  {
    id: 1,
    title: 'Where did you get stuck?',
    options: [
      { id: 11, title: 'My position isn’t right' },
      { id: 12, title: 'The camera doesn’t work' },
      { id: 13, title: 'My photos don’t go up' },
      { id: 14, title: 'Something else' },
    ],
  },
  {
    id: 2,
    title: 'Are you at the property now?',
    options: [
      { id: 21, title: 'Yes' },
      { id: 22, title: 'No' },
    ],
  },
];
