import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { transactionLists } from './transactionLists';

interface OrderSearch {
  listKey: string;
  /** Of the order that a link leads to. Without it nobody looks. */
  orderId?: number | string;
  scrollTo: (index: number) => void;
  /** Milliseconds between a page and the next one. */
  pause: number;
}

const MOST = 30;
const DRAWN = 100;

/** Looks through a list for an order, page by page, and scrolls to it, or says that it is too old. */
export const useOrderSearch = ({ listKey, orderId, scrollTo, pause }: OrderSearch): void => {
  const dispatch = useDispatch();
  const list = useSuiteSelector((state) => transactionLists.getList(state, listKey));
  const [wanted, setWanted] = useState(orderId);

  useEffect(() => {
    const hasCome = list.page > 1 && (list.state === 'idle' || list.state === 'complete');
    if (wanted === undefined || wanted === '' || !hasCome) return undefined;
    const index = list.items.findIndex(({ order }) => String(order.id) === String(wanted));
    const isFound = index >= 0;
    const isOver = list.state === 'complete' || list.received >= MOST;
    const goOn = (): void => {
      if (!isFound && !isOver) return void dispatch(transactionLists.actions.more(listKey));
      setWanted(undefined);
      if (isFound) scrollTo(index);
      else dispatch(showNewToast(otherServicesStrings.ORDER_ID_NOT_FOUND));
    };
    const timer = setTimeout(goOn, isFound ? DRAWN : pause);
    return () => clearTimeout(timer);
  }, [dispatch, list, listKey, pause, scrollTo, wanted]);
};
