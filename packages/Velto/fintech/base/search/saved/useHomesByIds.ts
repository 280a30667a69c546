/*
 * Fetches homes by their ids and keeps the last answer together with the question and the attempt
 * that it belongs to. New ids or a reload start the effect again, and the state is 'loading' until
 * an answer for exactly that pair has come. A failure keeps the earlier homes and is tried again
 * through useTryOnline.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { BulkIds } from '@tavreno/common/domain/listings/bulkHomes';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import {
  createPromiseDispatch,
  type Answering,
} from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import { bulkDedicatedFetch } from '../filters/seekerActions';

interface Answer {
  /** What it answers. */
  question: string;
  attempt: number;
  homes: readonly ListingHit[];
  hasFailed: boolean;
}

interface HomesByIds {
  homes: readonly ListingHit[];
  state: 'loading' | 'failed' | 'here';
  reload: () => void;
}

/** Homes by their ids. When those change, the earlier homes stay until the new ones have come. */
export const useHomesByIds = (ids: BulkIds): HomesByIds => {
  const dispatch = useDispatch();
  // As text, equal ids stay equal between renders; the object itself would start the effect each
  // time its owner makes a new one.
  const question = JSON.stringify(ids);
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<Answer>({ question: '', attempt, homes: [], hasFailed: false });

  useEffect(() => {
    // Belongs to this run alone: a late answer to earlier ids must not replace the newer one.
    let isOver = false;
    createPromiseDispatch(
      (carried: BulkIds & Answering<readonly ListingHit[]>) => bulkDedicatedFetch(carried),
      dispatch,
      JSON.parse(question) as BulkIds,
    ).then(
      (homes) => {
        if (!isOver) setAnswer({ question, attempt, homes, hasFailed: false });
      },
      (error: unknown) => {
        // A dropped request is no failure, so the answer stays as it was.
        if (isOver || error instanceof RequestDropped) return;
        setAnswer(({ homes }) => ({ question, attempt, homes, hasFailed: true }));
      },
    );
    return () => {
      isOver = true;
    };
  }, [question, attempt, dispatch]);

  const isAnswered = answer.question === question && answer.attempt === attempt;
  const ended = answer.hasFailed ? 'failed' : 'here';
  // The raised attempt no longer matches the answer, so 'loading' shows at once.
  const reload = (): void => setAttempt(attempt + 1);
  useTryOnline(isAnswered && answer.hasFailed, reload);
  return {
    homes: answer.homes,
    state: isAnswered ? ended : 'loading',
    reload,
  };
};
