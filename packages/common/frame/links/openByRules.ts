export interface LinkRule<Answer = void> {
  readonly knows: (link: string) => boolean;
  readonly open: (link: string) => Answer;
}

/** The first rule that knows a link opens it. */
export const openByRules = <Answer>(rules: readonly LinkRule<Answer>[], link: string): Answer | undefined =>
  rules.find(({ knows }) => knows(link))?.open(link);

/** Knows links that hold one of the words, wherever it stands. */
export const holdsWord =
  (...words: readonly string[]) =>
  (link: string): boolean =>
    words.some((word) => link.includes(word));
