import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { HomeSelectors } from '../home';

/** Something that a seller can do for their listings. */
export interface SellerAction {
  key: string;
  title: string;
  text: string;
  /** What the link says, and where it leads. */
  label: string;
  url: string;
}

const actionOf = (sent: AnswerFields): SellerAction => ({
  key: textOf(sent.key),
  title: textOf(sent.title),
  text: textOf(sent.text),
  label: textOf(sent.label),
  url: textOf(sent.url),
});

const actionsOf = ({ theme }: AnswerFields): SellerAction[] =>
  (Array.isArray(theme) ? theme : [])
    .map((sent) => actionOf(fieldsOf(sent)))
    .filter(({ key, title, url }) => key && title && url);

/** One list for each card: all of its actions are about the same. Whatever has none has no card. */
export const getActionCards = createSelector(
  [
    (state: Parameters<typeof HomeSelectors.getDashboardCards>[0]) =>
      HomeSelectors.getDashboardCards(state).actionCards,
  ],
  (cards): readonly (readonly SellerAction[])[] => cards.map(actionsOf).filter(({ length }) => length),
);
