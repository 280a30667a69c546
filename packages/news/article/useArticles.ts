import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { EA, EC, EL } from '@tavreno/common/frame/analytics/events';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { trackEvent } from '../analytics';
import { closeArticlesPage, fetchArticlesPageData, resumeArticlesPage } from '../content/actions';
import type { Article, ArticleKey } from '../content/newsSite';
import { getNews, getRequest } from '../content/selectors';
import { useNewsSelector } from '../useNewsSelector';

const getArticleRequest = getRequest('article');

const trackOpening = ({ id, slug }: ArticleKey): void =>
  trackEvent(EC.NEWS_ARTICLE_PAGE, EA.OPEN, { [EL.NEWS_ITEM_ID]: id ?? slug });

/** The articles of one article page, by the page's key: the one that it was opened with, and those read after it. */
export const useArticles = (page: string, start: ArticleKey) => {
  const dispatch = useDispatch();
  const isOnTop = useIsFocused();
  const { articlesPage, articlesPageData, coveredArticles } = useNewsSelector(getNews);
  const asked = useNewsSelector(getArticleRequest);

  // What loads or fails is for one page at a time.
  const hasTurn = page === articlesPage;
  const articles: readonly Article[] = hasTurn
    ? articlesPageData
    : (coveredArticles[page] ?? EMPTY_STATE.ARRAY);
  const isNew = !articles.length;
  useEffect(() => {
    if (!isOnTop || hasTurn) return;
    if (isNew) {
      trackOpening(start);
      dispatch(fetchArticlesPageData({ ...start, page, fetchingNextArticle: false }));
    } else dispatch(resumeArticlesPage({ page }));
  }, [dispatch, hasTurn, isNew, isOnTop, page, start]);
  useEffect(() => () => void dispatch(closeArticlesPage({ page })), [dispatch, page]);

  const next = articles.at(-1)?.next;
  const isLast = next === undefined || articles.some(({ id }) => id === next.id);
  const isLoading = !hasTurn || asked.status === 'pending';

  return {
    articles,
    isLoading,
    /** The status of the answer when the last one asked for failed. */
    failure: hasTurn ? asked.error : undefined,
    isLast,
    /** Asks for the next article, or again for the first one. */
    readOn: (): void => {
      const key = isNew ? start : next;
      if (isLoading || !key || (!isNew && isLast)) return;
      trackOpening(key);
      dispatch(fetchArticlesPageData({ ...key, page, fetchingNextArticle: !isNew }));
    },
  };
};
