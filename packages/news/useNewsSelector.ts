/*
 * Binds useSelector to the news state, so selectors get its type without annotations.
 */
import { useSelector } from 'react-redux';
import type { NewsRootState } from './newsSlices';

export const useNewsSelector = useSelector.withTypes<NewsRootState>();
