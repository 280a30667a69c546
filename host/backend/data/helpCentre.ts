/**
 * Fixed help texts for sellers, looked up by key: each entry pairs a question with its answer, and
 * since the key is part of a page's address, changing one breaks the addresses that end in it.
 */
interface Topic {
  title: string;
  answer: string;
}

/** What sellers ask most, by the last step of each page's address. */
export const TOPICS: Readonly<Record<string, Topic>> = {
  'post-a-property': {
    title: 'How do I post a property?',
    answer:
      'Choose “Post property” at the bottom of the app, and tell what it is, where, and for how much. With photos it gets four times as many enquiries.',
  },
  'not-visible': {
    title: 'Why can’t I see my listing?',
    answer: 'Each listing is looked at before it goes online, which takes up to a day.',
  },
  'fewer-calls': {
    title: 'How do I stop the calls?',
    answer: 'Mark the property as sold or let out. It can be put online again at any time.',
  },
};
