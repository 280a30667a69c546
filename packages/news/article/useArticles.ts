import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { EA, EC, EL } from '@tavreno/common/frame/analytics/events';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { trackEvent } from '../analytics';
import { closeArticlesPage, fetchArticlesPageData, resumeArticlesPage } from '../content/actions';
import type { Article, ArticleKey } from '../content/newsSite';
import { getNews, hasArticleFailed } from '../content/selectors';

const trackOpening = ({ id, slug }: ArticleKey): void =>
  trackEvent(EC.NEWS_ARTICLE_PAGE, EA.OPEN, { [EL.NEWS_ITEM_ID]: id ?? slug });

/** The articles of one article page, by the page's key: the one that it was opened with, and those read after it. */
export const useArticles = (page: string, start: ArticleKey) => {
  const dispatch = useDispatch();
  const isOnTop = useIsFocused();
  const { articlesPage, articlesPageData, coveredArticles, isArticlesPageLoading } = useSelector(getNews);
  const hasFailed = useSelector(hasArticleFailed);

  const hasTurn = isOnTop && page !== articlesPage;
  const wasCovered = Boolean(coveredArticles[page]?.length);
  useEffect(() => {
    if (!hasTurn) return;
    if (wasCovered) {
      dispatch(resumeArticlesPage({ page }));
      return;
    }
    trackOpening(start);
    dispatch(fetchArticlesPageData({ ...start, page, fetchingNextArticle: false }));
  }, [dispatch, hasTurn, page, start, wasCovered]);
  useEffect(() => () => void dispatch(closeArticlesPage({ page })), [dispatch, page]);

  const articles: readonly Article[] =
    page === articlesPage ? articlesPageData : (coveredArticles[page] ?? EMPTY_STATE.ARRAY);
  const next = articles.at(-1)?.next;
  const isLast = next === undefined || articles.some(({ id }) => id === next.id);

  return {
    articles,
    isLoading: isArticlesPageLoading,
    hasFailed,
    isLast,
    /** Asks for the next article, or again for what failed. */
    readOn: (): void => {
      if (isArticlesPageLoading || !isOnTop) return;
      const key = articles.length ? next : start;
      if (!key || (articles.length && isLast)) return;
      trackOpening(key);
      dispatch(fetchArticlesPageData({ ...key, page, fetchingNextArticle: articles.length > 0 }));
    },
  };
};
